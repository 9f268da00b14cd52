/*
 * Styles a strip of pictures, the picker that adds editing controls to it, and the placeholder for
 * a picture that is invalid. The picker is merged from the viewer's sheet, so changes to the
 * viewer carry over.
 */
import { centered, centeredRow, fill, frame, square } from '@/styles/fragments';
import { mergeSheets } from '@/styles/mergeSheets';
import { palette } from '@/styles/palette';
import { em, icos, vw } from '@/styles/units';
import { alphaColor } from '@/utils/color/colors';

/**
 * Divides the width left after em(5): a window of 400 with em(5) at 50 gives a picture height of
 * 350 / 2.5 = 140.
 */
const IMAGES_ACROSS = 2.5;

const image_viewer = {
  wrapper: { ...centeredRow, backgroundColor: palette.ultra_light, padding: em(0.5) },
  img: {
    wrapper: { padding: em(0.5) },
    image: { resizeMode: 'cover', height: Math.round((vw() - em(5)) / IMAGES_ACROSS) },
  },
} as const;

/**
 * A plain spread of the second sheet would replace `img` whole and lose the viewer's `wrapper` and
 * `image`, hence the merge.
 */
export const images = {
  image_viewer,
  image_picker: mergeSheets(image_viewer, {
    img: {
      delete_btn: {
        position: 'absolute',
        top: em(1),
        right: em(1),
        ...square(icos.big),
        backgroundColor: palette.white,
        borderWidth: 0,
        borderRadius: em(1),
        ...centered,
      },
    },
    button: { borderWidth: 0 },
    button_wrapper: { padding: em(0.5) },
  }),
  data_image: {
    invalid: {
      wrapper: {
        ...frame(alphaColor(palette.error, 0.4)),
        backgroundColor: alphaColor(palette.error, 0.25),
        ...centered,
      },
      bg_icon: fill,
    },
  },
} as const;
