/*
 * Joins the method tables into one map and runs a method by its name. What the method returns is
 * merged into the answer's data, while a thrown Refusal changes the answer's top-level fields
 * instead.
 */
import type { FakeApi } from '@/api/fake/types';
import { accountMethods } from './account';
import { catalogueMethods } from './catalogue';
import { listMethods } from './lists';
import { Refusal } from './method';
import { programmeMethods } from './programmes';
import { resaleMethods } from './resale';
import { searchMethods } from './search';

export const METHODS = new Map(
  Object.entries({
    ...catalogueMethods,
    ...listMethods,
    ...accountMethods,
    ...searchMethods,
    ...resaleMethods,
    ...programmeMethods,
  }),
);

/** The developers' back end, which answers from the mock data. */
export const fakeApi: FakeApi = {
  async _call(name, params, answer) {
    const method = METHODS.get(name);
    // An unknown name gives undefined, not an error.
    if (!method) return undefined;
    const { ms = 100, run } = method;
    try {
      // Without the await, a rejected promise would slip past the catch below.
      return { ms, res: { ...answer, data: { ...answer.data, ...(await run(params)) } } };
    } catch (failure) {
      if (failure instanceof Refusal) return { ms, res: { ...answer, ...failure.fields } };
      throw failure;
    }
  },
};
