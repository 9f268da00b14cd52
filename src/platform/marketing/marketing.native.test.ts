/*
 * Checks what reaches the SDK after an event's properties are cleaned, with the SDK mocked.
 */
import { marketing } from './marketing.native';

/**
 * Jest lifts the mock above the imports, and lets its factory use outer names that begin with
 * `mock`.
 */
const mockTrack = jest.fn();
jest.mock('react-native-exponea-sdk', () => ({
  __esModule: true,
  default: { isConfigured: async () => true, trackEvent: mockTrack },
}));

test("an event holds no null at any depth, for which an iPhone's SDK would drop it", async () => {
  marketing.start({ projectToken: 'project', baseUrl: 'https://marketing.example' });
  await marketing.isConfigured();
  await marketing.trackEvent('view_item', {
    brand: null,
    price: Number.NaN,
    stock: 0,
    list: [null, { id: 1, size: null }],
  });
  expect(mockTrack.mock.calls).toStrictEqual([['view_item', { stock: 0, list: [{ id: 1 }] }]]);
});
