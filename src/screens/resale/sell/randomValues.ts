/*
 * Replaces most of the sell form's values with random test data: sentences for the texts, a fixed
 * set of amounts for the price, and random leaves of the server's option lists for the choices.
 * Members not named here, such as source, keep their current value.
 */
import { sample } from 'es-toolkit';
import type { PSRFormValues } from '@/api/records/resale';
import type { WireResaleOption } from '@/api/wire/resale';
import { randomSentence } from '@/utils/text/filler';
import { asChoice, type SellValues } from './sellForm';

const TEST_AMOUNTS = [69, 420, 666, 997, 2137, 6969];

function randomLeaf(list: readonly WireResaleOption[]): WireResaleOption {
  // Goes down until an entry has no nested options, so a group is never the result. An empty
  // subcats list ends the descent too.
  const entry = sample(list);
  return entry.subcats?.length ? randomLeaf(entry.subcats) : entry;
}

/** A developer's test data. */
export function randomValues(current: SellValues, formValues: PSRFormValues | null): SellValues {
  function choose(field: string) {
    const list = formValues?.[field];
    // A field without a list becomes undefined, which also clears an earlier choice because the
    // current values are spread first.
    return Array.isArray(list) ? asChoice(randomLeaf(list)) : undefined;
  }
  return {
    ...current,
    name: randomSentence(3, 5),
    description: randomSentence(20, 30),
    category: choose('category'),
    designer: choose('designer'),
    size: choose('size'),
    color: choose('color'),
    condition: choose('condition'),
    price: { ...current.price, amount: sample(TEST_AMOUNTS) },
  };
}
