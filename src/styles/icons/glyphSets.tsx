/*
 * Builds an icon component for each of the two icon fonts: a name is looked up in the font's glyph
 * map, and its code point is drawn as one character of text. A name that is not in the map draws
 * an empty text.
 */
import appGlyphs from '@assets/icons/ostrel-app-font.json';
import brandGlyphs from '@assets/icons/ostrelIcon.json';
import { Text } from 'react-native';
import { colors } from '@/styles/palette';
import { icos } from '@/styles/units';
import type { IconSetProps } from './types';

export const BRAND_ICON_FAMILY = 'ostrelIcon';
export const APP_ICON_FAMILY = 'ostrel-app-font';

function createIconSet(glyphMap: Record<string, number>, fontFamily: string) {
  // `style` may change the size and colour, but the family, weight and slant come after it and
  // win, or the glyph would be sought in another font.
  function Glyph({ name = '', size = icos.normal, color = colors.black, style }: IconSetProps) {
    const codePoint = Object.hasOwn(glyphMap, name) ? glyphMap[name] : undefined;
    return (
      <Text
        aria-hidden
        allowFontScaling={false}
        selectable={false}
        style={[
          { color, fontSize: size, lineHeight: size, textAlign: 'center', includeFontPadding: false },
          style,
          { fontFamily, fontWeight: 'normal', fontStyle: 'normal' },
        ]}
      >
        {codePoint ? String.fromCodePoint(codePoint) : ''}
      </Text>
    );
  }
  return Object.assign(Glyph, { glyphMap });
}

export const BrandIcon = createIconSet(brandGlyphs, BRAND_ICON_FAMILY);
export const AppIcon = createIconSet(appGlyphs, APP_ICON_FAMILY);
