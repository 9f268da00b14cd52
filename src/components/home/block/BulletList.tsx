/*
 * Draws a list of texts with a dot before each, using the block's own dot, spacing and text
 * settings over the default look.
 */
import { View } from 'react-native';
import type { ListBlock } from '@/api/records/page';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { css } from '@/styles/css';
import { sizedText } from '@/styles/fonts';
import { square } from '@/styles/fragments';

const look = css.bullet_list;

export function BulletList({ items, dot, spacing, textProps }: ListBlock) {
  // A missing spacing becomes NaN, which fails `gap > 0` just as 0 does, so the default look
  // stays. A spacing of 8 puts 8 between dot and text and 4 above and below each item, hence 8
  // between neighbours.
  const gap = Number(spacing);
  const dotStyle = [
    look.dot,
    dot?.size ? square(dot.size) : null,
    dot?.color ? { backgroundColor: dot.color } : null,
  ];
  const textStyle = [
    look.item_text,
    css.flex1,
    sizedText(textProps?.fontSize),
    gap > 0 && { paddingLeft: gap },
  ];

  return (
    <View role="list">
      {Array.from(items.entries(), ([position, text]) => (
        <View key={position} role="listitem" style={[look.item, gap > 0 && { paddingVertical: gap / 2 }]}>
          <View style={dotStyle} />
          <OstrelTextTranslated left color={textProps?.color} style={textStyle}>
            {text}
          </OstrelTextTranslated>
        </View>
      ))}
    </View>
  );
}
