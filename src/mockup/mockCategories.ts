/*
 * Supplies categories from the app's store when loaded, and otherwise groups the mock products by
 * the first noun of their titles. `cats` instead builds a tree of main categories with random
 * subcategories.
 */
import { capitalize, groupBy, once, range } from 'es-toolkit';
import type { FakeProduct } from '@/api/records/productPage';
import { constants } from '@/config/constants';
import { settings } from '@/config/settings';
import { getStore } from '@/store/store';
import type { Id } from '@/utils/data/ids';
import { randomElement } from '@/utils/numbers/random';
import { nextID } from '@/utils/secrets/tokens';
import { randomWord } from '@/utils/text/filler';
import { urlWithParams } from '@/utils/web/url';
import { lightList } from './productLookup';

/** A category of the store has no products here. */
type Category = { id: Id; name: string; prods?: FakeProduct[]; desc?: string; img?: string };

const UNCATEGORIZED = 'Uncategorized';
/**
 * These end like adjectives and would fail the pattern in `isNoun`, so they are listed.
 */
const NOUNS_LIKE_ADJECTIVES = ['buty', 'szorty', 'skarpety', 'mokasyny'];

/**
 * Otherwise a noun starts with a plain Latin letter, has at least three characters and lacks a
 * typical adjective ending: 'czarny' ends in 'ny' and is passed over.
 */
const isNoun = (word: string) =>
  NOUNS_LIKE_ADJECTIVES.includes(word.toLowerCase()) ||
  (/^[a-z].{2}/i.test(word) && !/[ntw][aey]$/i.test(word));

/** The first noun of a Polish title. A collaboration's "A x B" names nothing. */
export function categoryNameOf(title = '') {
  // indexOf gives -1 without an ' x ', so the search goes on: 'Czarny płaszcz' gives 'Płaszcz'. In
  // 'Aldeane x Ostrel' it is 7, and the title stays uncategorized.
  const noun = title.indexOf(' x ') < 2 && title.split(' ').find(isNoun);
  return noun ? capitalize(noun) : UNCATEGORIZED;
}

const derived = once(() => {
  const byName = groupBy(lightList(), ({ title }) => categoryNameOf(title));
  // Sorted before numbering: the id is the index in this list, which `get` relies on.
  return Object.keys(byName)
    .sort()
    .map((name, id) => ({ id, name, prods: byName[name] ?? [] }));
});

/** The running app's categories come first. */
function get(): Category[];
function get(id: Id): Category | Category[] | undefined;
function get(id?: Id): Category | Category[] | undefined {
  const loaded = getStore().getState().prods.categories_by_id;
  // A missing, zero or non-numeric id gives the whole list, hence the array in the return type.
  if (!Number(id)) return loaded ? Object.values(loaded) : derived();
  return loaded?.[String(id)] ?? derived()[Number(id)];
}

function mainCategory(id: number) {
  const name = constants.SHOP_CATEGORIES[id];
  const banner = (kind: string) =>
    urlWithParams(`${settings.placeholderImageUrl}/450x150/${id}`, { text: `${kind} ${name}` });
  const subcats = range(5)
    .map(() => nextID())
    .map((subId) => ({ id: subId, main_id: id, level: 1, path: [id, subId], name: randomWord() }));
  return {
    id,
    main_id: id,
    level: 0,
    path: [id],
    name,
    subcats,
    mobile_banners: { default: banner('default'), sale: banner('sale'), new: banner('new') },
  };
}

export const mockCategories = {
  get,
  /** A new tree each time. */
  cats() {
    const { MEN, WOMEN, KIDS } = constants.SHOP_CATEGORY_IDS;
    return [MEN, WOMEN, KIDS].map(mainCategory);
  },
  // Draws from the derived categories, since only they carry products.
  random: () => randomElement(derived().filter(({ prods }) => prods.length > 3)),
};
