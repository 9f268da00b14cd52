import { sumBy } from 'es-toolkit';
import { promoLinesOf } from '@/api/answers/productParts';
import type { SizeVariant } from '@/api/records/product';
import type { FullProduct } from '@/api/records/productPage';
import type { WireLabel } from '@/api/wire/product';
import { type Id, sameId } from '@/utils/data/ids';

export const ADD_TO_CART = 'actions.add_to_cart';

/** The product standing on the size chosen on the page, else on its own. */
export function withCurrentSize(product: FullProduct, sizeId?: Id): FullProduct {
  const listed = (id?: Id) => product.sizes?.find((size) => sameId(size.id, id));
  const size = product.size?.id && (listed(sizeId) ?? listed(product.size.id));
  return size ? { ...product, size } : product;
}

export const isSoldout = ({ sizes }: Pick<FullProduct, 'sizes'>) =>
  sizes !== undefined && sumBy(sizes, ({ stock }) => stock ?? 0) === 0;

export function sizeStatus({ stock = 0 }: SizeVariant) {
  if (stock === 1) return 'product.label.last_item';
  return stock > 0 ? 'product.labels.available' : 'product.labels.not_available';
}

export const otherColors = ({ color, colors = [] }: Pick<FullProduct, 'color' | 'colors'>) =>
  color?.id ? colors.filter(({ id, thumbnail }) => thumbnail && !sameId(id, color.id)) : [];

type Offered = Partial<
  Pick<
    FullProduct,
    'isLV' | 'is_psr' | 'sizes' | 'only_store_availability' | 'adidas_soldout' | 'button_title'
  >
>;

export type Offer =
  | { kind: 'appointment' | 'nothing' | 'store_only' }
  | { kind: 'cart'; title: string; disabled: boolean; quickPay: boolean };

/** What the button bar offers. */
export function offerOf(product: Offered): Offer {
  const { is_psr, only_store_availability, adidas_soldout, button_title } = product;
  const soldOut = isSoldout(product);
  if (product.isLV) return { kind: 'appointment' };
  if (is_psr && soldOut) return { kind: 'nothing' };
  if (only_store_availability && !adidas_soldout) return { kind: 'store_only' };

  const reason = typeof adidas_soldout === 'string' && adidas_soldout;
  const title = soldOut ? 'product.notify_when_available.label' : button_title || reason || ADD_TO_CART;
  const disabled = Boolean(adidas_soldout);
  return { kind: 'cart', title, disabled, quickPay: title === ADD_TO_CART && !is_psr && !disabled };
}

export type PromoLabel = Exclude<WireLabel, string> & { code?: string };

export function promoLabels(product: Pick<FullProduct, 'promo_code' | 'promo_description'>): PromoLabel[] {
  const { promo_code, promo_description: given } = product;
  if (promo_code?.text && promo_code.code) return [{ text: promo_code.text, code: promo_code.code }];
  return promoLinesOf(given);
}
