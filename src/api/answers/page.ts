import { pickBy } from 'es-toolkit';
import { apiHost } from '@/api/ports';
import type { HomeBlock, PageRecord } from '@/api/records/page';
import type { PageElement, PageExtras } from '@/api/wire/page';
import { getTranslatedOrNot } from '@/i18n/translate';
import { vw } from '@/styles/units';
import { Logger } from '@/utils/logger';
import type { AnyRecord } from '@/utils/typeTests';
import { BLOCK_BUILDERS } from './pageBlocks';
import { fields, number, record, records, text } from './read';

const DEFAULT_STORY_SECONDS = 4;

const TRANSLATED = ['description', 'subtitle', 'title', 'link'] as const;
const PICTURES = ['photo', 'bgImage'] as const;

const EXTRA =
  /^(bg(Image|ResizeMode|Size|Text|TextColor)?|fullWidth|noMargin|sticky|(margin|padding)(Top|Bottom|Left|Right|Horizontal|Vertical)?)$/;

function translated(element: PageElement) {
  const copy = { ...element };
  for (const name of TRANSLATED) {
    const given = text(element[name]);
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
  const extras: PageExtras = pickBy(
    element,
    (value, name) => EXTRA.test(name) && value !== undefined && value !== null,
  );
  const { bgSize } = extras;
  return bgSize && bgSize < 1 ? { ...extras, bgSize: vw(100 * bgSize) } : extras;
}

function blocksOf(given: PageElement): HomeBlock[] {
  if (!Object.hasOwn(BLOCK_BUILDERS, given.type)) return [];
  if (given.isTestPreview && !apiHost.peek()?.isStagingEligibleUser()) return [];
  const element = translated(given);
  return BLOCK_BUILDERS[element.type](element, extrasOf(element));
}

/** The blocks of the page that the input holds under the list key. An unreadable page has none. */
export function transform(input: unknown, version: string, listKey = 'homepage'): PageRecord {
  if (version !== 'V2' && version !== 'V3') return { items: [], banners: {} };
  try {
    const { elements, banners } = record(fields(input)[listKey]);
    return { items: records<PageElement>(elements).flatMap(blocksOf), banners };
  } catch (failure) {
    Logger.error(`Unreadable page "${listKey}"`, failure);
    return { items: [], banners: {} };
  }
}

/** An answer that holds no page at all is a failure, not an empty page. */
export const pageAnswer = (version: string, listKey: string) => (answer: AnyRecord) => {
  if (!answer[listKey]) throw new TypeError(`"${listKey}" is missing`);
  return { [listKey]: transform(answer, version, listKey), raw: answer };
};

export function storyAnswer(answer: AnyRecord) {
  const [block] = transform(
    { data: { elements: [{ type: 'story_banner', ...answer }] } },
    'V2',
    'data',
  ).items;
  if (block?.lay !== 'story') throw new TypeError('The story has no slides');
  return { stories: block.elements, timeout: number(block.timeout) || DEFAULT_STORY_SECONDS };
}
