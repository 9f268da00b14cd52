/*
 * Tells the shopper that the payment's outcome could not be learned, lists the reasons and hands
 * the retry to `onRetry`.
 */
import { compact, uniq } from 'es-toolkit';
import { StyleSheet, View } from 'react-native';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { OstrelText, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { getTranslatedOrNot } from '@/i18n/translate';
import { em } from '@/styles/units';

type Props = { errors: string[]; onRetry: () => void };

/** The server could not be asked, so the payment may have gone either way. */
export function UnknownView({ errors, onRetry }: Props) {
  // Repeated failures often carry the same text, so `['a', 'a', 'a']` becomes one line. This also
  // keeps the keys unique, as the text itself is the key. `compact` drops empty texts.
  return (
    <View style={styles.view}>
      <OstrelText p1 bold>
        order.error.status_unknown
      </OstrelText>
      {compact(uniq(errors)).map((error) => (
        <OstrelTextTranslated key={error} role="alert" p1>
          {getTranslatedOrNot(error)}
        </OstrelTextTranslated>
      ))}
      <OstrelButton squared fullWidth variant="white" title="actions.retry" onPress={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({ view: { alignSelf: 'stretch', gap: em(1.5), marginTop: em(4) } });
