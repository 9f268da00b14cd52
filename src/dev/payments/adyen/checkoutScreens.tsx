/*
 * Provides three checkout screens that differ in how they start and who sends the payment. The
 * advanced and partial ones fetch the list of payment methods and give the host handlers with
 * which the app sends the payment itself. The sessions one fetches a session and reacts only to
 * completion and errors. In each, the host is mounted once the answer has arrived, and a loading
 * indicator stands in its place until then.
 */
import { noop } from 'es-toolkit';
import { type ComponentProps, type ReactNode, useEffect, useEffectEvent, useMemo, useState } from 'react';
import { View } from 'react-native';
import type { StackScreenProps } from '@/dev/stack-adapter/screenTable';
import { adyenKit } from '@/platform/adyenKit/adyenKit';
import { os } from '@/platform/os/os';
import { spreadRow } from '@/styles/fragments';
import { em } from '@/styles/units';
import { Loading } from '@/ui/loading/Loading';
import { useAppContext } from './AppContext';
import { checkoutConfiguration } from './checkoutConfiguration';
import { DemoApiClient } from './DemoApiClient';
import { ENVIRONMENT } from './environment';
import { advancedHandlers, fail, finish, isCancel, partialHandlers, partialPayment } from './flows';
import { PaymentMethodsPanel } from './PaymentMethodsPanel';
import { amountText, countryText } from './summaryTexts';
import { DemoPage, DemoText } from './themed';

function CheckoutSummaryBar() {
  const { configuration } = useAppContext();
  return (
    <View style={[spreadRow, { padding: em() }]}>
      <DemoText>{amountText(configuration)}</DemoText>
      <DemoText>{countryText(configuration.countryCode)}</DemoText>
    </View>
  );
}

/**
 * Undefined children mean that the answer is still awaited. Callers must pass undefined or null
 * for this, since false would get past the ?? and leave the page blank.
 */
const CheckoutPage = ({ children }: { children: ReactNode }) => (
  <DemoPage>
    <CheckoutSummaryBar />
    {children ?? <Loading big />}
  </DemoPage>
);

/** Asks on mount, and again on demand. A failure leaves what was there. */
function useAnswer<Answer>(request: () => Promise<Answer>) {
  const [answer, setAnswer] = useState<Answer>();
  // A rejection is swallowed. If the first request fails, the answer stays undefined and the page
  // goes on showing its loading indicator.
  const ask = () => void request().then(setAnswer, noop);
  // The effect event lets the mount effect use ask without listing it as a dependency. As ask is
  // new on each render, listing it would repeat the request after each render.
  const onMount = useEffectEvent(ask);
  useEffect(() => onMount(), []);
  return [answer, ask] as const;
}

type MethodsCheckoutProps = Omit<ComponentProps<typeof adyenKit.CheckoutHost>, 'paymentMethods' | 'session'>;

/** A checkout that starts from the provider's list of methods, not from a session. */
function MethodsCheckout(props: MethodsCheckoutProps) {
  const { configuration } = useAppContext();
  const [methods] = useAnswer(() => DemoApiClient.paymentMethods(configuration));
  return (
    <CheckoutPage>{methods && <adyenKit.CheckoutHost {...props} paymentMethods={methods} />}</CheckoutPage>
  );
}

export function AdvancedCheckout({ navigation }: StackScreenProps) {
  const { configuration } = useAppContext();
  // checkoutConfiguration builds a new object on each call, so it is memoised to give the host the
  // same one until the configuration changes.
  const config = useMemo(() => checkoutConfiguration(configuration), [configuration]);
  return (
    <MethodsCheckout config={config} {...advancedHandlers(configuration, navigation)}>
      <PaymentMethodsPanel showComponents />
    </MethodsCheckout>
  );
}

export function SessionsCheckout({ navigation }: StackScreenProps) {
  const { configuration } = useAppContext();
  const config = useMemo(() => checkoutConfiguration(configuration), [configuration]);
  const [session, renew] = useAnswer(async () => {
    // iOS uses the app's fixed return address, while Android asks the drop-in for one before each
    // session request.
    const returnUrl = os.isIOS ? ENVIRONMENT.returnUrl : await adyenKit.dropIn.getReturnURL();
    return DemoApiClient.requestSession(configuration, returnUrl);
  });
  // The session id is the host's key, so a renewed session mounts a new host instead of updating
  // the one that was cancelled.
  return (
    <CheckoutPage>
      {session && (
        <adyenKit.CheckoutHost
          key={session.id}
          config={config}
          session={session}
          onComplete={(result, component) => finish(result, component, navigation)}
          onError={(error, component) => {
            // The component is hidden and the alert raised before a new session is requested.
            // Errors other than a cancel keep the current session.
            fail(error, component);
            if (isCancel(error)) renew();
          }}
        >
          <PaymentMethodsPanel />
        </adyenKit.CheckoutHost>
      )}
    </CheckoutPage>
  );
}

export function PartialPaymentCheckout({ navigation }: StackScreenProps) {
  const { configuration } = useAppContext();
  const config = useMemo(
    () => ({ ...checkoutConfiguration(configuration), partialPayment: partialPayment(configuration) }),
    [configuration],
  );
  return (
    <MethodsCheckout config={config} {...partialHandlers(configuration, navigation)}>
      <PaymentMethodsPanel />
    </MethodsCheckout>
  );
}
