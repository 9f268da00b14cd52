/*
 * Builds the home page of each department and the landing pages, in the several forms that the app
 * may ask for. Elements that a test has set for the device take the place of the usual ones, and
 * the stories are picked from the finished home page, so they follow such a change too.
 */
import { DEPARTMENT_IDS, DEPARTMENTS, type Department } from '@sandbox/catalogue/categories';
import { defineArea } from '@sandbox/core/area';
import type { Call } from '@sandbox/core/call';
import { type Device, deviceState } from '@sandbox/core/device';
import { notFound } from '@sandbox/core/errors';
import { homePageOf } from '@sandbox/pages/homePages';
import { LANDING_PAGES, oldLandingPage } from '@sandbox/pages/landingPages';
import { editorialPicture } from '@sandbox/pictures/editorialPicture';
import { editorialUrl } from '@sandbox/web/media';
import type { PageElement } from '@/api/wire/page';

/** Pages that a test has put in place of the usual ones. */
const replaced = deviceState(() => ({
  home: new Map<Department, PageElement[]>(),
  landing: new Map<string, PageElement[]>(),
}));

function departmentOf({ input }: Call) {
  // Without a category the women's page is served, and capitals do not matter.
  const name = input.text('category', 'women').toLowerCase();
  // Searching the list returns a value typed as a Department, which the plain text is not.
  return DEPARTMENTS.find((known) => known === name) ?? notFound(`No main category is called "${name}"`);
}

function homePage(call: Call) {
  const department = departmentOf(call);
  const page = homePageOf(call, department);
  // Only the elements are replaced; the rest of the page stays as built. An empty array counts as
  // a replacement and gives an empty page, because only a missing entry falls through.
  return { ...page, elements: replaced(call.device).home.get(department) ?? page.elements ?? [] };
}

/** An unknown slug gets a page without elements. */
function landingPage(call: Call) {
  const slug = call.input.text('slug');
  // The usual page is built only when no replacement exists for the slug.
  const elements = replaced(call.device).landing.get(slug) ?? LANDING_PAGES.get(slug)?.(call) ?? [];
  return { landing_page: { elements } };
}

export const pages = defineArea({
  routes: {
    'homepageV2:get': (call) => ({ homepage: homePage(call) }),
    'homepageV3:get': (call) => ({ homepage: homePage(call) }),

    // The oldest form of the home page: one banner under each number.
    'extraBanner:get': ({ t }) => ({
      0: {
        image: editorialUrl('coats'),
        title1: t({ en: 'Coats', pl: 'Płaszcze' }),
        title2: t({ en: 'The new season', pl: 'Nowy sezon' }),
        link: { type: 'payload', url: `new:${DEPARTMENT_IDS.women}` },
      },
    }),

    'homepageStory:get': (call) => {
      // The index counts stories alone, starting from 1, whatever other elements stand between
      // them. Index 1 reads position 0, while 0 or a number past the end finds nothing and gives
      // the error.
      const stories = homePage(call).elements.filter(({ type }) => type === 'story_banner');
      const { type, banners, timeout } =
        stories[call.input.number('index', 1) - 1] ?? notFound('The home page has no such story');
      return { type, banners, timeout };
    },

    'landingPageV2:get': landingPage,
    'landingPageV3:get': landingPage,
    'landingPage:get': (call) => ({ landing_page: oldLandingPage(call) }),
  },

  web(app) {
    app.get('/uploads/story-poster.jpg', (c) =>
      c.body(editorialPicture({ slug: 'poster', width: 1080, height: 1920, dark: true }), 200, {
        'Content-Type': 'image/svg+xml',
      }),
    );
  },

  scenarios: {
    homePage(device: Device, department: Department, elements: PageElement[]) {
      // Replaces the department's whole list; a second call does not add to the first.
      replaced(device).home.set(department, elements);
    },
    landingPage(device: Device, slug: string, elements: PageElement[]) {
      // The slug need not be among the usual pages, so a test can invent one. The landingPageV2
      // and landingPageV3 routes read this entry.
      replaced(device).landing.set(slug, elements);
    },
  },
});
