/*
 * Holds the base styles of whole pages: backgrounds, status bar, loading screen and logo sizes.
 * The status bar values are chosen once at import from the theme and the platform.
 */
import { vfs } from '@/styles/fonts';
import { centered } from '@/styles/fragments';
import { colors, is_dark_theme, palette } from '@/styles/palette';
import { cardShadow } from '@/styles/shadows';
import { em, isIOS, vem, vh, vw } from '@/styles/units';

/**
 * One object used under several page keys, so a change here recolours all of them.
 */
const white = { backgroundColor: palette.white };

/**
 * `view` must keep a `backgroundColor`, because the programme styles read it by name. The status
 * bar text is light on a dark theme and dark otherwise. `half_half` goes after the plain
 * whole-screen entries, where its zero padding replaces the tall one.
 */
export const pages = {
  body: white,
  view: white,
  app_child: white,
  content_wrapper: white,
  content_wrapper2: {},
  scrolling_view: white,
  not_white: { backgroundColor: palette.ultra_light },
  view_pad: { paddingHorizontal: em(1) },
  card: { ...white, ...cardShadow },
  status_bar_style: is_dark_theme ? 'light-content' : 'dark-content',
  status_bar_bg: isIOS ? palette.black : colors.bg,
  loading_screen: {
    wrapper: { ...centered, height: vh() },
    choose_category: { position: 'absolute', left: 0, right: 0, bottom: 0, backgroundColor: 'transparent' },
  },
  logo: {
    img: {
      normal: { width: vw(50) },
      xxl: { width: vw(80) },
      small: { width: vw(30) },
      big: { width: vw(66.667) },
      full: { width: vw(100) },
    },
  },
  whole_screen: {
    wrapper: { flex: 1, ...centered, ...white },
    text_wrapper: { ...centered, paddingHorizontal: vem(5) },
    txt: { paddingVertical: vfs.giant },
    half_half: {
      text_wrapper: { paddingHorizontal: em(5) },
      txt: { marginTop: em(1.5), paddingVertical: 0 },
    },
  },
  icon_sizes: { giant: em(5.5) },
} as const;
