/*
 * Shows a left-aligned heading with a description under it, both given as translation keys; the
 * heading role lets screen readers announce the title as such.
 */
import { View } from 'react-native';
import { OstrelText } from '@/components/brand/text/OstrelText';
import type { TranslationKey } from '@/i18n/tables/translations';
import { em } from '@/styles/units';

export function Intro({ title, desc }: { title: TranslationKey; desc: TranslationKey }) {
  return (
    <View style={{ rowGap: em(0.5), marginTop: em(0.5), marginBottom: em(1.5) }}>
      <OstrelText h1 left role="heading">
        {title}
      </OstrelText>
      <OstrelText p2 left>
        {desc}
      </OstrelText>
    </View>
  );
}
