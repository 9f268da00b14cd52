/*
 * Styles for the club pages: levels, the swiper and tile for level details, balance, operations,
 * benefits and the landing page. One framed box is shared by the level list, the regulations row
 * and the benefit cards, so a change to it reaches all three.
 */
import { bottomLine, centeredRow, frame, row, spreadRow, topLine } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';

const box = { ...frame(palette.light), padding: em(1) };

/**
 * `current` has no bottom margin, because `notices` and `boxes` bring em(1) of their own at the
 * top; with both, the gap would be em(2). `status.colors` holds plain colours and not styles.
 */
const levels = {
  box,
  boxes: { flexGrow: 1, paddingHorizontal: em(1), rowGap: em(1), marginTop: em(1) },
  button: { padding: em(1), marginTop: em(1) },
  leave_button: { backgroundColor: palette.ultra_light, borderWidth: 0 },
  level_info: {
    notices: { paddingHorizontal: em(1), paddingTop: em(1), rowGap: em(1) },
    notice: { backgroundColor: palette.ultra_light, padding: em(1), columnGap: em(1), rowGap: em(0.5) },
    current: {
      backgroundColor: palette.ultra_light,
      padding: em(1),
      margin: em(1),
      marginBottom: 0,
      rowGap: em(0.5),
    },
  },
  status: {
    bar: { rowGap: em(0.5), marginBottom: em(0.5) },
    row: { ...centeredRow, columnGap: em(0.5) },
    mark: { height: em(0.5), width: em(1) },
    colors: { active: palette.black, frozen: palette.disabled, next_level: palette.ultra_light2 },
  },
} as const;

/**
 * Margins do not collapse in React Native, so two benefit cards stand em(0.5) + em(0.5) = em(1)
 * apart, and the page's padding of em(0.5) makes the same em(1) above the first. The tile's `desc`
 * has a side margin rather than padding, so its top line starts level with the header's em(1.5)
 * padding and does not touch the frame. On the landing page `caption` stretches to the full width
 * of a figure, which otherwise centres its children.
 */
export const ostrel_club = {
  levels,
  regulations: { ...spreadRow, ...box },
  swiper: {
    wrapper: { marginTop: em(2) },
    slide: { ...row, alignItems: 'flex-start' },
    connector: { width: em(1) },
    line: bottomLine(palette.light),
    dots: { bottom: em(1) },
  },
  level_info_tile: {
    wrapper: frame(palette.light),
    header: { ...spreadRow, padding: em(1.5) },
    // The glyph has air above it, and should hang from the border.
    bookmark: { position: 'absolute', top: -em(0.3), left: em(0.75), pointerEvents: 'none' },
    desc: { marginHorizontal: em(1.5), paddingVertical: em(1.5), ...topLine(palette.light) },
  },
  balance: {
    page: { padding: em(1), rowGap: em(1) },
    container: { backgroundColor: palette.ultra_light, padding: em(1), paddingBottom: em(2) },
    group: { marginTop: em(2), rowGap: em(0.5) },
  },
  operations: {
    header: { ...centeredRow, columnGap: em(0.75) },
    content: {
      paddingLeft: em(2.75),
      paddingBottom: em(1),
      rowGap: em(1),
      ...bottomLine(palette.ultra_light2),
    },
  },
  benefits: {
    page: { paddingHorizontal: em(1), paddingVertical: em(0.5) },
    card: {
      wrapper: { ...box, marginVertical: em(0.5), rowGap: em(0.5) },
      image: { width: '100%', marginBottom: em(0.5), backgroundColor: palette.ultra_light3 },
      button: { marginTop: em(0.5) },
      button_copy: { ...frame(palette.dark), borderStyle: 'dashed' },
      icon: { marginLeft: em(0.5) },
    },
  },
  landing: {
    top: { paddingVertical: em(3), rowGap: em(1) },
    intro: { paddingVertical: em(2), rowGap: em(0.5) },
    box: { marginTop: em(1), paddingVertical: em(2), rowGap: em(0.5) },
    join: { marginTop: em(1) },
    figures: { ...row, alignItems: 'flex-start', marginVertical: em(1.5) },
    figure: { flex: 1, alignItems: 'center' },
    caption: { marginTop: em(0.75), rowGap: em(0.25), alignSelf: 'stretch' },
    separator: { width: 1, height: em(1.5), alignSelf: 'center', backgroundColor: palette.light },
  },
} as const;
