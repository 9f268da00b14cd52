/*
 * Styles the landing pages, mainly their bottom buttons, whose widths depend on how many share a
 * row. One helper computes the same set of keys for buttons over an image and for those without a
 * background, so a component can switch between the two sets.
 */
import { bottomLine, centered, spreadRow, topLine } from '@/styles/fragments';
import { colors } from '@/styles/palette';
import { double, em, getFullWidthWithPad } from '@/styles/units';

/** The widths of a row of buttons, and of each when two or three share `shared`. */
function buttonWidths(rowWidth: number, shared: number) {
  // Each of two buttons gives up em(0.5), leaving one gap of em(1); each of three gives up
  // em(0.667), leaving about two. With 300 shared and em(1) at 10, `double` receives 145 or about
  // 93.3.
  return {
    btns: { ...spreadRow, width: rowWidth },
    btn: { width: rowWidth },
    btn2: { width: double(shared / 2 - em(0.5)) },
    btn3: { width: double(shared / 3 - em(0.667)) },
  };
}

const onImageWidth = getFullWidthWithPad(em(1.5));

export const landingPages = {
  lp: {
    top: { wrapper: { height: '37.5%' } },
    second_half: { flex: 1, justifyContent: 'space-between' },
    center: { wrapper: centered },
    bottom: {
      wrapper: { flexDirection: 'column', alignItems: 'center', justifyContent: 'flex-end', top: -1 },
      ...buttonWidths(onImageWidth, onImageWidth),
      not_bg: buttonWidths(getFullWidthWithPad(em(0.75)), getFullWidthWithPad()),
    },
  },
  new_lp: {
    home_item: { marginBottom: 0, marginTop: em(1) },
    home_item_first: { marginTop: 0 },
  },
  lp_tabs: {
    header: {
      wrapper: {
        ...topLine(colors.light),
        ...bottomLine(colors.light),
        backgroundColor: colors.bg,
        paddingVertical: em(0.25),
      },
    },
  },
} as const;
