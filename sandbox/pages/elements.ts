/*
 * Provides the building blocks that pages are put together from: text, button and timer elements,
 * shared colours and film, and a choice of products. The element makers set defaults and spread
 * `look` last, so a page can override any of them, even the title.
 */
import { allProducts } from '@sandbox/catalogue/catalogue';
import type { Department } from '@sandbox/catalogue/categories';
import type { Product } from '@sandbox/catalogue/product';
import { SAMPLE_MODELS } from '@sandbox/catalogue/sampleProducts';
import { shopUrl } from '@sandbox/core/addresses';
import type { Call, Text } from '@sandbox/core/call';
import { editorialUrl } from '@sandbox/web/media';
import dayjs from 'dayjs';
import { uniqBy } from 'es-toolkit';
import type { PageElement } from '@/api/wire/page';

export const INK = '#1d1d1f';
export const LINEN = '#f6f3ee';

/**
 * The addresses are worked out once, when the module loads, and not for each call.
 */
export const FILM = {
  video: shopUrl('/media/videos/atelier.mp4'),
  poster: editorialUrl('atelier-coat', { w: 1080, h: 1920, dark: 1, stage: 0.85 }),
};

export const heading = (
  { t }: Call,
  title: Text,
  description?: Text,
  look?: Partial<PageElement>,
): PageElement => ({
  type: 'text',
  title: t(title),
  description: description && t(description),
  align: 'center',
  titleSize: 21,
  fontSize: 15,
  marginTop: '3x',
  ...look,
});

export const button = ({ t }: Call, title: Text, link: string, look?: Partial<PageElement>): PageElement => ({
  type: 'button',
  title: t(title),
  link,
  ...look,
});

/** Counts down to a midnight a few days away. */
export const countdown = (look?: Partial<PageElement>): PageElement => ({
  type: 'timer',
  dateEnd: dayjs().add(4, 'day').format('YYYY-MM-DD 00:00:00'),
  ...look,
});

/**
 * Typed as `unknown` so that `includes` accepts any model. The comparison is by identity, so it
 * works only with the very objects in the catalogue.
 */
const SAMPLES: unknown[] = Object.values(SAMPLE_MODELS);

/** Products to put on show, no two of a kind. The samples are left out, so that a test finds each only once. */
export function selection(department: Department, count: number, wanted: (product: Product) => unknown) {
  const fitting = allProducts().filter(
    (product) =>
      product.model.department === department &&
      !(product.isPreOwned || product.isPartnerBrand || SAMPLES.includes(product.model)) &&
      product.variants.some(({ initialStock }) => initialStock > 0) &&
      wanted(product),
  );
  // The first fitting product of each kind wins, in catalogue order. Cutting comes last: two coats
  // and a dress with a count of 2 give a coat and the dress. The result can be shorter than
  // `count`, or empty.
  return uniqBy(fitting, ({ model }) => model.kind).slice(0, count);
}
