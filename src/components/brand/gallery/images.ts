import { imageAssets } from '@/styles/imageAssets';

/** A bundled picture or an address. */
export type GallerySource = number | { uri: string };
/** Of a list, the first picture counts. */
export type GalleryImage = GallerySource | GallerySource[];

export const NO_PHOTO = imageAssets.nophoto.src;

export const sourceOf = (image: GalleryImage | undefined) =>
  (Array.isArray(image) ? image[0] : image) ?? NO_PHOTO;

/** The image that a page of an endless row shows; pages may be negative. */
export const imageAtPage = (page: number, count: number) => (count ? ((page % count) + count) % count : 0);
