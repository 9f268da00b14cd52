/*
 * Times several ways of waiting and keeps the results as a list of points, newest first. open()
 * must come before measuring, as addPoint drops everything while the bench is closed; the function
 * it returns closes the bench again. Points come from the repeating loop in go, from followFrames
 * and from single runs of a mechanism, and changes of the settings are recorded among them.
 */
import { openAlert } from '@/components/modals/modalApi';
import { createSignal } from '@/utils/async/emitter';
import { awaitSomeTime, strToTime } from '@/utils/time/durations';
import { durationText, type Point } from './points';

export const MAX_POINTS = 100;
const FIRST_TIMEOUT = '1500ms';

const nextFrame = () => new Promise<number>((resolve) => requestAnimationFrame(resolve));

async function newAwait(ms: number) {
  // Time counts from the first frame after the call, and the wait ends on the first frame at which
  // at least ms have passed.
  const origin = await nextFrame();
  while ((await nextFrame()) - origin < ms);
}

const MECHANISMS: Record<string, (ms: number) => Promise<unknown>> = {
  requestIdleCallback: (timeout) => new Promise((resolve) => requestIdleCallback(resolve, { timeout })),
  setTimeout: (ms) => new Promise((resolve) => setTimeout(resolve, ms)),
  awaitSomeTime,
  newAwait,
};

type State = { run: boolean; interval: string; points: Point[]; funcs: string[] };

/** Measures how punctually the app's timing mechanisms fire. */
export class TimerBench {
  readonly changed = createSignal();
  state: State = { run: false, interval: '1s', points: [], funcs: [] };
  private isOpen = false;
  private loop = 0;

  open() {
    this.isOpen = true;
    this.reset();
    return () => {
      this.isOpen = false;
    };
  }

  reset() {
    this.set({ points: [], run: false });
    void this.followFrames();
    for (const [type, wait] of Object.entries(MECHANISMS)) {
      const start = Date.now();
      void wait(strToTime(FIRST_TIMEOUT)).then(() => {
        // A mechanism enters funcs only once it has fired, and the Set keeps a second reset from
        // listing it twice.
        this.set({ funcs: [...new Set([...this.state.funcs, type])] });
        this.addPoint(start, Date.now(), { type, timeout: FIRST_TIMEOUT, diff: Date.now() - start });
      });
    }
  }

  toggle() {
    this.updateState({ run: !this.state.run });
    void this.go();
  }

  setInterval(interval: string) {
    this.updateState({ interval }, { changed_interval: `${this.state.interval} => ${interval}` });
    void this.go();
  }

  async runMechanism(name: string) {
    const [start, { interval }] = [Date.now(), this.state];
    await MECHANISMS[name]?.(strToTime(interval));
    this.addPoint(start, Date.now(), { [name]: interval });
  }

  private async go() {
    // Each call takes a new number, which ends any older loop at its next check. So a change of
    // interval during a wait does not leave two loops running.
    const mine = ++this.loop;
    const goesOn = () => this.isOpen && this.state.run && mine === this.loop;
    while (goesOn()) {
      const start = Date.now();
      await awaitSomeTime(strToTime(this.state.interval));
      if (goesOn()) this.addPoint(start, Date.now());
    }
  }

  private async followFrames() {
    const length = strToTime(this.state.interval);
    const origin = await nextFrame();
    for (let previous = origin, done = false; this.isOpen && !done; ) {
      const time = await nextFrame();
      // Percent of the interval, capped at 100: with 1s, a frame 250 ms after the origin gives 25.
      const val = Math.min(((time - origin) / length) * 100, 100);
      done = val === 100;
      const kind = this.state.points.length > MAX_POINTS ? { type: 'animation after limit' } : {};
      if (time !== previous) this.addPoint(previous, time, { elapsed: time - origin, val, done, ...kind });
      previous = time;
    }
  }

  private addPoint(start: number, end: number, fields?: Point) {
    if (!this.isOpen) return;
    // Read before the new point goes in: with 101 points held, this one becomes the 102nd, the
    // stop is recorded as the 103rd, and the alert opens.
    const isOverLimit = this.state.points.length > MAX_POINTS;
    this.updateState({}, { start, end, diff: durationText(end - start), ...fields });
    if (!isOverLimit) return;
    this.updateState({ run: false });
    openAlert('Tu much points');
  }

  /**
   * Unless a point is given, the changes themselves are recorded as one, so { run: true } shows up
   * in the list.
   */
  private updateState(changes: Partial<State>, point: Point = { ...changes }) {
    this.set({ ...changes, points: [point, ...this.state.points] });
  }

  private set(changes: Partial<State>) {
    // A new object each time, since useSyncExternalStore in the screen tells a change by identity.
    this.state = { ...this.state, ...changes };
    this.changed.emit();
  }
}
