import { View, type ViewProps } from 'react-native';
import { css } from '@/styles/css';
import { palette } from '@/styles/palette';
import { alphaColor } from '@/utils/color/colors';

const EDGES = ['top', 'left', 'right', 'bottom'] as const;

/** An edge pins the box along that side; a number is also the distance from it, and 0 counts as not set. */
export type AbsoluteProps = Partial<Record<(typeof EDGES)[number], boolean | number>> &
  Pick<ViewProps, 'style' | 'onLayout' | 'children'> & {
    horizontal?: boolean;
    vertical?: boolean;
    /** Without this or `bg` the box is opaque white. */
    transparent?: boolean;
    bg?: string;
    alpha?: number;
  };

function background({ transparent, bg, alpha = 1 }: AbsoluteProps) {
  if (transparent) return { backgroundColor: 'transparent' };
  return bg || alpha ? { backgroundColor: alphaColor(bg || palette.white, alpha) } : undefined;
}

export function Absolute(props: AbsoluteProps) {
  const { absolute } = css;
  const pins = EDGES.filter((edge) => props[edge]).map((edge) => [
    absolute[edge],
    typeof props[edge] === 'number' && { [edge]: props[edge] },
  ]);
  return (
    <View
      onLayout={props.onLayout}
      style={[
        absolute.base,
        props.horizontal && absolute.horizontal,
        props.vertical && absolute.vertical,
        pins,
        background(props),
        props.style,
      ]}
    >
      {props.children}
    </View>
  );
}
