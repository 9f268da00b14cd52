import type { BundledPicture } from '@/api/wire/page';
import { getFullUrl } from '@/config/fullUrl';
import { settings } from '@/config/settings';
import type { ImageSource } from '@/ui/image/imageSource';

export type Picture = string | BundledPicture;

/** An address may be a path on the shop's host. */
export const pictureSource = (picture?: Picture): ImageSource =>
  typeof picture === 'string' ? { uri: picture && getFullUrl(picture) } : (picture ?? {});

/** What stands behind a video that has no picture of its own. */
export const defaultPoster = () => `${settings.imageBaseUrl}/uploads/story-poster.jpg`;
