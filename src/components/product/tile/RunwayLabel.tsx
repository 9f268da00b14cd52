import type { StyleProp, TextStyle } from 'react-native';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { css } from '@/styles/css';
import type { ProductLayout, TileProduct } from './types';

type Props = {
  lay?: ProductLayout;
  prod?: Pick<TileProduct, 'runway_label'>;
  /** The text when there is no record. */
  label?: string | null;
  /** Drawn from a tile's footer, which is its place in a grid and nowhere else. */
  fromLabel?: boolean;
  style?: StyleProp<TextStyle>;
};

export function RunwayLabel({ lay, prod, label, fromLabel, style }: Props) {
  const text = prod ? prod.runway_label : label;
  const shownIn = fromLabel ? 'grid' : 'full';
  if (!text || lay !== shownIn) return null;
  return (
    <OstrelTextTranslated upper numberOfLines={1} style={[css.prod_list.prod[lay].runway, style]}>
      {text}
    </OstrelTextTranslated>
  );
}
