import { listen } from '@/platform/browser/listen';
import { cancelPress } from '@/platform/cancelPress/cancelPress';
import type { Unsubscribe } from '@/utils/async/emitter';

const SLOP = 8;
/** A pointer that has rested this long is released without speed. */
const REST_MS = 80;

type Handlers = {
  isHorizontal(): boolean;
  accepts(event: PointerEvent): boolean;
  onStart(): void;
  onMove(distance: number): void;
  onEnd(velocity: number): void;
};

/** Of nested scroll views, the innermost one along the drag's axis takes it. */
let claimed = false;

/** A field, or a view with a gesture of its own, keeps the pointer as it would keep a finger. */
function isTaken(target: EventTarget | null, container: HTMLElement) {
  let node = target instanceof Element ? target : null;
  for (; node && node !== container; node = node.parentElement) {
    const { touchAction, overflowX } = getComputedStyle(node);
    if (node.matches('input, textarea') || (touchAction === 'none' && overflowX !== 'hidden')) return true;
  }
  return false;
}

/** Follows a pointer dragged along one axis of an element. */
export function watchAxisDrag(node: HTMLElement, handlers: Handlers): Unsubscribe {
  let stopFollowing: Unsubscribe | undefined;
  let dragging = false;

  function release() {
    stopFollowing?.();
    if (dragging) claimed = false;
    dragging = false;
  }

  function follow(down: PointerEvent) {
    let last = { distance: 0, time: down.timeStamp, velocity: 0 };

    function move(event: PointerEvent) {
      const [x, y] = [event.clientX - down.clientX, event.clientY - down.clientY];
      const [along, across] = handlers.isHorizontal() ? [x, y] : [y, x];
      if (!dragging) {
        if (Math.hypot(x, y) < SLOP) return;
        if (claimed || Math.abs(across) > Math.abs(along)) return release();
        dragging = true;
        claimed = true;
        handlers.onStart();
      }
      const velocity = (along - last.distance) / Math.max(event.timeStamp - last.time, 8);
      last = { distance: along, time: event.timeStamp, velocity };
      handlers.onMove(along);
    }

    function end(event: PointerEvent) {
      const wasDragging = dragging;
      release();
      if (!wasDragging) return;
      cancelPress();
      handlers.onEnd(event.timeStamp - last.time > REST_MS ? 0 : last.velocity);
    }

    release();
    stopFollowing = listen(
      window,
      { pointermove: move, pointerup: end, pointercancel: end },
      { capture: true },
    );
  }

  const stop = listen(node, {
    pointerdown(event) {
      if (event.isPrimary && event.button === 0 && handlers.accepts(event) && !isTaken(event.target, node))
        follow(event);
    },
  });
  return () => {
    stop();
    release();
  };
}
