/*
 * Text styles for headings and paragraphs. `vhX` and `pX` hold what their levels share, while
 * levels 1 to 5 add just the font step, so a text needs both records. Heading and paragraph levels
 * with the same number use the same step.
 */
import { getFontFamilyAndFontWeight, ostrelFont, textSize } from '@/styles/fonts';
import { palette } from '@/styles/palette';
import { em, lh, vem } from '@/styles/units';

const H1_SIZE = em(2.67);

export const typography = {
  txt: { ...ostrelFont('smaller'), fontWeight: '300' },
  txt_link: { ...getFontFamilyAndFontWeight('400'), color: palette.black },
  txt_collapsible: { txt: getFontFamilyAndFontWeight('400') },
  h1: { fontSize: H1_SIZE, lineHeight: lh(H1_SIZE), fontWeight: '500', textAlign: 'center' },
  vhX: { fontWeight: '500', paddingVertical: vem(0.25) },
  vh1: textSize('large'),
  vh2: textSize('larger'),
  vh3: textSize('normal'),
  vh4: textSize('smaller'),
  vh5: textSize('micro'),
  pX: { paddingVertical: vem(0.25) },
  p1: textSize('large'),
  p2: textSize('larger'),
  p3: textSize('normal'),
  p4: textSize('smaller'),
  p5: textSize('micro'),
} as const;
