/*
 * Upgrades a stored state step by step to the version asked for. `migrate` selects the steps from
 * the `MIGRATIONS` table and hands the result of each to the next. A step either replaces a whole
 * slice, losing its other fields, or changes named fields through `patch`, which keeps the rest.
 */
import { recordOf } from '@/utils/data/conversions';
import { type AnyRecord, isArray, isNumeric, isObject, isRecord } from '@/utils/data/typeTests';
import { nextID } from '@/utils/secrets/tokens';

type Migration = (state: AnyRecord) => AnyRecord;

/** Sets fields of the record at a path; a missing record on the way counts as an empty one. */
function patch(state: AnyRecord, [name, ...deeper]: string[], fields: AnyRecord): AnyRecord {
  // The path is used up, so the fields land here. For `['main', 'preferences']` the calls copy the
  // state, then `main`, then `preferences`, and leave the stored objects unchanged.
  if (name === undefined) return { ...state, ...fields };
  return { ...state, [name]: patch(recordOf(state[name]), deeper, fields) };
}

const giveGiftCardsIds: Migration = (state) => {
  const stored = recordOf(state.wku).cards_in_cart;
  // Drops null entries, and amounts of the number 0 as well.
  const cards = (isArray(stored) ? stored : []).filter(Boolean);
  // Bare amounts become records with a fresh id, so '250' turns into the amount 250. Cards that
  // are already records pass through.
  const withId = (card: unknown) =>
    isNumeric(card) ? { amount: Number(card), wku_id: `${nextID('wku_migrated_')}.wku` } : card;
  return patch(state, ['wku'], { cards_in_cart: cards.map(withId) });
};

const moveScansToSearch: Migration = (state) => {
  const scans = Object.values(isObject(state.ean) ? state.ean : {}).filter(isRecord);
  const entries = scans.map(({ ean, tm, id }) => ({
    id: `ean-${ean}`,
    str: '',
    tm: Number(tm) || 1,
    ean: String(ean),
    title: String(ean),
    towar_id: String(id),
  }));
  // The inner `ean` is the search slice's list, which the moved scans replace; the outer one is
  // the old slice, emptied after its scans were read.
  return { ...patch(state, ['search'], { ean: entries }), ean: [] };
};

/** By the version that each one leads to. */
const MIGRATIONS: Record<number, Migration> = {
  0: (state) => state,
  2: (state) => patch(state, ['main'], { first_launch: true }),
  3: (state) => patch(state, ['main'], { preferences: { default_category: null } }),
  4: (state) => patch(state, ['main'], { homepage: null }),
  5: (state) => patch(state, ['prods'], { designers_by_id: {}, categories_by_id: {} }),
  6: (state) => ({ ...state, order: { delivery_types: [], payment_methods: [], promo_codes: [] } }),
  7: (state) => patch(state, ['main', 'preferences'], { lang: null, biometrical_login: false }),
  8: (state) => patch(state, ['main'], { countries: [] }),
  9: (state) => ({ ...state, info: { faq: [] } }),
  10: (state) => ({ ...state, info: { faq: [] } }),
  11: (state) => patch(state, ['order'], { orders: [] }),
  18: (state) => ({ ...state, user: { authenticated: false } }),
  19: (state) => patch(state, ['main'], { search_is_focused: false }),
  20: (state) => patch(state, ['main'], { us_states: [], canadian_states: [] }),
  21: (state) => ({ ...state, user_data: { addresses: [], fav_designers: [] } }),
  23: (state) => patch(state, ['info'], { sites: {} }),
  24: (state) => patch(state, ['main', 'preferences'], { country_id: null, currency_id: null }),
  25: (state) => patch(state, ['favs'], { items_with_lists: [] }),
  26: (state) => patch(patch(state, ['favs'], { last_added: null }), ['cart'], { last_added: null }),
  27: (state) => patch(state, ['order'], { preferences: {} }),
  28: (state) => patch(patch(state, ['favs'], { all_items: [] }), ['psr', 'favs'], { all_items: [] }),
  40: giveGiftCardsIds,
  44: moveScansToSearch,
};

/** Brings a stored state up to `version`. One that a newer app wrote stays as it is. */
export function migrate(stored: AnyRecord, version: number): AnyRecord {
  // A state without a version counts as -1, so that step 0 and all later ones apply.
  const storedVersion = Number(recordOf(stored._persist).version ?? -1);
  // JavaScript lists integer keys in ascending order, which the reduction relies on. From version
  // 25 to 44 the steps are 26, 27, 28, 40 and 44.
  return Object.entries(MIGRATIONS)
    .filter(([number]) => Number(number) > storedVersion && Number(number) <= version)
    .reduce((state, [, migration]) => migration(state), stored);
}
