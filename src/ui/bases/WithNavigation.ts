/*
 * Adds a mount hook to both React base classes: `componentDidMount` hands over to `_afterMount`,
 * which does nothing until overridden. A subclass with its own `componentDidMount` must call
 * super, or `_afterMount` is skipped.
 */
import { Component, PureComponent } from 'react';

function withAfterMount(Base: typeof Component) {
  return class WithAfterMount<Props = object, State = object> extends Base<Props, State> {
    override componentDidMount() {
      return this._afterMount();
    }

    _afterMount(): unknown {
      return undefined;
    }
  };
}

/** Bases whose subclasses put their mount work in `_afterMount`. */
export const WithNavigation = {
  Component: withAfterMount(Component),
  PureComponent: withAfterMount(PureComponent),
};
