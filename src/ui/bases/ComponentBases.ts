import { Component, PureComponent } from 'react';
import { quietly } from '@/utils/async/callbacks';
import { simpleCompareBothClones } from '@/utils/data/compare';

const notImplemented = (hook: string) =>
  new Error(`You must implement '${hook}()' method when instantiate the ControlledComponent`);

function controlled(Base: typeof Component) {
  return class ControlledComponent<Props = object, State = object> extends Base<Props, State> {
    mounted = false;

    constructor(props: Props) {
      super(props);
      // Own, fixed properties hide a subclass's methods of the same name, so `mounted` is always kept.
      Object.defineProperties(this, {
        componentDidMount: {
          value: () => {
            this.mounted = true;
            this.childDidMount();
          },
        },
        componentWillUnmount: {
          value: () => {
            this.mounted = false;
            void quietly(() => this.childWillUnmount());
          },
        },
      });
    }

    childDidMount(): void {
      throw notImplemented('childDidMount');
    }

    childWillUnmount(): void {
      throw notImplemented('childWillUnmount');
    }

    override setState: Component<Props, State>['setState'] = (state, callback) => {
      if (this.mounted) void quietly(() => super.setState(state, callback));
    };
  };
}

/** Drops state updates while it is not mounted. Subclasses use `childDidMount` and `childWillUnmount`. */
export const Controlled = controlled(Component);
export const ControlledPure = controlled(PureComponent);

/** A `shouldComponentUpdate` that ignores new functions and equal styles. Any other record counts as changed. */
export function needsUpdate(
  this: { props: unknown; state: unknown },
  nextProps: unknown,
  nextState: unknown,
) {
  return simpleCompareBothClones(this.props, nextProps) || simpleCompareBothClones(this.state, nextState);
}

export const ComponentBases = { Controlled, ControlledPure, Pure: PureComponent, needsUpdate };
