/*
 * Asks a user who does not yet take part in resale to join, and moves on one who does. The screen
 * hangs on isParticipated in the store, which has three states: null is unknown, false shows the
 * Participation form, and true sets off the redirect. checkStatus asks for the status, again when
 * the login state changes, and join requests participation.
 */
import { noop } from 'es-toolkit';
import { useState } from 'react';
import { View } from 'react-native';
import { WholeScreenError } from '@/components/brand/states/WholeScreenError';
import { pictureSource } from '@/components/home/media';
import { Participation } from '@/components/participation/Participation';
import { _, hasTranslation } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { toast } from '@/runtime/toast';
import { useDebugName } from '@/runtime/useDebugName';
import { useRedirect } from '@/screens/resale/shared/useRedirect';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { psrActions } from '@/store/psr/actions';
import type { AppThunk } from '@/store/thunk';
import { useReloadable } from '@/store/useReloadable';
import { selectIsLoggedIn } from '@/store/user/selectors';
import { css } from '@/styles/css';
import { imageAssets } from '@/styles/imageAssets';
import { FSLoading } from '@/ui/loading/FSLoading';
import { useOnChange } from '@/utils/react/hooks';

/**
 * A function rather than a constant, so the translation is looked up at render time and not when
 * the module loads. A translated image wins over imageAssets.preOwned.
 */
const picture = () =>
  hasTranslation('psr.participate_image')
    ? pictureSource(_('psr.participate_image'))
    : imageAssets.preOwned.src;

/** With a status known from before, a failure is only a toast. */
const checkStatus: AppThunk<unknown> = (dispatch, getState) =>
  dispatch(psrActions.checkStatus(getState().psr.isParticipated === null));

export function PSRParticipateScreen(props: ScreenProps<'psr_participate'>) {
  const { componentId, onParticipate, regulationsAccepted } = props;
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const isParticipated = useAppSelector((state) => state.psr.isParticipated);
  const [joining, setJoining] = useState(false);
  useDebugName('participate', props);

  const { loading, error, refresh: check } = useReloadable(checkStatus);
  // A login clears the flag, so it is asked for again.
  useOnChange(isLoggedIn, check);

  // onParticipate, if given, decides what happens next; otherwise psr_sell_item becomes the root.
  useRedirect(isParticipated === true, () =>
    onParticipate ? onParticipate() : NavigationService.replaceRoot(componentId, 'psr_sell_item'),
  );

  async function join() {
    setJoining(true);
    const answer = await dispatch(psrActions.participate(noop));
    // A missing answer counts as a failure too. On success nothing more is done here, because the
    // redirect depends on the flag in the store.
    if (answer?.isParticipated !== true) toast('psr.participate_error');
    setJoining(false);
  }

  // An error takes over the screen only while the status is unknown; if it is known to be false,
  // the form stays in place.
  if (isParticipated === null && error !== undefined)
    return <WholeScreenError error={error} onPressRetry={check} />;
  return (
    <View style={css.flex1}>
      {isParticipated === false && (
        <Participation
          translationsPrefix="psr"
          imgSource={picture()}
          handleParticipate={join}
          regulationsAccepted={regulationsAccepted}
        />
      )}
      {(loading || joining) && <FSLoading />}
    </View>
  );
}
