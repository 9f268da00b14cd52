import type { ViewStyle } from 'react-native';
import { os } from '@/platform/os/os';
import { alphaColor, rgb2hex } from '@/utils/color/colors';
import { palette } from './palette';
import { em } from './units';

type ShadowOptions = { color?: string; opacity?: number; blur?: number; offsetX?: number; offsetY?: number };
type Shadow = Pick<
  ViewStyle,
  'elevation' | 'shadowColor' | 'shadowOffset' | 'shadowRadius' | 'shadowOpacity' | 'boxShadow'
>;

/** Black at the given opacity in percent. */
export const shadow = (percent: number) => alphaColor(palette.black, percent / 100);

function cssShadow({ color, opacity, blur, offsetX, offsetY }: Required<ShadowOptions>) {
  return `${offsetX}px ${offsetY}px ${blur}px ${alphaColor(color, opacity)}`;
}

function platformShadow(options: Required<ShadowOptions>): Shadow {
  const { color, opacity, blur, offsetX, offsetY } = options;
  if (os.isBrowser) return { boxShadow: cssShadow(options) };
  if (os.isAndroid) {
    return {
      elevation: 1.25 * blur,
      shadowColor: rgb2hex(alphaColor(color, Math.min(5 * opacity, 1)), true),
    };
  }
  return {
    shadowColor: alphaColor(color, opacity),
    shadowOffset: { width: offsetX, height: offsetY },
    shadowRadius: blur,
    shadowOpacity: 1,
  };
}

/** Turns one description of a shadow into the running platform's style keys. Other keys are carried over. */
export function constructShadow<Options extends ShadowOptions & ViewStyle = ShadowOptions>(
  options?: Options,
) {
  const all = options ?? ({} as Options);
  const { color = palette.black, opacity = 1, blur = 0, offsetX = 0, offsetY = em(0.25), ...style } = all;
  return { ...style, ...platformShadow({ color, opacity, blur, offsetX, offsetY }) };
}

export const cardShadow = {
  borderColor: palette.ultra_light,
  borderWidth: 1,
  ...constructShadow({ opacity: 0.05, blur: em(0.8) }),
};

export const headerLineShadow = {
  borderBottomColor: palette.ultra_light,
  ...constructShadow({ opacity: 0.03, blur: em(0.8) }),
};

export const navHeaderShadow = {
  borderBottomColor: palette.ultra_light,
  // An elevation is far fainter than a drawn shadow of the same strength.
  ...constructShadow({ opacity: os.isAndroid && !os.isBrowser ? 1 : 0.1, blur: em(0.8) }),
};

const raised = { color: palette.black, opacity: 0.16, blur: em(1.2), offsetX: 0, offsetY: em(0.25) };

/** For text on pictures. In a browser a box shadow would outline the text's box instead of its letters. */
export const raisedShadow: Shadow & { textShadow?: string } = os.isBrowser
  ? { textShadow: cssShadow(raised) }
  : constructShadow(raised);

export const smallShadow = constructShadow({ opacity: 0.1, offsetY: 1, blur: 1 });
export const faintShadow = constructShadow({ opacity: 0.03, blur: em(0.5) });
export const noShadow = constructShadow({ opacity: 0, offsetY: 0 });

const card = { color: palette.black, opacity: 0.23, blur: 2.62, offsetX: 0, offsetY: 3 };

/** The product card of a story, whose shadow is the same on both systems. */
export const storyCardShadow: Shadow = os.isBrowser
  ? { boxShadow: cssShadow(card) }
  : {
      shadowColor: card.color,
      shadowOffset: { width: card.offsetX, height: card.offsetY },
      shadowOpacity: card.opacity,
      shadowRadius: card.blur,
      elevation: 4,
    };
