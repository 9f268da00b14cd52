/*
 * Works out a product's corner labels and draws them in a wrapper that lets touches through. The
 * list is built from the premiere date and the discount, filtered by layout and importance, and
 * then drawn label by label, optionally with text and background colours swapped. When the filter
 * leaves nothing, no wrapper is rendered either.
 */
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { type OstrelTextProps, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { _ } from '@/i18n/translate';
import { css } from '@/styles/css';
import { colors } from '@/styles/palette';
import { reverseColor } from '@/utils/color/shades';
import type { ProductLayout, TileProduct } from './types';

export type CornerLabel = { type?: 'primary'; text: string; important?: boolean };

/**
 * The text colour becomes the background and the old background becomes the text. Without a
 * background, the new text colour is derived from the old one. The border is at least 1 wide: a
 * missing width becomes 1, a width of 3 stays 3. It takes the new text colour unless it had one of
 * its own.
 */
function reverseColors({ color = colors.dark, backgroundColor, borderColor, borderWidth = 0 }: TextStyle) {
  const textColor = backgroundColor ?? reverseColor(String(color));
  return {
    backgroundColor: color,
    color: textColor,
    borderColor: borderColor ?? textColor,
    borderWidth: Math.max(1, borderWidth),
  };
}

type LabelProps = OstrelTextProps & { label: CornerLabel; reversed?: boolean };

/**
 * The style is flattened first because reverseColors reads single fields, which an array or a
 * registered style would not offer. Its result comes last in the list and so overrides the
 * original colours.
 */
export function LabelsLabel({ label, reversed, style, ...text }: LabelProps) {
  return (
    <OstrelTextTranslated
      left
      {...text}
      style={[style, reversed && reverseColors(StyleSheet.flatten([style]))]}
    >
      {label.text}
    </OstrelTextTranslated>
  );
}

/**
 * The premiere comes before the discount, and it alone is marked important, which decides what the
 * smaller layouts keep.
 */
function labelsOf({ premiere_date, discount }: TileProduct, fullText?: boolean) {
  const labels: CornerLabel[] = [];
  if (premiere_date) {
    const text = fullText ? `${_('product.labels.premiere')}: ${premiere_date}` : premiere_date;
    labels.push({ type: 'primary', text, important: true });
  }
  // The typeof test also lets null through, hence the optional access. A perc of 0 is falsy and
  // gives no label, while 20 gives "-20%".
  const percent = typeof discount === 'object' && discount?.perc;
  if (percent) labels.push({ type: 'primary', text: `-${percent}%` });
  return labels;
}

type Props = {
  prod: TileProduct;
  lay: ProductLayout;
  onlyImportant?: boolean;
  /** Names the premiere before its date, as the "full" layout always does. */
  fullText?: boolean;
  labelStyle?: StyleProp<TextStyle>;
  labelProps?: Omit<LabelProps, 'label'>;
  containerStyle?: StyleProp<ViewStyle>;
  containerProps?: ViewProps;
};

/** The premiere date and the discount, in the top corner of the parent. */
export function Labels({ prod, lay, onlyImportant, fullText, labelStyle, labelProps, ...box }: Props) {
  const { wrapper, i: looks } = css.prod_list.prod[lay].labels;
  // Outside "full" and "grid" the important labels alone remain: with a premiere and a 20%
  // discount, "mini" shows just the date. Passing onlyImportant does the same to the two large
  // layouts.
  const showsAll = !onlyImportant && (lay === 'full' || lay === 'grid');
  const labels = labelsOf(prod, fullText || lay === 'full').filter((label) => showsAll || label.important);
  if (labels.length === 0) return null;

  // The caller's containerStyle follows top: 0, which lets TileCard move the labels down below the
  // icons.
  return (
    <View style={[wrapper, { top: 0, pointerEvents: 'none' }, box.containerStyle]} {...box.containerProps}>
      {labels.map((label) => (
        <LabelsLabel
          key={label.text}
          label={label}
          style={[looks.common, label.type && looks[label.type], labelStyle]}
          {...labelProps}
        />
      ))}
    </View>
  );
}
