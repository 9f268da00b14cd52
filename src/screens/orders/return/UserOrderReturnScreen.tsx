/*
 * Takes the shopper from the return form to the documents offered afterwards. useOrderReturn
 * supplies the order, the reasons and the progress. The screen shows an error first, then a
 * loader, then the instructions with either the form or the document buttons, depending on `done`.
 * The shopper's choices live in a reducer inside ReturnFormView and become a request only when the
 * button is pressed.
 */
import { useReducer } from 'react';
import { StyleSheet, View } from 'react-native';
import type { OrderReturnRequest } from '@/api/endpoints/orders';
import type { OrderRecord } from '@/api/records/order';
import type { WireReturnReason } from '@/api/wire/order';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { WholeScreenError } from '@/components/brand/states/WholeScreenError';
import { OstrelText, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { openAlert } from '@/components/modals/modalApi';
import { getTranslatedOrNot } from '@/i18n/translate';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { useDebugName } from '@/runtime/useDebugName';
import { em } from '@/styles/units';
import { FSLoading } from '@/ui/loading/FSLoading';
import { Loading } from '@/ui/loading/Loading';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';
import { DocumentButton } from './DocumentButton';
import { OrderReturnDetails } from './OrderReturnDetails';
import { ReturnLine } from './ReturnLine';
import { changeForm, emptyForm, firstFault, returnItems } from './returnForm';
import { instructions } from './returnTexts';
import { useOrderReturn } from './useOrderReturn';

/**
 * The result of `onSend` is ignored, hence `unknown`: the screen's callback gives either true or a
 * promise.
 */
type FormProps = {
  order: OrderRecord;
  reasons: readonly WireReturnReason[];
  onSend: (request: OrderReturnRequest) => unknown;
};

function ReturnFormView({ order, reasons, onSend }: FormProps) {
  // This state lasts as long as the form is mounted. A request that ends without a registered
  // return leaves `done` false, so the shopper finds the same choices again.
  const [form, change] = useReducer(changeForm, emptyForm);
  // An order without items gives an empty form, and pressing the button then asks for products to
  // be chosen.
  const lines = order.items ?? [];

  function makeReturn() {
    // The items are built before they are checked, since firstFault reads finished items. One
    // fault is shown at a time, and nothing is sent while there is one.
    const items = returnItems(lines, form);
    const fault = firstFault(items);
    if (fault) openAlert(getTranslatedOrNot(fault));
    else onSend({ order_id: order.id, items });
  }

  // Form ids are strings, hence the String calls on `towar_id`. The copied line falls back to the
  // order's currency for display, while the request is built from the lines as they came.
  return (
    <>
      <OrderReturnDetails order={order} />
      <OstrelText h3 upper left mt2 role="heading">
        order.return.choose_products
      </OstrelText>
      {lines.map((line) => (
        <ReturnLine
          key={line.towar_id}
          line={{ ...line, currency: line.currency ?? order.currency }}
          selected={form.selected.includes(String(line.towar_id))}
          choice={form.choices[String(line.towar_id)]}
          reasons={reasons}
          onChange={change}
        />
      ))}
      <OstrelButton
        fullWidth
        title="order.return.button_title"
        containerStyle={styles.send}
        onPress={makeReturn}
      />
    </>
  );
}

export function UserOrderReturnScreen({ componentId, orderId }: ScreenProps<'order_refund'>) {
  // The hook has to run on each render, so a missing id is replaced here rather than handled by an
  // early return.
  const state = useOrderReturn(orderId || '000', componentId);
  useDebugName('ret', state);
  const { order, answer, done, pending } = state;
  // Comes before the test for an order, because a failed first load may leave no order either, and
  // the loader would then hide the retry button.
  if (state.error !== undefined) return <WholeScreenError error={state.error} onPressRetry={state.retry} />;
  if (!order) return <Loading full />;

  // The key changes when `done` does, which remounts the scroll view, so the new instructions
  // start at the top instead of at the old scroll position. In `onSend`, `pending ||` drops a
  // second press while a request is running.
  return (
    <>
      <ScreenViewScroll key={String(done)} full keyboardAware keyboardShouldPersistTaps="never">
        <View style={styles.content}>
          {instructions(order, done, answer?.returnServiceName).map((paragraph) => (
            <OstrelTextTranslated key={paragraph} p3 left mb1>
              {paragraph}
            </OstrelTextTranslated>
          ))}
          {done ? (
            <>
              <DocumentButton title="order.return.download_pdf" link={answer?.pdf} />
              <DocumentButton title="order.return.download_pdf2" link={answer?.returnLabel} />
            </>
          ) : (
            <ReturnFormView
              order={order}
              reasons={state.reasons}
              onSend={(request) => pending || state.send(request)}
            />
          )}
        </View>
      </ScreenViewScroll>
      {pending && <FSLoading />}
    </>
  );
}

const styles = StyleSheet.create({ content: { padding: em(1) }, send: { marginTop: em(1.5) } });
