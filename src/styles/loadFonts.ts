/*
 * Hands the bundled font files to the platform's loader, each under the family name that styles
 * use for it.
 */
import light from '@assets/fonts/Jost-Light.ttf';
import medium from '@assets/fonts/Jost-Medium.ttf';
import book from '@assets/fonts/Jost-Regular.ttf';
import appIcons from '@assets/icons/ostrel-app-font.otf';
import brandIcons from '@assets/icons/ostrelIcon.otf';
import { fonts } from '@/platform/fonts/fonts';
import { fontFamily, fontFamilyBook, fontFamilyMedium } from './fonts';
import { APP_ICON_FAMILY, BRAND_ICON_FAMILY } from './icons/glyphSets';

/** Makes the app's fonts available. Await it before the first text is drawn. */
export function loadFonts() {
  // The icon families are the same constants that the icon sets draw with; under another key their
  // glyphs would not be found.
  return fonts.load({
    [fontFamily]: light,
    [fontFamilyBook]: book,
    [fontFamilyMedium]: medium,
    [APP_ICON_FAMILY]: appIcons,
    [BRAND_ICON_FAMILY]: brandIcons,
  });
}
