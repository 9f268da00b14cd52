/*
 * Checks the money helpers, the rounding functions and the general number helpers, mainly where
 * floating point or differing defaults would surprise a caller.
 */
import { addMoney, compareMoney, moneyText, multiplyMoney, subtractMoney, toMinor } from './money';
import {
  avg,
  floatPrecision,
  getMax,
  getMin,
  interpolateProgressToValue,
  roundDown,
  sum,
  sumJoin,
  sumJoin3,
} from './numbers';
import * as rounding from './rounding';

test('money is exact to the minor unit', () => {
  expect(compareMoney(addMoney(199.99, '14.99'), 214.98)).toBe(0);
  // Plain subtraction of 0.1 and 0.2 from 0.3 leaves a tiny remainder; whole hundredths give
  // exactly 0.
  expect([subtractMoney(0.3, 0.1, 0.2), multiplyMoney(19.99, 3)]).toEqual([0, 59.97]);
  expect([1.005, -1.005, -0.001, 'abc', null].map(toMinor)).toEqual([101, -101, 0, 0, 0]);
  expect(moneyText('12.5')).toBe('12.50');
});

test('rounding keeps to its step, fractional ones included', () => {
  expect([rounding.roundDown(12.7, 0.5), rounding.roundDown(0.3, 0.1), rounding.roundUp(121, 10)]).toEqual([
    12.5, 0.3, 130,
  ]);
  // Here a half goes up, so -2.5 becomes -2, whereas `toMinor` rounds halves away from zero.
  expect([rounding.round(2.5), rounding.round(-2.5)]).toEqual([3, -2]);
  expect([rounding.roundDown(127.5), roundDown('127.5')]).toEqual([127, 120]);
  expect([rounding.floatPrecision(1.126), floatPrecision(1.126)]).toEqual([1.126, 1.13]);
  // 1.005 is stored slightly below its written value and rounds to 1 here, unlike in `toMinor`. A
  // step of 25 with two digits rounds to quarters.
  expect([floatPrecision(1.005), floatPrecision(1.13, 2, 25), floatPrecision(1.1, 2, 25)]).toEqual([
    1, 1.25, 1,
  ]);
});

test('sums, limits and interpolation', () => {
  // 'x' adds nothing to the sum but still counts in the divisor, so the average is 1 / 2.
  expect([sum(1, '2', 'x', null), avg(1, 'x')]).toEqual([3, 0.5]);
  expect([sumJoin([10, '20', 30], 5), sumJoin3([10, 20, 30], 5), sumJoin([], 5)]).toEqual([70, 70, 0]);
  expect([getMax(7, 5), getMax(undefined, 4, 5), getMin(3, 5)]).toEqual([5, 4, 5]);
  // For 7.5 of 10 over two intervals the position is 1.5, halfway between 100 and 50.
  expect([-1, 5, 7.5, 12].map((progress) => interpolateProgressToValue(progress, 10, [0, 100, 50]))).toEqual([
    0, 100, 75, 50,
  ]);
});
