/*
 * Fills the five numbered boxes. The first carries the join footer, the second the levels once
 * there are some, and the last two an example purchase. The example's figures are fixed and merely
 * formatted in the given currency, so they are neither converted nor taken from the levels.
 */
import { Fragment, type ReactNode } from 'react';
import { View } from 'react-native';
import type { WireClubLevel } from '@/api/wire/club';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { getFormattedPrice } from '@/i18n/prices';
import { _ } from '@/i18n/translate';
import { OCLevelInfo } from '@/screens/club/shared/OCLevelInfo';
import { css } from '@/styles/css';
import { OcLpBox } from './OcLpBox';

const NO_BREAK = '\u00a0';

/**
 * The separator goes before each level but the first, so three levels get two lines. The fragment
 * holds the key because a separator and its level are siblings.
 */
function LevelList({ levels }: { levels: WireClubLevel[] }) {
  return (
    <View>
      <OstrelText h1 book mb1 role="heading">
        oc_lp.levels_title
      </OstrelText>
      {levels.map((level, place) => (
        <Fragment key={level.id}>
          {place > 0 && <View style={css.ostrel_club.landing.separator} />}
          <OCLevelInfo level={level} />
        </Fragment>
      ))}
    </View>
  );
}

type Props = { levels: WireClubLevel[]; currency?: string | null; joinFooter: ReactNode };

/** How the club works, with worked figures in the shopper's currency. */
export function Steps({ levels, currency, joinFooter }: Props) {
  // Without a unit the amount is in the shopper's currency. Step four passes the label for points
  // instead, so points and money are formatted alike.
  const amount = (value: number, unit = currency) =>
    getFormattedPrice(value, unit, false, true).replace(' ', NO_BREAK);
  // The example runs across two steps: 1200 stands beside 120 points, equal to 120 in money, and
  // step five takes that 120 off 1000, which leaves 880. The results are written out, not
  // calculated, so a change to one figure means changing the others.
  return (
    <>
      <OcLpBox num={1} icon="user-add" beforeIcons={joinFooter} />
      <OcLpBox num={2} icon="user" footer={levels.length > 0 && <LevelList levels={levels} />} />
      <OcLpBox num={3} icon="shopping-bag" />
      <OcLpBox
        num={4}
        icon="shoe"
        iconLeftText={{ title: amount(1200), desc: 'oc_lp.info4.left_icon_text' }}
        iconRightText={{
          title: `${amount(120, _('oc_lp.shortcuts.pts'))} = ${amount(120)}`,
          desc: 'oc_lp.info4.right_icon_text',
        }}
      />
      <OcLpBox
        num={5}
        icon="t-shirt"
        iconLeftText={{ title: amount(1000), desc: 'oc_lp.info5.left_icon_text' }}
        iconRightText={{
          title: `${amount(1000)} - ${amount(120)} = ${amount(880)}`,
          desc: 'oc_lp.info5.right_icon_text',
        }}
      />
    </>
  );
}
