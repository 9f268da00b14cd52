import { ScrollHandler } from './scrollHandler';
import { ExtendedEvent } from './scrollVelocity';

test('handlers of one wrapper measure against the same previous event', () => {
  const wrap = ExtendedEvent();
  const onScroll = wrap((event) => event.nativeEvent.scrollVelocity);
  const onEnd = wrap((event) => event.nativeEvent.scrollVelocity);
  const at = (timeStamp: number, y: number) => ({ timeStamp, nativeEvent: { contentOffset: { x: 0, y } } });

  expect(onScroll(at(100, 10))).toEqual({ ms: 0, dx: 0, dy: 10, x: 0, y: 0 });
  expect(onEnd(at(116, 50))).toMatchObject({ ms: 16, dy: 40, y: 7.5 });
  expect(onScroll(at(1117, 20))).toMatchObject({ ms: 0, dy: -30, y: 0 });
});

test('the counter steps with the speed and reports an edge when it arrives', () => {
  const onEdge = jest.fn();
  const handler = new ScrollHandler();
  const moves = [
    [1, 9],
    [1, 9],
    [1, 9],
    [-1, -2],
    [-1, 0.3],
    [1, 0.2],
  ] as const;

  expect(moves.map(([direction, speed]) => handler.update(direction, speed, onEdge).valueOf())).toEqual([
    3, 5, 5, 4, 3.9, 4,
  ]);
  handler.update({ scrollVelocity: { y: -40 } }, onEdge);
  expect(onEdge.mock.calls).toEqual([[5], [-5]]);
});

test('bad arguments are noted once and do not raise', () => {
  const handler = new ScrollHandler({ scrollUpEdge: 1 }).reset().reset().update({});
  expect([handler.warnings, handler.scroll]).toEqual([['config-2', 'reset', 'prepare'], 0.1]);
});
