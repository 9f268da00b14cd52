import { Children, cloneElement, isValidElement, type ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { css } from '@/styles/css';

type Props = {
  /** There is no top bar above it, so it keeps clear of the status bar. */
  notop?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A plain title bar that gives its children the header's text style. */
export function Header({ notop, style, children }: Props) {
  return (
    <View style={[css.header, notop && css.header_no_header, style]}>
      {Children.map(children, (child) =>
        isValidElement<{ style?: StyleProp<TextStyle> }>(child)
          ? cloneElement(child, { style: [child.props.style, css.header_text] })
          : child,
      )}
    </View>
  );
}
