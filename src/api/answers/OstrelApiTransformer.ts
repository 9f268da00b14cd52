/*
 * Gathers the answer transforms into one object for callers that already hold raw data. Each entry
 * hands the work to a sibling module and returns only the transformed value.
 */
import type { ApiProduct, ProductListItem } from '@/api/records/product';
import type { FakeProduct } from '@/api/records/productPage';
import { userAddress } from './account';
import { fakeProduct } from './fakeProduct';
import { productListItem } from './listItem';
import { oldResponse } from './oldResponse';
import { getPaymentMethod } from './orders';
import { replaceUrls } from './replaceUrls';
import { transformAnswer } from './transformAnswer';

type MockKind = 'show' | 'cart' | 'list-fake' | 'cart-fake' | 'show-fake';

/** A source that cannot be read gives nothing, or throws with `rethrow`. */
function product(source: ApiProduct, kind: 'home' | 'list', rethrow?: boolean): ProductListItem | undefined;
function product(source: unknown, kind: MockKind, rethrow?: boolean): FakeProduct | undefined;
/**
 * Only `home` and `list` take the path for API products; any other kind, such as `cart-fake`, is
 * read as mock data. Both readers throw on incomplete sources, and the catch turns that into
 * undefined.
 */
function product(source: unknown, kind: string, rethrow = false) {
  try {
    return kind === 'home' || kind === 'list' ? productListItem(source as ApiProduct) : fakeProduct(source);
  } catch (failure) {
    if (rethrow) throw failure;
    return undefined;
  }
}

/** The answer transformer, for data that does not come through the API client. */
export const OstrelApiTransformer = {
  product,
  userAddress,
  getPaymentMethod,
  replaceUrls,
  // Drops the `ok` flag that comes with the answer, so a caller has to judge the result by its
  // content.
  v2PendulraResponse: (key: string, answer: unknown) => transformAnswer(key, answer).answer,
  oldResponse: (path: string, answer: unknown) => oldResponse(path, answer).answer,
};
