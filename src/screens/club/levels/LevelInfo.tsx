/*
 * Shows where the member stands, above the swiper with the whole ladder. The level named in the
 * wallet is looked up in the list. From the first significant level upwards its name and end date
 * appear; below that, notices tell how much is lacking for the next one. The swiper follows in
 * both cases and receives the level that was found.
 */
import { View } from 'react-native';
import type { WireClubLevel, WireClubWallet } from '@/api/wire/club';
import { Icon } from '@/components/brand/icon/Icon';
import { OstrelText, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { WithCurrencySign } from '@/components/product/price/WithCurrencySign';
import { constants } from '@/config/constants';
import { _ } from '@/i18n/translate';
import { Lines } from '@/screens/club/shared/Lines';
import { css } from '@/styles/css';
import { centeredRow, spreadRow } from '@/styles/fragments';
import { levelColor } from '@/styles/levelColor';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { sameId } from '@/utils/data/ids';
import { LoyalSwiper } from './LoyalSwiper';

const look = css.ostrel_club.levels.level_info;

/** What a member of the entry level lacks for the first level that earns points. */
function EntryLevel({ wallet }: { wallet: WireClubWallet }) {
  // The name is built into two texts below. Without the fallback, a wallet that has no next level
  // would put the word undefined into the template string.
  const nextName = wallet.next_level?.name ?? '';
  // The notices run from the warning through the amount still lacking to the start of the period.
  // The heading at the end introduces the swiper, which LevelInfo renders right after this block,
  // so the two need to stay together.
  return (
    <View style={look.notices}>
      <View style={[look.notice, centeredRow]}>
        <Icon type="svg" name="warning" size={em(1.5)} color={palette.oc_warning} />
        <View style={css.flex1}>
          <OstrelText p2 left book color={palette.oc_warning}>
            loyalty.levels.info.warning
          </OstrelText>
          <OstrelTextTranslated p3 left>
            {_('loyalty.levels.info.actual_balance', [nextName])}
          </OstrelTextTranslated>
        </View>
      </View>
      <View style={[look.notice, spreadRow]}>
        <View style={css.flex1}>
          <OstrelText p2 left>
            loyalty.levels.info.to_reach_level
          </OstrelText>
          <View style={centeredRow}>
            <OstrelTextTranslated p2 book color={palette.oc_bronze}>{`${nextName} `}</OstrelTextTranslated>
            <OstrelText p2>loyalty.levels.info._to_reach_left</OstrelText>
          </View>
        </View>
        <WithCurrencySign
          price={wallet.amount_to_next_level}
          currency={wallet.currency}
          textProps={{ p1: true, book: true }}
        />
      </View>
      <View style={look.notice}>
        <OstrelTextTranslated p2 left book>
          {_('loyalty.levels.info.period.title', [wallet.start_date ?? ''])}
        </OstrelTextTranslated>
        <Lines text={_('loyalty.levels.info.period.description')} />
      </View>
      <OstrelText p1 left book mt1 role="heading">
        loyalty.levels.info.available_levels
      </OstrelText>
    </View>
  );
}

/**
 * A level for which levelColor has no colour is written in black. The end date is shown just as
 * the wallet gives it, without formatting.
 */
function CurrentLevel({ level, endDate }: { level: WireClubLevel; endDate?: string }) {
  return (
    <View style={look.current}>
      <View style={spreadRow}>
        <OstrelText p2>loyalty.levels.info.current_level</OstrelText>
        <OstrelTextTranslated p1 bold upper color={levelColor(level.id) ?? palette.black}>
          {level.name}
        </OstrelTextTranslated>
      </View>
      <View style={spreadRow}>
        <OstrelText p2>loyalty.levels.info.current_level_active</OstrelText>
        <OstrelTextTranslated p2 book>
          {endDate}
        </OstrelTextTranslated>
      </View>
    </View>
  );
}

export function LevelInfo({ wallet, levels }: { wallet: WireClubWallet; levels: WireClubLevel[] }) {
  // sameId is used because the two ids can differ in type, such as '8' in the wallet and 8 in the
  // list, which strict equality would not match. The result is undefined if no level fits.
  const level = levels.find(({ id }) => sameId(id, wallet.current_user_lvl));
  // The threshold relies on higher levels having higher ids. An id that is not a number becomes
  // NaN, fails the comparison and leads to the entry view, and so does a level that was not found.
  // In that last case the swiper has no current level and opens at its first tile.
  return (
    <View>
      {level && Number(level.id) >= constants.OSTREL_CLUB.FIRST_SIGNIFICANT_LEVEL ? (
        <CurrentLevel level={level} endDate={wallet.end_date} />
      ) : (
        <EntryLevel wallet={wallet} />
      )}
      <LoyalSwiper data={levels} currentLevel={level} />
    </View>
  );
}
