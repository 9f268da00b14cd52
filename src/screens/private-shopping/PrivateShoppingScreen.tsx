/*
 * Books an appointment for a day and an hour out of a loaded offer. One `choice` feeds the
 * summary, the calendar and the hour chips, and either part of it can be picked first: a new day
 * drops an hour that it does not offer, while a new hour leaves the day alone. Submitting sends
 * the form's values together with the choice, then replaces the root with the success screen; a
 * failure goes back to the form instead.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { WholeScreenError } from '@/components/brand/states/WholeScreenError';
import { OstrelText, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { Form } from '@/components/forms/Form';
import { inputs } from '@/components/forms/inputs';
import type { FormValues } from '@/components/forms/types';
import { config } from '@/config/config';
import { getPHPLikeFormattedDate } from '@/i18n/dateFormats';
import { _ } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { useDebugName } from '@/runtime/useDebugName';
import { flushCache } from '@/store/call/flushCache';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { privateShoppingActions } from '@/store/privateShopping/actions';
import type { AppThunk } from '@/store/thunk';
import { useReloadable } from '@/store/useReloadable';
import { css } from '@/styles/css';
import { FSLoading } from '@/ui/loading/FSLoading';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';
import { throws } from '@/utils/async/callbacks';
import { availableHours, type Choice, type Offer, withDate } from './appointment';
import { MonthCalendar } from './calendar/MonthCalendar';
import { HourChips } from './HourChips';

const look = css.private_shopping;

/**
 * Resolves only with an offer that has at least one day. An empty answer is thrown as an error, so
 * the screen can tell it from an offer that is still loading.
 */
const loadOffer: AppThunk<Offer> = async (dispatch) => {
  const { dates } = await dispatch(privateShoppingActions.getAvailableDays(true));
  if (dates && Object.keys(dates).length > 0) return dates;
  // Retry must reach the server.
  flushCache('privateShoppingDays');
  throw _('api.error.empty_data');
};

function ChosenDate({ date, time }: Choice) {
  // A part that is still empty is dropped before the join, so an hour chosen first is shown alone,
  // without a leading comma.
  const parts = [date && getPHPLikeFormattedDate(date, config.app.formats.date), time].filter(Boolean);
  return (
    <View style={look.chosen}>
      <OstrelText p2>private_shopping.choosen_date</OstrelText>
      <OstrelTextTranslated p2 book role="status">
        {parts.join(', ') || _('private_shopping.not_chosen')}
      </OstrelTextTranslated>
    </View>
  );
}

export function PrivateShoppingScreen({ componentId }: ScreenProps<'private_shopping'>) {
  const dispatch = useAppDispatch();
  const { first_name, last_name, email_address } = useAppSelector((state) => state.user);
  // While there is no data the offer is `{}`, which leaves `days` empty and keeps the loading
  // cover over the screen.
  const { data: offer = {}, error, refresh } = useReloadable(loadOffer);
  const [choice, setChoice] = useState<Choice>({ date: '', time: '' });
  const [booking, setBooking] = useState(false);
  useDebugName('calendar', { offer, choice });

  // The number of days also serves as the calendar's key. When it goes from 0 to, say, 20 as the
  // offer arrives, the calendar is mounted anew and works out its start page from the new months.
  const days = Object.keys(offer);
  const isChosen = Boolean(choice.date && choice.time);

  async function book(
    values: FormValues<typeof inputs.book_private_shoppping>,
    fail: (error?: string) => void,
  ) {
    // The keyboard can submit the form while its button is disabled.
    if (!isChosen) return fail();
    // Disables the submit button and covers the screen while the request runs. Success does not
    // reset it, as the screen is replaced then.
    setBooking(true);
    // Whether booked or refused, the hour must not be offered again from the cache.
    flushCache('privateShoppingDays');
    try {
      // The choice is spread last, so its `date` and `time` win over form fields of the same name.
      const info = await dispatch(privateShoppingActions.makeAppointment({ ...values, ...choice }, throws));
      // Awaited inside the `try`, so a navigation that fails is reported to the form as well.
      await NavigationService.replaceRoot(componentId, 'private_shopping_success', { info, ...choice });
    } catch (failure) {
      // The choice is kept, so the form can be submitted again without picking the day and the
      // hour anew.
      setBooking(false);
      fail(String(failure));
    }
  }

  // Compared with `undefined`, so that an empty text counts as an error too.
  if (error !== undefined) return <WholeScreenError error={error} onPressRetry={refresh} />;
  return (
    <View style={css.flex1}>
      <ScreenViewScroll full keyboardAware>
        <View style={look.top}>
          <OstrelText p1>private_shopping.top_text</OstrelText>
        </View>
        <ChosenDate {...choice} />
        <MonthCalendar
          key={days.length}
          days={days}
          selected={choice.date}
          isOffered={(day) => availableHours(offer, day).length > 0}
          onDayPress={(day) => setChoice((current) => withDate(offer, current, day))}
        />
        <HourChips
          {...choice}
          hours={availableHours(offer, choice.date)}
          onChoose={(time) => setChoice(({ date }) => ({ date, time }))}
        />
        <View style={look.form}>
          <Form
            inputs={inputs.book_private_shoppping}
            initialVals={{ first_name, last_name, email: email_address }}
            buttonTitle="private_shopping.form.submit"
            submitProps={{ disabled: !isChosen || booking }}
            onSubmit={book}
          />
        </View>
      </ScreenViewScroll>
      {(days.length === 0 || booking) && <FSLoading withoutLoader={booking} />}
    </View>
  );
}
