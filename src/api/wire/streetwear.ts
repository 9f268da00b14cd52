import { textOf } from '@/utils/data/conversions';
import type { Id } from '@/utils/data/ids';
import { swatchFields } from './product';
import {
  choice,
  date,
  either,
  flag,
  id,
  listOf,
  number,
  type Read,
  type Shape,
  shape,
  text,
  texts,
} from './readers';

/** `action` is a deep link. */
const tileFields = { image: text, buttonTitle: text, action: text, bgColor: text };

export const banner = shape({
  ...tileFields,
  id,
  name: text,
  /** The release, and the end of its countdown, as "YYYY-MM-DD HH:mm:ss" in local time. */
  date,
  timer: date,
  /** Takes precedence over `timer`. */
  timerFormatted: date,
  timeCaption: text,
});
export type SWCBannerData = Read<typeof banner>;

/** A thin tile is as low as a page's header picture. */
export const designerTile = shape({ ...tileFields, thin: flag });
export type SWCDesignerTile = Read<typeof designerTile>;

export type SWCIndex = { slider: SWCBannerData[]; designers: SWCDesignerTile[] };

const product = shape({
  ...tileFields,
  id,
  images: texts,
  name: text,
  slug: text,
  soldout: flag,
  /** In a release: "subscribe" leads to the lottery with this `id`, and "buy" to `productUrl`. */
  actionType: text,
  productUrl: text,
});
export type SWCProductData = Read<typeof product>;

export const groupFields = { name: text, image: text, products: listOf(product) };
export type SWCGroup = Shape<typeof groupFields>;

export const releaseFields = { ...groupFields, regulationsHtml: text, video: text };
export type SWCMultiData = Shape<typeof releaseFields>;

export const productPageFields = { name: text, images: texts, desc: text, slug: text };
export type SWCProductPage = Shape<typeof productPageFields>;

export const lotteryFields = {
  /** Of the questionnaire. */
  id,
  name: text,
  images: texts,
  regulationsHtml: text,
  video: text,
  buttonTitle: text,
  disabled: flag,
  sizes: listOf(either(id, shape({ ...choice, stock: number }))),
  colors: listOf(shape({ ...choice, ...swatchFields })),
  lotteryLabel: text,
  /** The labels of the online and the in-store lottery. One without a label is not held. */
  isOnline: textOf,
  isOffline: textOf,
  notAuthWarningHtml: text,
};
export type SWCLotteryData = Shape<typeof lotteryFields>;

export type SWCLotteryEntry = {
  shoe_size: Id | undefined;
  is_online?: true;
  is_offline?: true;
  /** In the server's spelling. */
  questionaire_id: Id | undefined;
};
