/*
 * Offers the ways to pay that the surrounding checkout host knows: a Drop-in button and, on
 * request, tiles for stored methods and single components. The button and the component tiles hand
 * control to the SDK through start. A stored tile takes another path: it pays through payByID and
 * reports the result in an alert from here.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { settings } from '@/config/settings';
import { DevAction } from '@/dev/controls';
import { adyenKit } from '@/platform/adyenKit/adyenKit';
import type { StoredPaymentMethod } from '@/platform/adyenKit/types';
import { notices } from '@/platform/notices/notices';
import { ScrollView } from '@/platform/scrollView/ScrollView';
import { centeredRow } from '@/styles/fragments';
import { em } from '@/styles/units';
import { Image } from '@/ui/image/Image';
import { useAppContext } from './AppContext';
import { payByID } from './cardPayments';
import { fail } from './flows';
import { DemoText } from './themed';

/**
 * Used for each stored method in place of a code typed by the shopper; payByID encrypts it before
 * it is sent.
 */
const TEST_SECURITY_CODE = '737';

type StoredCard = StoredPaymentMethod & Partial<Record<'lastFour' | 'expiryMonth' | 'expiryYear', string>>;

/**
 * A scheme with lastFour 1111 and expiry 03/2030 reads "**** **** **** 1111 (exp 03/2030)". Other
 * types show their id, so the optional card fields are not read into their text.
 */
const detailsOf = ({ type, id, lastFour, expiryMonth, expiryYear }: StoredCard) =>
  type === 'scheme' ? `${'**** '.repeat(3)}${lastFour} (exp ${expiryMonth}/${expiryYear})` : id;

type TileProps = { type: string; name: string; details?: string; onPress: () => void };

function MethodTile({ type, name, details, onPress }: TileProps) {
  const logo = `${type === 'scheme' ? 'card' : type}@3x.png`;
  const uri = `${settings.demos.adyenLogoOrigin}/checkoutshopper/images/logos/small/${logo}`;
  return (
    <Pressable role="button" style={styles.tile} onPress={onPress}>
      <Image source={{ uri }} resizeMode="contain" style={styles.logo} />
      <View>
        <DemoText style={styles.tileText}>{name}</DemoText>
        {details ? <DemoText style={styles.tileText}>{details}</DemoText> : null}
      </View>
    </Pressable>
  );
}

/** Lives inside the SDK's checkout host. */
export function PaymentMethodsPanel({ showComponents }: { showComponents?: boolean }) {
  const { configuration } = useAppContext();
  // While known is undefined, Drop-in stays disabled and both lists are empty.
  const { paymentMethods: known, start } = adyenKit.useCheckout();
  const stored = known?.storedPaymentMethods ?? [];

  // On success payByID has already hidden the action, so only the alert remains. If it rejects, it
  // has not got that far, and fail does the hiding.
  const payWithStored = (id: string) =>
    payByID(id, TEST_SECURITY_CODE, configuration).then(
      ({ resultCode }) => notices.alert('Result', resultCode),
      (error) => fail(error, adyenKit.action),
    );

  return (
    <ScrollView contentContainerStyle={styles.column}>
      <DevAction title="Drop-in" disabled={!known} onPress={() => start('dropin')} />
      {showComponents && (
        <>
          {stored.length > 0 && <DemoText role="heading">Stored payments</DemoText>}
          {stored.map((method) => (
            <MethodTile
              key={method.id}
              {...method}
              details={detailsOf(method)}
              onPress={() => payWithStored(method.id)}
            />
          ))}
          <DemoText role="heading">Components</DemoText>
          {known?.paymentMethods.map(({ type, name }) => (
            <MethodTile key={type + name} type={type} name={name} onPress={() => start(type)} />
          ))}
        </>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  column: { padding: em(), gap: em(0.75) },
  tile: {
    ...centeredRow,
    justifyContent: 'flex-start',
    gap: em(),
    padding: em(0.75),
    borderRadius: 6,
    backgroundColor: '#0a7d3c',
  },
  tileText: { color: 'white', textAlign: 'left' },
  logo: { width: 40, height: 26, borderRadius: 3, backgroundColor: 'white' },
});
