import type { Flag, Id, Numeric } from './common';
import type { WireProduct } from './product';

/** An imported picture, which only the pages built into the app can hold. */
export type BundledPicture = number;

export type PageExtras = {
  bg?: string;
  bgImage?: string | BundledPicture;
  bgResizeMode?: 'cover' | 'contain' | 'stretch' | 'repeat' | 'center';
  /** On the wire, a value below 1 is a share of the screen width. */
  bgSize?: number;
  bgText?: string;
  bgTextColor?: string;
  fullWidth?: Flag;
  noMargin?: Flag;
  sticky?: Flag;
} & {
  [Name in `${'margin' | 'padding'}${'' | 'Top' | 'Bottom' | 'Left' | 'Right' | 'Horizontal' | 'Vertical'}`]?: `${number}x`;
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

export type StoryProduct = {
  designer?: string;
  title?: string;
  /** The price to pay; `oldPrice` is the regular one. */
  price?: Numeric;
  oldPrice?: Numeric;
  currency?: string;
  discount?: Numeric;
  lowest_price?: Numeric | null;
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
  product?: StoryProduct;
  /** Seconds. */
  slideDuration?: number;
  timeout?: number;
  width?: number;
  height?: number;
};

/** An entry of a slider, or of a story, whose first entry is its cover. */
export type WireBanner = StorySlide & { photo?: string; video?: string };

export type SaleBannerText = {
  text: string;
  bold?: Flag;
  upper?: Flag;
  opacity?: number;
  color?: string;
  fontSize?: number;
};

export type SaleBannerButton = { title?: string; link?: string };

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
    photo?: string | [BundledPicture];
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

export type WirePage = { elements: PageElement[]; banners?: Record<string, DepartmentBanner> };

type LandingText = { text?: string; bold?: Flag; upper?: Flag; color?: string; fontSize?: Numeric };

export type LandingLine = LandingText;

export type LandingButton = LandingText & {
  title?: string;
  /** How many buttons share the row that this one opens: 1, 2 or 3. */
  size?: Numeric;
  bg?: string;
  opacity?: number;
  border?: string;
  /** A deep link. */
  onPress?: string;
};

/** A landing page of the first format. */
export type WireOldLandingPage = {
  img: string;
  text: { lines?: LandingLine[]; bg?: string; color?: string; fontSize?: Numeric };
  buttons: LandingButton[];
  buttonsHaveBg: Flag;
};

/** The banner that leads to a department's home page. `position` names edges: "bottom-left". */
export type DepartmentBanner = string | { img?: string; position?: string; color?: string; opacity?: number };

export type WireFaqSection = {
  id: Id;
  title: string;
  icon: string;
  icon_data_image?: string;
  questions: { id: Id; question: string; answer: string }[];
};

export type WireSite = { title: string; body: string };
