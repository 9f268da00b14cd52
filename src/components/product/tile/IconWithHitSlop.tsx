import type { StyleProp, ViewStyle } from 'react-native';
import { centeredRow } from '@/styles/fragments';
import { TouchableNiceBase, type TouchableNiceBaseProps } from '@/ui/touch/TouchableNiceBase';

/** The height of a designer's row, and so of the touch area of the icon in it. */
export const ICON_BOX_HEIGHT = 47;

export const iconBox = {
  ...centeredRow,
  justifyContent: 'flex-end',
  height: ICON_BOX_HEIGHT,
  width: 0.75 * ICON_BOX_HEIGHT,
} as const;

type Props = Omit<TouchableNiceBaseProps, 'style'> & {
  iconHeight?: number;
  iconWidth?: number;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A touch area far larger than the glyph that it holds. */
export function IconWithHitSlop({
  iconHeight: height = iconBox.height,
  iconWidth: width = iconBox.width,
  containerStyle,
  ...touch
}: Props) {
  return <TouchableNiceBase ripple={false} {...touch} style={[iconBox, { height, width }, containerStyle]} />;
}
