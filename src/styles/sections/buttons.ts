/*
 * Styles for buttons: a base box and text, the fills and text colours to lay over them, and widths
 * for pairs. Social buttons have a set of their own.
 */
import { ostrelFont, textSize } from '@/styles/fonts';
import { palette } from '@/styles/palette';
import { smallShadow } from '@/styles/shadows';
import { double, em, vem, vw } from '@/styles/units';

/**
 * With one colour the border matches the fill, so it can't be seen but still takes its 1 of width
 * from `btn`.
 */
const colored = (backgroundColor: string, borderColor = backgroundColor) => ({
  backgroundColor,
  borderColor,
});

/**
 * Two of these leave 2 * vem(2) = vem(4) of the width free.
 */
const pairWidth = double(vw(50) - vem(2));
const pairTextWidth = vem(4);

/**
 * `white` sets just the fill, so over `btn` the border stays black. In `double2` a button gives up
 * half of the text's width, vem(4) / 2 = vem(2), and gets em(1) back.
 */
export const button = {
  btn: {
    ...colored(palette.black),
    borderWidth: 1,
    paddingVertical: vem(0.25),
    paddingHorizontal: vem(1.2),
    borderRadius: 0,
  },
  txt: {
    ...ostrelFont('normal'),
    fontWeight: '400',
    color: palette.white,
    textTransform: 'uppercase',
    flexWrap: 'nowrap',
  },
  white: { backgroundColor: palette.white },
  red: colored(palette.red),
  red2: colored(palette.white, palette.red),
  light: colored(palette.white, palette.ultra_light2),
  grey: colored(palette.ultra_light2),
  on_white: { color: palette.black },
  on_grey: { color: palette.black },
  on_light: { color: palette.black },
  on_red2: { color: palette.red },
  rounded: { borderRadius: 0 },
  squared: { borderRadius: 0 },
  size1: { width: vw(43) },
  double: { width: pairWidth },
  double2: { width: double(pairWidth - pairTextWidth / 2 + em(1)) },
  double2_txt: { width: pairTextWidth },
} as const;

export const social_button = {
  wrapper: { flex: 1, marginHorizontal: vem(0.5), ...smallShadow },
  btn: { flex: 1, justifyContent: 'space-between', borderWidth: 0 },
  txt: { ...textSize('large'), textTransform: 'none', textAlign: 'center' },
} as const;
