import { useEffect, useRef, useState } from 'react';
import type { ImagePickerHandle } from '@/components/brand/images/ImagePicker';
import { alert } from '@/components/modals/alertShortcuts';
import { getTranslatedOrNot } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { psrActions } from '@/store/psr/actions';
import type { AppThunk } from '@/store/thunk';
import { randomValues } from './randomValues';
import { emptyValues, getErrors, type SellValues } from './sellForm';
import { uploadItem } from './upload';

/** Whether the form can be shown. After a failure, the values kept from an earlier visit serve. */
const loadFormValues = (): AppThunk<boolean> => async (dispatch, getState) => {
  await dispatch(psrActions.checkStatus());
  if (getState().psr.isParticipated) await dispatch(psrActions.getFormValues());
  return Boolean(getState().psr.formValues);
};

export function useSellForm(componentId: string) {
  const dispatch = useAppDispatch();
  const formValues = useAppSelector((state) => state.psr.formValues);
  const picker = useRef<ImagePickerHandle>(null);
  const [values, setValues] = useState(emptyValues);
  const [loading, setLoading] = useState(true);
  const [key, setKey] = useState(1);

  useEffect(() => {
    void dispatch(loadFormValues()).then((isReady) => setLoading(!isReady));
  }, [dispatch]);

  async function submit() {
    const photos = picker.current?.getImages() ?? [];
    const errors = getErrors(values, photos.length);
    if (errors.length > 0) return void alert(errors.join('\n'));

    setLoading(true);
    try {
      await uploadItem(values, photos);
      await NavigationService.replaceRoot(componentId, 'psr_sell_item_success');
    } catch (failure) {
      alert(getTranslatedOrNot(String(failure)));
      setLoading(false);
    }
  }

  return {
    formValues,
    picker,
    values,
    loading,
    /** A new one rebuilds the inputs from the values. */
    key,
    submit,
    change: (changes: Partial<SellValues>) => setValues((current) => ({ ...current, ...changes })),
    fillAtRandom() {
      setValues(randomValues(values, formValues));
      setKey(key + 1);
    },
  };
}
