/*
 * Holds the styles of the dialogs as a base set and a set of overrides that is merged over it for
 * the sheet layout. `get` picks the set for a layout's name, and `modalStyles` also carries the
 * groups of the default layout. Those groups and all measures are worked out once, when the module
 * loads, so code that draws another layout has to go through `get`.
 */
import { memoize } from 'es-toolkit';
import type { TextStyle, ViewStyle } from 'react-native';
import { config } from '@/config/config';
import { css } from '@/styles/css';
import { textSize } from '@/styles/fonts';
import { bottomLine, centered, row, spreadRow, topLine } from '@/styles/fragments';
import { mergeSheets } from '@/styles/mergeSheets';
import { colors, palette } from '@/styles/palette';
import { em, icos, vh } from '@/styles/units';

export const SHEET_LAYOUT = 'rounded-with-bar';
/**
 * The option list computes its scroll offsets from this number, so a row drawn at another height
 * would put its positions off.
 */
export const ROW_HEIGHT = em(3.5);

const INSET = em(1);
const FOOTER_HEIGHT = em(4);
const DOUBLE_FOOTER_HEIGHT = em(8.5);
/**
 * The space under a pinned footer: `global_footer` sits above the bottom bar with a margin of
 * `INSET`. The wrapper pads its bottom by this plus the footer's height, so that content does not
 * run beneath the footer.
 */
const FOOTER_OFFSET = css.bottom_bar_height + INSET;
const CARD_HEIGHT = vh(66.6);
const FULL_HEIGHT = vh() - css.status_bar_height - em(2);
const BAR_SPACING = Math.round(em(0.85));
const HANDLE_HEIGHT = Math.round(em(0.35));

/**
 * These two return their argument unchanged. They make the compiler check a literal against the
 * style type, so that "center" is not widened to a plain string.
 */
const box = (style: ViewStyle) => style;
const text = (style: TextStyle) => style;
/**
 * `maxHeight` is set as well, because the wrapper's own limit of `CARD_HEIGHT` would otherwise
 * still cap the height.
 */
const tall = (height: number) => ({ height, maxHeight: height });
const contentItem = box({ height: ROW_HEIGHT, justifyContent: 'center', ...bottomLine(palette.light) });

/**
 * The close icon is moved down by half the difference between two icon sizes: with sizes of 24 and
 * 16 it would be 4. `topbar_handle` is empty here and gets its look from the sheet's overrides.
 */
const base = {
  modal: {
    global_footer_offset: FOOTER_OFFSET,
    wrapper: {
      backgroundColor: colors.menu,
      width: '100%' as const,
      padding: INSET,
      paddingBottom: FOOTER_HEIGHT + FOOTER_OFFSET,
      maxHeight: CARD_HEIGHT,
    },
    wrapper_double_footer: { paddingBottom: DOUBLE_FOOTER_HEIGHT + FOOTER_OFFSET },
    wrapper_long: { maxHeight: vh(85) },
    wrapper_full: tall(FULL_HEIGHT),
    no_footer: { paddingBottom: INSET },
    card: box({ flexShrink: 1 }),
    header: box({ ...spreadRow, minHeight: em(3.5), ...bottomLine(palette.light) }),
    header_title: text({ flexShrink: 1 }),
    close_icon: box({ top: (icos.large - icos.smaller) / 2 }),
    content_item: contentItem,
    footer: box({ ...contentItem, alignItems: 'flex-start', width: '100%' }),
    global_footer: box({
      position: 'absolute',
      bottom: css.bottom_bar_height,
      left: INSET,
      right: INSET,
      height: FOOTER_HEIGHT,
      marginBottom: INSET,
      justifyContent: 'flex-end',
    }),
    global_footer_double: box({ height: DOUBLE_FOOTER_HEIGHT, justifyContent: 'space-between' }),
    topbar: box({ borderTopLeftRadius: em(1), borderTopRightRadius: em(1) }),
    topbar_handle: box({}),
  },
  alert: {
    wrapper: box({
      backgroundColor: colors.menu,
      width: '88%',
      alignSelf: 'center',
      borderRadius: em(1),
      overflow: 'hidden',
    }),
    title: text({ paddingTop: em(1.5), paddingBottom: 0, paddingHorizontal: em(1.5), zIndex: 1 }),
    desc: box({ maxHeight: vh(20) }),
    desc_stacked: box({ maxHeight: vh(15) }),
    desc_untitled: box({ marginTop: em(0.5) }),
    desc_content: box({ paddingVertical: em(1.2), paddingHorizontal: em(1.5) }),
    gradient: { height: em(2), top: -0.4 * em(2), color: colors.menu },
    actions_inline: box({ ...row, ...topLine(palette.light) }),
    action: box({ ...centered, minHeight: em(4), paddingVertical: em(0.5), paddingHorizontal: em(1) }),
    action_inline: { flex: 1, maxHeight: em(5) },
    action_divider: box({ borderLeftWidth: 1, borderLeftColor: palette.light }),
    action_stacked: box(topLine(palette.light)),
    action_text_props: { p3: true, upper: true, bold: true },
    cancel_text_props: { p3: true, upper: true, bold: true },
  },
};

/**
 * Lists only what differs from `base`. The full card gives up the height of the bar above it, and
 * `close_icon` is hidden, which `ModalHeader` reads to leave the icon out.
 */
const sheetOverrides = {
  modal: {
    wrapper_full: tall(FULL_HEIGHT - BAR_SPACING - HANDLE_HEIGHT - em(1)),
    header_title: text({ textTransform: 'none' }),
    close_icon: box({ display: 'none' }),
    // The point of overlap keeps the backdrop from showing between the bar and the card.
    topbar: box({
      paddingTop: BAR_SPACING,
      paddingBottom: 1,
      marginBottom: -1,
      alignItems: 'center',
      backgroundColor: colors.menu,
    }),
    topbar_handle: box({
      height: HANDLE_HEIGHT,
      width: em(3.5),
      borderRadius: HANDLE_HEIGHT,
      backgroundColor: palette.light,
    }),
  },
  alert: {
    wrapper: box({ width: '100%', borderRadius: 0, paddingBottom: css.bottom_bar_height }),
    title: text({
      ...textSize('giant'),
      fontWeight: '400',
      letterSpacing: 2,
      color: palette.dark,
      paddingBottom: em(1.5),
    }),
    desc: box({ maxHeight: CARD_HEIGHT, ...topLine(palette.light) }),
    desc_stacked: box({ maxHeight: CARD_HEIGHT }),
    desc_untitled: box({ borderTopWidth: 0 }),
    desc_content: box({ paddingVertical: em(2.4) }),
    gradient: { height: em(4), top: 0 },
    action: box({ minHeight: em(4.5) }),
    action_text_props: { bold: undefined, book: true, color: palette.black },
    cancel_text_props: { bold: false, dark: true },
  },
};

/**
 * Taken from `base` alone, and the merged set is cast to it. A key that exists only in the
 * overrides would be unknown to the callers, so new keys belong in `base` too.
 */
export type ModalStyleGroups = typeof base;
export type AlertStyles = ModalStyleGroups['alert'];

/**
 * Remembered per name, so the merge runs once and callers get the same objects each time. A name
 * other than the sheet's gets `base` itself.
 */
const groupsOf = memoize((layout: string) =>
  layout === SHEET_LAYOUT ? (mergeSheets<object, object>(base, sheetOverrides) as ModalStyleGroups) : base,
);

const get = (layout: string = config.app.modal_layout) => groupsOf(layout);

/** `modal` and `alert` are the groups of the default layout. */
export const modalStyles = { get, ...get() };
