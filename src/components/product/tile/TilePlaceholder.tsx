/*
 * Fills a tile's place with a skeleton: a block for the picture and bars for the texts, which
 * together take the height given by placeholderHeight.
 */
import { css } from '@/styles/css';
import { em } from '@/styles/units';
import { OstrelPlaceHolder } from '@/ui/placeholder/OstrelPlaceHolder';
import { placeholderHeight } from './measures';
import type { ProductProps } from './types';

const BARS = ['x|---|x', 'x|------|x', 'x|--|x'];
/** Takes back the skeleton's own gaps, so that the block stands where the picture will. */
const EDGE_TO_EDGE = { margin: -em(1), padding: 0 };

export function TilePlaceholder({ data, lay, doubleProducts }: ProductProps) {
  const height = placeholderHeight(lay, data, doubleProducts);
  // "mini" has no label line, so it drops a bar. From a height of 400 the block takes 300, and the
  // other 100 is shared: about 33 for each of three bars, or 50 for each of two.
  const bars = lay === 'mini' ? BARS.slice(1) : BARS;
  return (
    <OstrelPlaceHolder
      tpl={['0', ...bars]}
      h={[0.75 * height, height / 4 / bars.length]}
      r1style={EDGE_TO_EDGE}
      style={css.prod_list.prod.list_placeholder}
    />
  );
}
