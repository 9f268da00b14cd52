/*
 * Turns a page answer into the list of blocks to show. Each element passes through blocksOf, which
 * drops untyped and preview elements, translates the texts, picks out the extras and calls the
 * builder for the type. storyAnswer sends a single story the same way, while the old numbered
 * banners skip these steps and go to legacyHomepage.
 */
import { pickBy } from 'es-toolkit';
import { apiHost, legacyHomepage } from '@/api/ports';
import type { HomeBlock, PageRecord } from '@/api/records/page';
import { extrasFields, type PageElement, type PageExtras, type WirePage } from '@/api/wire/page';
import { getTranslatedOrNot } from '@/i18n/translate';
import { vw } from '@/styles/units';
import type { AnyRecord } from '@/utils/data/typeTests';
import { BLOCK_BUILDERS } from './pageBlocks';

const DEFAULT_STORY_SECONDS = 4;

const TRANSLATED = ['description', 'subtitle', 'title', 'link'] as const;
const PICTURES = ['photo', 'bgImage'] as const;

/**
 * Works on a shallow copy so that the answer itself stays unchanged. Empty texts and pictures
 * become undefined, and a picture that is not a string is kept as it came.
 */
function translated(element: PageElement) {
  const copy = { ...element };
  for (const name of TRANSLATED) {
    const given = element[name];
    copy[name] = given ? getTranslatedOrNot(given) : undefined;
  }
  for (const name of PICTURES) {
    const given = element[name];
    if (!given) copy[name] = undefined;
    else if (typeof given === 'string') copy[name] = getTranslatedOrNot(given);
  }
  return copy;
}

function extrasOf(element: PageElement): PageExtras {
  // Undefined values are dropped because builders spread the extras over their defaults, and an
  // undefined noMargin would wipe out the default true.
  const extras: PageExtras = pickBy(element, (value, name) => name in extrasFields && value !== undefined);
  const { bgSize } = extras;
  // A bgSize below 1 is a share of the width: 0.5 becomes vw(50). Zero, 1 and larger values stay
  // as given.
  return bgSize && bgSize < 1 ? { ...extras, bgSize: vw(100 * bgSize) } : extras;
}

function blocksOf(given: PageElement): HomeBlock[] {
  if (!given.type) return [];
  if (given.isTestPreview && !apiHost.peek()?.isStagingEligibleUser()) return [];
  const element = translated(given);
  return BLOCK_BUILDERS[given.type](element, extrasOf(element));
}

/** The blocks of the page that the input holds under the list key. */
export function transform(
  input: Record<string, WirePage | undefined>,
  version: string,
  listKey = 'homepage',
): PageRecord {
  if (version !== 'V2' && version !== 'V3') return { items: [] };
  const { elements = [], banners } = input[listKey] ?? {};
  return { items: elements.flatMap(blocksOf), banners };
}

export function storyAnswer(answer: PageElement) {
  const [block] = blocksOf({ ...answer, type: 'story_banner' });
  // Without a cover banner the story builder gives no block, and the missing block is reported
  // here.
  if (block?.lay !== 'story') throw new TypeError('The story has no slides');
  return { stories: block.elements, timeout: block.timeout || DEFAULT_STORY_SECONDS };
}

/** The old home banners are the answer's numbered fields. */
export function legacyHomeAnswer(raw: AnyRecord) {
  // Object.entries lists integer keys in ascending order, so the banners keep their numbering.
  const banners = Object.entries(raw).flatMap(([name, value]) => (/^\d+$/.test(name) ? [value] : []));
  return { homepage: legacyHomepage.get().geFromOldAPI(banners), raw };
}
