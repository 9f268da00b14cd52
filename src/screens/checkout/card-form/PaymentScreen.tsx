/*
 * Takes card details against a deadline and hands them to the caller's onPay, then shows either an
 * error on the form or a closing text in its place. Two pieces of state steer it: waiting holds
 * the exits shut while a charge is under way, and finished swaps the form for a text and Cancel
 * for Finish. Whether finished is set when the screen closes decides which callback the caller
 * gets.
 */
import { noop } from 'es-toolkit';
import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CardFormValues } from '@/api/records/payment';
import { Countdown } from '@/components/brand/countdown/Countdown';
import { partOf, timeLeft } from '@/components/brand/countdown/timeLeft';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { Form } from '@/components/forms/Form';
import { inputs } from '@/components/forms/inputs';
import { _ } from '@/i18n/translate';
import { useIsScreenShown, useScreenEvents, useScreenOptions } from '@/navigation/hooks';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { generateButton } from '@/navigation/setup/buttons';
import { centered, row } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { useBackToClose } from '@/ui/buttons/useBackToClose';
import { AnimatedView } from '@/ui/layout/AnimatedView';
import { FSLoading } from '@/ui/loading/FSLoading';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';
import { isPlatformErrorText } from '@/utils/text/errorText';

const CANCEL = { id: 'onPaymentCancel', text: 'actions.cancel' };
const FINISH = { id: 'onPaymentFinish', text: 'actions.finish' };

/**
 * Puts the general message in place of errors that read like platform texts; others reach the user
 * as they are.
 */
const readable = (error: string) => (isPlatformErrorText(error) ? _('alerts.general_error') : error);

/**
 * Cancel sits on the left and Finish on the right, never both. The waiting flag only greys the
 * button here; onButtonPress is what ignores the press.
 */
function topBarFor(isFinished: boolean, waiting: boolean) {
  const look = { upper: false, ...(waiting && { color: palette.inactive }) };
  const buttons = [generateButton({ ...(isFinished ? FINISH : CANCEL), ...look })];
  return { topBar: { leftButtons: isFinished ? [] : buttons, rightButtons: isFinished ? buttons : [] } };
}

/** The card form. It charges nothing itself, and however it closes it calls `onCancel` or `onFinish`, once. */
export function PaymentScreen(props: ScreenProps<'internal_payment'>) {
  const { componentId, timeFrom = '', timeLimit, onPay, onFinish, onCancel } = props;
  const [waiting, setWaiting] = useState(false);
  /** The text that takes the place of the form. */
  const [finished, setFinished] = useState<{ info: string; paid?: boolean }>();
  // A ref and not state: the button reports first, and the unmounting that follows must see that
  // without another render.
  const hasReported = useRef(false);
  const isFinished = Boolean(finished);
  // The limit is in minutes: "2020-01-01 10:00:00" with 15 gives 10:15 that day. The T turns the
  // text into a standard date-time. An unreadable time or limit makes the sum NaN, which becomes
  // 0, a moment long past.
  const deadline = new Date(timeFrom.replace(' ', 'T')).getTime() + Number(timeLimit) * 60_000 || 0;

  function report() {
    if (hasReported.current) return;
    hasReported.current = true;
    if (finished) onFinish?.(Boolean(finished.paid));
    else onCancel?.();
  }
  // The cleanup is set up once but runs at the very end, so it needs the latest finished. A plain
  // closure from the first render would report a paid order as cancelled.
  const reportLeaving = useEffectEvent(report);
  useEffect(() => () => reportLeaving(), []);

  useScreenOptions(useMemo(() => topBarFor(isFinished, waiting), [isFinished, waiting]));
  useScreenEvents({
    onButtonPress(id) {
      if (waiting || (id !== CANCEL.id && id !== FINISH.id)) return;
      NavigationService.closeModal(componentId);
      report();
    },
  });
  // A charge that is under way cannot be walked away from, but the bank's page above it can.
  const isShown = useIsScreenShown();
  useBackToClose(waiting && isShown, noop);

  // An error leaves the form open for another try, an info text ends it, and an answer with
  // neither changes nothing. A rejected onPay is treated like an error, so waiting is still
  // cleared after it.
  async function onSubmit(card: CardFormValues, fail: (error: string) => void) {
    setWaiting(true);
    try {
      const { error, info, paid } = (await onPay?.(card, componentId)) ?? {};
      if (error) fail(readable(error));
      else if (info) setFinished({ info, paid });
    } catch (error) {
      fail(readable(String(error)));
    }
    setWaiting(false);
  }

  // The timer shows hours only while at least one is left: 75 minutes use h:m:s, 15 minutes m:s.
  // It stands in the form's branch, so it goes away together with the form.
  return (
    <AnimatedView duration={300} style={styles.screen}>
      <ScreenViewScroll keyboardAware>
        {finished ? (
          <OstrelText role="status" p1 mt4>
            {finished.info}
          </OstrelText>
        ) : (
          <>
            <OstrelText p2>payments.card.top_description</OstrelText>
            <View style={styles.timer}>
              <OstrelText p2>payments.card.timer_desc</OstrelText>
              <Countdown
                date={deadline}
                format={partOf(timeLeft({ date: deadline }), 'hours') > 0 ? 'h:m:s' : 'm:s'}
                textProps={{ p2: true, bold: true }}
                onFinish={() => setFinished({ info: 'payments.card.time_out' })}
              />
            </View>
            <Form
              inputs={inputs.pay_card}
              buttonTitle="actions.pay"
              disabledUntilFilled={false}
              showLoader={false}
              onSubmit={onSubmit}
            />
            <OstrelText p5 grey mt2>
              payments.card.bottom_description
            </OstrelText>
          </>
        )}
      </ScreenViewScroll>
      {waiting && <FSLoading />}
    </AnimatedView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  timer: { ...row, ...centered, gap: em(0.5), marginBottom: em(1) },
});
