import { css } from '@/styles/css';
import { OstrelPlaceHolder } from '@/ui/placeholder/OstrelPlaceHolder';
import { placeholderHeight } from './measures';
import type { ProductProps } from './types';

const BARS = ['x|---|x', 'x|------|x', 'x|--|x'];

export function TilePlaceholder({ data, lay, doubleProducts }: ProductProps) {
  const height = placeholderHeight(lay, data, doubleProducts);
  const bars = lay === 'mini' ? BARS.slice(1) : BARS;
  return (
    <OstrelPlaceHolder
      tpl={['0', ...bars]}
      h={[0.75 * height, height / 4 / bars.length]}
      r1style={{ padding: 0 }}
      style={css.prod_list.prod.list_placeholder}
    />
  );
}
