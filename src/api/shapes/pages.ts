/*
 * Sets how home, landing, FAQ and site answers are read. Newer pages are lists of elements that
 * tolerate unreadable entries, while the old landing page has fixed parts and is refused when one
 * is missing. The story answer is itself an element, so its fields sit at the top level of the
 * table.
 */
import type { PageEndpoints } from '@/api/endpoints/pages';
import type {
  DepartmentBanner,
  LandingButton,
  LandingLine,
  WireFaqSection,
  WireOldLandingPage,
  WirePage,
} from '@/api/wire/page';
import { type AnswerShapes, neededId, textOrEmpty } from './common';
import { element, elementFields } from './pageElement';
import {
  either,
  flag,
  listOf,
  listOrEmpty,
  needed,
  number,
  numeric,
  oneOf,
  recordOf,
  shape,
  text,
} from './readers';

const departmentBanner = shape<Exclude<DepartmentBanner, string>>({
  img: text,
  position: text,
  color: text,
  opacity: number,
});

/**
 * A page with no readable element still gives a page, with an empty list. In `banners`, text is
 * tried before the record, and an entry that is neither loses its key.
 */
const page = shape<WirePage>({
  elements: listOrEmpty(element),
  banners: recordOf(either(text, departmentBanner)),
});

const lineFields = { text, bold: flag, upper: flag, color: text, fontSize: numeric };

/**
 * An empty `buttons` list passes, but a missing one, or a filled one with no readable button,
 * makes the page unreadable. `buttonsHaveBg` may be null, which reads as false, but not absent.
 */
const oldLandingPage = shape<WireOldLandingPage>({
  img: needed(text),
  text: needed(
    shape<WireOldLandingPage['text']>({
      lines: listOf(shape<LandingLine>(lineFields)),
      bg: text,
      color: text,
      fontSize: numeric,
    }),
  ),
  buttons: needed(
    listOf(
      shape<LandingButton>({
        ...lineFields,
        title: text,
        size: numeric,
        bg: text,
        opacity: number,
        border: text,
        onPress: text,
      }),
    ),
  ),
  buttonsHaveBg: needed(flag),
});

const question = shape<WireFaqSection['questions'][number]>({
  id: neededId,
  question: textOrEmpty,
  answer: textOrEmpty,
});

/**
 * A section keeps its place even when none of its questions can be read; a question without an id
 * is skipped.
 */
const faqSection = shape<WireFaqSection>({
  id: neededId,
  title: textOrEmpty,
  icon: textOrEmpty,
  icon_data_image: text,
  questions: listOrEmpty(question),
});

export const pageShapes: AnswerShapes<PageEndpoints> = {
  'homepageV2:get': { homepage: page },
  'homepageV3:get': { homepage: page },
  'landingPageV2:get': { landing_page: page },
  'landingPageV3:get': { landing_page: page },
  'landingPage:get': { landing_page: oldLandingPage },
  'homepageStory:get': { ...elementFields, type: oneOf('story_banner') },
  'faq:get': { faq: listOf(faqSection) },
  'site:get': { title: text, body: text },
};
