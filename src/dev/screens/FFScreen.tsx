/*
 * Runs through three stages: the icon fades out over the logo, a progress line waits, and a web
 * page takes the whole screen. The end of each stage sets the next one, and leaving the screen
 * cancels whichever animation or timer is pending. From mount to page takes about 5.6 seconds:
 * 1000 ms delay, 600 ms fade and 4000 ms wait.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { WebView } from '@/components/brand/web/WebView';
import { settings } from '@/config/settings';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { useNativeDriver } from '@/platform/os/nativeDriver';
import { getImageDims, imageAssets } from '@/styles/imageAssets';
import { palette } from '@/styles/palette';
import { vw } from '@/styles/units';
import { Image } from '@/ui/image/Image';
import { Logo } from '@/ui/image/Logo';
import { ProgressLine } from '@/ui/loading/ProgressLine';
import { isAllowedOrigin } from '@/utils/web/origin';

const WAIT_MS = 4000;
/**
 * Scales the width in proportion to a 375 base: if `vw()` gives 750, the icon is twice its own
 * width. It is worked out once, at module load.
 */
const ICON = getImageDims(imageAssets.iconNew, { width: (imageAssets.iconNew.w * vw()) / 375 });

/** Plays the app's start, then shows a page over the whole screen: a way to try a design on a phone. */
export function FFScreen({ url = settings.demoPageUrl }: ScreenProps<'full_webview'>) {
  const [stage, setStage] = useState<'shown' | 'waiting' | 'page'>('shown');
  const [opacity] = useState(() => new Animated.Value(1));

  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: 0,
      delay: 1000,
      duration: 600,
      easing: Easing.out(Easing.ease),
      useNativeDriver,
    });
    // Stopping the fade also calls this back, with `finished` false, so an unmounted screen does
    // not change stage.
    fade.start(({ finished }) => finished && setStage('waiting'));
    return () => fade.stop();
  }, [opacity]);

  useEffect(() => {
    // Outside the waiting stage the timer is undefined, which clearTimeout accepts.
    const timer = stage === 'waiting' ? setTimeout(() => setStage('page'), WAIT_MS) : undefined;
    return () => clearTimeout(timer);
  }, [stage]);

  if (stage === 'page') {
    const scale = isAllowedOrigin(url, [settings.designPreviewOrigin]) ? 1.1 : 1;
    return <WebView url={url} style={{ transform: [{ scale }] }} />;
  }
  return (
    <View style={styles.layer}>
      <Logo {...imageAssets.logo} xxl />
      <Animated.View style={[styles.layer, { opacity }]}>
        <Image source={imageAssets.iconNew.src} style={ICON} />
      </Animated.View>
      {stage === 'waiting' && <ProgressLine />}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.white,
  },
});
