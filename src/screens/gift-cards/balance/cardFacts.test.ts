/*
 * Checks the texts that cardFacts makes of a card in PLN.
 */
import type { PrepaidCardInfo } from '@/store/wku/state';
import { cardFacts } from './cardFacts';

// 2025-01-01 lies exactly on the limit and must stay hidden, and 'Uses>>3>>ignored' shows that a
// third part is dropped.
test.each<[PrepaidCardInfo, object]>([
  [{}, { funds: '0.00 zł', expiry: undefined, extra: undefined }],
  [{ expiration_date: '2025-01-01' }, { expiry: undefined }],
  [{ expiration_date: 'never' }, { expiry: undefined }],
  [{ expiration_date: '2027-03-04 23:59:59' }, { expiry: '2027-03-04' }],
  [{ extra_info: 'No label' }, { extra: undefined }],
  [{ extra_info: 'Uses>>3>>ignored' }, { extra: { label: 'Uses', value: '3' } }],
])('the card %j shows %j', (card, facts) => {
  expect(cardFacts({ currency: 'PLN', ...card })).toMatchObject(facts);
});
