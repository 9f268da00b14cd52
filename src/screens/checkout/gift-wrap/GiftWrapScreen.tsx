/*
 * Lets the customer write a gift note and choose whether the parcel goes to themselves or to a
 * recipient, whose address is then asked for. Two loads run beside each other: the price, whose
 * error replaces the whole screen, and the lists of places, whose absence only replaces the
 * recipient's form. The note and the choice live in state, but the address stays inside the form
 * and is read through its ref when the choice changes or the gift is saved.
 */
import { useMemo, useRef, useState } from 'react';
import type { GiftWrapRecord } from '@/api/records/cart';
import { OstrelRadioOption } from '@/components/brand/choices/OstrelRadioOption';
import { WholeScreenError } from '@/components/brand/states/WholeScreenError';
import { OstrelText, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { Form } from '@/components/forms/Form';
import type { FormHandle } from '@/components/forms/formProps';
import { openAlert } from '@/components/modals/modalApi';
import { _ } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { LoadFailed } from '@/screens/checkout/order/cards/LoadFailed';
import { cartActions } from '@/store/cart/actions';
import { useAppSelector } from '@/store/hooks';
import { mainActions } from '@/store/main/actions';
import type { AppThunk } from '@/store/thunk';
import { useReloadable } from '@/store/useReloadable';
import { AnimatedView } from '@/ui/layout/AnimatedView';
import { FSLoading } from '@/ui/loading/FSLoading';
import { Loading } from '@/ui/loading/Loading';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';
import { GiftWrapFooter } from './GiftWrapFooter';
import { NOTE_LENGTH, noteInputs, prepareInputs, type RecipientInputs, toRecipient } from './giftForms';

/** A failure is shown where the recipient's form would be, the only part that needs these. */
const loadPlaces: AppThunk<void> = async (dispatch, getState) => {
  // Only empty lists are asked for, one after another. A retry therefore skips what has already
  // arrived.
  const { countries, us_states, canadian_states } = getState().main;
  if (countries.length === 0) await dispatch(mainActions.getCountries(true));
  if (us_states.length === 0) await dispatch(mainActions.getUsStates(false, true));
  if (canadian_states.length === 0) await dispatch(mainActions.getUsStates(true, true));
};

/** With a price known from the cart, a failure is only a toast. */
const loadPrice =
  (countryId?: string | null): AppThunk<void> =>
  async (dispatch, getState) => {
    // Nothing is asked without a country. The second argument is true only while the price is
    // unknown; a known price of 0 gives false.
    if (countryId)
      await dispatch(cartActions.getGiftInfo(countryId, getState().cart.gift_info.price == null));
  };

export function GiftWrapScreen({ gift, onSave, openGiftAbout, countryId }: ScreenProps<'gift_wrap'>) {
  const { countries, us_states, canadian_states, preferences } = useAppSelector(({ main }) => main);
  const countryOf = (id?: string | null) => countries.find(({ country_id }) => country_id === id);
  const country = countryOf(countryId) ?? countryOf(preferences.country_id);
  // The raw ids serve until the countries have loaded, so the price need not wait for them.
  const pricedIn = country?.country_id ?? countryId ?? preferences.country_id;
  const hasPlaces = [countries, us_states, canadian_states].every((list) => list.length > 0);

  // Kept here for the counter under the field: a note of 100 characters leaves 260 of the 360.
  const [note, setNote] = useState(gift?.gift_note ?? '');
  const [addr_to, setAddrTo] = useState(gift?.addr_to);
  const [recipient, setRecipient] = useState(gift?.form_vals);
  const [isSaved, setIsSaved] = useState(false);
  const form = useRef<FormHandle<RecipientInputs>>(null);

  const places = useReloadable(loadPlaces);
  // The memo keeps the same thunk from render to render until the country changes.
  const pricing = useReloadable(useMemo(() => loadPrice(pricedIn), [pricedIn]));

  // The ref is empty while the form is not mounted, so this gives undefined for a gift to oneself
  // or while places are missing.
  const typedRecipient = () => (form.current ? toRecipient(form.current.getInputKeyValuePairs()) : undefined);

  function choose(next: GiftWrapRecord['addr_to']) {
    // Choosing 1 unmounts the form, so its values are copied out first. They return as
    // `initialVals` when 2 is chosen again; without a form the earlier copy stays.
    setRecipient(typedRecipient() ?? recipient);
    setAddrTo(next);
  }

  function saveGift() {
    const problems: string[] = [];
    // A gift to oneself needs no address. Otherwise the form reports its messages into `problems`;
    // with no choice made or no form mounted there are none, and the alert falls back to the
    // general text about empty fields.
    const hasAddress = addr_to === 1 || form.current?.isValid((messages) => problems.push(...messages));
    if (!hasAddress) {
      form.current?.isValid(true);
      openAlert(problems.join('\n') || _('form.empty_fields'));
      return;
    }
    // Covers the screen with the loading view from here on, as nothing sets it back.
    setIsSaved(true);
    if (onSave) onSave({ gift_note: note, addr_to, form_vals: typedRecipient() });
    else NavigationService.pop();
  }

  // Stands below all the hooks, because React needs them called in the same order on every render.
  if (pricing.error !== undefined)
    return <WholeScreenError error={pricing.error} onPressRetry={pricing.refresh} />;

  const standIn = places.loading ? <Loading /> : <LoadFailed onRetry={places.refresh} />;
  const recipientForm = hasPlaces ? (
    <Form
      ref={form}
      inputs={prepareInputs(countries)}
      initialVals={recipient}
      autoFocus={!recipient?.first_name}
      hideSubmitButton
      dontSubmit
      displayErrors={false}
    />
  ) : (
    standIn
  );

  return (
    <>
      <ScreenViewScroll keyboardAware>
        <AnimatedView duration={300}>
          <OstrelText role="heading" left p1 book>
            as_gift.form.note.title
          </OstrelText>
          <Form
            inputs={noteInputs}
            initialVals={{ note }}
            hideSubmitButton
            dontSubmit
            onSave={(_name, text) => setNote(String(text))}
          />
          <OstrelTextTranslated right p4 grey mb2>
            {_('as_gift.form.note.hint', [String(NOTE_LENGTH - note.length)])}
          </OstrelTextTranslated>
          <OstrelText role="heading" left p1 book>
            as_gift.form.addr.title
          </OstrelText>
          <OstrelRadioOption
            standAlone
            title="as_gift.form.addr.me"
            checked={addr_to === 1}
            onPress={() => choose(1)}
          />
          <OstrelRadioOption
            standAlone
            title="as_gift.form.addr.not_me"
            checked={addr_to === 2}
            onPress={() => choose(2)}
          />
          {addr_to === 2 && recipientForm}
          <GiftWrapFooter currency={country?.currency_id} onSave={saveGift} openGiftAbout={openGiftAbout} />
        </AnimatedView>
      </ScreenViewScroll>
      {isSaved && <FSLoading />}
    </>
  );
}
