/*
 * Pins down listener changes made during an event: event 1 reaches only the first listener, which
 * then unsubscribes, and event 2 reaches only the third.
 */
import { Emitter } from './emitter';

test('a listener removed during an event is skipped, and one added waits for the next', () => {
  const emitter = new Emitter<{ tick: [number] }>();
  const heard: string[] = [];
  emitter.once('tick', (count) => {
    heard.push(`first ${count}`);
    removeSecond();
    emitter.on('tick', (later) => heard.push(`third ${later}`));
  });
  const removeSecond = emitter.on('tick', (count) => heard.push(`second ${count}`));

  emitter.emit('tick', 1);
  emitter.emit('tick', 2);

  expect(heard).toEqual(['first 1', 'third 2']);
});
