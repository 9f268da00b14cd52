import { fontFamilyBook, vfs } from '@/styles/fonts';
import { centered, frame, noPaddingH, square } from '@/styles/fragments';
import { colors, palette } from '@/styles/palette';
import { icos } from '@/styles/units';

const CELL = icos.xxxl;
const markedDayText = { color: palette.dark, fontSize: vfs.huge };

export const month_calendar = {
  calendar: noPaddingH,
  arrow_disabled: { backgroundColor: 'transparent', opacity: 0.25 },
  /** In the form that react-native-calendars takes. */
  theme: {
    backgroundColor: colors.bg,
    calendarBackground: colors.bg,
    dayTextColor: palette.dark,
    selectedDayTextColor: palette.dark,
    todayTextColor: palette.dark,
    monthTextColor: palette.dark,
    arrowColor: palette.dark,
    indicatorColor: palette.dark,
    textSectionTitleColor: palette.inactive,
    textDisabledColor: palette.inactive,
    disabledArrowColor: palette.inactive,
    selectedDayBackgroundColor: 'transparent',
    todayBackgroundColor: palette.ultra_light2,
    textDayFontFamily: fontFamilyBook,
    todayButtonFontFamily: fontFamilyBook,
    textMonthFontFamily: fontFamilyBook,
    textDayHeaderFontFamily: fontFamilyBook,
    textDayFontWeight: '400',
    textMonthFontWeight: '500',
    textDayHeaderFontWeight: '400',
    textDayFontSize: vfs.large,
    textMonthFontSize: vfs.huge,
    textDayHeaderFontSize: vfs.normal,
    'stylesheet.day.basic': {
      base: { ...square(CELL), ...centered },
      selected: { ...frame(palette.dark, 2), borderRadius: CELL / 2 },
      selectedText: markedDayText,
      today: { borderRadius: CELL / 2, backgroundColor: palette.ultra_light2 },
      todayText: markedDayText,
    },
  },
} as const;
