/*
 * Styles for small widgets: a countdown, bullet lists, an arrow separator, badges, info cards and
 * a banner with icon and text. The countdown's parts are all scaled from one tile size.
 */
import { centered, centeredRow, frame, row, spreadRow, square } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { double, em, min, vw } from '@/styles/units';

/**
 * The screen share keeps the tiles from overflowing narrow screens: with an em of 12, a width of
 * 390 gives min(54, 62.4) = 54, and a width of 320 gives 51.2.
 */
const tileSize = min(em(4.5), vw(16));

/**
 * For a tile of 54 the segment is about 66 wide, leaving some 12 points between tiles, and the
 * digits are 54 / 2.7 = 20 high. Their line height is the full tile size, which centres them
 * vertically. In the separator, `inner` needs its higher `zIndex` to stay above the absolute
 * `top_line`.
 */
export const widgets = {
  countdown: {
    wrapper: { flexDirection: 'column', alignItems: 'center' },
    inner: { ...row, marginTop: em(1) },
    segment: { width: double(1.222 * tileSize), alignItems: 'center' },
    tile: {
      ...square(tileSize),
      ...frame(palette.dark),
      ...centered,
      backgroundColor: palette.white,
      marginBottom: em(0.5),
      overflow: 'hidden',
    },
    number: { fontSize: double(tileSize / 2.7), lineHeight: tileSize },
  },
  bullet_list: {
    item: { ...centeredRow, paddingVertical: em(0.5) },
    dot: { ...square(em(0.5)), backgroundColor: palette.dark },
    item_text: { paddingLeft: em(1) },
  },
  arrow_separator: {
    wrapper: { width: '100%', ...centered, overflow: 'hidden' },
    inner: { zIndex: 9 },
    top_line: { position: 'absolute', top: 0, width: '100%', zIndex: 0 },
  },
  text_badge: {
    backgroundColor: palette.black,
    borderRadius: em(0.5),
    padding: em(0.25),
    paddingHorizontal: em(0.5),
    marginLeft: em(0.75),
    ...centered,
  },
  info_card: {
    wrapper: { backgroundColor: palette.ultra_light, marginBottom: em(1) },
    subcontent: { flex: 1, justifyContent: 'center', padding: em(1.5) },
  },
  common_components: {
    text_graphic_banner: {
      container: { ...spreadRow, backgroundColor: palette.ultra_light, padding: em(1.25) },
      left_subcontainer: { ...centeredRow, flex: 1 },
      icon: { marginRight: em(1.25) },
      texts: { flex: 1, alignItems: 'flex-start' },
    },
  },
} as const;
