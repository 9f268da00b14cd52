/*
 * Presents the club and lets a shopper join it. On mount a logged in shopper's wallet is requested
 * first, then the levels, which go to the steps. Whoever is not a member gets the same footer
 * twice, in the first step and in the closing box: the terms with the join action after login, a
 * way to log in before it. Joining sends the request, goes back from this screen and then opens
 * the club screen.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import type { WireClubLevel } from '@/api/wire/club';
import { WhiteBox } from '@/components/brand/cards/WhiteBox';
import { WholeScreenError } from '@/components/brand/states/WholeScreenError';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { GuestFooter } from '@/components/participation/GuestFooter';
import { TermsFooter, useTerms } from '@/components/participation/TermsFooter';
import { _ } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { useDebugName } from '@/runtime/useDebugName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { ostrelClubActions } from '@/store/ostrelClub/actions';
import { selectIsLoggedIn } from '@/store/user/selectors';
import { css } from '@/styles/css';
import { getImageDims, imageAssets } from '@/styles/imageAssets';
import { screen } from '@/styles/units';
import { Image } from '@/ui/image/Image';
import { FSLoading } from '@/ui/loading/FSLoading';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';
import { throws } from '@/utils/async/callbacks';
import { useRequest } from '@/utils/react/useRequest';
import { Steps } from './Steps';

const look = css.ostrel_club.landing;
const picture = imageAssets.ostrelTesmarWhite;
/**
 * Worked out once, when the module loads: on a screen 400 wide, the height belongs to a picture
 * 300 wide. A later change of the screen's size does not alter it.
 */
const pictureHeight = getImageDims(picture, { width: 0.75 * screen.width }).height;

export function OCLandingPageScreen({ regulationsAccepted, componentId }: ScreenProps<'oc_lp'>) {
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  // The flag in the store is not enough by itself. Without a login the shopper counts as a guest,
  // even if the flag is set.
  const isMember = useAppSelector((state) => state.ostrel_club.isParticipated) && isLoggedIn;
  const currency = useAppSelector((state) => state.user.currency_id);
  const { data: levels = [], loading, error, run } = useRequest<WireClubLevel[]>();
  const [joining, setJoining] = useState(false);
  // Picks the set of texts for the closing box, the terms and the guest footer, so one layout
  // serves guests and logged in shoppers.
  const prefix = isLoggedIn ? 'oc_lp.logged' : 'oc_lp.unlogged';
  // join can be passed above its own body because function declarations are hoisted.
  const terms = useTerms(prefix, join, regulationsAccepted);
  useDebugName('oc_lp', { levels, terms });

  const load = () =>
    run(async () => {
      // The wallet's answer is not kept here, because membership is read from the store. It is
      // awaited first, so if it rejects, the levels are not requested.
      if (isLoggedIn) await dispatch(ostrelClubActions.getWallet(throws));
      return (await dispatch(ostrelClubActions.getLevels(currency, throws))).levels;
    });
  // Keeps the load to the mount. A login or a change of currency while the screen is open does not
  // start it again by itself.
  const open = useEffectEvent(load);
  useEffect(() => void open(), []);

  /** Whatever the answer, the club screen shows the membership as the server holds it. */
  async function join() {
    // A flag of its own, because the join does not go through run. Either this or the request's
    // loading brings up the loading view.
    setJoining(true);
    await dispatch(ostrelClubActions.participate());
    // A shopper who has left in the meantime is not pulled back.
    if ((await NavigationService.prev(componentId)) !== false) NavigationService.navigate('ostrel_club');
    // Reached whether or not the shopper was still here, so the loading view does not stay behind
    // if this screen is still mounted.
    setJoining(false);
  }

  if (error !== undefined) return <WholeScreenError error={error} onPressRetry={load} />;

  // For a member this is false, which React renders as nothing, so Steps can place it without a
  // check.
  const joinFooter = !isMember && (
    <View style={look.join}>
      {isLoggedIn ? (
        <TermsFooter {...terms} />
      ) : (
        <GuestFooter prefix={prefix} afterLogin={() => NavigationService.navigate('oc_lp')} />
      )}
    </View>
  );

  return (
    <View style={css.flex1}>
      <ScreenViewScroll full bg="transparent" onBg={css.not_white.backgroundColor}>
        <WhiteBox style={look.top}>
          <OstrelText fs19 upper role="heading">
            oc_lp.top_title
          </OstrelText>
          <OstrelText p2>oc_lp.top_desc</OstrelText>
        </WhiteBox>
        <View style={css.custom.pad_em}>
          <View style={look.intro}>
            <OstrelText h1 book role="heading">
              oc_lp.how_it_works.title
            </OstrelText>
            <OstrelText p2>oc_lp.how_it_works.desc</OstrelText>
          </View>
          <Steps levels={levels} currency={currency} joinFooter={joinFooter} />
          {!isMember && (
            <WhiteBox style={look.box}>
              <Image source={picture.src} resizeMode="contain" style={{ height: pictureHeight }} />
              <OstrelText h1 book mt1 role="heading">{`${prefix}.title`}</OstrelText>
              {_(`${prefix}.subtitle`) ? <OstrelText p2>{`${prefix}.subtitle`}</OstrelText> : null}
              {joinFooter}
            </WhiteBox>
          )}
        </View>
      </ScreenViewScroll>
      {(loading || joining) && <FSLoading />}
    </View>
  );
}
