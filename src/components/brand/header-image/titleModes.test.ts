/*
 * Checks the curves of the title modes by reading them at four scroll positions, for a distance of
 * 252 and a bar 48 high.
 */
import { barCurves, type ModeSettings, valueAt } from './titleModes';

/**
 * Before the start, at half, at three quarters and past the end.
 */
const POSITIONS = [-10, 126, 189, 400];

test.each<[ModeSettings, object]>([
  [{}, { opacity: [0, 0, 0.5, 1] }],
  [{ titleMode: 'disappear' }, { opacity: [1, 1, 0.5, 0] }],
  [{ titleMode: 'switch_in' }, { zIndex: [-1, -1, 1, 1] }],
  [{ titleMode: 'switch_out', outputRange: [5, 5, 0, 0] }, { zIndex: [5, 5, 0, 0] }],
  [{ titleMode: 'slidedown' }, { translateY: [-48, -48, -24, 0] }],
  [{ titleMode: 'stable' }, {}],
  [{ titleMode: 'stable', inputRange: [0, 1], outputRange: [1, 0] }, { opacity: [1, 0.5, 0.25, 0] }],
])('a bar with %j follows the scroll position', (settings, expected) => {
  // Modes may return an undefined curve, which is left out here because `valueAt` needs a real
  // one.
  const values = Object.entries(barCurves(settings, 252, 48)).flatMap(([name, curve]) =>
    curve ? [[name, POSITIONS.map((y) => valueAt(curve, y))]] : [],
  );
  expect(Object.fromEntries(values)).toEqual(expected);
});
