/*
 * Fills a band with evenly spaced, tilted squares, as many as the screen's width calls for. The
 * props choose only the height and the colours, and screen readers skip the whole band.
 */
import { range } from 'es-toolkit';
import { StyleSheet, View } from 'react-native';
import { centeredRow, square } from '@/styles/fragments';
import { colors } from '@/styles/palette';
import { em, screen } from '@/styles/units';

type Props = { big?: boolean; dark?: boolean; primary?: boolean; light?: boolean };

/**
 * `dark` wins over `primary`; without either the band is light.
 */
function colorsOf({ dark, primary }: Props) {
  if (dark) return { band: colors.dark, stripe: colors.mid };
  if (primary) return { band: colors.primary, stripe: colors.primary_light };
  return { band: colors.light, stripe: colors.mid };
}

/** A decorative band of slanted stripes. */
export function SkewBar(props: Props) {
  // The band's height. The squares are twice as large, and the band clips what sticks out. With a
  // screen width of 1200, a pixel ratio of 3 and a unit of 10 there are 40 * 1.33, rounded down to
  // 53 stripes.
  const unit = em(props.big ? 2 : 1);
  const { band, stripe } = colorsOf(props);
  return (
    <View aria-hidden style={[styles.band, { height: unit, backgroundColor: band }]}>
      {range(Math.floor((screen.width / unit / screen.pixel_ratio) * 1.33)).map((place) => (
        <View key={place} style={[styles.stripe, square(2 * unit), { backgroundColor: stripe }]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  band: { ...centeredRow, justifyContent: 'space-evenly', overflow: 'hidden' },
  stripe: { transform: [{ rotate: '90deg' }, { skewY: '30deg' }] },
});
