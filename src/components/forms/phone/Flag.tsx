/*
 * Draws the flag of a region from drawings loaded on demand. The box has the same size before they
 * arrive, so its surroundings do not move.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { frame } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { icos } from '@/styles/units';
import { onDemand, useOnDemand } from '@/utils/react/onDemand';

const flags = onDemand(() => import('./flags'));

type Props = { region: string; size?: number; style?: StyleProp<ViewStyle> };

/** A region without a drawing keeps the room empty. */
export function Flag({ region, size = icos.normal, style }: Props) {
  const xml = useOnDemand(flags).module?.flagOf(region);
  // A multiple of three keeps the height whole at a ratio of 3 to 2: a size of 20 gives 21 by 14.
  const width = Math.round(size / 3) * 3;
  const height = (width * 2) / 3;
  return (
    <View
      aria-hidden
      style={[{ width: width + 2, height: height + 2 }, xml ? frame(palette.light) : null, style]}
    >
      {xml ? <SvgXml xml={xml} width={width} height={height} /> : null}
    </View>
  );
}
