import { Children, type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { OstrelText, type OstrelTextProps } from '@/components/brand/text/OstrelText';
import { css } from '@/styles/css';
import { spreadRow } from '@/styles/fragments';
import { em } from '@/styles/units';

type Props = {
  /** Only the first two are shown. */
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  full?: boolean;
  /** A word between the two; true is "or". */
  divider?: boolean | string;
  dividerProps?: OstrelTextProps;
  /** A gap, after which the two share the row equally; true is one em. */
  spaceBetween?: boolean | number;
};

export function TwoButtons({ children, style, full, divider, dividerProps, spaceBetween }: Props) {
  const [first, second] = Children.toArray(children);
  const gap = spaceBetween === true ? em(1) : spaceBetween;
  const isSpaced = typeof gap === 'number';
  const fixedBox = full ? css.button.double : css.button.double2;
  const box = isSpaced ? { flex: 1 } : [fixedBox, { flexShrink: 1 }];

  return (
    <View style={[spreadRow, isSpaced && { columnGap: gap }, style]}>
      <View style={box}>{first}</View>
      {divider ? (
        <OstrelText
          p3
          upper
          numberOfLines={1}
          style={isSpaced ? undefined : css.button.double2_txt}
          {...dividerProps}
        >
          {divider === true ? 'divider.or' : divider}
        </OstrelText>
      ) : null}
      <View style={box}>{second}</View>
    </View>
  );
}
