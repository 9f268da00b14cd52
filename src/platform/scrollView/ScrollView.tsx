/*
 * Renders the toolkit's scroll view and, once it is mounted, attaches a phone's behaviour to its
 * DOM node. `PhoneScrolling` lasts as long as the view and reads the newest props through a ref,
 * so new handlers need no new instance. Focus keeping and sticky headers come and go with their
 * props. The effects run in order, and the refreshing one needs the instance that the first
 * creates.
 */
import { useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { ScrollView as ToolkitScrollView, type ViewStyle } from 'react-native';
import { useLatest } from '@/utils/react/hooks';
import { keepFocus, keepFocusAtControls } from './keepsKeyboard';
import { PhoneScrolling } from './PhoneScrolling';
import { snaps } from './snap';
import { pushStickyHeaders } from './stickyHeaders';
import type { ScrollViewHandle, ScrollViewProps } from './types';

/** A snapping view follows the finger itself, so the browser is left the other axis only. */
const otherAxisOnly = (horizontal: boolean) => ({ touchAction: horizontal ? 'pan-y' : 'pan-x' }) as ViewStyle;

export function ScrollView({ ref, ...props }: ScrollViewProps) {
  const { refreshControl, pagingEnabled: _paging, contentOffset: _offset, style, ...toolkitProps } = props;
  const view = useRef<ScrollViewHandle>(null);
  const scrolling = useRef<PhoneScrolling>(null);
  const latest = useLatest(props);
  const refreshing = Boolean(refreshControl?.props.refreshing);

  useLayoutEffect(() => {
    const handle = view.current;
    if (!handle) return;
    const behaviour = new PhoneScrolling(handle.getScrollableNode(), () => latest.current);
    // Kept so that the wrapper can halt a glide first; otherwise the next frame would undo the
    // scroll.
    const { scrollTo } = handle;
    handle.scrollTo = (...args) => {
      behaviour.halt();
      scrollTo(...args);
    };
    // Applied once, on mount; later changes of `contentOffset` are not followed.
    if (latest.current.contentOffset) scrollTo({ ...latest.current.contentOffset, animated: false });
    scrolling.current = behaviour;
    return () => behaviour.dispose();
  }, []);

  const taps = props.keyboardShouldPersistTaps;
  useLayoutEffect(() => {
    const node: HTMLElement | undefined = view.current?.getScrollableNode();
    // Only "always" and "handled" find a handler; undefined or a boolean becomes text that matches
    // neither.
    const keep = { always: keepFocus, handled: keepFocusAtControls }[String(taps)];
    if (!node || !keep) return;
    node.addEventListener('mousedown', keep);
    return () => node.removeEventListener('mousedown', keep);
  }, [taps]);

  // Reduced to a boolean so that a new array does not attach the headers again; the indices are
  // read when needed.
  const sticks = Boolean(props.stickyHeaderIndices?.length);
  useLayoutEffect(() => {
    if (sticks && view.current)
      return pushStickyHeaders(view.current, () => latest.current.stickyHeaderIndices ?? []);
  }, [sticks]);

  useLayoutEffect(() => scrolling.current?.refresh.setRefreshing(refreshing), [refreshing]);

  useImperativeHandle(ref, () => view.current as ScrollViewHandle, []);

  // The throttle stands before the caller's props and can be overridden; `ref` and `style` come
  // after them.
  return (
    <ToolkitScrollView
      scrollEventThrottle={16}
      {...toolkitProps}
      ref={view}
      style={[style, snaps(props) && otherAxisOnly(Boolean(props.horizontal))]}
    />
  );
}
