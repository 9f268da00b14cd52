/*
 * Shows one month at a time in a pager, under a header with the title, two arrows and the weekday
 * names. The pager owns the position: an arrow only asks it to scroll, and its report through
 * `onIndexChanged` then updates the title, the arrows and which page is in reach.
 */
import { useRef, useState } from 'react';
import { Pressable, View } from 'react-native';
import { Icon } from '@/components/brand/icon/Icon';
import { Pager, type PagerHandle } from '@/components/brand/swiper/Pager';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { _ } from '@/i18n/translate';
import { outOfReach } from '@/platform/os/outOfReach';
import { css } from '@/styles/css';
import { row } from '@/styles/fragments';
import { icos } from '@/styles/units';
import { MonthPage, type MonthPageProps } from './MonthPage';
import { monthOf, monthsSpanning, monthTitle, today, weekdayNames } from './months';

type Props = Omit<MonthPageProps, 'month'> & {
  /** The days that the calendar must be able to show, beside today. Read once. */
  days: readonly string[];
};

const look = css.month_calendar;

/**
 * The button shows only an icon, so its label is what tells a screen reader the direction.
 */
function Arrow({ back, disabled, onPress }: { back?: boolean; disabled: boolean; onPress: () => void }) {
  return (
    <Pressable
      role="button"
      aria-label={_(back ? 'private_shopping.previous_month' : 'private_shopping.next_month')}
      disabled={disabled}
      style={[look.cell, disabled && look.arrow_disabled]}
      onPress={onPress}
    >
      <Icon name={back ? 'arrow-small-left' : 'arrow-small-right'} size={icos.small} />
    </Pressable>
  );
}

/** Months side by side under one header. The arrows stop at the first and the last month that has a day. */
export function MonthCalendar({ days, ...pageProps }: Props) {
  const pager = useRef<PagerHandle>(null);
  // Today is added so that the list has a month even when `days` is empty. With today in November
  // 2026 and one day in January 2027, the pages are November, December and January.
  const months = monthsSpanning([today(), ...days]);
  // Worked out on mount only, so choosing a day later does not turn the page. A selected day must
  // lie within the spanned months, or `indexOf` finds no page for it.
  const [start] = useState(months.indexOf(monthOf(pageProps.selected || today())));
  const [index, setIndex] = useState(start);
  const shown = months[index] ?? '';
  // Leaves `index` alone, as the pager reports the new page itself. The arrows go by `days`
  // without today: if all of these are in December, the back arrow is off there even when November
  // has a page.
  const turn = (step: number) => pager.current?.scrollTo(index + step);

  return (
    <View style={look.wrapper}>
      <View style={look.header}>
        <View style={css.flex1}>
          <OstrelTextTranslated h1 bold left role="heading">
            {monthTitle(shown)}
          </OstrelTextTranslated>
        </View>
        <Arrow back disabled={!days.some((day) => monthOf(day) < shown)} onPress={() => turn(-1)} />
        <Arrow disabled={!days.some((day) => monthOf(day) > shown)} onPress={() => turn(1)} />
      </View>
      <View aria-hidden style={[row, look.page]}>
        {weekdayNames().map((name) => (
          <View key={name} style={look.column}>
            <OstrelTextTranslated p4 upper bold inactive>
              {name}
            </OstrelTextTranslated>
          </View>
        ))}
      </View>
      <Pager ref={pager} index={start} showsPagination={false} onIndexChanged={setIndex}>
        {months.map((month) => (
          <View key={month} {...outOfReach(month !== shown)}>
            <MonthPage month={month} {...pageProps} />
          </View>
        ))}
      </Pager>
    </View>
  );
}
