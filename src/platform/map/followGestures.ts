/*
 * Turns pointer, wheel and double-click events on a map element into pans and zooms. A pointer
 * going down is stored with its place, each later move compares the pointers' middle and spread
 * before and after, and the last release ends the gesture. The stored places and the distance
 * travelled are shared by these steps.
 */
import { meanBy } from 'es-toolkit';
import { listen } from '@/platform/browser/listen';
import { cancelPress } from '@/platform/cancelPress/cancelPress';
import type { WorldPoint } from './mercator';

/** Places are in pixels from the middle of the map. */
type Handlers = {
  pan(by: WorldPoint): void;
  zoom(levels: number, at: WorldPoint): void;
  /** Whether a finger or the mouse holds the map. */
  hold(isHeld: boolean): void;
};

const TAP_SLOP = 4;
const WHEEL_PER_LEVEL = 200;

const middleOf = (points: WorldPoint[]) => ({ x: meanBy(points, (p) => p.x), y: meanBy(points, (p) => p.y) });
const spreadOf = ([a, b]: WorldPoint[]) => (a && b ? Math.hypot(a.x - b.x, a.y - b.y) : 0);

/** Drags, pinches, the wheel and double clicks on a browser's map. Returns a way to stop. */
export function followGestures(map: HTMLElement, { pan, zoom, hold }: Handlers) {
  // The last place of each pointer that is down, by pointer id.
  const pointers = new Map<number, WorldPoint>();
  let travelled = 0;

  function placeOf({ clientX, clientY }: MouseEvent) {
    const { left, top, width, height } = map.getBoundingClientRect();
    return { x: clientX - left - width / 2, y: clientY - top - height / 2 };
  }

  function move(event: PointerEvent) {
    if (!pointers.has(event.pointerId)) return;
    // Both middles are taken over the same pointers, so a second finger landing or lifting does
    // not make the map jump.
    const before = [...pointers.values()];
    const after = [...pointers.set(event.pointerId, placeOf(event)).values()];
    const [from, to] = [middleOf(before), middleOf(after)];
    travelled += Math.hypot(to.x - from.x, to.y - from.y);
    if (travelled <= TAP_SLOP) return;
    hold(true);
    pan({ x: to.x - from.x, y: to.y - from.y });
    // A spread growing from 100 to 200 pixels gives log2(2), one level in. With one pointer the
    // spread is 0 and nothing zooms.
    if (spreadOf(before) && spreadOf(after)) zoom(Math.log2(spreadOf(after) / spreadOf(before)), to);
  }

  function release({ pointerId }: PointerEvent) {
    if (!pointers.delete(pointerId) || pointers.size > 0) return;
    if (travelled > TAP_SLOP) cancelPress();
    travelled = 0;
    hold(false);
  }

  const stops = [
    listen(
      map,
      {
        pointerdown: (event) => pointers.set(event.pointerId, placeOf(event)),
        dblclick: (event) => zoom(1, placeOf(event)),
        wheel(event) {
          // Keeps the page from scrolling, which works only because the listener is not passive.
          event.preventDefault();
          zoom(-event.deltaY / WHEEL_PER_LEVEL, placeOf(event));
        },
      },
      { passive: false },
    ),
    listen(window, { pointermove: move, pointerup: release, pointercancel: release }),
  ];
  return () => {
    for (const stop of stops) stop();
  };
}
