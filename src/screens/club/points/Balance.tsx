/*
 * Draws the points balance as a heading, a large number and a slot beneath it. Balance fills that
 * slot with two groups, the expiring and the locked points, while the points tab uses
 * BalanceSummary alone for donated points. Everything arrives through props, and no state is kept
 * here.
 */
import { sortBy } from 'es-toolkit';
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import type { WireClubOperation } from '@/api/wire/club';
import { OstrelText, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { getLang } from '@/i18n/language';
import { numberFormat } from '@/i18n/prices';
import type { TranslationKey } from '@/i18n/tables/translations';
import { useDebugName } from '@/runtime/useDebugName';
import { css } from '@/styles/css';
import { pointsStatus } from './pointsTexts';
import type { Operations } from './usePoints';

/**
 * The title is a translation key, whereas the balance is formatted here for the current language,
 * so callers pass a plain number.
 */
export function BalanceSummary({
  title,
  balance,
  children,
}: PropsWithChildren<{ title: TranslationKey; balance: number }>) {
  return (
    <View style={css.ostrel_club.balance.container}>
      <OstrelText p2 upper book mt1 mb1 role="heading">
        {title}
      </OstrelText>
      <OstrelTextTranslated fs42 bold>
        {numberFormat(balance, getLang(), { minimumFractionDigits: 0 })}
      </OstrelTextTranslated>
      {children}
    </View>
  );
}

type GroupProps = {
  data: WireClubOperation[];
  title: TranslationKey;
  /**
   * Picks the date that both orders the rows and is printed in them, so the two cannot disagree.
   */
  dateKey: 'expirationDate' | 'releaseDate';
};

/** The soonest first. */
function PointsGroup({ data, title, dateKey }: GroupProps) {
  // Without operations the title is left out too, so no heading stands over an empty group.
  if (data.length === 0) return null;
  return (
    <View style={css.ostrel_club.balance.group}>
      <OstrelText p2 book>
        {title}
      </OstrelText>
      {sortBy(data, [dateKey]).map((operation) => (
        <OstrelTextTranslated key={operation.id} p3>
          {pointsStatus(operation, operation[dateKey])}
        </OstrelTextTranslated>
      ))}
    </View>
  );
}

export function Balance(props: { balance: number; operations: Operations }) {
  const { balance, operations } = props;
  useDebugName('balance', props);
  return (
    <BalanceSummary title="loyal.main_balance" balance={balance}>
      <PointsGroup title="loyal.expiring_points" data={operations.expiring} dateKey="expirationDate" />
      <PointsGroup title="loyal.locked_points" data={operations.frozen} dateKey="releaseDate" />
    </BalanceSummary>
  );
}
