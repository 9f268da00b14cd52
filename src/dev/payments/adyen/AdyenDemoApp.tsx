/*
 * Runs a small demo of Adyen's checkout flows inside its own navigator. The default configuration
 * is loaded first and then handed to a context provider, from which the screens read it and
 * through which it can be changed. Home leads to the flows, and most flow headers link to the
 * settings. Until the native module is linked and the defaults have arrived, a plain text page
 * takes the navigator's place.
 */
import { useEffect, useState } from 'react';
import { useColorScheme } from 'react-native';
import { OstrelLink } from '@/components/brand/buttons/OstrelLink';
import { DevAction } from '@/dev/controls';
import { createNativeStackNavigator } from '@/dev/stack-adapter/createNativeStackNavigator';
import { DarkTheme, DefaultTheme, NavigationContainer } from '@/dev/stack-adapter/NavigationContainer';
import type { StackScreenProps } from '@/dev/stack-adapter/screenTable';
import { AdyenNativeModule } from '@/platform/adyen/adyen';
import { AppContext, AppContextProvider, useAppContext } from './AppContext';
import { alertFailure } from './alertFailure';
import { CustomCard } from './CustomCard';
import { AdvancedCheckout, PartialPaymentCheckout, SessionsCheckout } from './checkoutScreens';
import { type DemoConfiguration, getDefaultConfiguration } from './environment';
import { Page } from './flows';
import { Settings } from './Settings';
import { DemoPage, DemoText } from './themed';

/**
 * Created once at module level. Inside the component each render would make new component types,
 * and React would remount the screens and lose their state.
 */
const { Navigator, Screen } = createNativeStackNavigator();

const Home = ({ navigation: { navigate } }: StackScreenProps) => (
  <DemoPage centred>
    <DevAction title="Checkout" onPress={() => navigate(Page.SessionsCheckout)} />
    <DevAction title="Advanced case" onPress={() => navigate(Page.AdvancedCheckout)} />
    <DevAction title="Advanced partial payment case" onPress={() => navigate(Page.PartialPaymentCheckout)} />
    <DevAction title="Custom Card Integration" onPress={() => navigate(Page.CustomCard)} />
  </DemoPage>
);

/**
 * Only null or undefined brings up the fallback sentence; other values, including false and 0, are
 * shown as text.
 */
const Result = ({ route }: StackScreenProps) => (
  <DemoPage centred>
    <DemoText>{String(route?.params?.result ?? 'The route carries no result to read')}</DemoText>
  </DemoPage>
);

/**
 * Returns a function that builds the options, so screens can share the "Edit" link and differ only
 * in title.
 */
const editable = (title: string) => () => ({
  title,
  // The navigation comes in as an argument because this code runs outside the screens and has none
  // of its own.
  headerRight: ({ navigation }: StackScreenProps) => (
    <OstrelLink title="Edit" translated onPress={() => navigation.navigate(Page.Settings)} />
  ),
});

/** Tries Adyen's SDK and test API from end to end, without the shop's server. */
export function AdyenDemoApp() {
  // A scheme that is not reported counts as light.
  const theme = useColorScheme() === 'dark' ? DarkTheme : DefaultTheme;
  // Undefined means that the defaults have not arrived.
  const [defaults, setDefaults] = useState<DemoConfiguration>();

  useEffect(() => {
    getDefaultConfiguration().then(setDefaults, (error) => alertFailure('Config Error', error));
  }, []);

  // The early returns have to follow the hooks above, or the number of hooks would change between
  // renders.
  if (!AdyenNativeModule.isLinked()) {
    return (
      <DemoPage centred>
        <DemoText>This build has no Adyen client key, and so no Adyen SDK.</DemoText>
      </DemoPage>
    );
  }
  // The provider must not mount before this point: it copies the configuration into its state on
  // mount and would not pick up defaults that came later.
  if (!defaults) {
    return (
      <DemoPage centred>
        <DemoText>Loading configuration...</DemoText>
      </DemoPage>
    );
  }
  // The container receives the same context object that the provider fills, together with the hook
  // that reads it.
  return (
    <AppContextProvider
      configuration={defaults}
      onError={(error) => alertFailure('App error', error, 'Error')}
    >
      <NavigationContainer theme={theme} ctx={AppContext} useCtx={useAppContext}>
        <Navigator>
          <Screen name={Page.Home} component={Home} />
          <Screen
            name={Page.AdvancedCheckout}
            component={AdvancedCheckout}
            options={editable('Advanced Checkout')}
          />
          <Screen
            name={Page.SessionsCheckout}
            component={SessionsCheckout}
            options={editable('Sessions Checkout')}
          />
          <Screen
            name={Page.PartialPaymentCheckout}
            component={PartialPaymentCheckout}
            options={editable('Partial Payment Checkout')}
          />
          <Screen name={Page.Settings} component={Settings} />
          <Screen name={Page.Result} component={Result} />
          <Screen name={Page.CustomCard} component={CustomCard} options={editable('Clientside Encryption')} />
        </Navigator>
      </NavigationContainer>
    </AppContextProvider>
  );
}
