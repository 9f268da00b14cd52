/*
 * A scratch page with sample images, a collapsible filler paragraph and a phone number field. The
 * phone rules load on demand, so the field must work before they arrive: text is then kept as
 * typed and no number is parsed.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { OstrelLink } from '@/components/brand/buttons/OstrelLink';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { phoneRules } from '@/components/forms/phone/phoneNumbers';
import { openAlert } from '@/components/modals/modalApi';
import { DataImagesDemo } from '@/dev/catalogue/panels/DataImagesDemo';
import { getCountry } from '@/i18n/language';
import { css } from '@/styles/css';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { PlainInput } from '@/ui/elements/PlainInput';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';
import { useOnDemand } from '@/utils/react/onDemand';
import { randomSentence } from '@/utils/text/filler';

function PhoneNumberDemo() {
  const [typed, setTyped] = useState('');
  const region = getCountry() ?? '';
  const { module: rules } = useOnDemand(phoneRules);
  // Parsed again on each render from the text and the region, so validity is derived and needs no
  // state of its own. While the rules are missing `number` is undefined, which shows as invalid
  // and makes Submit open the "Invalid phone number" alert.
  const number = rules?.parse(typed, region);
  return (
    <>
      <OstrelTextTranslated left>Enter phone:</OstrelTextTranslated>
      <PlainInput
        aria-label="Enter phone:"
        placeholder="+48 ..."
        keyboardType="phone-pad"
        style={css.dev.json}
        value={typed}
        onChangeText={(text) => setTyped(rules?.formatTyped(text, region) ?? text)}
      />
      <OstrelTextTranslated left>{number?.isValid() ? '✅ valid' : '❌ invalid'}</OstrelTextTranslated>
      <OstrelLink
        title="Submit"
        translated
        onPress={() => openAlert(number?.isValid() ? number.number : 'Invalid phone number')}
      />
    </>
  );
}

export function DraftScreen() {
  // The initializer function runs once, which keeps the paragraph the same while the screen
  // re-renders.
  const [paragraph] = useState(() => randomSentence(20, 99, 2, 20));
  return (
    <ScreenViewScroll keyboardAware>
      <OstrelTextTranslated h3 style={{ backgroundColor: palette.iYellow }}>
        Draft screen
      </OstrelTextTranslated>
      <View style={{ height: em(2) }} />
      <DataImagesDemo />
      <OstrelTextTranslated collapsible maxLines={3}>
        {paragraph}
      </OstrelTextTranslated>
      <PhoneNumberDemo />
    </ScreenViewScroll>
  );
}
