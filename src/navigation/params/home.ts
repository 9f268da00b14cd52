import type { StorySlide } from '@/api/wire/page';
import type { Id } from '@/utils/data/ids';

export type HomeParams = {
  home: { testPreview?: boolean };
  shop: { id?: Id; slug?: string; isNew?: boolean; isSale?: boolean };
  designers: { id?: Id; slug?: string; navId?: Id };
  landing: { slug: string };
  lp_old: { slug: string };
  /** Either the slides with their usual duration in seconds, or the query that loads both. */
  story: { stories?: StorySlide[]; timeout?: number; fetch_params?: Record<string, unknown> };
};
