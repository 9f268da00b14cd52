/*
 * Lists designers in full, on sale or picked for a category, and keeps each shopper's favourites.
 * Every route except favDesignerIds answers through the same wire conversion, and the favourites
 * live in a Set of designer objects.
 */
import { allProducts } from '@sandbox/catalogue/catalogue';
import { DEPARTMENT_IDS } from '@sandbox/catalogue/categories';
import { allDesigners, type Designer } from '@sandbox/catalogue/designers';
import { seededRandom } from '@sandbox/catalogue/random';
import { wireDesigner } from '@sandbox/catalogue/wire';
import { shopperState } from '@sandbox/core/accounts';
import { defineArea } from '@sandbox/core/area';
import type { Call } from '@sandbox/core/call';
import { notFound } from '@sandbox/core/errors';

const CHOSEN_COUNT = 8;

/**
 * The second function adds a guest's designers to the account's own; the Set ignores those already
 * there.
 */
const favourites = shopperState(
  () => new Set<Designer>(),
  (own, guests) => {
    for (const designer of guests) own.add(designer);
  },
);

const answer = (call: Call, list: Iterable<Designer>) => ({
  designers: [...list].map((designer) => wireDesigner(call, designer)),
});

/**
 * Ids are compared as text because they arrive that way in requests.
 */
const requireDesigner = (id: string) =>
  allDesigners().find((designer) => String(designer.id) === id) ?? notFound(`No designer has the id "${id}"`);

export const designers = defineArea({
  routes: {
    'designer:get': (call) => {
      if (!call.input.flag('is_sale')) return answer(call, allDesigners());
      // Products without a discount contribute an empty array, which flatMap drops. Filtering
      // allDesigners by this set keeps the usual order and names each designer once.
      const onSale = new Set(
        allProducts().flatMap(({ model, designer }) => (model.discount ? designer : [])),
      );
      return answer(
        call,
        allDesigners().filter((designer) => onSale.has(designer)),
      );
    },

    'chosenDesigner:get': (call) => {
      const category = call.input.number('category');
      const selling = allDesigners().filter(({ departments }) =>
        departments.some((department) => DEPARTMENT_IDS[department] === category),
      );
      // Seeding with the category ties the choice to it, so different categories draw separately.
      return answer(call, seededRandom(`chosen ${category}`).sample(selling, CHOSEN_COUNT));
    },

    'favDesigner:get': (call) => answer(call, favourites(call.device)),

    'favDesignerIds:get': ({ device }) => ({ ids: [...favourites(device)].map(({ id }) => id) }),

    'favDesigner:post': (call) =>
      answer(call, favourites(call.device).add(requireDesigner(call.input.text('designer_id')))),

    'favDesigner:delete:id': (call) => {
      favourites(call.device).delete(requireDesigner(call.id));
      return answer(call, favourites(call.device));
    },
  },
});
