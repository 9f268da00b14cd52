/*
 * Lays out the actions once, gives the gesture row a panel for each side that has them and leaves
 * the swipe's state to `useSwipeActions`. The gesture row reports arming, disarming and release to
 * that hook, and the armed or released side comes back as button highlights and as the style that
 * moves the row away. A tap goes through `press` to `perform`, while a full swipe goes to
 * `release`, which performs the side's first action a moment later. Both paths end in `onPress`. A
 * parent can reset the row through its ref or by turning `isCurrent` off.
 */
import { pickBy } from 'es-toolkit';
import {
  type PropsWithChildren,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { _ } from '@/i18n/translate';
import { AnimatedView } from '@/ui/layout/AnimatedView';
import { setGlobalMe } from '@/utils/log/debug';
import type { Panel } from './ActionPanel';
import { colorRole, hintSides, type ListedAction, layOutSide, type Side, type SwipeActions } from './actions';
import { ACTION_TYPES, MAX_ACTIONS } from './constants';
import { InteractiveItemButton } from './InteractiveItemButton';
import { type MoreSheet, showMoreSheet } from './moreSheet';
import { type SwipeableProps, SwipeGestureRow, type SwipeGestureRowHandle } from './SwipeGestureRow';
import { swipeListCss } from './styles';
import { type OnActionPress, useSwipeActions } from './useSwipeActions';

export type SwipeableItemHandle = { resetState(): void };

type Props = PropsWithChildren<{
  ref?: Ref<SwipeableItemHandle>;
  /** Read once, when the row is created. */
  actions: SwipeActions;
  onPress: OnActionPress;
  onPressMorePresentation?: (sheet: MoreSheet) => void;
  onSwipeStart?: () => void;
  onSwipeEnd?: () => void;
  /** The side of a plain list of actions. */
  direction?: Side;
  /**
   * Changes only the order of the buttons: a full swipe still performs the first action as given.
   */
  reversed?: boolean;
  /** Buttons per side, the "more" button included. */
  maxActions?: number;
  marginHorizontal?: number;
  marginVertical?: number;
  showHelper?: boolean;
  helperDelay?: number;
  helperDuration?: number;
  swipeableProps?: SwipeableProps;
  containerStyle?: StyleProp<ViewStyle>;
  /** The row resets when this turns off. */
  isCurrent?: boolean;
}>;

const { ios } = swipeListCss;

/**
 * Picks the borders that the buttons share with the row. `borderTopWidth` and `borderColor` pass,
 * `borderTopLeftRadius` is dropped for its ending, and `borderWidth` or a left border does not
 * match at all.
 */
const bordersOf = (style: StyleProp<ViewStyle>): ViewStyle =>
  pickBy(
    StyleSheet.flatten(style) ?? {},
    (_value, key) => /^border(Top|Bottom|Style$|Color$)/.test(key) && !key.endsWith('Radius'),
  );

/** A list row that slides aside to uncover its actions; a long swipe performs the side's first one. */
export function SwipeableItem({
  ref,
  actions,
  onPress,
  onPressMorePresentation = showMoreSheet,
  direction = 'right',
  reversed = false,
  maxActions = MAX_ACTIONS,
  showHelper,
  helperDelay = 900,
  helperDuration = 500,
  containerStyle,
  isCurrent,
  ...props
}: Props) {
  const row = useRef<SwipeGestureRowHandle>(null);
  const swipe = useSwipeActions(row, onPress);
  // The initializer runs once, which also keeps `hints` the same array on each render, so the
  // helper effect below does not restart its timers.
  const [{ sides, hints }] = useState(() => ({
    hints: hintSides(actions, direction),
    sides: {
      left: layOutSide(actions, 'left', { direction, reversed, maxActions }),
      right: layOutSide(actions, 'right', { direction, reversed, maxActions }),
    },
  }));

  useImperativeHandle(ref, () => ({ resetState: swipe.resetState }));

  // Starts with the first value, so a row created as not current is not reset on mount; only a
  // change from on to off counts.
  const wasCurrent = useRef(isCurrent);
  const reset = useEffectEvent(swipe.resetState);
  useEffect(() => {
    if (wasCurrent.current && !isCurrent) reset();
    wasCurrent.current = isCurrent;
  }, [isCurrent]);

  useEffect(() => {
    if (!showHelper) return;
    // One turn lasts two durations and a delay. With the defaults that is 2 * 500 + 900 = 1900 ms,
    // so the first hint starts at 900 + 1900 = 2800 ms and a second at 4700 ms.
    const period = 2 * helperDuration + helperDelay;
    const timers = hints.map((side, turn) =>
      setTimeout(() => row.current?.showHelper(side, helperDuration), helperDelay + (turn + 1) * period),
    );
    return () => timers.forEach(clearTimeout);
  }, [showHelper, hints, helperDelay, helperDuration]);

  function panelOf(side: Side): Panel | undefined {
    const layout = sides[side];
    if (!layout) return undefined;
    const { first, more } = layout;
    const shared = { _dir: side, parentBorder: bordersOf(containerStyle) };
    const press = (listed?: ListedAction) => {
      // Nothing is listed when the sheet was cancelled. After a release the first action is
      // already due, so a tap in that gap must not perform another one.
      if (listed && !swipe.released) swipe.perform(listed, Array.isArray(actions) ? undefined : side);
    };
    const showMore = () =>
      onPressMorePresentation({
        options: [...more.map(({ action }) => action.text), _('actions.cancel')],
        cancel_index: more.length,
        // Positions in the sheet match those in `more`. With two entries the cancel option is
        // number 2, where `more` holds nothing, so `press` ignores it.
        onPress: (position) => press(more[position]),
      });

    // `first` is the same object as its entry in `buttons`, so comparing by identity marks one
    // button. If `first` went to the sheet, as it can when reversed, no button is marked.
    const buttons = layout.buttons.map((listed) => (
      <InteractiveItemButton
        key={listed.index}
        {...shared}
        {...listed.action}
        type={colorRole(listed.action.type)}
        isActionActivated={swipe.armed === side}
        iAmActivated={swipe.armed === side && listed === first}
        onPress={() => press(listed)}
      />
    ));
    if (more.length)
      buttons.push(
        <InteractiveItemButton
          key="more"
          {...shared}
          text="actions.more"
          type="default"
          onPress={showMore}
        />,
      );
    return { buttons, fill: first.action.bg ?? ios.btn[colorRole(first.action.type)].backgroundColor };
  }

  // The handlers come after the spread of `swipeableProps`, so nothing in there can replace the
  // ones that drive the state.
  return (
    <SwipeGestureRow
      ref={row}
      style={[
        ios.wrapper,
        { paddingHorizontal: props.marginHorizontal, paddingVertical: props.marginVertical, zIndex: 3 },
        swipe.released && ios.activated[swipe.released],
      ]}
      panels={{ left: panelOf('left'), right: panelOf('right') }}
      isActionActivated={Boolean(swipe.armed)}
      isActionReleased={Boolean(swipe.released)}
      {...props.swipeableProps}
      onSwipeStart={() => {
        setGlobalMe(row.current, 'swip');
        props.onSwipeStart?.();
      }}
      onSwipeEnd={() => props.onSwipeEnd?.()}
      onActionActivate={swipe.arm}
      onActionDeactivate={swipe.disarm}
      onActionRelease={(side) => sides[side] && swipe.release(side, sides[side].first)}
    >
      <AnimatedView duration={300}>
        {!swipe.removed && <View style={[swipeListCss.item, containerStyle]}>{props.children}</View>}
      </AnimatedView>
    </SwipeGestureRow>
  );
}

SwipeableItem.ACTION_TYPE_CANCELED = ACTION_TYPES.CANCELED;
SwipeableItem.ACTION_TYPE_PRESSED = ACTION_TYPES.PRESSED;
