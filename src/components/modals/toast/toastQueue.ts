import { notices } from '@/platform/notices/notices';
import type { Toast } from '@/platform/notices/types';
import { createSignal } from '@/utils/async/emitter';

export const durations = { SHORT: 2000, LONG: 3500 };

/** Equal texts that arrive within this time are merged before anything is drawn. */
const GATHERING_TIME = 250;

type Queued = { text?: string; duration?: number; position?: string };
export type ShownToast = Queued & { id: number; count: number };

const queue: Queued[] = [];
const changes = createSignal();
let current: ShownToast | undefined;
let isShown = false;
let views = 0;
let lastId = 0;

function takeNext() {
  const next = queue.shift();
  return next && { ...next, id: ++lastId, count: 1 };
}

function showNext() {
  setTimeout(() => {
    if (views === 0) return;
    if (!isShown) current = takeNext();
    isShown = current !== undefined;
    while (current && queue.length > 0 && queue[0]?.text === current.text) {
      queue.shift();
      current = { ...current, count: current.count + 1 };
    }
    changes.emit();
  }, GATHERING_TIME);
}

/** `position` is "top", "center" or "bottom". A text equal to the shown one raises its count. */
export function show(text?: string, duration?: number, position?: string) {
  queue.push({ text, duration, position });
  showNext();
}

/** Gives way to the next toast. */
export function hide() {
  isShown = false;
  showNext();
}

export const getCurrentToast = () => current;
export const inspectToasts = () => ({ show, hide, showNext, isShown, queue, current });

/** Toasts stay queued until a view has subscribed. */
export function registerToastView(redraw: () => void) {
  const unsubscribe = changes.subscribe(redraw);
  views += 1;
  if (queue.length > 0 || (current && !isShown)) showNext();
  return () => {
    views -= 1;
    unsubscribe();
  };
}

const showNotice = ({ text, duration, position }: Toast) =>
  show(text, duration === 'short' ? durations.SHORT : durations.LONG, position);

/** Takes the toasts that the system does not draw, for as long as the app runs. A second call changes nothing. */
export function collectInAppToasts() {
  notices.onInAppToast(showNotice);
}
