/*
 * Defines the calls that fetch pages and other content, and how their answers become what the
 * screens get. The versioned home and landing pages go through `transform` and keep the
 * untransformed answer beside the result as `raw`.
 */
import { siteOf } from '@/api/answers/oldResponse';
import { legacyHomeAnswer, storyAnswer, transform } from '@/api/answers/page';
import type { Flag } from '@/api/wire/common';
import { faqSection, oldLandingPage, siteFields } from '@/api/wire/info';
import { elementFields, page } from '@/api/wire/page';
import { answerList, needed, shape, text } from '@/api/wire/readers';
import type { Id } from '@/utils/data/ids';
import { endpoint } from './endpoint';

/**
 * `new` can only be 1, so every caller has to send it.
 */
type HomeQuery = { category?: Id | null; new: 1; test_preview?: Flag; cache_breaker?: number };

const homepage = (version: string) =>
  endpoint<HomeQuery>().reads({ homepage: page }, (raw) => ({
    homepage: transform(raw, version),
    raw,
  }));

/**
 * Differs from the home page in handing `transform` the field's name as well.
 */
const landingPage = (version: string) =>
  endpoint<{ slug: string }>().reads({ landing_page: page }, (raw) => ({
    landing_page: transform(raw, version, 'landing_page'),
    raw,
  }));

/**
 * 'landingPage:get' completes with the page itself, not with a record around it. 'site:get' builds
 * `site` from the answer's other fields only when none was read.
 */
export const pageEndpoints = {
  'homepageV2:get': homepage('V2'),
  'homepageV3:get': homepage('V3'),
  'extraBanner:get': endpoint().reads({}, legacyHomeAnswer),
  'landingPageV2:get': landingPage('V2'),
  'landingPageV3:get': landingPage('V3'),
  'landingPage:get': endpoint<{ slug: string }>().reads(
    { landing_page: needed(oldLandingPage) },
    (answer) => answer.landing_page,
  ),
  'homepageStory:get': endpoint<Record<string, unknown>>().reads(elementFields, storyAnswer),
  'faq:get': endpoint().reads({ faq: answerList(faqSection) }),
  'site:get': endpoint<{ slug: string; tm?: number }>().reads(
    // An answer of the older generation arrives here with its `site` already built.
    { ...siteFields, site: shape({ title: text, content: text }) },
    (answer) => ({ ...answer, site: answer.site ?? siteOf(answer) }),
  ),
};
