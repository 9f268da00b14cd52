/*
 * Colours and text styles for two snackbars: a general one in white on 90% black, and an offline
 * one with a separate branch for each system.
 */
import { fontFamily, textSize, vfs } from '@/styles/fonts';
import { colors, palette } from '@/styles/palette';
import { alphaColor } from '@/utils/color/colors';

/**
 * The offline label on Android has a line height equal to its font size.
 */
export const snackbars = {
  snackbar: {
    outer: { backgroundColor: alphaColor(palette.black, 0.9) },
    txt: { ...textSize('normal'), color: palette.white },
    btn_txt: { textTransform: 'uppercase', fontFamily, fontWeight: '500', color: palette.white },
    btn_color: palette.white,
  },
  offline_snackbar: {
    ios: {
      wrapper: { backgroundColor: colors.bg },
      label: { ...textSize('normal'), textAlign: 'center' },
    },
    android: {
      wrapper: {},
      label: { fontSize: vfs.normal, lineHeight: vfs.normal },
    },
  },
} as const;
