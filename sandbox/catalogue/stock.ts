/*
 * Keeps track of stock per device on top of the catalogue's initial figures, and decides which
 * products a country is offered. Reads fall back to the initial stock until a change is stored.
 */
import type { Call } from '@sandbox/core/call';
import { type Device, deviceState } from '@sandbox/core/device';
import { notFound } from '@sandbox/core/errors';
import type { Id } from '@/utils/data/ids';
import { findVariant } from './catalogue';
import type { Product, Variant } from './product';

/**
 * Keyed by the variant object itself, so an equal copy of a variant would not find its changed
 * stock.
 */
const changedStock = deviceState(() => new Map<Variant, number>());

/**
 * A stored 0 counts as a value here, so a size that has sold out does not return to its initial
 * stock.
 */
export const stockOf = (device: Device, variant: Variant) =>
  changedStock(device).get(variant) ?? variant.initialStock;

export function setStock(device: Device, variant: Variant, stock: number) {
  changedStock(device).set(variant, stock);
}

export const requireVariant = (id: Id) => findVariant(id) ?? notFound(`No product has the variant "${id}"`);

export const variantsInStock = (device: Device, product: Product) =>
  product.variants.filter((variant) => stockOf(device, variant) > 0);

export const isOffered = ({ country }: Call, { isPreOwned }: Product) => country.isHome || !isPreOwned;

/** A shared address opens a product even where it is not sold. */
export function checkOffer(call: Call, { product }: Variant) {
  if (!isOffered(call, product)) {
    call.refuse(
      'Pre-owned pieces are sold in Poland only.',
      'Produkty pre-owned sprzedajemy tylko w Polsce.',
    );
  }
}

/** The size that stands for a product: its first in stock, else its first. */
export function leadVariant(device: Device, product: Product): Variant {
  return variantsInStock(device, product)[0] ?? product.variants[0] ?? notFound('The product has no sizes');
}
