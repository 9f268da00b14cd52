import outlines from '@assets/icons/stock.json';
import { View } from 'react-native';
import { colors } from '@/styles/palette';
import { icos } from '@/styles/units';
import { Outline } from './drawings';
import type { IconSetProps } from './types';

const paths = new Map(Object.entries(outlines));

export const stockIconNames = [...paths.keys()];

/** A stock icon in the shop's own thin line. A new name goes into scripts/art/icons.json. */
export function StockIcon({ name = '', size = icos.normal, color = colors.black, style }: IconSetProps) {
  return (
    <View aria-hidden style={style}>
      <Outline path={paths.get(name) ?? outlines.help} width={size} height={size} fill={color} />
    </View>
  );
}
