import type { SizeVariant } from '@/api/records/product';
import type { ProductReference } from '@/navigation/params/product';
import { createPort } from '@/utils/port';

export type NoticeChannel = 'mobile_push' | 'email';

export const productMarketingPort = createPort<{
  productView(product: ProductReference): unknown;
  productAvailNotify(
    product: ProductReference & { size: SizeVariant },
    channels: NoticeChannel[],
    email?: string,
  ): unknown;
  areNotificationsEnabled(): Promise<boolean>;
}>('productMarketing');
