import light from '@assets/fonts/Jost-Light.ttf';
import medium from '@assets/fonts/Jost-Medium.ttf';
import book from '@assets/fonts/Jost-Regular.ttf';
import appIcons from '@assets/icons/ostrel-app-font.otf';
import brandIcons from '@assets/icons/ostrelIcon.otf';
import { fonts } from '@/platform/fonts/fonts';
import type { FontFace } from '@/platform/fonts/types';
import { os } from '@/platform/os/os';
import { fontFamily, fontFamilyBook, fontFamilyMedium } from './fonts';
import { APP_ICON_FAMILY, BRAND_ICON_FAMILY } from './icons/glyphSets';

/** Android's styles clear the weight of light text, so there the normal weight must stay light. */
function textFaces(): FontFace[] {
  return [
    { family: fontFamily, file: light, weights: [100, 399] },
    { family: fontFamily, file: os.isIOS ? book : light, weights: [400, 499] },
    { family: fontFamily, file: medium, weights: [500, 900] },
    { family: fontFamilyBook, file: book },
    { family: fontFamilyMedium, file: medium },
  ];
}

/** Makes the app's fonts available. Await it before the first text is drawn. */
export function loadFonts() {
  return fonts.load([
    ...textFaces(),
    { family: APP_ICON_FAMILY, file: appIcons },
    { family: BRAND_ICON_FAMILY, file: brandIcons },
  ]);
}
