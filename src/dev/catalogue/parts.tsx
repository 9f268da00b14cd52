/*
 * Small layout and text pieces from which the catalogue's samples are built. They hold no state,
 * and where a style is accepted it goes last in the array, so the caller's values win over the
 * defaults.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type OstrelTextProps, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { OstrelTextDivider } from '@/components/brand/text/OstrelTextDivider';
import { spreadRow } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';

type BoxProps = { style?: StyleProp<ViewStyle>; children?: ReactNode };

/** Samples one em apart. */
export const Column = ({ style, children }: BoxProps) => (
  <View style={[{ gap: em() }, style]}>{children}</View>
);

/**
 * A caller can replace one value and keep the rest, as with justifyContent: 'space-around'.
 */
export const Row = ({ style, children }: BoxProps) => (
  <View style={[spreadRow, { alignItems: 'center' }, style]}>{children}</View>
);

export const Marked = ({ style, ...props }: OstrelTextProps) => (
  <OstrelTextTranslated {...props} style={[{ backgroundColor: palette.iYellow }, style]} />
);

/**
 * Accepts a string alone, because the children become the divider's label.
 */
export const Caption = ({ children }: { children: string }) => (
  <OstrelTextDivider label={children} translated upper={false} />
);
