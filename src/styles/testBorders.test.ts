/*
 * Checks the outlines with the debug flag off, then on; the functions read the flag at call time,
 * so replacing it midway works.
 */
import * as debug from '@/utils/log/debug';
import { addTestBorder, randomBorder } from './testBorders';

test('boxes are outlined in a debug build only, and nested ones from the second level on', () => {
  expect([addTestBorder(), randomBorder(2)]).toEqual([{}, null]);
  jest.replaceProperty(debug, 'DEBUG', true);
  expect([randomBorder(1), randomBorder(2)]).toMatchObject([null, { borderWidth: 1, borderStyle: 'dashed' }]);
});
