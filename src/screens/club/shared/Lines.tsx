/*
 * Splits a text at its line breaks, with or without a carriage return, drops the blank lines and
 * draws the rest with even gaps; a missing text gives no paragraphs.
 */
import { View } from 'react-native';
import { type OstrelTextProps, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { em } from '@/styles/units';

/** Each line of a text as a small paragraph. */
export function Lines({ text = '', ...props }: OstrelTextProps & { text?: string }) {
  const lines = text.split(/\r?\n/).filter((line) => line.trim());
  return (
    <View style={{ rowGap: em(0.5) }}>
      {lines.map((line) => (
        <OstrelTextTranslated key={line} p3 left {...props}>
          {line}
        </OstrelTextTranslated>
      ))}
    </View>
  );
}
