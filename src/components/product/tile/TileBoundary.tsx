import { Component, type PropsWithChildren } from 'react';

type Props = PropsWithChildren<{ productId: unknown }>;
type State = { failed: boolean; productId?: unknown };

/** A product that cannot be drawn leaves a gap, not a broken list. A recycled tile tries again. */
export class TileBoundary extends Component<Props, State> {
  override state: State = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  static getDerivedStateFromProps({ productId }: Props, state: State) {
    return productId === state.productId ? null : { failed: false, productId };
  }

  override render() {
    return this.state.failed ? null : this.props.children;
  }
}
