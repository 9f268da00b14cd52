import { omit } from 'es-toolkit';
import { View } from 'react-native';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { DevLogs, Json } from '@/components/dev/viewers';
import { OrderCard } from '@/components/order/card/OrderCard';
import type { Order } from '@/screens/checkout/order/model/Order';
import { css } from '@/styles/css';

function TestPayments({ order }: { order: Order }) {
  const methods = order.getPaymentMethods().filter((method) => method.isAvailable());
  return (
    <View style={css.custom.pad_em}>
      {methods.map((method) => (
        <OstrelButton
          key={method.id}
          translated
          squared
          fullWidth
          halfPad
          upper={false}
          variant="light"
          title={`Test ${method.id}`}
          onPress={() => method.test()}
        />
      ))}
    </View>
  );
}

/** For developers: the order's state, the logs, and a test payment with each of the country's methods. */
export function DevCards({ order }: { order: Order }) {
  // The method objects hold the providers' settings, which are not for showing.
  const state = omit(order.state, ['paymentMethods']);
  return (
    <>
      <OrderCard filled collapsed label="Debug: state" content={<Json val={state} maxLines={0} />} />
      <OrderCard filled collapsed label="Debug: logs" content={<DevLogs hidden />} />
      <OrderCard filled collapsed label="Debug: test payments" content={<TestPayments order={order} />} />
    </>
  );
}
