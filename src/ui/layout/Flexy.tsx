import { View, type ViewProps, type ViewStyle } from 'react-native';
import { type CellOptions, cellStyle, gridStyle } from './cellStyle';

export type FlexyProps = CellOptions &
  Pick<ViewProps, 'style' | 'onLayout' | 'children'> & {
    /** Children side by side: the same as `dir="col"`. */
    row?: boolean;
    /** Children one below the other, as by default. */
    col?: boolean;
    center?: boolean;
    /** Pass "" to let the edge flags set the main axis. */
    justifyContent?: ViewStyle['justifyContent'] | '';
    alignItems?: ViewStyle['alignItems'];
  };

/** A box that fills its parent. Its padding, flex, overflow and alignment yield only to `contentContainerStyle`. */
export function Flexy(props: FlexyProps) {
  const { row, center, justifyContent = 'space-around', alignItems } = props;
  const dir = props.dir ?? (row ? 'col' : 'row');
  return (
    <View
      onLayout={props.onLayout}
      style={[
        gridStyle(dir),
        props.style,
        cellStyle(dir, props),
        center && { alignItems: 'center' },
        justifyContent && { justifyContent },
        alignItems && { alignItems },
        props.contentContainerStyle,
      ]}
    >
      {props.children}
    </View>
  );
}
