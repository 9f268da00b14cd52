/*
 * Lists buttons that each fire one Tpay SDK call with sample data. A press goes through `run`,
 * which awaits the action and logs its type and message, so nothing on the screen changes. The
 * actions come from one table, and adding an entry there is enough to get a button. Opening the
 * screen does not configure the SDK: that is an action of its own in the first section.
 */
import { View } from 'react-native';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { settings } from '@/config/settings';
import { DevAction } from '@/dev/controls';
import { tpayOperations as sdk, TpayButton } from '@/platform/tpay/operations';
import { tpay } from '@/platform/tpay/tpay';
import type { TpayResult } from '@/platform/tpay/types';
import { Spacer } from '@/ui/layout/boxes';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';
import { Logger } from '@/utils/log/logger';
import { configure } from './configure';
import { blikAlias, charge, creditCard, notifications, payer, screenless } from './samples';

type Action = () => Promise<TpayResult>;

async function fetchChannels() {
  // A result without `channels` becomes an error, while an empty list still counts as success with
  // an empty message.
  const { channels, message } = await tpay.getAvailablePaymentChannels();
  if (!channels) return { type: 'error', message };
  // Constraint types are joined by commas inside the template: channel 3 with types a and b gives
  // "3: a,b", and a channel without constraints gives its id and a bare colon.
  const limits = channels.map(({ id, constraints = [] }) => `${id}: ${constraints.map(({ type }) => type)}`);
  return { type: 'success', message: limits.join('; ') };
}

async function tryGooglePay() {
  const configured = await sdk.configureGooglePayUtils({
    price: charge.amount,
    merchantName: 'Ostrel',
    merchantId: settings.tpay.sandbox.googlePayMerchantId,
  });
  // The order matters: availability is asked only once configuring has succeeded, and the wallet
  // opens only if both went well. In the other cases the result of configuring is what gets
  // logged.
  return configured.type === 'success' && (await sdk.isGooglePayAvailable())
    ? sdk.openGooglePay()
    : configured;
}

const startPayment = () =>
  tpay.startPayment({
    ...charge,
    notifications,
    payerContext: { payer, automaticPaymentMethods: { tokenizedCards: [], blikAlias: null } },
  });

/**
 * The keys do three jobs: text on the screen, React key and, for the inner ones, the log title.
 * They must therefore be unique within their level, and their order here is the order on the
 * screen. The arrow functions delay each SDK call until the press.
 */
const SECTIONS: Record<string, Record<string, Action>> = {
  'Configuration & Utilities': {
    'Configure Tpay': configure,
    'Fetch payment channels': fetchChannels,
    'Google Pay utils': tryGooglePay,
  },
  'UI Flows': {
    'Start UI payment': startPayment,
    'Tokenize card in UI': () => sdk.tokenizeCard({ payer, notificationUrl: notifications.url }),
    'Start tokenized card payment (UI)': () =>
      sdk.startCardTokenPayment({ ...charge, payer, notifications, cardToken: 'test-card-token' }),
  },
  'Screenless Payments': {
    'Screenless BLIK payment': () =>
      sdk.screenlessBLIKPayment({ ...screenless, code: '777123', alias: blikAlias }),
    'Screenless BLIK ambiguous (sample data)': () =>
      sdk.screenlessAmbiguousBLIKPayment({
        transactionId: 'TR-TEST',
        blikAlias,
        ambiguousAlias: { name: 'Test bank', code: '1' },
      }),
    'Screenless transfer payment': () => sdk.screenlessTransferPayment({ ...screenless, channelId: 3 }),
    'Screenless Raty Pekao payment': () => sdk.screenlessRatyPekaoPayment({ ...screenless, channelId: 80 }),
    'Screenless PayPo payment': () => sdk.screenlessPayPoPayment(screenless),
    'Screenless credit card payment': () =>
      sdk.screenlessCreditCardPayment({ ...screenless, creditCard, creditCardToken: 'test-card-token' }),
    'Screenless Google Pay payment': () =>
      sdk.screenlessGooglePayPayment({ ...screenless, token: 'test-wallet-token' }),
    'Screenless Apple Pay payment': () =>
      sdk.screenlessApplePayPayment({ ...screenless, applePayToken: 'test-wallet-token' }),
  },
};

/** Outcomes are not shown: they go to the developers' log. */
async function run(title: string, action: Action) {
  // The await stays inside the try, so a rejected call ends as a warning in the log and not as an
  // unhandled rejection. A result of type 'error' does not throw and is logged like a success.
  try {
    const { type, message } = await action();
    Logger.log(`[Tpay] ${title}`, type, message);
  } catch (error) {
    Logger.warn(`[Tpay] ${title}`, error);
  }
}

export function TpayExample() {
  return (
    <ScreenViewScroll>
      <OstrelTextTranslated h2 role="heading">
        Tpay SDK
      </OstrelTextTranslated>
      <OstrelTextTranslated mb2>Tap a button to trigger the matching SDK method.</OstrelTextTranslated>
      <TpayButton isEnabled onClick={() => run('Pay button', startPayment)} />
      {Object.entries(SECTIONS).map(([heading, actions]) => (
        <View key={heading}>
          <Spacer />
          <OstrelTextTranslated h3 left role="heading">
            {heading}
          </OstrelTextTranslated>
          {Object.entries(actions).map(([title, action]) => (
            <DevAction
              key={title}
              title={title}
              variant="light"
              upper={false}
              fullWidth
              onPress={() => run(title, action)}
            />
          ))}
        </View>
      ))}
    </ScreenViewScroll>
  );
}
