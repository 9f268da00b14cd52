/*
 * Styles for a month calendar. Today is marked by a fill and the selected day by a frame, so one
 * round cell can show both at once, and the columns share the width equally.
 */
import { centered, centeredRow, circle, frame } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em, icos } from '@/styles/units';

export const month_calendar = {
  wrapper: { paddingVertical: em(1), rowGap: em(0.5) },
  header: { ...centeredRow, paddingLeft: em(1), paddingRight: em(0.5) },
  arrow_disabled: { opacity: 0.25 },
  page: { paddingHorizontal: em(0.25), rowGap: em(0.25) },
  column: { flex: 1, alignItems: 'center' },
  cell: { ...circle(icos.xxxl), ...centered },
  today: { backgroundColor: palette.ultra_light2 },
  selected: frame(palette.dark, 2),
} as const;
