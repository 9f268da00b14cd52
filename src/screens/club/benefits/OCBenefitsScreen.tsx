/*
 * Loads the club's benefits on mount and shows a card for each one in the store. The request hook
 * serves for loading and failure, while the list itself is read through the selector, so benefits
 * that are already there stay on show during a new load. An error takes the place of the whole
 * screen, and its retry sends the same request.
 */
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { WholeScreenError } from '@/components/brand/states/WholeScreenError';
import { WholeScreenInformator } from '@/components/brand/states/WholeScreenInformator';
import { useDebugName } from '@/runtime/useDebugName';
import { flushCache } from '@/store/call/flushCache';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { ostrelClubActions } from '@/store/ostrelClub/actions';
import { css } from '@/styles/css';
import { FSLoading } from '@/ui/loading/FSLoading';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';
import { throws } from '@/utils/async/callbacks';
import { useRequest } from '@/utils/react/useRequest';
import { awaitSomeTime } from '@/utils/time/durations';
import { OCBenefitCard } from './OCBenefitCard';

const REFRESH_DELAY_MS = 750;

export function OCBenefitsScreen() {
  const dispatch = useAppDispatch();
  const benefits = useAppSelector((state) => state.ostrel_club.benefits);
  const { loading, error, run } = useRequest();
  useDebugName('oc_benefits', benefits);

  const fetchBenefits = () => dispatch(ostrelClubActions.getBenefits(throws));
  // The effect event lets the effect keep an empty dependency list, so the request goes out on
  // mount and not after each render.
  const load = useEffectEvent(() => run(fetchBenefits));
  useEffect(() => void load(), []);

  function refresh(done: () => void) {
    flushCache('benefits');
    // The wait lies inside run, so the request counts as running for the 750 ms as well as for the
    // fetch.
    return run(() => awaitSomeTime(REFRESH_DELAY_MS).then(fetchBenefits)).then(done);
  }

  function content() {
    if (benefits.length > 0)
      return benefits.map((benefit) => <OCBenefitCard key={benefit.id} benefit={benefit} />);
    // An empty list is announced only when no request is running; otherwise the notice could show
    // before the answer is in.
    return !loading && <WholeScreenInformator infoName="no_benefits" withBack withMinHeight />;
  }

  if (error !== undefined) return <WholeScreenError error={error} onPressRetry={() => run(fetchBenefits)} />;
  return (
    <View style={css.flex1}>
      <ScreenViewScroll full style={css.ostrel_club.benefits.page} onRefresh={refresh}>
        {content()}
      </ScreenViewScroll>
      {loading && <FSLoading />}
    </View>
  );
}
