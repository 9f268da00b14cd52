type IdleTimer = { cb: () => void; timeout: number };

const TIMER_ID_LIMIT = 99_999;

const timers = new Map<number, IdleTimer>();
let lastId = 1;

function whenIdle(run: () => void, timeout: number) {
  // Safari has no idle callbacks.
  if (typeof requestIdleCallback === 'function') requestIdleCallback(run, { timeout });
  else setTimeout(run, timeout);
}

/** Runs the callback when the thread is idle, and after `timeout` milliseconds at the latest. */
export function setTimeout2(cb: () => void, timeout = 0) {
  const id = ++lastId;
  const timer = { cb, timeout };
  timers.set(id, timer);
  whenIdle(() => {
    if (timers.get(id) !== timer) return;
    timers.delete(id);
    cb();
  }, timeout);
  return id;
}

export function clearTimeout2(id: number) {
  timers.delete(id);
}

export const getTimers = () => Object.fromEntries(timers);

export const getTimersArray = () => [...timers].map(([ID, timer]) => ({ ID, ...timer }));

export function resetTimers() {
  lastId = 1;
}

/** For developers: stops every repeating timer of the app, whoever started it. */
export function clearIntervals() {
  for (let id = 0; id < TIMER_ID_LIMIT; id++) clearInterval(id);
}

/** For developers: stops every single-shot timer of the app, whoever started it. */
export function clearTimeouts() {
  for (let id = 0; id < TIMER_ID_LIMIT; id++) clearTimeout(id);
}
