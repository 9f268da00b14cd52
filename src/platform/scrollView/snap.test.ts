/*
 * Runs restingOffset over rows of rules, offset, velocity and expected rest, with the start,
 * viewport and end fixed.
 */
import { restingOffset, type SnapRules } from './snap';

test.each<[string, SnapRules, number, number, number]>([
  ['a short slow drag falls back to its page', { pagingEnabled: true }, 100, 0, 0],
  ['a hard fling turns one page only', { pagingEnabled: true }, 100, 9, 400],
  ['a fling passes several intervals', { snapToInterval: 100 }, 50, 2, 600],
  [
    'a centred interval leaves room on both sides',
    { snapToInterval: 300, snapToAlignment: 'center' },
    240,
    0,
    250,
  ],
  ['the nearest listed offset wins', { snapToOffsets: [300, 900] }, 700, 0, 900],
  ['a free scroll stops at the end', {}, 1500, 9, 1600],
])('%s', (_name, rules, offset, velocity, rest) => {
  // In the centred row the shift is (400 - 300) * 0.5 = 50, so 240 gives round(290 / 300) = 1 and
  // rests at 300 - 50 = 250.
  expect(restingOffset(rules, { start: 0, offset, velocity, viewport: 400, max: 1600 })).toBe(rest);
});
