/*
 * Styles for the account pages: the user header, the countries list and the contact tiles. Several
 * values are taken from the header, fields and pages sheets while this module loads, so those
 * sheets must not import this one back, or they could be read before they are set. The top inset
 * is also read just once, at load.
 */
import { os } from '@/platform/os/os';
import { centered, centeredRow, frame, noPaddingH, row, square } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { noShadow } from '@/styles/shadows';
import { double, em, isAndroid, isIOS, vem, vw } from '@/styles/units';
import { fields } from './fields';
import { header } from './header';
import { pages } from './pages';

/**
 * A contact tile has no left border, and `icon_wrapper_first` puts it back, so that neighbours
 * share a single line. In `address_edit` the padding comes after the borrowed field style in order
 * to override it.
 */
export const account = {
  user: {
    statusBar: {
      position: 'absolute',
      top: 0,
      width: '100%',
      height: isIOS ? os.insets.top : 0,
      backgroundColor: pages.not_white.backgroundColor,
    },
    header: {
      wrapper: { ...centeredRow, padding: em(1) },
      titles: { flex: 1, paddingHorizontal: em(1) },
      icon: centered,
      edit: {
        ...square(double(0.85 * header.nav_icon_user.size)),
        backgroundColor: palette.light,
        borderRadius: em(0.4),
        alignSelf: 'flex-end',
        ...centered,
        borderWidth: 0,
      },
      edit_icon: { ...centered, padding: em(0.5), top: isAndroid ? em(0.25) : 0, marginHorizontal: em(1) },
    },
    card: { backgroundColor: palette.white, margin: em(1), marginTop: 0, padding: 0, overflow: 'visible' },
    card_transparent: { ...noShadow, backgroundColor: 'transparent' },
    address_edit: { form: { input_inner: { ...fields.login.not_new.input_inner, ...noPaddingH } } },
  },
  countries: {
    row: { marginHorizontal: em(1) },
    title: { maxWidth: vw(70) },
  },
  contact_tiles: {
    wrapper: { ...row, ...centered, height: vem(6.15) },
    icon_wrapper: { flex: 1, height: '100%', ...frame(palette.ultra_light), borderLeftWidth: 0 },
    icon_wrapper_first: { borderLeftWidth: 1 },
    icon_inner: { flex: 1, ...centered },
    icon: { size: em(2) },
    text: { marginTop: em(0.25) },
  },
} as const;
