import { shopperState } from '@sandbox/core/accounts';
import type { Call } from '@sandbox/core/call';
import type { Device } from '@sandbox/core/device';
import type { Variant } from './product';

/** A cart or a list of favourites: counts by variant, in the order added, and the time of the last change. */
export class ProductList {
  tm = Date.now();
  private counts = new Map<Variant, number>();

  get lines() {
    return [...this.counts].map(([variant, count]) => ({ variant, count }));
  }

  countOf(variant: Variant) {
    return this.counts.get(variant) ?? 0;
  }

  set(variant: Variant, count = 1) {
    this.change([...this.counts, [variant, count]]);
  }

  /** The new line takes the old one's place. */
  replace(old: Variant, variant: Variant, count = 1) {
    const others = [...this.counts].filter(([known]) => known === old || known !== variant);
    this.change(others.map((line) => (line[0] === old ? [variant, count] : line)));
  }

  remove(isRemoved: (variant: Variant) => boolean) {
    this.change([...this.counts].filter(([variant]) => !isRemoved(variant)));
  }

  private change(lines: [Variant, number][]) {
    this.counts = new Map(lines);
    this.tm = Math.max(Date.now(), this.tm + 1);
  }
}

/** Declares a shopper's pair of lists: one for new products and one for pre-owned ones. */
export function productLists() {
  const declare = () =>
    shopperState(
      () => new ProductList(),
      (own, guests) => {
        for (const { variant, count } of guests.lines) own.set(variant, count);
      },
    );
  const [shop, preOwned] = [declare(), declare()];
  const of = (device: Device, isPreOwned = false) => (isPreOwned ? preOwned : shop)(device);

  return {
    of,
    /** The list in which a variant belongs. */
    holding: (device: Device, variant: Variant) => of(device, variant.product.isPreOwned),
    /** The list that a request's `is_psr` flag names. */
    askedFor: ({ device, input }: Call) => of(device, input.flag('is_psr')),
  };
}

/** Removes the variants in `towar_ids`, or everything when the request names none. */
export function removeAsked({ input }: Call, list: ProductList) {
  const ids = input.texts('towar_ids');
  list.remove((variant) => ids.length === 0 || ids.includes(String(variant.id)));
  return list;
}
