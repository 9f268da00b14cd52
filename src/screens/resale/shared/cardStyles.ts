import { StyleSheet } from 'react-native';
import { topLine } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';

/** The parts of a folding card. */
export const cardStyles = StyleSheet.create({
  header: { padding: em(1) },
  body: { ...topLine(palette.ultra_light2), marginHorizontal: em(1), paddingVertical: em(1), rowGap: em(1) },
});
