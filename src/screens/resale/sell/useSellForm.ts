/*
 * Runs the sell form: it loads what the server offers, holds the entered values and sends them.
 * Submitting reads the photos from the picker, checks everything, uploads, and then replaces the
 * screen with the success one. A failed check or upload ends in an alert and leaves the values as
 * they were.
 */
import { useRef, useState } from 'react';
import type { ImagePickerHandle } from '@/components/brand/images/ImagePicker';
import { alert } from '@/components/modals/alertShortcuts';
import { getTranslatedOrNot } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { psrActions } from '@/store/psr/actions';
import type { AppThunk } from '@/store/thunk';
import { useReloadable } from '@/store/useReloadable';
import { randomValues } from './randomValues';
import { emptyValues, getErrors, type SellValues } from './sellForm';
import { uploadItem } from './upload';

/** After a failure, the values kept from an earlier visit serve. It rejects when there are none. */
const loadFormValues: AppThunk<void> = async (dispatch, getState) => {
  // Read before the first request, so both calls get the same answer.
  const lacksValues = !getState().psr.formValues;
  await dispatch(psrActions.checkStatus(lacksValues));
  // The state is read afresh because the status check may have changed it; without participation
  // the form values are not requested.
  if (getState().psr.isParticipated) await dispatch(psrActions.getFormValues(lacksValues));
};

export function useSellForm(componentId: string) {
  const formValues = useAppSelector((state) => state.psr.formValues);
  const picker = useRef<ImagePickerHandle>(null);
  const [values, setValues] = useState(emptyValues);
  const { loading, error, refresh } = useReloadable(loadFormValues);
  const [sending, setSending] = useState(false);
  const [key, setKey] = useState(1);

  async function submit() {
    const photos = picker.current?.getImages() ?? [];
    // The button's own check skips the pictures, so a wrong number of them is first reported here.
    const errors = getErrors(values, photos.length);
    if (errors.length > 0) return void alert(errors.join('\n'));

    setSending(true);
    try {
      await uploadItem(values, photos);
      await NavigationService.replaceRoot(componentId, 'psr_sell_item_success');
    } catch (failure) {
      // A failure may be a ready text or a translation key, so both must be accepted.
      alert(getTranslatedOrNot(String(failure)));
      // Reset only on failure: after a success the form stays in its loading state until the new
      // screen replaces it.
      setSending(false);
    }
  }

  return {
    formValues,
    picker,
    values,
    loading: loading || sending,
    error,
    retry: refresh,
    /** A new one rebuilds the inputs from the values. */
    key,
    submit,
    // Builds on the latest state, so two changes made before a render are both kept.
    change: (changes: Partial<SellValues>) => setValues((current) => ({ ...current, ...changes })),
    fillAtRandom() {
      setValues(randomValues(values, formValues));
      // The inputs read their values only once, so new values alone would not show in them.
      setKey(key + 1);
    },
  };
}
