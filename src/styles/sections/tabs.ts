/*
 * Sizes and colours for a bottom tab bar and for tabs inside a view. The switch skins read
 * `tabBar` from here, including the border colour that `bottomLine` puts on `item`, so renaming or
 * dropping its keys breaks them.
 */
import { bottomLine, row, topLine } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em, lh, vem } from '@/styles/units';
import { alphaColor } from '@/utils/color/colors';

export const tabs = {
  tab_bar_wrapper: { height: em(4.3), ...topLine(palette.light) },
  tab_bar_label: {
    textTransform: 'capitalize',
    fontSize: Math.round(vem(0.9)),
    lineHeight: Math.round(lh(vem(0.85))),
  },
  tint_color: { active: palette.black, inactive: alphaColor(palette.black, 0.5), indicator: palette.black },
  tabView: {
    content_container: { flex: 1, ...row },
    tabBar: {
      container: { ...row, width: '100%', backgroundColor: palette.white },
      item: { flex: 1, paddingVertical: em(1), ...bottomLine(palette.light) },
      itemActive: {},
      indicator: { position: 'absolute', bottom: 0, height: 1, backgroundColor: palette.black },
    },
  },
} as const;
