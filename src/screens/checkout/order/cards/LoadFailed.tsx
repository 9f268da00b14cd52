/*
 * Shows an error text and a button that hands the retry to the caller; it keeps no state and loads
 * nothing itself.
 */
import { StyleSheet, View } from 'react-native';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { css } from '@/styles/css';
import { em } from '@/styles/units';

/** Stands in a card for the choices that could not be loaded. */
export function LoadFailed({ onRetry }: { onRetry: () => void }) {
  // The alert role wraps the text alone, so the button is not part of the announced message.
  return (
    <View style={[css.custom.pad_em, styles.notice]}>
      <View role="alert">
        <OstrelText p3>app.error</OstrelText>
      </View>
      <OstrelButton squared fullWidth variant="white" title="actions.retry" onPress={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({ notice: { gap: em(1) } });
