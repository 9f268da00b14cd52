import type { Flag, Id, Numeric } from './common';
import type { WireProduct } from './product';

export type PageExtras = {
  bg?: string;
  bgImage?: string;
  bgResizeMode?: 'cover' | 'contain' | 'stretch' | 'repeat' | 'center';
  /** On the wire, a value below 1 is a share of the screen width. */
  bgSize?: number;
  bgText?: string;
  bgTextColor?: string;
  fullWidth?: Flag;
  noMargin?: Flag;
  sticky?: Flag;
} & {
  [Name in `${'margin' | 'padding'}${'' | 'Top' | 'Bottom' | 'Left' | 'Right' | 'Horizontal' | 'Vertical'}`]?: number;
};

export type PageTextStyle = {
  align?: 'left' | 'center' | 'right' | 'justify';
  color?: string;
  fontSize?: number;
  titleBold?: Flag;
  titleColor?: string;
  titleSize?: number;
  titleUpper?: Flag;
};

export type StorySlide = {
  elementType?: 'image-full-screen' | 'image-half-screen' | 'video' | 'product';
  src?: string;
  poster?: string;
  title?: string;
  description?: string;
  link?: string;
  ctaTitle?: string;
  color?: string;
  colorTop?: string;
  colorBottom?: string;
  product?: WireProduct;
  /** Seconds. */
  slideDuration?: number;
  timeout?: number;
  width?: number;
  height?: number;
};

/** An entry of a slider, or of a story, whose first entry is its cover. */
export type WireBanner = StorySlide & { photo?: string; video?: string };

export type SaleBannerText = { text: string; opacity?: number; color?: string; fontSize?: number };

export type SaleBannerButton = { text?: string; title?: string; link?: string };

export type WireSaleBanner = {
  bannerBackgroundType?: string;
  src?: string;
  thumbnail?: string;
  link?: string;
  title?: SaleBannerText;
  subtitle?: SaleBannerText;
  textColor?: string;
  /** From 0 to 1, or a percentage. */
  textOpacity?: Numeric;
  buttonBackgroundColor?: string;
  buttonBorderColor?: string;
  buttonFontColor?: string;
  buttonOpacity?: Numeric;
  fullWidth?: Flag;
};

export type PageTab = { title: string; content: PageElement[] };

export type PageElementType =
  | 'banner'
  | 'video_banner'
  | 'slider_banner'
  | 'slider_video'
  | 'slider_mixed'
  | 'products_slider'
  | 'products_grid'
  | 'button'
  | 'text'
  | 'story_banner'
  | 'sale_banner_cta'
  | 'timer'
  | 'arrow_separator'
  | 'list'
  | 'tabs'
  | 'sticky-end';

export type PageElement = PageExtras &
  PageTextStyle & {
    type: PageElementType;
    /** Shown to staff only. */
    isTestPreview?: Flag;
    title?: string;
    subtitle?: string;
    description?: string;
    link?: string;
    photo?: string;
    video?: string;
    width?: number;
    height?: number;
    banners?: WireBanner[];
    timeout?: number;
    products?: WireProduct[];
    /** The group ids behind a see-all link. */
    tg_ids?: Id[];
    buttonProps?: Record<string, unknown>;
    banner?: WireSaleBanner;
    buttons?: SaleBannerButton[];
    dateEnd?: string;
    bottomColor?: string;
    arrowWidth?: number;
    arrowHeight?: number;
    arrowColor?: string;
    items?: string[];
    dotColor?: string;
    dotSize?: number;
    spacing?: number;
    tabs?: PageTab[];
    scrollable?: Flag;
  };

export type WirePage = { elements: PageElement[]; banners?: unknown };

/** A landing page of the first format. */
export type WireOldLandingPage = { img: unknown; text: unknown; buttons: unknown; buttonsHaveBg: Flag };

export type WireFaqSection = {
  id: Id;
  title: string;
  icon: string;
  icon_data_image?: string;
  questions: { id: Id; question: string; answer: string }[];
};

export type WireSite = { title: string; body: string };
