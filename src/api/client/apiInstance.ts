/*
 * Builds the client that the app shares. The configuration decides whether callers get the real
 * client, the fake one, or the real one with the fake attached.
 */
import { FakeApiClient } from '@/api/fake/FakeApiClient';
import { config } from '@/config/config';
import { ShopApiClient } from './ShopApiClient';

export function createApiClient(): ShopApiClient {
  const { use_fake_api, fake_methods } = config.api;
  const real = new ShopApiClient();
  if (!use_fake_api && fake_methods.length === 0) return real;

  const fake = new FakeApiClient(real);
  // `use_fake_api` still decides which of the two is returned.
  if (fake_methods.length > 0) real.fakeApiInstance = fake;
  return use_fake_api ? fake : real;
}

/** The app's one client. The shell starts it with `init`. */
export const apiInstance = createApiClient();
