import { useEffect, useEffectEvent } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { ChooseMainCategory } from '@/components/department/ChooseMainCategory';
import { NavigationService } from '@/navigation/NavigationService';
import { os } from '@/platform/os/os';
import { useAppSelector } from '@/store/hooks';
import { selectDefaultCategory } from '@/store/main/selectors';
import { centered } from '@/styles/fragments';
import { imageAssets } from '@/styles/imageAssets';
import { em, vh } from '@/styles/units';
import { getImageDims, Logo } from '@/ui/image/Logo';
import { ScreenView } from '@/ui/screen/ScreenView';
import { useEased, useElapsed, usePace } from './motion';

export type LoadingProps = {
  /** Nothing but the last moves of the animation is left. Not called when they are skipped. */
  onLeaving?: () => void;
  onComplete?: () => void;
  /** Shows the logo alone, and never completes. */
  static?: boolean;
};

const MOVE_MS = 400;
const SETTLE_MS = 50;

const large = getImageDims({ ...imageAssets.logo, size: 'xxl' });
const SMALL_SCALE = getImageDims({ ...imageAssets.logo, size: 'normal' }).width / large.width;
/** From the centre to just below the status bar. */
const RISE = large.height / 2 - vh(50) + em(1.5) + os.insets.top;

const openLogin = (route: 'login') =>
  NavigationService.navigate(route, undefined, { topBar: { visible: true } });

/** Moves the logo to the top, asks for the department when none is stored, and then completes. */
export function LoadingLogoStage({ onLeaving, onComplete, static: isStatic }: LoadingProps) {
  const pace = usePace();
  const mayLeave = Boolean(useAppSelector(selectDefaultCategory));
  const asks = !isStatic && !mayLeave;
  const hasMoved = useElapsed(MOVE_MS * pace, !isStatic);
  const isDone = useElapsed(MOVE_MS * pace, hasMoved && mayLeave);
  const duration = (hasMoved ? SETTLE_MS : MOVE_MS) * pace;
  const risen = useEased(asks || hasMoved ? 1 : 0, duration);

  const isLeaving = !isStatic && mayLeave && pace > 0;
  const announce = useEffectEvent(() => onLeaving?.());
  useEffect(() => {
    if (isLeaving) announce();
  }, [isLeaving]);

  const complete = useEffectEvent(() => onComplete?.());
  useEffect(() => {
    if (isDone) complete();
  }, [isDone]);

  const towards = (from: number, to: number) =>
    risen.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  return (
    <ScreenView full>
      <Animated.View
        style={[
          styles.layer,
          styles.logo,
          { transform: [{ translateY: towards(0, RISE) }, { scale: towards(1, SMALL_SCALE) }] },
        ]}
      >
        <Logo {...imageAssets.logo} xxl />
      </Animated.View>
      {asks && (
        <Animated.View
          style={[styles.layer, { opacity: risen, transform: [{ translateY: towards(vh(20), 0) }] }]}
        >
          <ChooseMainCategory
            hasLogo
            animationProps={{ duration: MOVE_MS * pace }}
            onTryNavigate={openLogin}
          />
        </Animated.View>
      )}
    </ScreenView>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  logo: { ...centered, pointerEvents: 'none' },
});
