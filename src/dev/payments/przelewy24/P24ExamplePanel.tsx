/*
 * Lets a developer start Przelewy24 payments by hand, with the outcome going to the callbacks
 * passed in as props. The sandbox switch and the typed token or URL are its only state. Each press
 * builds a new P24Payment from the current values, so attempts share no payment object. Apple Pay
 * without items needs one more step, in which the payment data is exchanged for a transaction
 * token.
 */
import { pickBy } from 'es-toolkit';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { OstrelSwitch } from '@/components/forms/controls/OstrelSwitch';
import { DevAction } from '@/dev/controls';
import { type P24Callbacks, P24Payment } from '@/payments/przelewy24/P24Payment';
import { notices } from '@/platform/notices/notices';
import { os } from '@/platform/os/os';
import { css } from '@/styles/css';
import { centeredRow } from '@/styles/fragments';
import { em } from '@/styles/units';
import { PlainInput } from '@/ui/elements/PlainInput';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';
import { Logger } from '@/utils/log/logger';
import { applePayItems, applePayRequest, passageAmount, passageCart, testTransaction } from './samples';

type Props = {
  /**
   * Optional in the type, but an absent value is reported on mount, as with crc.
   */
  merchantId?: number;
  crc?: string;
  /**
   * Counted as missing only when the panel starts in sandbox mode.
   */
  sandboxCrc?: string;
  sslPinning?: boolean;
  /** Where the switch starts. */
  isSandbox?: boolean;
  /**
   * Without it both Apple Pay buttons end in an alert before a payment is started.
   */
  appleMerchantId?: string;
  /** Turns an Apple Pay payment into the provider's transaction token. */
  onApplePayToken?: (paymentData: string) => Promise<string>;
  onSuccess?: P24Callbacks['success'];
  onCancel?: P24Callbacks['cancel'];
  onError?: P24Callbacks['error'];
};

export function P24ExamplePanel(props: Props) {
  const { merchantId, crc, sandboxCrc, appleMerchantId, onApplePayToken } = props;
  // The prop gives only the first value; later the switch alone decides.
  const [is_sandbox, setSandbox] = useState(Boolean(props.isSandbox));
  // Used by both the trnRequest and the express transfer, which pass it on as typed.
  const [url_or_token, setUrlOrToken] = useState('');
  const callbacks = { success: props.onSuccess, cancel: props.onCancel, error: props.onError };

  const warnOfMissingSettings = useEffectEvent(() => {
    // Spreading false adds nothing, so sandboxCrc is checked only in sandbox mode. With crc and
    // sandboxCrc unset there, the alert lists "crc, sandboxCrc".
    const needed = { merchantId, crc, ...(is_sandbox && { sandboxCrc }) };
    const missing = Object.keys(pickBy(needed, (value) => !value));
    if (missing.length > 0) notices.alert('Warning', `Missing settings: ${missing.join(', ')}`);
  });
  // Runs once on mount, so flipping the switch later does not repeat the check.
  useEffect(() => warnOfMissingSettings(), []);

  const p24 = () =>
    new P24Payment({
      merchant_id: merchantId,
      crc,
      sandbox_crc: sandboxCrc,
      is_sandbox,
      ssl_pinning: props.sslPinning,
    });

  async function finishWithToken(paymentData: string) {
    // The token has to arrive before the payment can be finished, hence the await inside the call.
    if (onApplePayToken) return P24Payment.finishApplePay(await onApplePayToken(paymentData));
    notices.alert('Error', 'Apple Pay needs the token function "onApplePayToken"');
    // With no way to get a token the payment cannot be finished, so it is cleared after the alert.
    return P24Payment.clear();
  }

  // The items decide the path. Without them, onPaymentData is passed along and leads to
  // finishWithToken; with them, undefined is passed and that step is left out.
  function startApplePay(items?: typeof applePayItems) {
    if (!appleMerchantId) return notices.alert('Error', 'Apple Pay needs the merchant identifier');
    // Has its own catch, because the one below covers only the promise of startApplePay.
    const onPaymentData = (data: string) => finishWithToken(data).catch(Logger.warn);
    p24()
      .startApplePay(
        { ...applePayRequest, appleMerchantId, items },
        callbacks,
        items ? undefined : onPaymentData,
      )
      .catch(Logger.warn);
  }

  // The sample transactions are created inside the press handlers, so each transfer gets the
  // result of its own testTransaction call and not one left over from rendering.
  return (
    <ScreenViewScroll keyboardAware>
      <OstrelTextTranslated h2 role="heading">
        Przelewy24 payments implementation
      </OstrelTextTranslated>
      <OstrelTextTranslated>To get started, press any button below</OstrelTextTranslated>
      <View style={[centeredRow, { justifyContent: 'center', gap: em(), margin: em() }]}>
        <OstrelTextTranslated>Sandbox</OstrelTextTranslated>
        <OstrelSwitch aria-label="Sandbox" value={is_sandbox} onChange={setSandbox} />
      </View>
      <DevAction
        fullWidth
        title="Transfer trnRequest"
        onPress={() => p24().startTrnRequest(url_or_token, callbacks)}
      />
      <DevAction
        fullWidth
        title="Transfer trnDirect"
        onPress={() => p24().startTrnDirect(testTransaction(), callbacks)}
      />
      <DevAction
        fullWidth
        title="Transfer express"
        onPress={() => p24().startTrnExpress(url_or_token, callbacks)}
      />
      <DevAction
        fullWidth
        title="Transfer passage"
        onPress={() => p24().startTrnPassage(testTransaction(passageAmount), passageCart, callbacks)}
      />
      <DevAction fullWidth title="Apple Pay" disabled={!os.isIOS} onPress={() => startApplePay()} />
      <DevAction
        fullWidth
        title="Apple Pay with items"
        disabled={!os.isIOS}
        onPress={() => startApplePay(applePayItems)}
      />
      <DevAction fullWidth title="Google Pay" disabled={!os.isAndroid} />
      <OstrelTextTranslated left>Transaction token/url:</OstrelTextTranslated>
      <PlainInput
        aria-label="Transaction token/url:"
        autoCapitalize="none"
        style={css.dev.json}
        value={url_or_token}
        onChangeText={setUrlOrToken}
      />
    </ScreenViewScroll>
  );
}
