/*
 * Plays the last stage of start-up and tells its owner when it is leaving and when it is done. Two
 * waits run one after the other: the first covers the logo's move, and the second starts only when
 * that is over and a default category is stored. Choosing a department therefore needs no callback
 * here, since the store change alone lets the stage go on. While `static` is set, neither wait
 * starts.
 */
import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { ChooseMainCategory } from '@/components/department/ChooseMainCategory';
import { NavigationService } from '@/navigation/NavigationService';
import { os } from '@/platform/os/os';
import { useDebugName } from '@/runtime/useDebugName';
import { useAppSelector } from '@/store/hooks';
import { selectDefaultCategory } from '@/store/main/selectors';
import { css } from '@/styles/css';
import { centered } from '@/styles/fragments';
import { imageAssets } from '@/styles/imageAssets';
import { em, vh } from '@/styles/units';
import { getImageDims, Logo } from '@/ui/image/Logo';
import { ScreenView } from '@/ui/screen/ScreenView';
import { between, useEased, useElapsed, usePace } from './motion';

export type LoadingProps = {
  /** Nothing but the last moves of the animation is left. Not called when they are skipped. */
  onLeaving?: () => void;
  /**
   * Called after both waits, and also when the pace is 0, unlike onLeaving.
   */
  onComplete?: () => void;
  /** Shows the logo alone, and never completes. */
  static?: boolean;
};

const MOVE_MS = 400;
const SETTLE_MS = 50;

const large = getImageDims({ ...imageAssets.logo, size: 'xxl' });
/**
 * The logo is drawn at its large size throughout and shrunk by a transform. If the normal logo
 * were half as wide, this would be 0.5.
 */
const SMALL_SCALE = getImageDims({ ...imageAssets.logo, size: 'normal' }).width / large.width;
/** From the centre to just below the status bar, which lies over the screen on Android too. */
const RISE = large.height / 2 - vh(50) + em(0.5) + os.insets.top;

const openLogin = (route: 'login') =>
  NavigationService.navigate(route, undefined, { topBar: { visible: true } });

/** Grows from a strip to the whole window. */
function Growing({ duration, children }: PropsWithChildren<{ duration: number }>) {
  // Height and bottom are layout properties, which the native driver cannot animate, so this value
  // has to run in JavaScript.
  const grown = useEased(1, duration, { movesLayout: true });
  const size = { height: between(grown, em(1), vh(100)), bottom: between(grown, vh(20), 0) };
  return (
    <Animated.View style={[css.loading_screen.choose_category, size, { opacity: grown }]}>
      {children}
    </Animated.View>
  );
}

/** Moves the logo to the top, asks for the department when none is stored, and then completes. */
export function LoadingLogoStage({ onLeaving, onComplete, static: isStatic }: LoadingProps) {
  const pace = usePace();
  const mayLeave = Boolean(useAppSelector(selectDefaultCategory));
  // The chooser goes away as soon as a category is stored, because this then turns false.
  const asks = !isStatic && !mayLeave;
  const hasMoved = useElapsed(MOVE_MS * pace, !isStatic);
  // With a category stored from the start and a pace of 1, hasMoved turns true at about 400 ms and
  // this at about 800 ms. With a pace of 0 both waits are 0 ms.
  const isDone = useElapsed(MOVE_MS * pace, hasMoved && mayLeave);
  const duration = (hasMoved ? SETTLE_MS : MOVE_MS) * pace;
  // While the chooser is shown the logo rises at once, over 400 ms. Without it the target stays 0
  // until hasMoved, and the logo then rises in the 50 ms of SETTLE_MS.
  const risen = useEased(asks || hasMoved ? 1 : 0, duration);

  useDebugName('loading', { mayLeave, hasMoved, isDone });

  const isLeaving = !isStatic && mayLeave && pace > 0;
  // The effect event reads the newest onLeaving without being a dependency, so a new function from
  // the parent does not announce the leaving again.
  const announce = useEffectEvent(() => onLeaving?.());
  useEffect(() => {
    if (isLeaving) announce();
  }, [isLeaving]);

  const complete = useEffectEvent(() => onComplete?.());
  useEffect(() => {
    if (isDone) complete();
  }, [isDone]);

  return (
    <ScreenView full>
      <Animated.View
        style={[
          styles.logo,
          { transform: [{ translateY: between(risen, 0, RISE) }, { scale: between(risen, 1, SMALL_SCALE) }] },
        ]}
      >
        <Logo {...imageAssets.logo} xxl />
      </Animated.View>
      {asks && (
        <Growing duration={duration}>
          <ChooseMainCategory
            hasLogo
            animationProps={{ duration: MOVE_MS * pace }}
            onTryNavigate={openLogin}
          />
        </Growing>
      )}
    </ScreenView>
  );
}

/**
 * The logo's layer fills the whole screen, so it lets touches pass through.
 */
const styles = StyleSheet.create({
  logo: { position: 'absolute', inset: 0, ...centered, pointerEvents: 'none' },
});
