/*
 * Checks the queue's order, its waiting and its stop and run controls, with fake timers in place
 * of real delays.
 */
import { awaitSomeTime } from '@/utils/time/durations';
import { throws } from './callbacks';
import { getQueeManager } from './queue';

// The clock starts at 0, so `Date.now` reads as the milliseconds elapsed in the test.
beforeEach(() => jest.useFakeTimers({ now: 0 }));
afterEach(() => jest.useRealTimers());

test('a stopped queue collects tasks, and runs them in order past one that throws', () => {
  const done: number[] = [];
  const queue = getQueeManager('abc', true)
    .add(() => done.push(1))
    .add(() => throws('broken'))
    .add(() => done.push(2));
  expect([queue.debug_name, done]).toEqual(['ABC', []]);
  queue.run();
  expect(done).toEqual([1, 2]);
});

test('a task waits for the one before it to settle, even by failing', async () => {
  const started = jest.fn(Date.now);
  getQueeManager()
    .add(() => awaitSomeTime(100).then(throws))
    .add(started);
  await jest.runAllTimersAsync();
  expect(started).toHaveReturnedWith(100);
});

test('stop holds the next task, and run passes one that never settles', async () => {
  const [second, third] = [jest.fn(() => new Promise(() => {})), jest.fn()];
  const queue = getQueeManager()
    .add(() => awaitSomeTime(100))
    .add(second)
    .add(third)
    .stop();
  await jest.runAllTimersAsync();
  expect(second).not.toHaveBeenCalled();
  // This starts the second task, whose promise never settles, so the third stays queued. The next
  // `run` clears the progress mark and starts the third regardless.
  queue.run();
  expect(third).not.toHaveBeenCalled();
  queue.run();
  expect(third).toHaveBeenCalled();
});
