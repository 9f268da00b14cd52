/*
 * Draws the body of one open section. A string is set in the accordion's text style, while an
 * element is placed as it is, so `contentTextProps` matter only for strings.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { OstrelText, type OstrelTextProps } from '@/components/brand/text/OstrelText';
import { css } from '@/styles/css';
import type { FlatSection } from './sections';

export type AccordionContentLook = {
  contentProps?: { style?: StyleProp<ViewStyle> };
  contentTextProps?: OstrelTextProps;
};

type Props = AccordionContentLook & { content: FlatSection['content']; style?: StyleProp<ViewStyle> };

export function AccordionItemContent({ content, style, contentProps, contentTextProps }: Props) {
  // The caller may pass an empty string while markup is still being stripped, and this keeps an
  // empty padded box from showing.
  if (!content) return null;
  return (
    <View style={[css.generic_accordion.content, style, contentProps?.style]}>
      {typeof content === 'string' ? (
        <OstrelText
          p3
          left
          {...contentTextProps}
          style={[css.generic_accordion.content_txt, contentTextProps?.style]}
        >
          {content}
        </OstrelText>
      ) : (
        content
      )}
    </View>
  );
}
