import { legacyHomepage } from '@/api/ports';
import type { OldApiBanner } from './data/oldBanners';
import { fakeApi } from './fakeApi/fakeApi';
import { seedFakeServer } from './fakeApi/lists';
import { LegacyHomepageMock } from './LegacyHomepageMock';

/** The one way into the mock data, which the shell loads only when a call is faked. */
export function connectMockData() {
  legacyHomepage.provide({
    geFromOldAPI: (banners) => LegacyHomepageMock().geFromOldAPI(banners as OldApiBanner[]),
  });
  return { fakeApi, seedFakeServer };
}
