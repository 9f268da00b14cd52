/*
 * Builds picture addresses from the configured servers.
 */
import { settings } from '@/config/settings';

export const editorialPhoto = (slug: string, base = settings.imageBaseUrl) =>
  `${base}/media/editorial/${slug}.svg`;

/**
 * The hex loses its sign and turns to lower case, and view 4 gives the picture of view 0 again.
 */
export const productPhoto = (kind: string, hex: string, seed: number, view: number) =>
  `${settings.imageBaseUrl}/media/products/lg/${kind}-${hex.slice(1).toLowerCase()}-${seed}-${view % 4}.svg`;

export const samplePhoto = (v: number) => `${settings.placeholderImageUrl}/600x900/sample?v=${v}`;
