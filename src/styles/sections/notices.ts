/*
 * Styles three kinds of notice: rows in the inbox, the floating banner and the boxes inside
 * screens. Variant entries such as the failed image, the first button or the right-hand icon carry
 * only their differences, so they belong after the base entry in a style list.
 */
import { ostrelFont } from '@/styles/fonts';
import { centered, centeredRow, frame, row, spreadRow, square } from '@/styles/fragments';
import { colors, palette } from '@/styles/palette';
import { cardShadow } from '@/styles/shadows';
import { em, icos, vem } from '@/styles/units';

/**
 * The space below an inbox row and below its button row, kept equal by sharing the value.
 */
const ROW_GAP = vem(1);

/**
 * Each inbox button draws its divider on its left, so `button_first` removes the one that would
 * have nothing before it. `img_failed` swaps `cover` for `contain`, which shows the whole
 * substitute picture instead of cropping it. The floating banner's `wrapper` fixes only the sides;
 * its distance from the bottom comes from the separate `bottom` entry. In `inner`,
 * `justifyContent` must follow `centeredRow` to move the content to the start.
 */
export const notices = {
  /** The inbox. */
  notifications: {
    wrapper: { ...row, alignItems: 'flex-start', marginBottom: ROW_GAP },
    img: { ...square(em(6.5)), marginRight: em(1), resizeMode: 'cover' },
    img_failed: {
      resizeMode: 'contain',
      backgroundColor: palette.ultra_light,
      ...frame(palette.ultra_light),
      ...centered,
    },
    content: { flex: 1, height: '100%', justifyContent: 'space-between' },
    date: ostrelFont('nano'),
    buttons: { ...row, ...centered, marginBottom: ROW_GAP, marginTop: em(0.8) },
    button: { flex: 1, borderLeftWidth: 1, borderLeftColor: palette.ultra_light2 },
    button_first: { borderLeftWidth: 0 },
    button_item: { height: em(2.5), ...centered },
    screen: {
      info: {
        container: { flex: 1, ...centered, padding: em(2) },
        textContainer: { alignItems: 'center', marginTop: em(1.5) },
        title: { marginBottom: em(0.5) },
      },
    },
  },
  /** The banner at the bottom of a screen. */
  notification: {
    wrapper: {
      position: 'absolute',
      left: em(2),
      right: em(2),
      borderRadius: em(2 / 3),
      paddingHorizontal: em(1),
      paddingVertical: em(0.8),
      backgroundColor: colors.primary,
      ...spreadRow,
    },
    bottom: { bottom: em(2) },
    inner: { ...centeredRow, justifyContent: 'flex-start', height: '100%' },
    content: { color: colors.on_primary, marginRight: em(2) },
    icon: { minWidth: 1.5 * icos.normal, height: '100%', justifyContent: 'center' },
    iconRight: { alignItems: 'flex-end' },
  },
  /** The notices inside screens. */
  common_notification: {
    rowContainer: {
      ...row,
      backgroundColor: palette.white,
      padding: em(0.75),
      borderRadius: em(0.25),
      marginBottom: em(0.75),
      ...cardShadow,
    },
    textContainer: { flex: 1, marginLeft: em(0.75) },
    iconContainer: centered,
    headerX: { paddingLeft: em(0.5) },
  },
} as const;
