/*
 * Styles for a search panel pinned below the header and for the labels and frame of a code
 * scanner.
 */
import { centered, fill, frame, row, spreadRow } from '@/styles/fragments';
import { colors, palette } from '@/styles/palette';
import { cardShadow } from '@/styles/shadows';
import { em } from '@/styles/units';
import { HEADER_HEIGHT } from './header';

/**
 * `top` must follow the spread of `fill` to win over a `top` in there. Taking em(0.5) off lets the
 * panel reach slightly under the header's lower edge.
 */
export const search = {
  wrapper: {
    ...fill,
    top: HEADER_HEIGHT - em(0.5),
    backgroundColor: colors.bg,
    overflow: 'hidden',
    paddingTop: em(1),
    paddingHorizontal: em(0.25),
  },
  shadow: { height: em(1), top: -em(1), backgroundColor: palette.white, ...cardShadow, zIndex: 9 },
  header: { top: -em(1), paddingBottom: em(1) },
  header2: { ...spreadRow, paddingHorizontal: em(0.75), paddingVertical: em(0.5) },
} as const;

/**
 * `barIcon` uses fixed points: 52 less two paddings of 14 leaves 24, part of which goes to the
 * border.
 */
export const codeScanner = {
  labelWrapper: { position: 'absolute', width: '100%', paddingHorizontal: em(2.5) },
  barcodeWrapper: { ...row, ...centered, height: '100%' },
  barIcon: { padding: 14, height: 52, ...frame(palette.light) },
} as const;
