/*
 * Style records for a labelled divider, a pressable row with an arrow, accordions and touch
 * feedback. They are plain constants whose sizes are worked out once, when the module loads, from
 * the em and font scales. Spread order matters: a key written after a fragment replaces the
 * fragment's own.
 */
import { textSize, vfs } from '@/styles/fonts';
import { bottomLine, centered, centeredRow, noPaddingV, row, spreadRow } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em, vem } from '@/styles/units';

/**
 * The divider's `line` has a height of 0, so its visible stroke is the border from `bottomLine`.
 * Its `txt` is positioned absolutely and so takes no height in the row.
 */
export const rows = {
  divider: {
    wrapper: { ...row, ...centered, marginVertical: em(0.75) },
    line: { ...bottomLine(palette.light), width: '100%', height: 0 },
    txt: { position: 'absolute', top: 0, paddingHorizontal: vem(0.9), ...textSize('smaller') },
    sets: { bg2: { bg: palette.ultra_light } },
  },
  clickable: {
    wrapper: { ...spreadRow, paddingVertical: em(1), flexGrow: 1, flexShrink: 1 },
    no_pad: noPaddingV,
    left_wrapper: { flexDirection: 'column', maxWidth: '90%', flexShrink: 1 },
    left: centeredRow,
    label: { textAlign: 'left', flexShrink: 1 },
    right_wrapper: { flexDirection: 'column', alignItems: 'flex-end' },
    arrow: { size: vfs.large },
    icon_wrapper: { marginRight: em(0.7) },
    icon: { size: vfs.giant },
  },
  generic_accordion: {
    paddingLeft: em(1),
    bordered: bottomLine(palette.ultra_light),
    // The right padding is the chevron's room.
    content: { paddingVertical: em(1), paddingRight: 2 * vfs.large, alignItems: 'flex-start' },
    content_txt: { color: palette.dark_grey, ...noPaddingV },
    touchable: {},
  },
  accordion: { container: { borderWidth: 0 } },
  touchable_nice: { activeOpacity: 0.3 },
  interactive_item: { ios: { wrapper: { overflow: 'visible' } } },
} as const;
