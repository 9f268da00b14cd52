/*
 * Styles the order screens: the cards, payment states, VAT invoice form and order summary. `order`
 * gathers the pieces built above it and takes in the order details sheet by reference, so both
 * names lead to the same object. The white card body is defined once and reused by the foundations
 * box, which changes only its inner spacing.
 */
import { fontFamilyBook, ostrelFont } from '@/styles/fonts';
import {
  bottomLine,
  centered,
  frame,
  noMarginH,
  noPaddingV,
  row,
  spreadRow,
  topLine,
} from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { cardShadow, noShadow } from '@/styles/shadows';
import { paddings } from '@/styles/spacing';
import { em } from '@/styles/units';
import { radio } from './choices';
import { orderDetails } from './orderDetails';

/**
 * Overflow stays visible because on iOS a view that clips its content also clips its own shadow.
 * `content_cart` reverses this and drops the side borders.
 */
const content = {
  ...cardShadow,
  borderRadius: em(0.4),
  backgroundColor: palette.white,
  margin: em(1),
  overflow: 'visible',
} as const;

/**
 * The foundations radio image takes its width from the radio's image height, which makes its box
 * square and keeps it so if that height changes.
 */
const card = {
  header: { marginHorizontal: em(1), paddingTop: em(1), paddingBottom: em(0.5) },
  content,
  content_head: { paddingBottom: em(1) },
  content_item: paddings(0, em(1), em(1)),
  next_item: { marginHorizontal: em(1), ...topLine(palette.ultra_light) },
  content_cart: { borderLeftWidth: 0, borderRightWidth: 0, overflow: 'hidden' },
  foundations: {
    wrapper: { ...content, paddingVertical: em(0.5), paddingHorizontal: em(1) },
    notification: { marginBottom: 0, borderWidth: 0, ...noShadow },
    radio: {
      item: noMarginH,
      img: { backgroundColor: 'transparent', width: radio.image.height },
      subtitle: { ...ostrelFont('smaller'), ...noPaddingV },
    },
  },
} as const;

/** The VAT invoice data. */
const fv = {
  section: {
    container: { ...spreadRow, padding: em(1) },
    vat_data: {
      container: { padding: em(1), ...topLine(palette.ultra_light2) },
      header: spreadRow,
    },
  },
  modal: {
    container: { justifyContent: 'space-between', ...paddings(0) },
    input: {
      container: { ...frame(palette.light), marginVertical: em(0.5) },
      content: { padding: em(1), fontFamily: fontFamilyBook, fontSize: em(1.5), fontWeight: '300' },
    },
    country_selector: { position: 'absolute', top: em(1.5), right: em(1.5), backgroundColor: 'transparent' },
    footer: {
      container: { ...topLine(palette.light), paddingTop: em(1), paddingHorizontal: em(1) },
      button: { width: '100%', backgroundColor: palette.black, padding: em(1) },
    },
  },
} as const;

/**
 * Keys under `payment_status.colors` are payment outcomes, used for lookup: `failed` and `error`
 * share one red, and `unknown` falls to black. A new outcome needs its own key here, or the lookup
 * gives undefined.
 */
export const order = {
  // Its minimum height is added once the content height is known.
  animated_wrapper: { zIndex: 1, flex: 1, backgroundColor: 'transparent' },
  card,
  payment_status: {
    icon: { size: em(4.66) },
    colors: { success: palette.iGreen, failed: palette.iRed, error: palette.iRed, unknown: palette.black },
  },
  pay_status: {
    container: { ...row, ...centered, marginVertical: em(4) },
    icon: { ...centered, paddingHorizontal: em(2 / 3) },
    text: { ...centered, paddingHorizontal: em(2 / 3) },
  },
  extra_offer: {
    container: { backgroundColor: palette.ultra_light, ...paddings(em(0.33), em(1.33), em(1.33)) },
  },
  unlogged: { footer: { paddingBottom: em(1), width: '100%', justifyContent: 'flex-end' } },
  fv,
  details: orderDetails,
  return: {
    input: {
      ...frame(palette.ultra_light2),
      paddingHorizontal: em(1),
      marginBottom: em(1),
      marginRight: em(1.75),
    },
  },
} as const;

/**
 * One object under three names in `summary`, so an edit here changes all three. It has to come
 * after `row` in a style list, since `row` is what draws the line.
 */
const noLine = { borderBottomWidth: 0 };

/**
 * The line comes from each row rather than from the container, so a row that should end without
 * one, such as the last, needs `no_border` added to it.
 */
export const summary = {
  container: {
    flexDirection: 'column',
    backgroundColor: palette.light,
    borderRadius: em(0.4),
    marginVertical: em(1),
    paddingHorizontal: em(1),
  },
  row: { ...spreadRow, paddingVertical: em(0.7), ...bottomLine(palette.light3) },
  no_border: noLine,
  title: noLine,
  label: noLine,
} as const;
