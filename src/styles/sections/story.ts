/*
 * Layouts for full-screen stories: paginator dots, close icon, info section and two content
 * variants. The safe-area insets are read once, at load, so they must be known before this module
 * is imported.
 */
import { os } from '@/platform/os/os';
import { centered, fullSize, row, spreadRow, square } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { storyCardShadow } from '@/styles/shadows';
import { em, isAndroid } from '@/styles/units';

const DOT_HEIGHT = em(0.5);
/**
 * A bottom inset of 34 with an em of 12 gives 34 - 9 = 25; without an inset the margin is a plain
 * 12.
 */
const paginatorBottom = os.insets.bottom ? os.insets.bottom - em(0.75) : em(1);

/**
 * `infoSection` adds the dot height to the paginator's margin, 25 + 6 = 31 in the same case, so
 * that it ends where the dots begin. Change the dots through `DOT_HEIGHT` to keep the two in step.
 */
export const story = {
  storyHomeWrapper: { ...row, alignItems: 'flex-end', justifyContent: 'space-between' },
  paginator: { ...spreadRow, marginBottom: paginatorBottom, paddingHorizontal: em(2.5) },
  dot: { height: DOT_HEIGHT, borderRadius: 0, borderWidth: 0 },
  closeIcon: { ...square(em(3.5)), ...centered, top: em(1), marginTop: os.insets.top },
  infoSection: {
    wrapper: { marginHorizontal: em(2.5), marginBottom: paginatorBottom + DOT_HEIGHT },
    button: { padding: em(1.5), borderWidth: 1, ...centered },
    title: { fontWeight: 'bold', letterSpacing: 2 },
  },
  storyVariantWrapper: { flex: 1, justifyContent: 'flex-end' },
  storyVariant2: {
    product: { flex: 10, ...fullSize },
    productWrapper: {
      ...centered,
      marginHorizontal: em(2.5),
      marginBottom: em(2.5),
      marginTop: em(4) + (isAndroid ? os.insets.top : 0),
      padding: em(0.75),
      backgroundColor: palette.white,
      ...storyCardShadow,
    },
    productText: { ...row, ...centered },
    omnibusContainer: {
      position: 'absolute',
      right: em(0.75),
      bottom: em(0.75),
      backgroundColor: 'transparent',
    },
  },
  storyVariant3: {
    imageWrapper: { flex: 1, marginBottom: em(1.3) },
    textWrapper: { justifyContent: 'space-between' },
  },
} as const;
