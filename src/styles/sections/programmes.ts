/*
 * Styles the resale, participation and private shopping screens. They are mostly white or light
 * panels split by thin lines, and the resale card takes its background from the general page style
 * so that the two match.
 */
import { bottomLine, centeredRow, frame, noMarginH, paddingsH, spreadRow, topLine } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { paddings } from '@/styles/spacing';
import { em } from '@/styles/units';
import { pages } from './pages';

/**
 * An editable value is marked by a dark line instead of the light one of its row, and fades when
 * disabled. The resale input's frame has the colour of its fill, so it cannot be seen but still
 * takes up room, as a visible one would. `flexGrow: 1` with `space-between` pushes the
 * participation footer to the bottom when the content is short, while longer content can still
 * grow past the screen. `rowGap` adds space only between children, so the first and last need no
 * correction.
 */
export const programmes = {
  /** Pre-owned resale. */
  psr: {
    card: { backgroundColor: pages.view.backgroundColor, padding: em(1) },
    item_details: {
      val: {
        wrapper: { ...spreadRow, paddingVertical: em(0.75), ...bottomLine(palette.ultra_light2) },
        touchable_edit: { ...centeredRow, ...bottomLine(palette.dark) },
        touchable_edit_disabled: { opacity: 0.28 },
      },
    },
    recommended_price: {
      wrapper: {},
      wrapper_in_header: { ...frame(palette.ultra_light2), padding: em(1), marginTop: em(1) },
    },
  },
  psr_form: {
    input_inner: {
      backgroundColor: palette.ultra_light,
      ...frame(palette.ultra_light),
      ...paddingsH(em(0.5)),
    },
  },
  psr_main_screen: {
    container: { backgroundColor: palette.white, marginHorizontal: em(1), padding: em(1) },
    button_container: { ...topLine(palette.ultra_light2), paddingTop: em(1) },
    order_item: { ...paddings(0), ...noMarginH, width: '100%' },
  },
  participation: {
    subcontainer: { backgroundColor: palette.ultra_light, flexGrow: 1, justifyContent: 'space-between' },
    texts: { marginTop: em(2), rowGap: em(0.5) },
    footer: {
      container: { padding: em(1) },
      regulations: centeredRow,
      button: { width: '100%', marginTop: em(1.5) },
    },
  },
  private_shopping: {
    top: { paddingHorizontal: em(1), paddingVertical: em(1.5) },
    chosen: {
      ...spreadRow,
      ...topLine(palette.ultra_light2),
      ...bottomLine(palette.ultra_light2),
      padding: em(1),
    },
    time_selector: {
      wrapper: { ...topLine(palette.ultra_light2), paddingVertical: em(1), rowGap: em(1) },
      title: { ...centeredRow, paddingHorizontal: em(1), columnGap: em(0.5) },
      item: { borderWidth: 2 },
    },
    form: { ...topLine(palette.ultra_light2), padding: em(1) },
  },
} as const;
