import type { HomeBlock, PageRecord, SiteRecord } from '@/api/records/page';
import type { Flag, Id } from '@/api/wire/common';
import type {
  PageElement,
  StorySlide,
  WireFaqSection,
  WireOldLandingPage,
  WirePage,
  WireSite,
} from '@/api/wire/page';
import type { Endpoint, NoParams } from './endpoint';

type Homepage = Endpoint<
  { category?: Id | null; new: 1; test_preview?: Flag; cache_breaker?: number },
  { homepage: PageRecord; raw: unknown },
  { homepage: WirePage }
>;

type LandingPage = Endpoint<
  { slug: string },
  { landing_page: PageRecord; raw: unknown },
  { landing_page: WirePage }
>;

export type PageEndpoints = {
  'homepageV2:get': Homepage;
  'homepageV3:get': Homepage;
  'extraBanner:get': Endpoint<NoParams, { homepage: HomeBlock[]; raw: unknown }, Record<number, unknown>>;
  'landingPageV2:get': LandingPage;
  'landingPageV3:get': LandingPage;
  'landingPage:get': Endpoint<{ slug: string }, WireOldLandingPage, { landing_page: WireOldLandingPage }>;
  'homepageStory:get': Endpoint<
    Record<string, unknown>,
    { stories: StorySlide[]; timeout: number },
    PageElement
  >;
  'faq:get': Endpoint<NoParams, { faq: WireFaqSection[] }>;
  'site:get': Endpoint<{ slug: string; tm?: number }, WireSite & { site: SiteRecord }, WireSite>;
};
