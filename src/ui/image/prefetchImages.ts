import { Image } from 'expo-image';

/** Fetches the pictures into the cache, all at once. Tells whether every one arrived, and never rejects. */
export const prefetchImages = (addresses: readonly string[]) =>
  Image.prefetch([...addresses], 'memory-disk').catch(() => false);
