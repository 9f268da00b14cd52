/*
 * Small stateless boxes that combine shared styles with a few props for alignment and spacing.
 */
import type { ReactNode } from 'react';
import { type DimensionValue, View, type ViewProps, type ViewStyle } from 'react-native';
import { css } from '@/styles/css';
import { em } from '@/styles/units';

type BoxProps = Pick<ViewProps, 'style' | 'children'>;

export const Empty = () => <View />;

export function OneLiner({
  align = 'center',
  children,
}: {
  align?: ViewStyle['justifyContent'];
  children?: ReactNode;
}) {
  return <View style={[css.flex1, css.row, { justifyContent: align }]}>{children}</View>;
}

/**
 * The caller's style comes last and wins over both footer styles.
 */
export function Footer({ empty, style, children }: BoxProps & { empty?: boolean }) {
  return <View style={[css.footer, empty && css.footer_empty, style]}>{children}</View>;
}

export function AppView({ spaceless, children }: { spaceless?: boolean; children?: ReactNode }) {
  return <View style={[css.app, spaceless && { justifyContent: 'space-around' }]}>{children}</View>;
}

/** `x` or `w` and `y` or `h` are in em; `width` and `height` in points. */
type SpacerProps = {
  x?: number;
  w?: number;
  y?: number;
  h?: number;
  width?: DimensionValue;
  height?: DimensionValue;
};

/**
 * Missing and 0 both give undefined, which leaves that dimension unset.
 */
const inEm = (size?: number) => (size ? em(size) : undefined);

/**
 * `width` and `height` win over the em sizes, `x` over `w`, and `y` over `h`. As `h` defaults to
 * 1, `<Spacer x={2} />` is 2 em wide and also 1 em high.
 */
export function Spacer({ x, w, y, h = 1, width, height }: SpacerProps) {
  return <View style={{ width: width || inEm(x || w), height: height || inEm(y || h) }} />;
}
