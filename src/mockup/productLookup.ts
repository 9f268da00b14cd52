import { once } from 'es-toolkit';
import { OstrelApiTransformer } from '@/api/answers/OstrelApiTransformer';
import type { FakeProduct } from '@/api/records/productPage';
import { type Id, sameId } from '@/utils/data/ids';
import { type MockProduct, products } from './data/productTable';

type Kind = 'show' | 'cart' | 'list-fake' | 'cart-fake' | 'show-fake';

/** Empty for an id that gives no record at all. */
export type LookedUp = Partial<FakeProduct>;

const transform = (record: MockProduct | undefined, kind: Kind): LookedUp =>
  (record && OstrelApiTransformer.product(record, kind)) ?? {};

export const getLight = (records: readonly MockProduct[]) =>
  records.flatMap((record) => OstrelApiTransformer.product(record, 'list-fake') ?? []);

/** Every mock product as an app record. Shared, so never to be changed. */
export const lightList = once(() => getLight(products()));

function strictly(field: 'product_id' | 'towar_id', id: Id, kind: Kind) {
  const record = products().find((candidate) => sameId(candidate[field], id));
  if (!record) throw new RangeError(`No mock product has the ${field} ${id}`);
  return transform(record, kind);
}

export const getFakeId = (id: Id) => Number(id) % products().length;
export const getProduct_real = (id: Id, kind: Kind = 'show') => strictly('product_id', id, kind);
export const getProductByTowarId_real = (id: Id, kind: Kind = 'show') => strictly('towar_id', id, kind);

/** An id that the table lacks gives another product, the same one each time, so that real ids find something. */
export function getNotExistsProd(id: Id, kind: Kind = 'show', byVariant = false) {
  try {
    return byVariant ? getProductByTowarId_real(id, kind) : getProduct_real(id, kind);
  } catch {
    return transform(products()[getFakeId(id)], kind);
  }
}

export const getProduct = (id: Id, kind?: Kind) => getNotExistsProd(id, kind);
export const getProductByTowarId = (id: Id, kind?: Kind) => getNotExistsProd(id, kind, true);
