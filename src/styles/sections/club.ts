import { bottomLine, centeredRow, frame, spreadRow } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em, getFullWidthWithPad, vw } from '@/styles/units';

const box = { ...frame(palette.light), padding: em(1) };
const benefitImageWidth = getFullWidthWithPad(em(2));

const levels = {
  main: { width: vw(), flexGrow: 1, padding: 0 },
  container: { flexGrow: 1, justifyContent: 'space-between', height: '100%' },
  leave_button: { backgroundColor: palette.ultra_light, borderWidth: 0, width: '100%', marginTop: em(2) },
  level_info: {
    notification: { ...centeredRow, backgroundColor: palette.light, padding: em(1), margin: em(1) },
    first_level: { padding: em(1), level_name: centeredRow },
    next_level: {
      backgroundColor: palette.ultra_light,
      padding: em(1),
      margin: em(1),
      info: spreadRow,
      current: { ...spreadRow, marginTop: em(0.5) },
    },
    paper_info: { paddingHorizontal: em(1), paddingVertical: em(0.5) },
  },
  keep_level: {
    ...centeredRow,
    ...box,
    marginTop: em(1),
    price: { paddingRight: em(1) },
    text: { flex: 1 },
  },
  status: {
    title: {
      container: centeredRow,
      content: { height: em(0.5), width: em(1), marginRight: em(0.5) },
    },
    main: {
      container: box,
      prices: spreadRow,
      bars: { colors: { active: palette.black, frozen: palette.disabled, next_level: palette.ultra_light2 } },
    },
  },
  button: { paddingHorizontal: em(1), paddingBottom: em(1) },
} as const;

export const ostrel_club = {
  operations: {
    header: {
      container: { ...spreadRow, paddingVertical: em(1) },
      subcontainers: centeredRow,
    },
    content: {
      container: { paddingLeft: em(2.5), ...bottomLine(palette.ultra_light2) },
      number: { marginVertical: em(1) },
    },
  },
  levels,
  regulations: { ...spreadRow, ...box },
  swiper: {
    separator: { width: em(1), ...bottomLine(palette.light) },
    levels: centeredRow,
  },
  level_info_tile: {
    wrapper: { flex: 1, ...frame(palette.light) },
    header: { ...spreadRow, padding: em(1.5) },
    bookmark: { top: -1 },
    desc: { paddingHorizontal: em(1.5), paddingBottom: em(1.5) },
  },
  balance: { container: { backgroundColor: palette.ultra_light, padding: em(1) } },
  benefits: {
    card: {
      wrapper: frame(palette.light),
      image: {
        width: benefitImageWidth,
        height: benefitImageWidth / 2,
        backgroundColor: palette.ultra_light3,
      },
      button: { marginTop: em(1) },
      button_copy: { borderStyle: 'dashed' },
    },
  },
} as const;
