/*
 * Styles the product page's buy area, including the cart, favourites and wallet buttons. The
 * wallet buttons are assembled from the cart button's styles and the shared button sheet, so they
 * follow changes to either.
 */
import { centered, fullSize, noMarginH, noPaddingH, row, spreadRow, topLine } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { paddings } from '@/styles/spacing';
import { em, getFullWidthWithPad } from '@/styles/units';
import { button } from './buttons';

/**
 * `cart` is empty, yet it is spread into the wallet button, so anything added to it shows up there
 * too.
 */
const btn = {
  favs: { width: em(4), paddingVertical: em(0.75), paddingHorizontal: em(0.5) },
  cart_wrapper: { flex: 1, ...row, paddingHorizontal: em(0.5) },
  cart: {},
  icon: { color: palette.black },
} as const;

/**
 * In `touch` the order of spreads decides: size and centring come last and win over the shared
 * button's own values.
 */
const walletButton = {
  wrapper: { ...btn.cart_wrapper, paddingVertical: Math.round(em(0.7)) },
  touch: { ...button.btn, ...button.white, ...btn.cart, ...fullSize, ...centered },
  touch_inner: { flex: 1, width: '100%', justifyContent: 'flex-end' },
  inner: { ...fullSize, ...centered, overflow: 'hidden' },
  logo: { width: '100%', flex: 1 },
} as const;

/**
 * `extras` uses the full width and moves left by em(1), cancelling a parent's side padding of that
 * size. In the two wallet entries `height` is a number beside nested styles, so it has to be read
 * separately; the entries themselves are not styles. Their nested objects are shared, so changing
 * one in place changes both.
 */
export const prod_show = {
  labels: { position: 'relative', top: 0 },
  extras: { width: getFullWidthWithPad(0), left: -em(1), ...noMarginH, ...noPaddingH },
  extras_first: {},
  action_icons: { top: em(3), backgroundColor: 'transparent' },
  cart_buttons: {
    wrapper: {
      flex: 1,
      ...spreadRow,
      backgroundColor: palette.white,
      zIndex: 19,
      ...paddings(em(0.5), em(0.5), em(1)),
    },
    btn,
    unlogged_form: {
      header: { backgroundColor: palette.ultra_light2, padding: em(1) },
      footer: {
        container: { ...topLine(palette.light), backgroundColor: palette.white, padding: em(1) },
        content: spreadRow,
      },
    },
    applepay: { ...walletButton, height: em(3.333) },
    googlepay: { ...walletButton, height: em(5) },
  },
} as const;

/**
 * `alignItems` must follow `row` to win, which sets buttons of different heights level at the
 * bottom.
 */
export const wku = {
  img: { width: '100%', flex: 1 },
  buttons: { ...row, alignItems: 'flex-end', justifyContent: 'space-between' },
  quick_pay_btn: { flex: 1, ...paddings(0), marginRight: em(1) },
} as const;
