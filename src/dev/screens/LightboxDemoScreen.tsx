/*
 * Lays out images and coloured boxes of different shapes between blocks of filler text, as a long
 * scrolling page. The images share one source, so they differ only in the size of their frame, and
 * "contain" keeps the whole picture visible in each.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { editorialPhoto } from '@/mockup/data/pictures';
import { centered, row, square } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em, screen } from '@/styles/units';
import { Image } from '@/ui/image/Image';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';
import { randomSentence } from '@/utils/text/filler';

function Filler() {
  // Drawn once per block and kept in state, so the text heights do not shift on a re-render.
  const [text] = useState(() => randomSentence(30, 50));
  return (
    <OstrelTextTranslated left style={{ padding: em() }}>
      {text}
    </OstrelTextTranslated>
  );
}

/**
 * `style` may be an array: React Native flattens nested ones, and later entries win over the
 * centring.
 */
const Box = ({ style, children }: { style: object; children: string }) => (
  <View style={[centered, style]}>
    <OstrelTextTranslated color={palette.white}>{children}</OstrelTextTranslated>
  </View>
);

/** The entries that a lightbox would open. The app has no lightbox, so the page is still. */
export function LightboxDemoScreen() {
  const source = { uri: editorialPhoto('camel-coat') };
  return (
    <ScreenViewScroll full>
      <Filler />
      <Image source={source} resizeMode="contain" style={styles.low} />
      <Filler />
      <Image source={source} resizeMode="contain" style={styles.large} />
      <Filler />
      <Box style={[styles.low, { backgroundColor: 'grey' }]}>I have a custom header</Box>
      <Filler />
      <View style={row}>
        <Box style={[styles.square, { backgroundColor: 'red' }]}>I'm a square</Box>
        <Box style={[styles.square, { backgroundColor: 'green' }]}>I'm a square</Box>
      </View>
      <Filler />
      <Image source={source} resizeMode="contain" style={styles.low} />
      <Filler />
    </ScreenViewScroll>
  );
}

/**
 * Sizes are read from the screen at module load. At a width of 390 the large picture is 370 wide,
 * leaving 10 on each side, and two squares of 195 fill a row.
 */
const styles = StyleSheet.create({
  low: { width: '100%', height: 150 },
  large: {
    width: screen.width - 20,
    height: screen.height - 20,
    alignSelf: 'center',
    backgroundColor: 'white',
  },
  square: square(screen.width / 2),
});
