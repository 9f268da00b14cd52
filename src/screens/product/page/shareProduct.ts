import type { FullProduct } from '@/api/records/productPage';
import { config } from '@/config/config';
import { _ } from '@/i18n/translate';
import { analytics } from '@/platform/analytics/analytics';
import { os } from '@/platform/os/os';
import { share } from '@/platform/share/share';
import { Logger } from '@/utils/log/logger';
import { encodePathSegment, urlWithParams } from '@/utils/web/url';

type Linked = Pick<FullProduct, 'product_id' | 'slug' | 'isLV' | 'is_psr'>;

export function shareLink({ product_id, slug, isLV, is_psr }: Linked, countryId: string | null) {
  const kind = (isLV && 'lv') || (is_psr && 'sh') || 'p';
  const path = [countryId?.toLowerCase(), kind, slug || `item-${product_id}`].flatMap((part) =>
    part ? encodePathSegment(part) : [],
  );
  return urlWithParams([config.app.base_url, ...path].join('/'), {
    utm_source: `ostrel-app-${os.name}`,
    utm_medium: 'app-product-share',
  });
}

export async function shareProduct(product: FullProduct, countryId: string | null) {
  try {
    const title = _('product.share.message', [product.designer?.name, product.title]);
    const { shared, activityType = '' } = await share(
      { title, message: shareLink(product, countryId) },
      { dialogTitle: title, subject: title },
    );
    if (!shared) return;
    analytics.logEvent('share', {
      method: activityType,
      content_type: 'url',
      item_id: `product-${product.product_id}`,
    });
  } catch (failure) {
    Logger.warn('Sharing failed', failure);
  }
}
