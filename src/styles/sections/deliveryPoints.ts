/*
 * Styles for the delivery points view: round cluster marks, floating icon cards and a search bar
 * with suggestions. The icons and the bar share one card style, so they change together.
 */
import { bottomLine, centered, centeredRow, frame, noPaddingV, square } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { cardShadow } from '@/styles/shadows';
import { margins, paddings } from '@/styles/spacing';
import { em, getFullWidthWithPad } from '@/styles/units';

const BAR_PADDING = em(0.5);

const floatingCard = {
  backgroundColor: palette.white,
  ...cardShadow,
  ...frame(palette.light),
  padding: BAR_PADDING,
};
/**
 * Clears the field's border, margins and paddings, so that the space around it comes from the card
 * alone.
 */
const bareField = { borderWidth: 0, ...margins(0), ...paddings(0), height: '100%' } as const;

/**
 * A radius of em(2) is over half of the cluster's em(3.5) side, em(1.75), so the square becomes a
 * circle. The input is em(3.75) narrower than the bar: the card's padding takes 2 * em(0.5) =
 * em(1), and the other em(2.75), less the border, is left for the cancel icon.
 */
export const delivery_points = {
  container: { flex: 1, overflow: 'hidden' },
  cluster: {
    ...square(em(3.5)),
    borderRadius: em(2),
    backgroundColor: palette.dark,
    ...centered,
    txt: { color: palette.white, ...noPaddingV },
  },
  icons: {
    wrapper: { position: 'absolute', right: em(1), top: em(1.5) },
    item: { ...floatingCard, marginBottom: em(1.5) },
  },
  searchbar: {
    wrapper: { ...floatingCard, width: getFullWidthWithPad() },
    form: { height: em(2.8), justifyContent: 'space-between' },
    input: { ...bareField, width: getFullWidthWithPad() - em(3.75) },
    input_inner: bareField,
    input_txt: {
      backgroundColor: palette.ultra_light,
      borderWidth: 0,
      ...margins(0),
      paddingHorizontal: em(0.5),
      height: '100%',
      minHeight: 1,
    },
    cancel: { padding: em(0.85), paddingRight: em(0.5), color: palette.dark },
    clear_icon: {
      size: em(0.5),
      color: palette.ultra_light2,
      containerStyle: {
        position: 'absolute',
        top: em(1.15),
        right: em(1),
        backgroundColor: palette.placeholder,
        borderRadius: em(1),
        padding: em(1 / 3),
      },
    },
    suggestions: {
      wrapper: { marginTop: BAR_PADDING },
      item: {
        ...centeredRow,
        minHeight: em(4.4),
        paddingVertical: BAR_PADDING,
        ...bottomLine(palette.ultra_light2),
      },
      item_desc: { paddingLeft: em(1) },
    },
  },
} as const;
