/*
 * Styles lists and their rows: plain items, items with buttons beside them, the alphabet strip,
 * accordions and loading placeholders. The list draws the top line and each item its own bottom
 * line, so neighbours share a single line.
 */
import { centeredRow, frame, noFlex, topLine } from '@/styles/fragments';
import { colors } from '@/styles/palette';
import { em, vw } from '@/styles/units';

/**
 * Kept apart from `lists` so that `list_item_bordered` can copy its border. The copy is made at
 * load, so an app sheet that changes the item's bottom border must change the top one too.
 */
const list_item = {
  backgroundColor: colors.light,
  padding: em(1),
  borderBottomWidth: 1,
  borderBottomColor: colors.mid,
};

/**
 * In `placeholder.item`, `inline` needs `noFlex` to undo the `flex: 1` of `common`, or its fixed
 * height would not hold. `empty` is invisible but still takes its space. `activated` has its shift
 * in a transform array, which `mergeSheets` merges by index rather than replacing it whole.
 */
export const lists = {
  list: topLine(colors.mid),
  list_item,
  list_item_bordered: {
    borderTopColor: list_item.borderBottomColor,
    borderTopWidth: list_item.borderBottomWidth,
  },
  interactive_item: {
    item: { backgroundColor: colors.menu },
    ios: {
      wrapper: { overflow: 'hidden' },
      btn: {
        underlay: { backgroundColor: colors.light },
        common: { flex: 1, width: '100%', justifyContent: 'center' },
        common_left: { alignItems: 'flex-end' },
        common_right: { alignItems: 'flex-start' },
        activated: { transform: [{ translateX: '50%' }] },
        delete: { backgroundColor: colors.error },
        primary: { backgroundColor: colors.primary },
        secondary: { backgroundColor: colors.secondary },
        default: { backgroundColor: colors.mid },
        text: { color: colors.menu, textAlign: 'center' },
      },
    },
    android: { item: centeredRow },
  },
  az_navigation: {
    wrapper: { position: 'absolute', top: 0, bottom: 0, right: 0, justifyContent: 'center' },
    inner: { alignItems: 'center', backgroundColor: colors.menu },
    item: { color: colors.dark, textAlign: 'center', minWidth: em(2) },
    colors: { main: colors.primary, on_main: colors.on_primary },
  },
  accordion: {
    container: frame(colors.light),
    main_wrapper: { backgroundColor: colors.menu },
    sub_wrapper: { backgroundColor: colors.menu, paddingLeft: em(1) },
  },
  placeholder: {
    outer: { padding: em(0.5) },
    wrapper: { ...frame(colors.light), borderStyle: 'solid' },
    inner: { padding: em(0.5), flex: 1 },
    item: {
      common: { margin: em(0.5), flex: 1, borderRadius: em(0.25) },
      inline: { height: em(1), ...noFlex },
      round: { borderRadius: vw(100, true) },
      edgy: { borderRadius: 0 },
      empty: { backgroundColor: 'transparent', opacity: 0 },
    },
  },
} as const;
