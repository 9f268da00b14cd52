/*
 * Builds what a guest sees on the account tab: a greeting with buttons to the login and the
 * registration, set above the shared cards of UserScreenContent. Nothing but the header is passed
 * on, so a guest gets that component's default links and no footers. The buttons navigate by their
 * route prop, which is why there are no handlers or state here.
 */
import { StyleSheet, View } from 'react-native';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { TwoButtons } from '@/components/brand/buttons/TwoButtons';
import { TitleAndDesc } from '@/components/brand/text/TitleAndDesc';
import { paddingsH } from '@/styles/fragments';
import { em } from '@/styles/units';
import { UserScreenContent } from './UserScreenContent';

export function AuthMainScreen() {
  const header = (
    <View style={styles.header}>
      <TitleAndDesc
        title="login.content_unlogged.title"
        titleProps={{ upper: false, bold: false, role: 'heading' }}
        desc="login.content_unlogged.desc"
        descProps={{ upper: false }}
      />
      <TwoButtons divider spaceBetween={em(0.5)}>
        <OstrelButton fullWidth buttonStyle={styles.button} halfPad title="actions.login" route="login" />
        <OstrelButton
          fullWidth
          buttonStyle={styles.button}
          halfPad
          variant="light"
          title="actions.register"
          route="register"
        />
      </TwoButtons>
    </View>
  );
  return <UserScreenContent header={header} />;
}

const styles = StyleSheet.create({
  button: paddingsH(em(0.25)),
  header: { padding: em(1), paddingBottom: em(2), gap: em(1.5) },
});
