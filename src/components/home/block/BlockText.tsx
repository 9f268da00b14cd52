/*
 * Draws the title and description of a block that has neither media nor products to show. Both
 * share one alignment, and either may be missing. Texts given as lists show their first entry.
 */
import { View } from 'react-native';
import type { ComposedBlock } from '@/api/records/page';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { css } from '@/styles/css';
import { sizedText } from '@/styles/fonts';
import { palette } from '@/styles/palette';
import { alignmentOf, entryOf, getTextColor, titleOf } from './blockFields';
import type { HomeItemProps } from './types';

/**
 * Used when `titleSize` is missing, 0 or not a number.
 */
const TITLE_SIZE = 19;

export function BlockText({ data, textContentStyle }: HomeItemProps<ComposedBlock>) {
  const [title, desc] = [titleOf(data), entryOf(data.desc)];
  const textAlign = alignmentOf(data.align) ?? 'left';
  // Last in the style list, so it overrides the wrapper's and the host's horizontal padding with 0
  // unless the text is centred.
  const placement = textAlign === 'center' ? ({ alignItems: 'center' } as const) : { paddingHorizontal: 0 };

  // The title is in capitals unless `titleUpper` is exactly false; leaving it out keeps them.
  return (
    <View style={[css.home.desc_wrapper, textContentStyle, placement]}>
      {title ? (
        <OstrelTextTranslated
          role="heading"
          bold={Boolean(data.titleBold)}
          upper={data.titleUpper !== false}
          color={getTextColor(data, 'title')}
          style={{ textAlign, ...sizedText(Number(data.titleSize) || TITLE_SIZE) }}
        >
          {title}
        </OstrelTextTranslated>
      ) : null}
      {desc ? (
        <OstrelTextTranslated
          p1
          color={getTextColor(data, 'desc') ?? palette.grey}
          style={{ textAlign, ...sizedText(data.fontSize) }}
        >
          {desc}
        </OstrelTextTranslated>
      ) : null}
    </View>
  );
}
