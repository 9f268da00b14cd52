/*
 * Styles for the cart screen: its items, snackbar, footer, notifications and modal. A few
 * constants at the top keep the white panels alike, and the size and count controls too. The sheet
 * shown after adding to the cart derives its slider height from `item.img.height`, so a taller
 * picture here makes that slider taller.
 */
import { textSize, vfs } from '@/styles/fonts';
import { bottomLine, centered, centeredRow, frame, row, spreadRow, square } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { constructShadow } from '@/styles/shadows';
import { em, isIOS } from '@/styles/units';
import { alphaColor } from '@/utils/color/colors';

/**
 * The size selector, the count field and its buttons share this height, so they stay equally tall.
 */
const CONTROL_SIZE = em(2.5);
const whitePanel = { backgroundColor: palette.white, padding: em(1) };
const countBox = { ...square(CONTROL_SIZE), ...frame(palette.light) };

/**
 * `price_old` has a line height equal to its font size, which keeps the struck-out price from
 * adding space around itself. `button_icon` repeats the size of the count buttons without their
 * frame.
 */
const details = {
  wrapper: { flex: 1, justifyContent: 'space-between' },
  header: { ...row, justifyContent: 'space-between', alignItems: 'flex-start' },
  colorText: { minWidth: em(4) },
  size: { wrapper: spreadRow, sizeWrapper: centeredRow },
  price: textSize('normal'),
  price_old: { fontSize: vfs.micro, lineHeight: vfs.micro, textDecorationLine: 'line-through' },
  sizeRow: {
    wrapper: { ...spreadRow, marginTop: em(0.5) },
    sizeSelector: { ...frame(palette.light), minWidth: em(7.5), height: CONTROL_SIZE },
    button: { flex: 1, ...spreadRow, paddingHorizontal: em(0.5) },
  },
  count_selector: {
    wrapper: row,
    textInput: countBox,
    button: { ...countBox, ...centered },
    button_icon: { ...square(CONTROL_SIZE), ...centered },
  },
  notification: {
    paddingVertical: em(1 / 3),
    paddingHorizontal: em(2 / 3),
    borderRadius: em(1 / 6),
    marginBottom: em(0.5),
  },
  lowestPrice: { container: { ...row, justifyContent: 'flex-end' } },
} as const;

/**
 * The footer's shadow has a negative `offsetY`, so it falls upwards, on the content above. In
 * `modal.wrapper` the bottom padding replaces the panel's em(1): it is em(3) on iOS and 0
 * elsewhere. The snackbar's absolute position is kept apart in `abs`, so `wrapper` alone stays in
 * the normal flow.
 */
export const cartV2 = {
  main_wrapper: { flex: 1, zIndex: 1 },
  content_wrapper: { flex: 1, backgroundColor: palette.ultra_light2 },
  snackbar: {
    wrapper: { ...spreadRow, padding: em(1), bottom: 0, backgroundColor: alphaColor(palette.black, 0.9) },
    abs: { position: 'absolute', left: 0, right: 0 },
    button: {
      backgroundColor: palette.dark,
      paddingVertical: em(0.5),
      paddingHorizontal: em(1.5),
      borderRadius: em(0.25),
    },
  },
  footer: {
    shadow: constructShadow({ opacity: 0.1, offsetY: -em(1), blur: em(0.8) }),
    checkout: {
      wrapper: { ...whitePanel, width: '100%' },
      textWrapper: spreadRow,
      freeDelivery: { ...centeredRow, backgroundColor: palette.ultra_light2, padding: em(0.5) },
    },
    editing: { wrapper: spreadRow },
  },
  modal: {
    wrapper: {
      ...whitePanel,
      width: '100%',
      minHeight: isIOS ? em(8.5) : 0,
      paddingBottom: isIOS ? em(3) : 0,
    },
    header: spreadRow,
    item: { ...centeredRow, paddingVertical: em(1), ...bottomLine(palette.ultra_light) },
  },
  scene: {
    item: {
      wrapper: centeredRow,
      editingButton: { ...square(em(1.5)), marginRight: em(1) },
    },
  },
  item: {
    container: { flex: 1, borderColor: palette.light, marginBottom: em(1) },
    wrapper: whitePanel,
    subwrapper: spreadRow,
    img: { width: em(6.5), height: em(10), marginRight: em(0.5) },
    details,
  },
  notification: {
    wrapper: { ...whitePanel, marginBottom: em(1) },
    header: spreadRow,
  },
  infographics: {
    item: { ...centeredRow, backgroundColor: palette.white, marginTop: em(1), paddingVertical: em(1.5) },
  },
} as const;
