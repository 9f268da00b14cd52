/*
 * Shows what an order earns in points and lets the shopper pass them on to a foundation. The sign
 * of `points` chooses what is drawn: a notice, a loading sign, or the amount with a switch and the
 * foundations. The parent owns the chosen id and learns of changes through `onChange`; this
 * component only remembers whether the switch is on and which foundation was chosen last.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WireFoundation } from '@/api/wire/checkout';
import { OstrelRadioOption } from '@/components/brand/choices/OstrelRadioOption';
import { Icon } from '@/components/brand/icon/Icon';
import { Markdown } from '@/components/brand/markup/Markdown';
import { CommonNotification } from '@/components/brand/notices/CommonNotification';
import { TextWithTooltip } from '@/components/brand/text/TextWithTooltip';
import { OstrelSwitch } from '@/components/forms/controls/OstrelSwitch';
import { constants } from '@/config/constants';
import { getFullUrl } from '@/config/fullUrl';
import { numberFormat } from '@/i18n/prices';
import { _ } from '@/i18n/translate';
import { css } from '@/styles/css';
import { centeredRow } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em, icos } from '@/styles/units';
import { Loading } from '@/ui/loading/Loading';
import { type Id, sameId } from '@/utils/data/ids';

export type OrderCardFoundationsProps = {
  foundations?: readonly WireFoundation[] | null;
  /**
   * Null or missing means that no foundation is chosen.
   */
  foundationId?: Id | null;
  /**
   * Gets null when the switch is turned off, or turned on with no foundation to resume.
   */
  onChange: (id: Id | null) => void;
  /** What the order earns: below 0 when the shopper has none to give, 0 while that is not known. */
  points?: number;
  ocParticipated?: boolean | null;
  ocLevelId?: number;
};

const LOGO = 'oc_logo_TYMCZASOWE';
const look = css.order.card.foundations;

/**
 * Picks one of three sets of texts: one for those who do not take part, and for members one below
 * the first significant level and one from it upwards. A missing level counts as 0.
 */
function NoPointsNotice({ ocParticipated, ocLevelId = 0 }: OrderCardFoundationsProps) {
  const ofMember = ocLevelId < constants.OSTREL_CLUB.FIRST_SIGNIFICANT_LEVEL ? 'paper' : 'no_points';
  const prefix = `ostrel_club.foundations.${ocParticipated ? ofMember : 'not_participated'}`;
  return (
    <CommonNotification
      icon={LOGO}
      iconSize={icos.huge}
      subtitle={`${prefix}.desc`}
      linkName={`${prefix}.link`}
      linkUrl={getFullUrl('/pl/ostrel-club-info')}
      style={look.notification}
    />
  );
}

function Donation({ foundations, foundationId = null, onChange }: OrderCardFoundationsProps) {
  // Read from the prop on mount only; afterwards the switch decides.
  const [support_foundation, setSupport] = useState(foundationId !== null);
  const [last_foundation_id, setLastId] = useState(foundationId);
  // Only real ids are remembered, so the null sent by switching off does not erase the last
  // choice. The comparison keeps this update during rendering from repeating forever.
  if (foundationId !== null && foundationId !== last_foundation_id) setLastId(foundationId);
  const isOnlyOne = foundations?.length === 1;

  function switchSupport(on: boolean) {
    setSupport(on);
    // With 7 chosen, off reports null and on reports 7 again. A single foundation is taken
    // directly, because its option is disabled and could not be pressed.
    const resumed = isOnlyOne ? foundations[0]?.id : last_foundation_id;
    onChange(on ? (resumed ?? null) : null);
  }

  // A single foundation is shown without a check mark, as there is nothing to choose. Several can
  // be pressed only while the switch is on.
  return (
    <>
      <View style={styles.row}>
        <View style={css.flex1}>
          <TextWithTooltip
            p2
            left
            text="ostrel_club.foundations.switch.title"
            tooltip="ostrel_club.foundations.switch.tooltip"
          />
        </View>
        <OstrelSwitch
          aria-label={_('ostrel_club.foundations.switch.title')}
          value={support_foundation}
          onChange={switchSupport}
        />
      </View>
      {foundations?.map(({ id, name, description, logo }) => (
        <OstrelRadioOption
          key={id}
          translated
          title={name}
          subtitle={description}
          subtitleProps={{ grey: true, style: look.radio.subtitle }}
          img={logo}
          imageStyle={look.radio.img}
          checked={isOnlyOne ? undefined : sameId(id, foundationId)}
          bold={!isOnlyOne && sameId(id, foundationId)}
          disabled={isOnlyOne || !support_foundation}
          onPress={() => onChange(id)}
          style={look.radio.item}
        />
      ))}
    </>
  );
}

/** Lets a club member give the points of an order to a charity. */
export function OrderCardFoundations(props: OrderCardFoundationsProps) {
  const { foundations, points = 0 } = props;
  // A missing, null or empty list draws nothing at all, not even the points.
  if (!foundations?.length) return null;
  // Whole amounts show no forced decimals, others at least two: 12 stays 12, but 12.5 gets a
  // second decimal. The asterisks make it bold in the Markdown below.
  const pointsText = `**${numberFormat(points, undefined, { minimumFractionDigits: Number.isInteger(points) ? 0 : 2 })}**`;

  // The donation part is mounted only once the points are above 0, so its switch starts from the
  // id chosen at that moment.
  return (
    <View style={[look.wrapper, styles.card]}>
      {points < 0 ? (
        <NoPointsNotice {...props} />
      ) : (
        <View style={styles.row}>
          <Icon icon={{ type: 'svg', name: LOGO, size: icos.huge }} color={palette.black} />
          <View style={css.flex1}>
            {points > 0 ? (
              <Markdown p2>{_('ostrel_club.foundations.points_info', [pointsText])}</Markdown>
            ) : (
              <Loading />
            )}
          </View>
        </View>
      )}
      {points > 0 && <Donation {...props} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: em(1) },
  row: { ...centeredRow, gap: em(1), paddingVertical: em(0.5) },
});
