/*
 * Stores the shopper's department, either straight from `defaultCategory` or after a press on one
 * of two buttons. Both ways go through `setDefaultCategory`, which dispatches the id and then
 * tells the caller. `waiting` chooses between the spinner and the question: it starts true only
 * for a known category, and turns false if storing throws, so that the shopper is asked after all.
 * `Rising` merely moves the heading and the buttons into place.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { constants } from '@/config/constants';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { preferencesActions } from '@/store/main/preferencesActions';
import { selectIsLoggedIn } from '@/store/user/selectors';
import { css } from '@/styles/css';
import { vlh } from '@/styles/fonts';
import { Loading } from '@/ui/loading/Loading';
import type { Id } from '@/utils/data/ids';
import { Logger } from '@/utils/log/logger';

/**
 * Both in milliseconds. In a given entrance, a missing delay counts as 0 and a missing duration as
 * 400.
 */
type Entrance = { duration?: number; delay?: number };

export type ChooseMainCategoryProps = {
  /** When it is a main category, it is stored without asking. */
  defaultCategory?: Id | null;
  onCategorySetSuccess?: () => void;
  onTryNavigate?: (route: 'login') => void;
  animationProps?: Entrance;
  /** Leaves room for a logo above. */
  hasLogo?: boolean;
};

/**
 * Sets the height of the question block and also how far its parts travel on entering, which is
 * half of it.
 */
const BLOCK_HEIGHT = 10 * vlh.large;

function Rising({
  entrance,
  zIndex,
  children,
}: {
  entrance?: Entrance;
  zIndex?: number;
  children: ReactNode;
}) {
  // Without an entrance the progress starts at its end value, so the children are in place from
  // the first frame.
  const progress = useSharedValue(entrance ? 0 : 1);
  const { delay = 0, duration = 400 } = entrance ?? {};
  // Depends on the two numbers, not on the `entrance` object, so a redraw with an equal new object
  // does not restart the movement.
  useEffect(() => progress.set(withDelay(delay, withTiming(1, { duration }))), [progress, delay, duration]);
  // At progress 0 the child is transparent and half a block too low; at 0.5 it is half visible and
  // a quarter of a block too low; at 1 it is at rest.
  const motion = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ translateY: ((1 - progress.get()) * BLOCK_HEIGHT) / 2 }],
  }));
  return <Animated.View style={[{ zIndex }, motion]}>{children}</Animated.View>;
}

/** Asks for the shopper's department. The caller takes it away once one is stored. */
export function ChooseMainCategory({
  defaultCategory,
  onCategorySetSuccess,
  onTryNavigate,
  animationProps,
  hasLogo,
}: ChooseMainCategoryProps) {
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const ids = constants.SHOP_CATEGORY_IDS;
  // `Number` lets an id given as text, such as '277', match the numeric ids. This is worked out
  // once, on mounting, so a later change of `defaultCategory` has no effect here.
  const [waiting, setWaiting] = useState(() => Object.values(ids).includes(Number(defaultCategory)));

  // After a success `waiting` is left as it was, so a given category keeps its spinner until the
  // caller removes the component. A throw from the dispatch or from the callback brings the
  // question up.
  function setDefaultCategory(id: number) {
    try {
      dispatch(preferencesActions.setDefaultCategory(id));
      onCategorySetSuccess?.();
    } catch (error) {
      Logger.warn(error);
      setWaiting(false);
    }
  }

  // An effect event reads the current props without being a dependency, so the effect below can
  // run once on mounting and store the id a single time.
  const storeGiven = useEffectEvent(() => waiting && setDefaultCategory(Number(defaultCategory)));
  useEffect(() => void storeGiven(), []);

  const choice = (title: string, id: number, zIndex: number) => (
    <Rising entrance={animationProps} zIndex={zIndex}>
      <OstrelButton
        variant="light"
        squared
        full
        buttonStyle={css.button.size1}
        title={title}
        onPress={() => setDefaultCategory(id)}
      />
    </Rising>
  );

  return (
    <View style={styles.column}>
      {hasLogo && <View />}
      {waiting ? (
        <Loading big />
      ) : (
        <View style={styles.block}>
          <Rising entrance={animationProps}>
            <OstrelText p1 role="heading">
              infos.choose_shop_preferences.title
            </OstrelText>
          </Rising>
          {choice('actions.choose_women', ids.WOMEN, 2)}
          {choice('actions.choose_men', ids.MEN, 1)}
        </View>
      )}
      {!waiting && !isLoggedIn && (
        <OstrelButton
          squared
          full
          buttonStyle={css.button.size1}
          title="login.submit"
          onPress={() => onTryNavigate?.('login')}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'space-evenly' },
  block: { height: BLOCK_HEIGHT, alignItems: 'center', justifyContent: 'space-between' },
});
