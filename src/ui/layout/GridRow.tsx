import { Children, isValidElement, type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type CellOptions, cellStyle, gridStyle } from './cellStyle';

type GridItemProps = CellOptions & { elementProps?: CellOptions; children?: ReactNode };

/** A cell, shaped by the props of the element that it wraps. */
export function GridItem({ elementProps, children, ...own }: GridItemProps) {
  const options = { ...own, ...elementProps };
  return (
    <View style={[cellStyle(options.dir ?? 'col', options), options.contentContainerStyle]}>{children}</View>
  );
}

/** The cell options of a nested row are read by the row around it. */
export type GridRowProps = CellOptions & { style?: StyleProp<ViewStyle>; children?: ReactNode };

function GridRow({ dir = 'col', notHidden = false, style, children }: GridRowProps) {
  return (
    <View style={[gridStyle(dir), style]}>
      {Children.map(children, (child) =>
        child ? (
          <GridItem
            dir={dir}
            notHidden={notHidden}
            elementProps={isValidElement<CellOptions>(child) ? child.props : undefined}
          >
            {child}
          </GridItem>
        ) : null,
      )}
    </View>
  );
}

/** Equal cells, one below the other. */
export const Rows = (props: GridRowProps) => <GridRow dir="row" {...props} />;

/** Equal cells, side by side. */
export const Cols = (props: GridRowProps) => <GridRow dir="col" {...props} />;
