/*
 * Runs the start-up view on two flags. A timer marks the end of the mark's fade, and only then
 * does the screen subscribe to the checklist's 'complete' event. The value of that event swaps in
 * LoadingLogoStage, which gets the props unchanged. Until then the logo lies under the mark's
 * cover, so the fade uncovers a logo that is already in place.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { initChecklist } from '@/navigation/initChecklist';
import { useDebugName } from '@/runtime/useDebugName';
import { css } from '@/styles/css';
import { centered } from '@/styles/fragments';
import { imageAssets } from '@/styles/imageAssets';
import { vw } from '@/styles/units';
import { Image } from '@/ui/image/Image';
import { Logo } from '@/ui/image/Logo';
import { ProgressLine } from '@/ui/loading/ProgressLine';
import { ScreenView } from '@/ui/screen/ScreenView';
import { LoadingLogoStage, type LoadingProps } from './LoadingLogoStage';
import { useEased, useElapsed, usePace } from './motion';

const MARK_SHOWN_MS = 1000;
const MARK_FADE_MS = 600;

const { iconNew: mark, logo } = imageAssets;

/** Lies where the splash screen showed the mark, and fades to reveal the logo. */
function MarkLayer({ pace }: { pace: number }) {
  // Negative offsets stretch the layer past its parent by the safe area: a top inset of 40 gives a
  // top of -40.
  const { top, bottom } = useSafeAreaInsets();
  // The value runs from 0 to 1 and the opacity is 1 minus it. At a pace of 1 the mark is fully
  // opaque for 1000 ms and gone at 1600 ms.
  const faded = useEased(1, MARK_FADE_MS * pace, { delay: MARK_SHOWN_MS * pace });
  return (
    <Animated.View
      style={[
        styles.layer,
        styles.cover,
        { top: -top, bottom: -bottom, opacity: Animated.subtract(1, faded) },
      ]}
    >
      <Image source={mark.src} alt="" resizeMode="contain" style={styles.mark} />
    </Animated.View>
  );
}

/** Between the splash screen and the tabs: the mark, the logo while start-up runs, then the last stage. */
export function LoadingScreen(props: LoadingProps) {
  const pace = usePace();
  // This is the same sum as the delay and fade in MarkLayer, 1600 ms at full pace. Change them
  // together, or the layer is removed before it is transparent or stays on after it.
  const hasMarkFaded = useElapsed((MARK_SHOWN_MS + MARK_FADE_MS) * pace);
  const [isComplete, setComplete] = useState(false);
  useDebugName('loading_comp', { hasMarkFaded, isComplete });

  useEffect(() => {
    // What addListener returns becomes the effect's cleanup, so the subscription ends with the
    // screen.
    if (hasMarkFaded) return initChecklist.addListener('complete', setComplete);
  }, [hasMarkFaded]);

  if (isComplete) return <LoadingLogoStage {...props} />;
  return (
    <ScreenView full>
      <View style={styles.layer}>
        <Logo {...logo} xxl />
      </View>
      {hasMarkFaded ? <ProgressLine /> : <MarkLayer pace={pace} />}
    </ScreenView>
  );
}

/**
 * Scales a size given for a screen 375 wide: 150 becomes vw(40) + 2.
 */
const asOnNarrowScreen = (size: number) => vw((size / 375) * 100) + 2;

/**
 * The cover has the body's background colour, which hides the logo beneath until the opacity
 * falls.
 */
const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, ...centered },
  cover: { backgroundColor: css.body.backgroundColor },
  mark: { width: asOnNarrowScreen(mark.w), height: asOnNarrowScreen(mark.h) },
});
