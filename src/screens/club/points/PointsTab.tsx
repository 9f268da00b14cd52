/*
 * Lays out the points tab: the balance, the donated points if there are any, and the latest
 * operations. The totals come from the club's store and the history from usePoints, which loads
 * again when participation changes. Until there is a history, Pending takes the whole tab and
 * offers load as its retry.
 */
import { View } from 'react-native';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { hasTranslation, translateDynamic } from '@/i18n/translate';
import { useDebugName } from '@/runtime/useDebugName';
import { Pending } from '@/screens/club/shared/Pending';
import { useAppSelector } from '@/store/hooks';
import { css } from '@/styles/css';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';
import { Balance, BalanceSummary } from './Balance';
import { LatestOperations } from './LatestOperations';
import { usePoints } from './usePoints';

/**
 * This text may be absent from the translations, so hasTranslation is asked before it is drawn.
 */
const DONATED_FOOTER = 'loyal.donated_points_footer';

export function PointsTab() {
  const { isParticipated, points, donatedPoints } = useAppSelector((state) => state.ostrel_club);
  const history = usePoints(isParticipated);
  const { data, isReady, loading, error, load, refresh } = history;
  useDebugName('points', history);

  if (!isReady || !data) return <Pending loading={loading} error={error} onRetry={load} />;
  // A numeric string becomes a number, and null, missing or unreadable input becomes 0, which
  // hides the donated block.
  const donated = Number(donatedPoints) || 0;
  return (
    <ScreenViewScroll full onRefresh={refresh}>
      <View style={css.ostrel_club.balance.page}>
        <Balance balance={(isParticipated && Number(points)) || 0} operations={data.operations} />
        {donated !== 0 && (
          <BalanceSummary title="loyal.donated_points" balance={donated}>
            {hasTranslation(DONATED_FOOTER) && (
              <OstrelTextTranslated p3>{translateDynamic(DONATED_FOOTER)}</OstrelTextTranslated>
            )}
          </BalanceSummary>
        )}
        <LatestOperations data={data.events} />
      </View>
    </ScreenViewScroll>
  );
}
