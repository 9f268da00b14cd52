import { createPort } from '@/utils/ports/createPort';
import type { FakeApi } from './fake/types';

export type ApiHost = {
  /** Marks the start-up checklist's item "api". */
  markReady(status: true | string): void;
  /** Whether the shopper is a tester, who sees the page elements that are still in preview. */
  isStagingEligibleUser(): boolean;
  /** Opens an alert whose text is Markdown. */
  showMarkdownAlert(title: string, markdown: string): void;
};

export const apiHost = createPort<ApiHost>('apiHost');

/** Loads the mock back end, which stays out of the start-up bundle. */
export const fakeApiLoader = createPort<() => Promise<FakeApi>>('fakeApiLoader');

/** Supplied with the mock data, which alone knows the old home banners. */
export const legacyHomepage = createPort<{ geFromOldAPI(banners: unknown[]): object[] }>('legacyHomepage');
