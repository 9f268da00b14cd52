import { Component, type PropsWithChildren } from 'react';

type Props = PropsWithChildren<{ subject: unknown }>;
type State = { failed: boolean; subject?: unknown };

/** What cannot be drawn leaves a gap, not a broken screen. Another subject is tried again. */
export class GapBoundary extends Component<Props, State> {
  override state: State = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  static getDerivedStateFromProps({ subject }: Props, state: State) {
    return subject === state.subject ? null : { failed: false, subject };
  }

  override render() {
    return this.state.failed ? null : this.props.children;
  }
}
