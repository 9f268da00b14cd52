/*
 * Lists the payment methods for a chosen country, with their flags, and runs a method's test when
 * it is pressed. One state object holds the country and its methods, so they change together. A
 * press on a country empties the list, waits for a timer and then reads the methods; nothing is
 * loaded until the first press.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DevAction } from '@/dev/controls';
import type { Payment } from '@/payments/Payment';
import { Payments } from '@/payments/Payments';
import { ScrollView } from '@/platform/scrollView/ScrollView';
import { useDebugName } from '@/runtime/useDebugName';
import { centeredRow, frame } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { ListItem } from '@/ui/list/ListItem';
import { FSLoading } from '@/ui/loading/FSLoading';
import { ScreenView } from '@/ui/screen/ScreenView';

const COUNTRIES = ['PL', 'DE', 'US'];
/**
 * Countries left out here, such as DE, fall back to EUR below.
 */
const CURRENCIES: Record<string, string> = { PL: 'PLN', US: 'USD' };
const FLAGS = ['dev_only', 'disabled', 'is_test', 'hidden', 'is_active'];
const WAIT_MS = 1999;
/**
 * Stands in for the country while loading. It equals none of COUNTRIES, so all the buttons stay
 * enabled during the wait.
 */
const LOADING = '-';

/**
 * A flag counts if it is truthy on the method, its config or its database record. With is_test set
 * and platform "ios" the result is "is_test, IOS"; with neither it is "ALL".
 */
function flagsOf(method: Payment) {
  // The empty object is needed because Reflect.get throws when its target is not an object.
  const holders = [method, method.config, method.db_data ?? {}];
  const set = FLAGS.filter((flag) => holders.some((holder) => Reflect.get(holder, flag)));
  return [...set, method.config.platform?.toUpperCase() ?? 'ALL'].join(', ');
}

export function PaymentsTestScreen() {
  const [{ country_id, payments }, setLoaded] = useState({ country_id: '', payments: [] as Payment[] });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  function load(country = 'PL') {
    setLoaded({ country_id: LOADING, payments: [] });
    // Drops a load that is still waiting, so after quick presses on PL and DE only DE is shown.
    clearTimeout(timer.current);
    timer.current = setTimeout(
      () => setLoaded({ country_id: country, payments: Payments.getMethods(country, true) }),
      WAIT_MS,
    );
  }
  useDebugName('pay_test', { load, country_id });
  // Without this, a pending timer would still fire after the screen has gone.
  useEffect(() => () => clearTimeout(timer.current), []);

  // While the country is empty or loading there are no payments, so no test can be started with
  // such a place.
  const place = { country_id, currency_id: CURRENCIES[country_id] ?? 'EUR' };
  return (
    <ScreenView full>
      <View style={styles.countries}>
        {COUNTRIES.map((country) => (
          <DevAction
            key={country}
            title={`Get for ${country}`}
            halfPad
            disabled={country === country_id}
            disabledStyle={styles.loaded}
            disabledTitleStyle={{ color: 'yellow' }}
            onPress={() => load(country)}
          />
        ))}
      </View>
      <ScrollView style={styles.list}>
        {payments.map((method) => (
          <ListItem
            key={method.id}
            translated
            title={`${method.getName()} (${method.getOrd()})`}
            titleStyle={method.isDev() && { color: palette.iOrange }}
            subtitle={flagsOf(method)}
            rightComponent={method.render()}
            onPress={() => method.test(undefined, undefined, place)}
          />
        ))}
      </ScrollView>
      {country_id === LOADING && <FSLoading />}
    </ScreenView>
  );
}

const styles = StyleSheet.create({
  countries: { ...centeredRow, justifyContent: 'center', flexWrap: 'wrap', paddingTop: em(0.5) },
  loaded: { backgroundColor: palette.success, opacity: 0.5 },
  list: { flex: 1, margin: em(), ...frame(palette.light) },
});
