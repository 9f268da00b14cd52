import type { Flag, Id, IdName } from './common';

export type SWCBannerData = {
  id?: Id;
  name: string;
  /** The release, and the end of its countdown, as "YYYY-MM-DD HH:mm:ss" in local time. */
  date?: string;
  timer?: string;
  /** Takes precedence over `timer`. */
  timerFormatted?: string;
  timeCaption?: string;
  image: string;
  bgColor?: string;
  buttonTitle?: string;
  /** A deep link. */
  action: string;
};

export type SWCDesignerTile = {
  image?: string;
  buttonTitle?: string;
  action?: string;
  /** As low as a page's header picture. */
  thin?: Flag;
  bgColor?: string;
};

export type SWCIndex = { slider: SWCBannerData[]; designers: SWCDesignerTile[] };

export type SWCProductData = {
  id?: Id;
  image?: string;
  images?: string[];
  name?: string;
  slug?: string;
  soldout?: Flag;
  action?: string;
  /** In a release: "subscribe" leads to the lottery with this `id`, and "buy" to `productUrl`. */
  actionType?: string;
  productUrl?: string;
  buttonTitle?: string;
  bgColor?: string;
};

export type SWCGroup = { name: string; image?: string; products?: SWCProductData[] };

/** A release. */
export type SWCMultiData = SWCGroup & { regulationsHtml?: string; video?: string };

export type SWCProductPage = { name: string; images?: string[]; desc?: string; slug?: string };

export type SWCLotteryData = {
  /** Of the questionnaire. */
  id: Id;
  name: string;
  images?: string[];
  regulationsHtml?: string;
  video?: string;
  buttonTitle?: string;
  disabled?: Flag;
  sizes?: (Id | IdName)[];
  colors?: IdName[];
  lotteryLabel?: string;
  /** The labels of the online and the in-store lottery. One without a label is not held. */
  isOnline?: string;
  isOffline?: string;
  notAuthWarningHtml?: string;
};

export type SWCLotteryEntry = {
  shoe_size: Id | undefined;
  is_online?: true;
  is_offline?: true;
  /** In the server's spelling. */
  questionaire_id: Id;
};
