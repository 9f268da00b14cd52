import type { Id } from '@/utils/ids';
import type { OpenParams } from './common';

export type HomeParams = {
  home: { testPreview?: boolean };
  shop: { id?: Id; slug?: string; isNew?: boolean; isSale?: boolean };
  designers: { id?: Id; slug?: string; navId?: Id };
  landing: { slug: string };
  lp_old: { slug: string };
  story: { fetch_params?: Record<string, unknown> } & OpenParams;
};
