/*
 * Turns the elements of a content page into typed records. An element is read through one wide
 * table of optional fields plus its type, which must be a key of `BLOCK_BUILDERS`. Tabs hold
 * elements of their own, so the table and the `element` reader refer to each other. A bad optional
 * field is removed while its element stays; a bad type makes the whole element unreadable.
 */
import { BLOCK_BUILDERS } from '@/api/answers/pageBlocks';
import type {
  PageElement,
  PageElementType,
  PageTab,
  SaleBannerButton,
  SaleBannerText,
  StoryProduct,
  WireBanner,
  WireSaleBanner,
} from '@/api/wire/page';
import { ids, numericOrNull, textOrEmpty, texts } from './common';
import { product } from './product';
import {
  anyRecord,
  type Fields,
  flag,
  listOf,
  listOrEmpty,
  needed,
  number,
  numeric,
  oneOf,
  type Reader,
  shape,
  text,
} from './readers';

/** An unknown type gives no block. */
const type: Reader<PageElementType> = (value) =>
  Object.keys(BLOCK_BUILDERS).find((known): known is PageElementType => known === value);

/**
 * Accepts digits and dots with an optional minus, ending in x: "-12.5x" passes, while "12", "12px"
 * and the number 12 don't.
 */
const isSpace = (value: unknown): value is `${number}x` =>
  typeof value === 'string' && /^-?[\d.]+x$/.test(value);
/**
 * The text is kept with its x, not turned into a number. Anything else gives undefined, so
 * `readFields` deletes the field.
 */
const space = (value: unknown) => (isSpace(value) ? value : undefined);

/**
 * Spread into both banners and page elements, so a change here reaches both. Sizes become real
 * numbers: "320" is read as 320, and "auto" is left out.
 */
const mediaFields = {
  title: text,
  description: text,
  link: text,
  color: text,
  photo: text,
  video: text,
  width: number,
  height: number,
  timeout: number,
};

/**
 * Nothing is `needed`, so a banner survives an unknown `elementType` and only loses that field.
 */
const banner = shape<WireBanner>({
  ...mediaFields,
  elementType: oneOf('image-full-screen', 'image-half-screen', 'video', 'product'),
  src: text,
  poster: text,
  ctaTitle: text,
  colorTop: text,
  colorBottom: text,
  slideDuration: number,
  product: shape<StoryProduct>({
    designer: text,
    title: text,
    price: numeric,
    oldPrice: numeric,
    currency: text,
    discount: numeric,
    lowest_price: numericOrNull,
  }),
});

/**
 * Without its text, a title or subtitle is dropped as a whole, but the sale banner around it
 * stays.
 */
const saleText = shape<SaleBannerText>({
  text: needed(text),
  bold: flag,
  upper: flag,
  opacity: number,
  color: text,
  fontSize: number,
});

/**
 * `textOpacity` and `buttonOpacity` keep the form in which they came, so "0.5" stays a text,
 * whereas `opacity` in `saleText` becomes the number 0.5.
 */
const saleBanner = shape<WireSaleBanner>({
  bannerBackgroundType: text,
  src: text,
  thumbnail: text,
  link: text,
  title: saleText,
  subtitle: saleText,
  textColor: text,
  textOpacity: numeric,
  buttonBackgroundColor: text,
  buttonBorderColor: text,
  buttonFontColor: text,
  buttonOpacity: numeric,
  fullWidth: flag,
});

/**
 * Kept apart from `type` so that another reader can set its own rule for it. The arrow function in
 * `tabs` looks `element` up only when a value is read; naming it directly would fail, since it is
 * defined below.
 */
export const elementFields: Fields<Omit<PageElement, 'type'>> = {
  ...mediaFields,
  bg: text,
  bgImage: text,
  bgResizeMode: oneOf('cover', 'contain', 'stretch', 'repeat', 'center'),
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
  align: oneOf('left', 'center', 'right', 'justify'),
  fontSize: number,
  titleBold: flag,
  titleColor: text,
  titleSize: number,
  titleUpper: flag,
  isTestPreview: flag,
  subtitle: text,
  banners: listOf(banner),
  products: listOf(product),
  tg_ids: ids,
  buttonProps: anyRecord,
  banner: saleBanner,
  buttons: listOf(shape<SaleBannerButton>({ title: text, link: text })),
  dateEnd: text,
  bottomColor: text,
  arrowWidth: number,
  arrowHeight: number,
  arrowColor: text,
  items: texts,
  dotColor: text,
  dotSize: number,
  spacing: number,
  tabs: listOf(shape<PageTab>({ title: textOrEmpty, content: listOrEmpty((value) => element(value)) })),
  scrollable: flag,
};

export const element: Reader<PageElement> = shape<PageElement>({ ...elementFields, type: needed(type) });
