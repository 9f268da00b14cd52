import { floatPrecision } from '@/utils/numbers/numbers';

/** Time and distance since the previous event, and the speed in points per 3 ms. Positive `y` is downwards. */
export type ScrollVelocity = { ms: number; dx: number; dy: number; x: number; y: number };

type Offset = { x: number; y: number };
type ScrollEvent = { timeStamp: number; nativeEvent: { contentOffset: Offset } };

export type WithVelocity<Event> = Event & { nativeEvent: { scrollVelocity: ScrollVelocity } };

/** After a longer pause, a movement is a new gesture and has no speed yet. */
const LONGEST_GAP_MS = 1000;

/** Gives a wrapper of scroll handlers. All that it wraps share one history, so make one per scroll view. */
export function ExtendedEvent() {
  let lastTime = 0;
  let lastOffset: Offset = { x: 0, y: 0 };

  function measure({ timeStamp, nativeEvent: { contentOffset } }: ScrollEvent): ScrollVelocity {
    const gap = lastTime ? timeStamp - lastTime : 0;
    const ms = gap > LONGEST_GAP_MS ? 0 : gap;
    const dx = contentOffset.x - lastOffset.x;
    const dy = contentOffset.y - lastOffset.y;
    const speed = (distance: number) => (ms > 0 ? floatPrecision((distance / ms) * 3) : 0);
    lastTime = timeStamp;
    lastOffset = { x: contentOffset.x, y: contentOffset.y };
    return { ms, dx, dy, x: speed(dx), y: speed(dy) };
  }

  return <Event extends ScrollEvent, Rest extends unknown[], Result>(
    handler: (event: WithVelocity<Event>, ...rest: Rest) => Result,
  ) =>
    (event: Event, ...rest: Rest): Result => {
      const nativeEvent = { ...event.nativeEvent, scrollVelocity: measure(event) };
      return handler(Object.assign(event, { nativeEvent }), ...rest);
    };
}
