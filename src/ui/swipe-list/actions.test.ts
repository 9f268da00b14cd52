/*
 * Checks how a side's actions are split between buttons and the "more" sheet, and which sides the
 * hint plays.
 */
import { hintSides, layOutSide, type SwipeActions } from './actions';

const named = (...texts: string[]) => texts.map((text) => ({ text }));
const abc = named('a', 'b', 'c');

// With room for 2, one place goes to the "more" button. The last row therefore shows only `c2`;
// `d` is numbered 3 after the side's own three, and the left side's `x` is left out.
test.each<[SwipeActions, number, boolean, string, string]>([
  [abc, 3, false, 'a0 b1 c2', ''],
  [abc, 3, true, 'c2 b1 a0', ''],
  [abc, 2, false, 'a0', 'b1 c2'],
  [{ left: named('x'), extra: named('d'), right: abc }, 2, true, 'c2', 'b1 a0 d3'],
])('%j with room for %i, reversed: %s', (actions, maxActions, reversed, buttons, more) => {
  const layout = layOutSide(actions, 'right', { direction: 'right', maxActions, reversed });
  const listed = [layout?.buttons, layout?.more].map((list) =>
    list?.map(({ action, index }) => action.text + index).join(' '),
  );
  expect(listed).toEqual([buttons, more]);
  expect(layout?.first).toEqual({ action: { text: 'a' }, index: 0 });
});

test('the hint plays the keyed sides in order, then the direction', () => {
  expect(hintSides(abc, 'left')).toEqual(['left']);
  expect(hintSides({ left: abc, extra: abc }, 'right')).toEqual(['left', 'right']);
});
