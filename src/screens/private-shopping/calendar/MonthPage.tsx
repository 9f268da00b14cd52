/*
 * Draws the six weeks of a month as a group of radio buttons, one for each day. The selected day
 * and the offer come from the parent, which also receives the presses.
 */
import { Pressable, View } from 'react-native';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { css } from '@/styles/css';
import { row } from '@/styles/fragments';
import { dayTitle, today, weeksOf } from './months';

export type MonthPageProps = {
  month: string;
  selected: string;
  /** No day before today can be chosen, whatever this says. */
  isOffered: (day: string) => boolean;
  onDayPress: (day: string) => void;
};

const look = css.month_calendar;

export function MonthPage({ month, selected, isOffered, onDayPress }: MonthPageProps) {
  // Read once per render, so that all 42 days are compared with the same date.
  const now = today();

  function renderDay(day: string) {
    // Both are `YYYY-MM-DD` texts, so `>=` compares them by date. Days of the neighbouring months
    // that fill up the page follow the same rule and can be chosen too.
    const isEnabled = day >= now && isOffered(day);
    return (
      <View key={day} style={look.column}>
        <Pressable
          role="radio"
          aria-label={dayTitle(day)}
          aria-checked={day === selected}
          disabled={!isEnabled}
          style={[look.cell, day === now && look.today, day === selected && look.selected]}
          onPress={() => onDayPress(day)}
        >
          <OstrelTextTranslated p1 book={isEnabled} inactive={!isEnabled}>
            {String(Number(day.slice(-2)))}
          </OstrelTextTranslated>
        </Pressable>
      </View>
    );
  }

  return (
    <View role="radiogroup" style={look.page}>
      {weeksOf(month).map((week) => (
        <View key={week[0]} style={row}>
          {week.map(renderDay)}
        </View>
      ))}
    </View>
  );
}
