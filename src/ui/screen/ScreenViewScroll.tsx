/*
 * Shows a screen's content in a scroll view, with an optional title, footer, pull-to-refresh and
 * room for the keyboard. `useKeyboardRoom` measures through the `view` ref and returns the padding
 * to add below the content; layout and focus events go back to its `revealInput`, which scrolls to
 * the input. Unless `onBg` is false, the scroll view stands in a `ScreenFrame` with an error
 * boundary of its own. Giving `full` adds another boundary around the whole.
 */
import { type ReactNode, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { RefreshControl } from '@/platform/scrollView/RefreshControl';
import { ScrollView } from '@/platform/scrollView/ScrollView';
import type { ScrollViewHandle, ScrollViewProps } from '@/platform/scrollView/types';
import { css } from '@/styles/css';
import { Header } from '@/ui/header/Header';
import { Footer } from '@/ui/layout/boxes';
import { Text } from '@/ui/text/Text';
import { background, contentWrapper, ScreenFrame } from './ScreenFrame';
import { useKeyboardRoom } from './useKeyboardRoom';
import { ReportingBoundary, withErrorBoundary } from './withErrorBoundary';

/** `style` is that of the scrolled content. */
export type ScreenViewScrollProps = Omit<ScrollViewProps, 'ref' | 'contentContainerStyle' | 'onFocus'> & {
  /** Switches pull-to-refresh on. The spinner shows until `done` is called. */
  onRefresh?: (done: () => void) => unknown;
  /**
   * Shows the spinner from outside, independently of a pull.
   */
  showRefreshControlLoader?: boolean;
  keyboardAware?: boolean;
  /** No bouncing at the ends. */
  static?: boolean;
  /**
   * Receives the handle after mounting and null on unmounting.
   */
  onScrollViewRef?: (view: ScrollViewHandle | null) => void;
  title?: string;
  /**
   * Any value other than undefined counts as set, even false.
   */
  notop?: boolean;
  footer?: ReactNode;
  full?: boolean;
  /** The children's box grows to fill the screen. */
  flex?: boolean;
  top0?: boolean;
  bg?: string;
  /** The colour behind the scroll view; false leaves out the screen around it. */
  onBg?: string | false;
};

/** At least as high as the screen. `flex: 1` would also cap it there, and nothing would scroll. */
const growing = { flexGrow: 1, flexShrink: 0, flexBasis: 'auto' } as const;
/**
 * Drops `flex` from the base styles, so that `growing` alone decides how the content fills the
 * screen.
 */
const { flex: _viewFlex, ...viewLook } = { ...css.view, ...css.scrolling_view };

function Scrolling({
  onRefresh,
  showRefreshControlLoader = false,
  keyboardAware,
  static: isStatic,
  onScrollViewRef,
  title,
  notop,
  footer,
  full,
  flex,
  top0,
  bg,
  onBg = css.view.backgroundColor,
  style,
  children,
  ...props
}: ScreenViewScrollProps) {
  const [refreshing, setRefreshing] = useState(false);
  const view = useRef<ScrollViewHandle>(null);
  const { room: keyboardRoom, revealInput } = useKeyboardRoom(view, keyboardAware);
  // Calls the callback of the latest render, though the effect below runs only on mount. A new
  // callback alone does not get the handle again.
  const handOver = useEffectEvent((handle: ScrollViewHandle | null) => onScrollViewRef?.(handle));
  // Handed over before any layout is reported, whose listeners may scroll.
  useLayoutEffect(() => {
    handOver(view.current);
    return () => handOver(null);
  }, []);

  function refresh() {
    // Set before the call, so that an `onRefresh` that calls `done` at once still ends with the
    // spinner off.
    setRefreshing(true);
    onRefresh?.(() => setRefreshing(false));
  }

  // The caller's props can replace the two defaults before them, but not what follows. The
  // keyboard room comes last and replaces any bottom padding rather than adding to it. Sticky
  // indices count the direct children of the scroll view, so with them the children go in bare,
  // without title, wrapper or footer.
  const scrollView = (
    <ScrollView
      indicatorStyle="black"
      keyboardShouldPersistTaps="handled"
      {...props}
      ref={view}
      onLayout={(event) => {
        // On Android the opening keyboard shrinks the view, and this event is the sign that the
        // input may now be covered.
        revealInput();
        props.onLayout?.(event);
      }}
      onFocus={revealInput}
      bounces={isStatic ? false : props.bounces}
      refreshControl={
        props.refreshControl ??
        (onRefresh && (
          <RefreshControl refreshing={refreshing || showRefreshControlLoader} onRefresh={refresh} />
        ))
      }
      contentContainerStyle={[
        viewLook,
        growing,
        full && css.view_full,
        top0 && { paddingTop: 0 },
        style,
        background(bg),
        keyboardRoom > 0 && { paddingBottom: keyboardRoom },
      ]}
    >
      {props.stickyHeaderIndices ? (
        children
      ) : (
        <>
          {title ? (
            <Header notop={notop !== undefined}>
              <Text role="heading">{title}</Text>
            </Header>
          ) : null}
          <View style={[contentWrapper, flex && growing, background(bg)]}>{children}</View>
          <Footer empty={!footer}>{footer}</Footer>
        </>
      )}
    </ScrollView>
  );

  // Without the frame there is no inner boundary either; a failure then goes to the one that
  // `full` adds, or further up.
  if (!onBg) return scrollView;
  return (
    <ReportingBoundary>
      <ScreenFrame bg={onBg} style={css.app_child}>
        {scrollView}
      </ScreenFrame>
    </ReportingBoundary>
  );
}

/**
 * The inner boundary is rendered by `Scrolling` and cannot catch a failure in its own hooks or
 * rendering. This outer one can.
 */
export const ScreenViewScroll = withErrorBoundary(Scrolling, ['full']);

/**
 * The defaults come first, so a caller can still turn scrolling back on.
 */
export const ScreenViewStatic = (props: ScreenViewScrollProps) => (
  <ScreenViewScroll scrollEnabled={false} bounces={false} {...props} />
);
