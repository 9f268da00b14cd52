/*
 * Chooses between the join view, the pending view and the member's tabs. The order of the checks
 * matters: a guest gets the join view before the wallet is looked at, and a wallet must be there
 * before its participation can be read. useMembership supplies the wallet and the functions that
 * reload it or join.
 */
import { useState } from 'react';
import { TabView } from '@/components/brand/tab-view/TabView';
import { Participation } from '@/components/participation/Participation';
import { constants } from '@/config/constants';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { useDebugName } from '@/runtime/useDebugName';
import { LevelsTab } from '@/screens/club/levels/LevelsTab';
import { PointsTab } from '@/screens/club/points/PointsTab';
import { Pending } from '@/screens/club/shared/Pending';
import { imageAssets } from '@/styles/imageAssets';
import { sameId } from '@/utils/data/ids';
import { useMembership } from './useMembership';

const routes = [
  { key: 'levels', title: 'loyal.levels_program' },
  { key: 'points', title: 'loyal.points_discounts' },
];

export function OstrelClubScreen(props: ScreenProps<'ostrel_club'>) {
  // Both 1 and '1' open the points; other values open the levels.
  const [index, setIndex] = useState(sameId(props.initialIndex, 1) ? 1 : 0);
  const membership = useMembership(props);
  const { isLoggedIn, wallet, isReady, loading, error, load, loadWallet, join } = membership;
  useDebugName('oc', membership);

  const joinBody = (
    <Participation
      translationsPrefix="loyalty"
      imgSource={imageAssets.ostrelTesmar.src}
      handleParticipate={join}
      // An automatic join asks in a dialog, so whoever sees this switch after one has declined.
      regulationsAccepted={props.regulationsAccepted && !props.autoParticipate}
    />
  );
  if (!isLoggedIn) return joinBody;
  if (!isReady || !wallet) return <Pending loading={loading} error={error} onRetry={load} />;
  if (!wallet.participate) return joinBody;

  // Spending is the key, so a changed ordered_value mounts the tab afresh and the swiper starts
  // again at the member's level.
  const levels = <LevelsTab key={wallet.ordered_value} wallet={wallet} load={load} loadWallet={loadWallet} />;
  // At this level the tab bar is left out and the points are not offered.
  if (sameId(wallet.current_user_lvl, constants.OSTREL_CLUB.LEVEL_IDS.PAPER)) return levels;
  // The key remounts the tabs too, but the index is held by this component, so the open tab stays
  // the same.
  return (
    <TabView
      key={wallet.ordered_value}
      routes={routes}
      index={index}
      setIndex={setIndex}
      renderScene={() => [levels, <PointsTab key="points" />]}
    />
  );
}
