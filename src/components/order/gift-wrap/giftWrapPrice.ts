import type { GiftInfo } from '@/store/cart/state';
import { compareMoney } from '@/utils/numbers/money';

/** What gift wrap costs this shopper on an order of the given sum. */
export function giftWrapPrice({ price, price_for_user, threshold, free_cost }: GiftInfo, sum: number) {
  const isFree = Number(threshold) > 0 && compareMoney(sum, threshold) >= 0;
  return Number(price_for_user ?? (isFree ? free_cost : price) ?? 0);
}
