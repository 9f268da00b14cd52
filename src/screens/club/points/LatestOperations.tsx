/*
 * Lists the events of the club wallet as an accordion, newest first. Each event becomes a section
 * made of its id and two render functions: the accordion calls one for the header, telling it
 * whether the section is expanded, and the other for the content. describeEvent supplies the
 * header's words, colour and icon, while the content adds the full date and the order number.
 */
import { orderBy } from 'es-toolkit';
import { View } from 'react-native';
import type { WireClubEvent } from '@/api/wire/club';
import { DataImage } from '@/components/brand/icon/DataImage';
import { Icon } from '@/components/brand/icon/Icon';
import { OstrelText, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { CategoryAccordion } from '@/components/category-accordion/CategoryAccordion';
import type { AccordionSection } from '@/components/category-accordion/types';
import type { TranslationKey } from '@/i18n/tables/translations';
import { css } from '@/styles/css';
import { square } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em, icos } from '@/styles/units';
import { convertToDate } from '@/utils/time/dates';
import { describeEvent, momentText } from './pointsTexts';

const look = css.ostrel_club.operations;
const ICON_SIZE = em(2);

/**
 * A row with a note gets 1em of vertical padding and a row without one gets 1.5em, which makes up
 * for part of the missing line.
 */
function OperationHeader({ item, expanded }: { item: WireClubEvent; expanded: boolean }) {
  const { title, note, points, color, icon } = describeEvent(item);
  // Drawn only when describeEvent gives no icon. With neither of them the square stays empty but
  // keeps its width, so the titles still line up.
  const picture = item.info?.iconBase64;
  return (
    <View style={[look.header, { paddingVertical: em(note ? 1 : 1.5) }]}>
      <View style={square(ICON_SIZE)}>
        {icon ? <Icon type="svg" name={icon} size={ICON_SIZE} /> : null}
        {!icon && picture ? <DataImage data={picture} size={ICON_SIZE} /> : null}
      </View>
      <View style={css.flex1}>
        <OstrelTextTranslated p2 left book={expanded}>
          {title}
        </OstrelTextTranslated>
        {note ? (
          <OstrelTextTranslated p4 left color={palette.dark_grey}>
            {note}
          </OstrelTextTranslated>
        ) : null}
      </View>
      <OstrelTextTranslated p2 book color={color}>
        {points}
      </OstrelTextTranslated>
      <Icon
        name={expanded ? 'arrow-small-up' : 'arrow-small-down'}
        size={icos.smaller}
        color={palette.dark_grey}
      />
    </View>
  );
}

/**
 * The label goes in as a translation key and the value as finished text, hence the two different
 * text components.
 */
function Detail({ label, value }: { label: TranslationKey; value: string }) {
  return (
    <View>
      <OstrelText p3 left dark>
        {label}
      </OstrelText>
      <OstrelTextTranslated p2 left dark>
        {value}
      </OstrelTextTranslated>
    </View>
  );
}

/**
 * The order row is left out for an event without an order. String is needed because Detail takes
 * text only.
 */
function OperationContent({ item }: { item: WireClubEvent }) {
  return (
    <View style={look.content}>
      <Detail label="loyalty.points.operation.date" value={momentText(item.createdAt)} />
      {item.orderId ? <Detail label="loyalty.points.operation.order" value={String(item.orderId)} /> : null}
    </View>
  );
}

export function LatestOperations({ data }: { data: WireClubEvent[] }) {
  // Sorts by the moment as a number, and an undefined createdAt counts as 0. orderBy returns a new
  // array, so the caller's data keeps its own order.
  const subcats = orderBy(data, [({ createdAt = 0 }) => convertToDate(createdAt).getTime()], ['desc']).map(
    (item): AccordionSection => ({
      id: item.id,
      renderHeader: (expanded) => <OperationHeader item={item} expanded={expanded} />,
      renderContent: () => <OperationContent item={item} />,
      props: { expandedHeaderStyle: { borderBottomWidth: 0 } },
    }),
  );
  return (
    <View>
      <OstrelText p1 left book mt1 mb1 role="heading">
        loyalty.points.latest_operations_list
      </OstrelText>
      <CategoryAccordion sections={{ renderHeader: null, subcats }} expanded seeAll={false} />
    </View>
  );
}
