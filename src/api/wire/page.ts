import { product } from './product';
import {
  anyRecord,
  date,
  either,
  flag,
  id,
  ids,
  listOf,
  number,
  numeric,
  oneOf,
  type Read,
  type Reader,
  recordOf,
  type Shape,
  shape,
  text,
  texts,
  unlessEmpty,
} from './readers';

/** An imported picture, which only the pages built into the app can hold. */
export type BundledPicture = number;

const isSpace = (value: unknown): value is `${number}x` => /^-?[\d.]+x$/.test(text(value) ?? '');
const space = (value: unknown) => (isSpace(value) ? value : undefined);

export const extrasFields = {
  bg: text,
  bgImage: text,
  bgResizeMode: oneOf('cover', 'contain', 'stretch', 'repeat', 'center'),
  /** On the wire, a value below 1 is a share of the screen width. */
  bgSize: number,
  bgText: text,
  bgTextColor: text,
  fullWidth: flag,
  noMargin: flag,
  sticky: flag,
  margin: space,
  marginTop: space,
  marginBottom: space,
  marginLeft: space,
  marginRight: space,
  marginHorizontal: space,
  marginVertical: space,
  padding: space,
  paddingTop: space,
  paddingBottom: space,
  paddingLeft: space,
  paddingRight: space,
  paddingHorizontal: space,
  paddingVertical: space,
};
export type PageExtras = Omit<Shape<typeof extrasFields>, 'bgImage'> & { bgImage?: string | BundledPicture };

const textStyleFields = {
  align: oneOf('left', 'center', 'right', 'justify'),
  color: text,
  fontSize: number,
  titleBold: flag,
  titleColor: text,
  titleSize: number,
  titleUpper: flag,
};
export type PageTextStyle = Shape<typeof textStyleFields>;

const storyProduct = shape({
  designer: text,
  title: text,
  /** The price to pay; `oldPrice` is the regular one. */
  price: number,
  oldPrice: number,
  currency: text,
  discount: number,
  lowest_price: numeric,
  price_include_duties: flag,
});
export type StoryProduct = Read<typeof storyProduct>;

const mediaFields = {
  title: text,
  description: text,
  link: text,
  photo: text,
  video: text,
  width: number,
  height: number,
  /** Seconds. */
  timeout: number,
};

/** An entry of a slider, or of a story, whose first entry is its cover. */
const banner = shape({
  ...mediaFields,
  elementType: oneOf('image-full-screen', 'image-half-screen', 'video', 'product'),
  src: text,
  poster: text,
  ctaTitle: text,
  color: text,
  colorTop: text,
  colorBottom: text,
  slideDuration: number,
  product: storyProduct,
});
export type StorySlide = Read<typeof banner>;

const saleText = shape({ text, bold: flag, upper: flag, opacity: number, color: text, fontSize: number });
export type SaleBannerText = Read<typeof saleText>;

const saleButton = shape({ title: text, link: text });
export type SaleBannerButton = Read<typeof saleButton>;

const saleBanner = shape({
  bannerBackgroundType: text,
  src: text,
  thumbnail: text,
  link: text,
  title: saleText,
  subtitle: saleText,
  textColor: text,
  /** From 0 to 1, or a percentage. */
  textOpacity: number,
  buttonBackgroundColor: text,
  buttonBorderColor: text,
  buttonFontColor: text,
  buttonOpacity: number,
  fullWidth: flag,
});

export const elementFields = {
  ...extrasFields,
  ...textStyleFields,
  ...mediaFields,
  /** An unknown type gives no block. */
  type: oneOf(
    'banner',
    'video_banner',
    'slider_banner',
    'slider_video',
    'slider_mixed',
    'products_slider',
    'products_grid',
    'button',
    'text',
    'story_banner',
    'sale_banner_cta',
    'timer',
    'arrow_separator',
    'list',
    'tabs',
    'sticky-end',
  ),
  /** Shown to staff only. */
  isTestPreview: flag,
  subtitle: text,
  banners: listOf(banner),
  products: listOf(product),
  /** The group ids behind a see-all link. */
  tg_ids: unlessEmpty(either(id, ids)),
  buttonProps: anyRecord,
  banner: saleBanner,
  buttons: listOf(saleButton),
  dateEnd: date,
  bottomColor: text,
  arrowWidth: number,
  arrowHeight: number,
  arrowColor: text,
  items: texts,
  dotColor: text,
  dotSize: number,
  spacing: number,
  scrollable: flag,
};

export type PageTab = { title?: string; content?: PageElement[] };

export type PageElement = Omit<Shape<typeof elementFields>, 'photo' | 'bgImage'> &
  PageExtras & { photo?: string | [BundledPicture]; tabs?: PageTab[] };

const elements: Reader<PageElement[]> = listOf(
  shape({ ...elementFields, tabs: listOf(shape({ title: text, content: (value) => elements(value) })) }),
);

/** The banner that leads to a department's home page. `position` names edges: "bottom-left". */
const departmentBanner = either(text, shape({ img: text, position: text, color: text, opacity: number }));
export type DepartmentBanner = Read<typeof departmentBanner>;

export const page = shape({ elements, banners: recordOf(departmentBanner) });
export type WirePage = Read<typeof page>;
