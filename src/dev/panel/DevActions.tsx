/*
 * Draws the buttons that trigger test actions by hand: deep links, a test report, a crash, the
 * payment status screen and, at the end, the tree of screens. The payment status items both go
 * through navToStatus, one with the fixture's order ID and one with an ID typed into a prompt.
 */
import { useState } from 'react';
import { Keyboard, View } from 'react-native';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { prompt } from '@/components/modals/alertShortcuts';
import { getFullUrl } from '@/config/fullUrl';
import { DevItem } from '@/dev/controls';
import { NavigationService } from '@/navigation/NavigationService';
import { openRootOverlays } from '@/navigation/service/rootOverlays';
import { analytics } from '@/platform/analytics/analytics';
import { crashReporter } from '@/platform/crashReporter/crashReporter';
import { useAppDispatch } from '@/store/hooks';
import { userActions } from '@/store/user/actions';
import { em } from '@/styles/units';
import { FIXTURE_ORDER_ID, navToStatus } from './paymentStatusFixture';
import { ScreensTree } from './ScreensTree';

/**
 * Module scope lets the ID outlive the panel's unmounting, so the next prompt can offer it again.
 */
let lastOrderId = '';

function askForOrder() {
  const show = (id: string) => {
    // Stored before the navigation, so the ID is kept even if navToStatus throws.
    lastOrderId = id;
    navToStatus(id);
  };
  prompt('Show Payment Status for order ID:', show, {
    defaultValue: lastOrderId,
    props: { inputProps: { keyboardType: 'number-pad' } },
  });
}

function DevErrorScreenItem() {
  // Nothing sets this back to false, so the text stays until the item unmounts.
  const [isPressed, setIsPressed] = useState(false);
  return (
    <>
      {isPressed && <OstrelTextTranslated>:)</OstrelTextTranslated>}
      <DevItem title={'Show "Error" Screen (UPD#2)'} onPress={() => setIsPressed(true)} />
    </>
  );
}

/**
 * navToStatus is wrapped in a closure because it takes an optional id: an argument handed over by
 * the press would otherwise land there and replace the fixture's ID.
 */
export function DevActions() {
  const dispatch = useAppDispatch();
  return (
    <View style={{ padding: em() }}>
      <DevItem title="openRootOverlays" onPress={() => openRootOverlays(true)} />
      <DevItem title="Dismiss keyboard" onPress={Keyboard.dismiss} />
      <DevItem
        title="Test LP"
        onPress={() => NavigationService.openDeepLink('ostrel://open/landing_new/slug:prepaid-info')}
      />
      <DevItem
        title="Custom URL"
        onPress={() => NavigationService.openDeepLink(getFullUrl('/pl/products/gifts'))}
      />
      <DevItem title="Bugsnag test report" onPress={() => crashReporter.notify(new Error('Test error'))} />
      <DevItem title="Test postCountry(null)" onPress={() => dispatch(userActions.setCountry(''))} />
      <DevItem title="Test Firebase Crash" onPress={analytics.crash} />
      <DevErrorScreenItem />
      <DevItem title={`Nav to Payment Status #${FIXTURE_ORDER_ID}`} onPress={() => navToStatus()} />
      <DevItem title="Nav to Payment Status #..." onPress={askForOrder} />
      <ScreensTree />
    </View>
  );
}
