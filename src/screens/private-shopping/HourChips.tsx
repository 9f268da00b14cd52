/*
 * Draws the hours that can be picked as a horizontal row of chips, under a title with a tooltip.
 * It keeps no state: the parent passes the hours and the current choice, and a press only hands
 * the hour back through `onChoose`. When a day is chosen but has no hours, a translated notice
 * takes the place of the row.
 */
import { View } from 'react-native';
import { OstrelText, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { OstrelTooltipButton } from '@/components/brand/tooltip/OstrelTooltipButton';
import { FilterItem } from '@/components/filters/FilterItem';
import { hasTranslation } from '@/i18n/translate';
import { ScrollView } from '@/platform/scrollView/ScrollView';
import { css } from '@/styles/css';
import { palette } from '@/styles/palette';
import type { Choice } from './appointment';

const look = css.private_shopping.time_selector;

/** Its wording and its style flags both come from the translations. */
function NoHours() {
  // The flags arrive as one comma-separated text, so `p1,left,error` ends up as the props `p1`,
  // `left` and `error`, each `true`. Trimming allows spaces after the commas.
  const flags = hasTranslation('private_shopping.no_available_hours.styling_props', 'p1,left,error').split(
    ',',
  );
  return (
    <View style={css.view_pad}>
      <OstrelTextTranslated {...Object.fromEntries(flags.map((flag) => [flag.trim(), true]))}>
        {hasTranslation(
          'private_shopping.no_available_hours.text',
          'Brak dostępnych godzin dla wybranego dnia',
        )}
      </OstrelTextTranslated>
    </View>
  );
}

type Props = Choice & { hours: string[]; onChoose: (hour: string) => void };

export function HourChips({ hours, date, time, onChoose }: Props) {
  // Without a date an empty list still draws the empty row, because the notice speaks of a chosen
  // day.
  return (
    <View style={look.wrapper}>
      <View style={look.title}>
        <OstrelText p2 book>
          private_shopping.suggested_hours
        </OstrelText>
        <OstrelTooltipButton content="private_shopping.suggested_hours_tooltip" />
      </View>
      {date && hours.length === 0 ? (
        <NoHours />
      ) : (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={css.view_pad}>
          {hours.map((hour) => (
            <FilterItem
              key={hour}
              title={hour}
              aria-pressed={hour === time}
              style={[look.item, hour === time && { borderColor: palette.dark }]}
              onPress={() => onChoose(hour)}
            />
          ))}
        </ScrollView>
      )}
    </View>
  );
}
