/*
 * Styles for cart items, ordered items, the cart footer and the gift row. The picture's size is
 * worked out first, and the item's labels are placed from it. The footer's `info` style is also
 * spread into the sheet shown after adding to the cart, so a change to it shows there too.
 */
import { textSize, vfs } from '@/styles/fonts';
import { bottomLine, row, spreadRow, topLine } from '@/styles/fragments';
import { colors, palette } from '@/styles/palette';
import { cardShadow, noShadow } from '@/styles/shadows';
import { paddings } from '@/styles/spacing';
import { double, em, img_ratio, vw } from '@/styles/units';

/**
 * A quarter of the width, in step with `flex`, where the picture has 1 part of 1 + 3 = 4.
 */
const imageWidth = vw(25);
const imageHeight = double(imageWidth * img_ratio);

/**
 * A `top` of minus the picture's height lifts the labels over a picture that precedes them, so the
 * two must change together. In `pcs.btn`, `row-reverse` puts the first child on the right, and
 * `flex-end` then packs the row to the left. The zero padding and radius in `outer` come after the
 * card shadow, so that they win over any that it sets.
 */
const item = {
  wrapper: { width: vw() },
  outer: {
    ...row,
    backgroundColor: palette.white,
    ...cardShadow,
    padding: 0,
    borderRadius: 0,
    overflow: 'visible',
  },
  inner: { flex: 1, ...row },
  bordered: {
    outer: { borderWidth: 0, ...noShadow, borderBottomColor: palette.ultra_light },
    inner: { paddingVertical: em(0.5) },
  },
  img: { width: imageWidth, height: imageHeight, maxWidth: '100%' },
  img_wrapper: { backgroundColor: palette.white },
  flex: { img: 1, content: 3 },
  labels: {
    wrapper: { top: -imageHeight, width: imageWidth, maxWidth: imageWidth },
    i: { ...paddings(0), ...textSize('smaller'), textAlign: 'center', flex: 1, width: imageWidth },
  },
  desc: { padding: em(0.5), backgroundColor: palette.white, overflow: 'hidden' },
  line: { ...textSize('smaller'), color: palette.grey },
  line_desc: { color: colors.dark },
  line_label: { paddingRight: em(0.5) },
  line_val: { textAlign: 'left' },
  price_wrapper: { justifyContent: 'space-between', alignItems: 'flex-end' },
  price: textSize('larger'),
  price_old: textSize('micro'),
  last_row: { ...row, justifyContent: 'space-between', alignItems: 'flex-end' },
  icon: { size: vfs.giant, color: palette.dark },
  action_icon: { size: vfs.giant, color: palette.white },
  pcs: {
    btn: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      justifyContent: 'flex-end',
      ...paddings(em(0.25), em(0.5), em(0.25), 0),
      bottom: -em(0.15),
    },
    btn_as_txt: { borderColor: 'transparent' },
    txt: { fontWeight: '300' },
    icon: { size: em(1.25) },
  },
} as const;

/**
 * Each ordered row has a line under it, and `row_last` clears it. Both negative-margin titles in
 * `gift` move up by em(1); `title_no_gift` also draws up what follows it by em(1).
 */
export const cart = {
  item,
  ordered_item: {
    img_wrapper: { ...row, paddingVertical: em(0.8) },
    container: { flexDirection: 'column' },
    row: { ...spreadRow, ...bottomLine(palette.ultra_light), paddingVertical: em(0.5) },
    row_last: { borderBottomWidth: 0 },
  },
  footer: {
    wrapper: {
      backgroundColor: palette.white,
      ...topLine(palette.ultra_light),
      paddingHorizontal: em(1),
      paddingVertical: em(0.5),
    },
    info: { marginBottom: em(0.5) },
    actions: {
      wrapper: spreadRow,
      buttonsWrapper: row,
      button: { padding: em(0.5) },
      title: { color: palette.black },
    },
  },
  gift: {
    inner: { ...row, ...paddings(0, em(1), 0, em(0.5)) },
    desc: { paddingLeft: em(0.5), flex: 1 },
    title_no_desc: { marginTop: -em(1), paddingTop: 0 },
    title_no_gift: { marginTop: -em(1), marginBottom: -em(1), paddingTop: em(0.5) },
    footer: spreadRow,
  },
} as const;
