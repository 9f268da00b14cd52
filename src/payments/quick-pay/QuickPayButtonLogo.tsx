/*
 * Draws Apple's mark on iOS and Google's elsewhere, followed by the word "Pay", both in the text
 * colour of a brand button. It is hidden from screen readers, because the button around it carries
 * a label of its own.
 */
import { StyleSheet, View } from 'react-native';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { os } from '@/platform/os/os';
import { css } from '@/styles/css';
import { centered, row } from '@/styles/fragments';
import { em } from '@/styles/units';
import { IconBase } from '@/ui/icon/IconBase';

/** The mark of the platform's wallet. */
export function QuickPayButtonLogo() {
  const { color } = css.button.txt;
  return (
    <View aria-hidden style={styles.logo}>
      <IconBase type="ionicon" name={os.isIOS ? 'logo-apple' : 'logo-google'} size={em(1.7)} color={color} />
      <OstrelTextTranslated h2 book pad0 spacing={0} color={color}>
        Pay
      </OstrelTextTranslated>
    </View>
  );
}

const styles = StyleSheet.create({ logo: { ...row, ...centered, flexGrow: 1, gap: em(0.3) } });
