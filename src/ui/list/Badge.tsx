import { isValidElement, type ReactNode, useState } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { css } from '@/styles/css';
import { frame } from '@/styles/fragments';
import { colors } from '@/styles/palette';
import { Text } from '@/ui/text/Text';

export type BadgeProps = {
  value?: ReactNode;
  /** Of the bubble; with `outline`, of its border and text. */
  color?: string;
  outline?: boolean;
  /** Shows a large count unshortened. */
  full?: boolean;
  /** Also unshortened, and an element is placed in the bubble as it is. */
  raw?: boolean;
  /** Sticks out on the left. */
  reversed?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

function shorten(value: ReactNode) {
  const count = typeof value === 'string' || typeof value === 'number' ? Number(value) : 0;
  if (count > 999) return `${Math.floor(count / 1000)}k+`;
  return count > 99 ? '99+' : value;
}

const { top: _top, right: _right, ...bubble } = css.badge.wrapper;

/** A count on the top corner of its parent. Nothing is drawn for 0. */
export function Badge({
  value,
  color = colors.primary,
  outline,
  full,
  raw,
  reversed,
  style,
  textStyle,
}: BadgeProps) {
  const [height, setHeight] = useState(bubble.height);
  const shown = full || raw ? value : shorten(value);
  if (!shown) return null;

  return (
    <View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[
        bubble,
        outline ? { backgroundColor: colors.on_primary, ...frame(color) } : { backgroundColor: color },
        { top: -height / 3, [reversed ? 'left' : 'right']: -height / 3 },
        style,
      ]}
    >
      {raw && isValidElement(shown) ? (
        shown
      ) : (
        <Text translated style={[css.badge.txt, outline && { color }, textStyle]}>
          {shown}
        </Text>
      )}
    </View>
  );
}
