/*
 * Offers the payment methods of a country as radio rows. A hook subscribes to each method's ready
 * and error notices and gives out a list once all of them have reported; the component then
 * narrows it by what the server enables and disables. An undefined list means still loading, while
 * an empty one leads to the retry notice.
 */
import { intersection, union } from 'es-toolkit';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WirePaymentMethods } from '@/api/wire/checkout';
import { OstrelRadioOption } from '@/components/brand/choices/OstrelRadioOption';
import type { Payment } from '@/payments/Payment';
import { Payments } from '@/payments/Payments';
import { css } from '@/styles/css';
import { palette } from '@/styles/palette';
import { Loading } from '@/ui/loading/Loading';
import { LoadFailed } from './LoadFailed';

type Props = {
  countryId: string;
  /** The order's total. */
  orderSummary: number;
  /** What the server offers for this order. */
  paymentMethods: Partial<WirePaymentMethods>;
  /**
   * Null when nothing is chosen, so no row is checked.
   */
  selectedId: string | null;
  onSelect: (method: Payment, key: string) => void;
  onRetry: () => void;
  /**
   * Drawn below the last method, and not at all while loading or when no method is left.
   */
  children?: ReactNode;
};

/** The methods that are ready and available, once each of the country's has loaded its record or failed to. */
function useAvailableMethods(countryId: string, total: number) {
  const [available, setAvailable] = useState<Payment[]>();

  useEffect(() => {
    const methods = Payments.getAllMethods(countryId, true);
    // Told the total, a method may start a fetch of its own, whose notice follows.
    for (const method of methods) method.isAvailable(countryId, total);
    // Methods that have not reported yet. An error counts as a report too, so one failing method
    // does not hold back the rest.
    const waiting = new Set(methods);
    let shown: Payment[] = [];

    const stops = methods.flatMap((method) => {
      const settle = () => {
        waiting.delete(method);
        // Once the set is empty it stays so, and each later notice works the list out anew.
        if (waiting.size > 0) return;
        // With B and C shown and A, B, C now offered, the intersection keeps B, C and the union
        // appends A, giving B, C, A. A shown method that is no longer offered drops out.
        const offered = methods.filter((other) => other.isAvailable(countryId, total));
        // A method that comes late goes last: no row may move away under a finger.
        shown = union(intersection(shown, offered), offered);
        setAvailable(shown);
      };
      return [method.onReady(settle), method.onError(settle)];
    });
    // A new country or total ends these subscriptions and starts over with an empty order of rows.
    // The previous list stays on screen until the new methods have reported, as the state is not
    // cleared.
    return () => {
      for (const stop of stops) stop();
    };
  }, [countryId, total]);

  return available;
}

export function OrderPaymentMethodsList({
  countryId,
  orderSummary,
  paymentMethods,
  selectedId,
  onSelect,
  onRetry,
  children,
}: Props) {
  const { enabled_methods = [], disabled_methods = [] } = paymentMethods;
  // The optional call keeps undefined apart from an empty list. A method named in both server
  // lists is left out.
  const shown = useAvailableMethods(countryId, orderSummary)?.filter(
    ({ id }) => enabled_methods.includes(id) && !disabled_methods.includes(id),
  );
  if (!shown) return <Loading style={css.custom.pad_em} />;
  if (shown.length === 0) return <LoadFailed onRetry={onRetry} />;

  return (
    <>
      {shown.map((method, index) => (
        <View key={method.id}>
          <OstrelRadioOption
            translated
            title={method.getName() || '---'}
            img={method.getImg()}
            imageStyle={[
              method.isDev() && styles.forDevelopers,
              method.config.img_transparent && styles.transparent,
            ]}
            isFirst={index === 0}
            checked={method.id === selectedId}
            bold={method.id === selectedId}
            onPress={() => onSelect(method, method.id)}
          />
          {method.render()}
        </View>
      ))}
      {children}
    </>
  );
}

const styles = StyleSheet.create({
  forDevelopers: { borderWidth: 2, borderColor: palette.iOrange },
  transparent: { backgroundColor: 'transparent' },
});
