/*
 * Styles the bars that frame a screen: a plain header, the app header with its search row, and the
 * tab bars. Colours come from the palette and sizes from `em`, and all of it is computed once,
 * when the module loads. `css.ts` later merges the app's own sheet over these values.
 */
import { os } from '@/platform/os/os';
import { bottomLine, centered, centeredRow, spreadRow, square } from '@/styles/fragments';
import { colors } from '@/styles/palette';
import { em } from '@/styles/units';

/**
 * A number read at load, so a later change of the inset does not reach the styles built from it.
 */
const statusBar = os.insets.top;

/**
 * In `app_header.outer2` the negative margin pulls the row up by the top inset, while `height` and
 * `paddingTop` grow by the same amount, so the three must change together. With an inset of 47 the
 * row is em(4) + 47 high but still takes up em(4) of the layout.
 */
export const bars = {
  header: { backgroundColor: colors.menu, ...bottomLine(colors.light) },
  header_text: {
    color: colors.dark,
    fontSize: em(1.5),
    lineHeight: em(3.5),
    fontWeight: '500',
    textAlign: 'center',
  },
  app_header: {
    outer: {
      backgroundColor: colors.menu,
      borderBottomWidth: 1,
      borderBottomColor: colors.light,
      zIndex: 10,
    },
    outer2: {
      ...spreadRow,
      marginTop: -statusBar,
      height: em(4) + statusBar,
      paddingTop: em(1) + statusBar,
      paddingHorizontal: em(1),
    },
    outer_from_top: { marginTop: 0 },
    left: { justifyContent: 'center' },
    center: centered,
    right: { justifyContent: 'center' },
    title: { color: colors.dark, textAlign: 'center' },
    subtitle: { color: colors.semi_dark, textAlign: 'center' },
    button: { color: colors.dark },
    button_wrapper: {
      left: { ...centeredRow, justifyContent: 'flex-start' },
      right: { ...centeredRow, justifyContent: 'flex-end' },
    },
    icon_sizes: { xxl: 40, xl: 32, normal: 26 },
    search: {
      wrapper: { ...centeredRow, backgroundColor: colors.bg },
      search_inner: { flex: 1, ...centeredRow, height: em(3.5), paddingHorizontal: em(0.75) },
      search_input: { flex: 1, color: colors.dark, marginLeft: em(0.5) },
    },
  },
  tab_bar_wrapper: { backgroundColor: colors.menu },
  tab_bar_icon: { ...square(em(2)), fontSize: em(2) },
  tab_bar_icon_text: { fontSize: em(1.5), textAlign: 'center' },
  tab_bar_label: { fontSize: em(1), textAlign: 'center' },
  tint_color: { active: colors.primary, inactive: colors.semi_dark, indicator: colors.secondary },
  tabs: {
    bar: { backgroundColor: colors.menu },
    label: { color: colors.dark },
    indicator: { backgroundColor: colors.secondary },
  },
} as const;
