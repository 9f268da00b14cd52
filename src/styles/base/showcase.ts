/*
 * Styles the more decorative screens: welcome slides, swipe cards, the logo and a scrolling view
 * with an image behind its content. Most of it is sized by the window width or by `em`, both fixed
 * at load.
 */
import { centered, circle, row } from '@/styles/fragments';
import { colors } from '@/styles/palette';
import { constructShadow } from '@/styles/shadows';
import { em, lh, vw } from '@/styles/units';

/**
 * Swipe cards are absolute at the same origin, so they lie on top of one another. The logo's
 * images get a width and no height, which has to come from elsewhere. The floating bottom bar's
 * shadow has a negative `offsetY`, which casts it upwards over the content.
 */
export const showcase = {
  welcome: {
    slide: { flex: 1, ...centered, width: vw(), padding: em(2) },
    text: { fontSize: em(3), lineHeight: lh(em(3)), textAlign: 'center' },
    button_wrapper: { marginTop: em(2), alignItems: 'center' },
    button_button: { paddingHorizontal: em(2) },
    btn_rounded: { ...circle(em(6)), ...centered },
    bullets: { position: 'absolute', left: 0, right: 0, bottom: em(2), ...row, ...centered },
  },
  swipe: {
    card: { position: 'absolute', width: '100%', top: 0, left: 0 },
    item: {
      text: { marginBottom: em(1) },
      button: { bg: colors.primary },
    },
  },
  logo: {
    wrapper: centered,
    pad: {
      vertical: { paddingVertical: em(2) },
      medium: { padding: em(1) },
    },
    img: {
      common: {},
      normal: { width: vw(40) },
      xxl: { width: vw(80) },
      small: { width: vw(25) },
      big: { width: vw(70) },
      full: { width: vw(100) },
    },
  },
  scrl_h_img_view: {
    wrapper: { flex: 1, backgroundColor: colors.bg },
    img: { position: 'absolute', top: 0, left: 0, right: 0, overflow: 'hidden' },
    content: { backgroundColor: colors.bg },
    title_bar: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 10 },
    bottom_bar: { position: 'absolute', bottom: 0, left: 0, right: 0, zIndex: 10 },
    floating: {
      title_bar: constructShadow({ opacity: 0.1, blur: em(0.8) }),
      bottom_bar: constructShadow({ opacity: 0.1, blur: em(0.8), offsetY: -em(0.25) }),
    },
  },
} as const;
