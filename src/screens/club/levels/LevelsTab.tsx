/*
 * Shows the member's level, spending and regulations, and offers the way out of the club. The
 * wallet belongs to the parent, while the levels are fetched here on mount, so a refresh has to
 * renew both. Leaving goes through a confirmation, then the server action and the parent's full
 * load. First load, refresh and leave share one request hook, and with it one loading and one
 * error state.
 */
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import type { WireClubLevel, WireClubWallet } from '@/api/wire/club';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { TouchableNice } from '@/components/brand/buttons/TouchableNice';
import { Icon } from '@/components/brand/icon/Icon';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { confirm } from '@/components/modals/alertShortcuts';
import { getFullUrl } from '@/config/fullUrl';
import { _ } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { useDebugName } from '@/runtime/useDebugName';
import { Pending } from '@/screens/club/shared/Pending';
import { flushCache } from '@/store/call/flushCache';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { ostrelClubActions } from '@/store/ostrelClub/actions';
import { css } from '@/styles/css';
import { palette } from '@/styles/palette';
import { icos } from '@/styles/units';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';
import { throws } from '@/utils/async/callbacks';
import { useRequest } from '@/utils/react/useRequest';
import { LevelInfo } from './LevelInfo';
import { LevelStatus } from './LevelStatus';
import { LevelStatusRow } from './LevelStatusRow';

type Props = {
  wallet: WireClubWallet;
  /**
   * The parent's full load. It follows a departure, so that the parent receives the changed
   * membership and can turn to its join view.
   */
  load: () => Promise<unknown>;
  /** Replaces the wallet without showing the screen's loading view. */
  loadWallet: () => Promise<unknown>;
};

const look = css.ostrel_club.levels;

const openRegulations = () => NavigationService.openDeepLink(getFullUrl('/pl/sites/ostrel_club_regulamin'));

export function LevelsTab({ wallet, load, loadWallet }: Props) {
  const dispatch = useAppDispatch();
  const currency = useAppSelector((state) => state.ostrel_club.currencyId);
  const { data: levels = [], isReady, loading, error, run } = useRequest<WireClubLevel[]>();
  useDebugName('levels', { wallet, levels });

  // Kept apart from loadLevels so that refresh can chain it inside its own run, without starting a
  // second request within the first.
  const fetchLevels = async () => (await dispatch(ostrelClubActions.getLevels(currency, throws))).levels;
  const loadLevels = () => run(fetchLevels);
  const loadAtFirst = useEffectEvent(loadLevels);
  useEffect(() => void loadAtFirst(), []);

  function refresh(done: () => void) {
    // Both entries go before either request is sent, because a pull is to renew the wallet and the
    // levels alike.
    flushCache(['partnerProgramWallet', 'partnerProgramLevels']);
    // The levels wait for the wallet, and are not requested if it rejects. When the new wallet has
    // another ordered_value, the parent's key changes and this tab is mounted anew, which loads
    // the levels once more.
    return run(() => loadWallet().then(fetchLevels)).then(done);
  }

  // Goes through run so that a failure lands in the same error state as a failed load.
  const leave = () =>
    run(async () => {
      // Has to finish before the load below, which would otherwise be able to read the membership
      // as it was. If it rejects, that load does not take place.
      await dispatch(ostrelClubActions.leave(throws));
      await load();
      // What the function returns becomes the request's data. Handing back the present levels
      // keeps the list; without it, levels would fall back to the empty default.
      return levels;
    });

  // Nothing is sent at this point: leave runs only when the member confirms in the dialog.
  const askToLeave = () =>
    confirm(_('loyal.leave_program.confirmation_message'), {
      title: 'loyal.leave_program.confirm',
      props: { color: palette.red },
      onPress: leave,
    });

  // The wallet is already in hand here, so a retry fetches just the levels.
  if (!isReady) return <Pending loading={loading} error={error} onRetry={loadLevels} />;
  return (
    <ScreenViewScroll full flex onRefresh={refresh}>
      <LevelInfo wallet={wallet} levels={levels} />
      <View style={look.boxes}>
        <LevelStatus wallet={wallet} currency={currency} />
        <View style={look.box}>
          <LevelStatusRow
            title="loyalty.levels.keep_current_level"
            price={wallet.amount_to_keep_level}
            currency={currency}
            toolTipDescription="loyalty.level_status.tooltip.third"
          />
        </View>
        <TouchableNice style={css.ostrel_club.regulations} onPress={openRegulations}>
          <OstrelText p3 left>
            loyalty.levels.regulations
          </OstrelText>
          <Icon name="arrow-small-right" size={icos.smaller} color={palette.grey} />
        </TouchableNice>
      </View>
      <View style={look.button}>
        <OstrelButton
          fullWidth
          upper={false}
          title="loyalty.levels.leave_button"
          buttonStyle={look.leave_button}
          buttonTextStyle={{ color: palette.black }}
          onPress={askToLeave}
        />
      </View>
    </ScreenViewScroll>
  );
}
