/*
 * Checks when the start-up checklist fires its events and when it accepts new items. Most cases
 * start one step short of complete, with only 'api' open.
 */
import { createChecklist } from './initChecklist';

function withAllButApi() {
  const checklist = createChecklist();
  for (const item of Object.keys(checklist.getChecklist())) if (item !== 'api') checklist.mark(item);
  return checklist;
}

test('"complete" fires once for each passage to complete, and at once for a late listener', () => {
  const checklist = withAllButApi();
  const [early, late] = [jest.fn(), jest.fn()];
  checklist.addListener('complete', early);

  checklist.mark('api', null);
  expect(checklist.getNotComplete()).toEqual({ api: null });
  // An error text is truthy and completes the list; marking 'api' once more is no new passage, so
  // nothing fires.
  checklist.mark('api', 'Error: offline');
  checklist.mark('api');
  checklist.addListener('complete', late);
  expect([early.mock.calls, late.mock.calls]).toEqual([[[true]], [[true]]]);

  // Falling back to false makes the list incomplete, so the next mark is a second passage.
  checklist.mark('translations', false);
  checklist.mark('translations', 'en');
  expect(early).toHaveBeenCalledTimes(2);
});

test('"change" comes before the value is stored, and only for known items', () => {
  const checklist = createChecklist();
  const seen: unknown[] = [];
  // Reads the stored value inside the listener, where it is still the old `false`.
  checklist.addListener('change', (item, value) => seen.push([item, value, checklist.getChecklist()[item]]));
  checklist.mark('unknown');
  checklist.mark('country', 'PL');
  expect(seen).toEqual([['country', 'PL', false]]);
});

test('an item can be added only before completion', () => {
  const checklist = withAllButApi();
  checklist.add('fonts');
  checklist.mark('api');
  expect(checklist.isComplete()).toBe(false);
  checklist.mark('fonts');
  // Were this accepted, the list would be incomplete again.
  checklist.add('late');
  expect(checklist.isComplete()).toBe(true);
});
