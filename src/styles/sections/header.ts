/*
 * Styles the app header, its search bar and the navigation title and icons. The header's height
 * also decides the title's width, and one width cap serves both the centre column and the title
 * text inside it. Shadow and spacing resets are spread late in their entries, so they win over
 * what the earlier fragments set.
 */
import { lightText, textSize, vfs, vlh } from '@/styles/fonts';
import { centered, noMarginV, noPaddingV } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { headerLineShadow, navHeaderShadow, noShadow } from '@/styles/shadows';
import { paddings } from '@/styles/spacing';
import { em, getFullWidthWithPad, iem, isAndroid, vw } from '@/styles/units';

/**
 * Also the width kept free on each side of the navigation title: on a window 400 wide with a
 * header of 50, the title gets 400 - 2 * 50 = 300.
 */
export const HEADER_HEIGHT = em(5);

/**
 * In a row, flex of 1, 3 and 1 would give the centre three fifths of the width; this cap stops it
 * at half.
 */
const CENTER_WIDTH = vw(50);
/**
 * `as const` keeps `'column'` a literal type when this is spread; widened to string, it would no
 * longer fit React Native's style types.
 */
const side = { flex: 1, flexDirection: 'column', width: vw(20) } as const;

export const header = {
  app_header: {
    outer: { ...headerLineShadow, borderBottomWidth: 0 },
    outer2: { height: HEADER_HEIGHT, ...noPaddingV, ...noMarginV, flex: 1 },
    nav_shadow: navHeaderShadow,
    left: { ...side, alignItems: 'flex-start' },
    center: { flex: 3, flexDirection: 'column', maxWidth: CENTER_WIDTH },
    right: { ...side, alignItems: 'flex-end' },
    title: { ...textSize('large'), fontWeight: '400', color: palette.black, maxWidth: CENTER_WIDTH },
    subtitle: { ...textSize('normal'), fontWeight: '300' },
    icon_sizes: { normal: iem(), xl: iem(), xxl: iem() },
    button_txt: {
      ...textSize('normal'),
      height: vlh.normal,
      fontWeight: '500',
      textTransform: 'uppercase',
      ...paddings(0),
    },
    search: {
      wrapper: {
        width: getFullWidthWithPad(),
        backgroundColor: palette.ultra_light,
        borderBottomWidth: 0,
        ...noShadow,
      },
      search_input: {
        ...lightText,
        fontSize: vfs.larger,
        color: palette.dark,
        marginLeft: isAndroid ? 0 : em(0.5),
      },
      placeholder: { color: palette.grey },
      cancelButton: { ...lightText, color: palette.grey },
    },
  },
  nav_title_wrapper: { flexDirection: 'column', ...centered, width: vw() - 2 * HEADER_HEIGHT },
  nav_icon: { size: iem(0.84), type: 'ostrel-app' },
  nav_icon_user: { size: iem(1.75), type: 'ostrel-app', color: palette.light },
} as const;
