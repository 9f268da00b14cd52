/*
 * Pins down which departments list a designer, and how the sorted names fall into lettered
 * sections.
 */
import { mapValues } from 'es-toolkit';
import { designerIsInCat, designerSections, designersOf } from './designerSections';

// 233 opens both lists only when it stands alone; next to 621 it no longer counts. Ids given as
// text match like numbers.
test.each([
  [[378], [378]],
  [[233], [378, 277]],
  [[], [378, 277]],
  [[233, 621], [621]],
  [
    ['277', '621'],
    [277, 621],
  ],
])('a designer with the categories %j is listed under %j', (cats, departments) => {
  const designer = { id: 1, name: 'Arvenne', cats };
  expect([378, 277, 621].filter((id) => designerIsInCat(designer, id))).toEqual(departments);
  expect(designerIsInCat(designer)).toBe(true);
});

// 'CH' is found inside 'Anch' as well as at the start of 'chloe'. 'É' lies outside A to Z, so
// 'élise' shares '#' with '3.1 Row', and that section stays although neither name matches.
test('sections follow the names in any case, and keep their letters under a query', () => {
  const designers = ['Zeno', 'élise', 'chloe', 'Anch', '3.1 Row', 'Calla'].map((name, id) => ({ id, name }));
  const sections = designerSections(designersOf(designers), 'CH');
  expect(Object.entries(mapValues(sections, (list) => list.map(({ name }) => name)))).toEqual([
    ['#', []],
    ['A', ['Anch']],
    ['C', ['chloe']],
    ['Z', []],
  ]);
});
