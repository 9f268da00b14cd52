/*
 * Pins how versions become numbers, with two decimal places per group, and how those numbers
 * compare.
 */
import { AppVersionNumber } from './AppVersionNumber';

test.each([
  ['2.9.5', 20_905],
  ['01.02.03', 10_203],
  ['1.2', 0],
  ['1.2.3.4', 0],
  ['100.0.0', 0],
  [undefined, 0],
])('the version %s counts as %i', (version, number) => {
  expect(new AppVersionNumber(version).toInt()).toBe(number);
});

test('groups are compared as numbers, and an invalid version is the oldest', () => {
  // As text, 2.10.0 would sort before 2.9.9. With two arguments the object's own version takes no
  // part, hence the -1.
  const version = new AppVersionNumber('2.10.0');
  expect([version.compare('2.9.9'), version.compare('2.9.9', '3.0.0'), version.compare('2.10.0')]).toEqual([
    1, -1, 0,
  ]);
  expect(new AppVersionNumber('next').lt('0.0.1')).toBe(true);
});
