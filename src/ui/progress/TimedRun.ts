/** A percentage, and the seconds gone and left. */
export type Progress = { value: number; elapsed: number; remaining: number };

/**
 * A run ends with either `onFinish` or `onCancel`, depending on whether 100 percent was reported.
 */
export type RunListeners = {
  onStart?: () => void;
  onProgress?: (progress: Progress) => void;
  onFinish?: () => void;
  onCancel?: () => void;
};

/** Counts from 0 to 100 percent, frame by frame. Listeners are read when they are called. */
export class TimedRun {
  /**
   * The frame asked for last; undefined when nothing is running.
   */
  private frame?: number;
  /**
   * Kept after a run, so that the next one knows whether the bar must go back to 0 during its
   * delay.
   */
  private value = 0;
  private done = false;

  constructor(private readonly listeners: () => RunListeners) {}

  /** Both times are in milliseconds. */
  run(duration: number, delay: number) {
    // A call during a run is ignored. A delay of NaN would make every comparison below false, and
    // the frames would never end.
    if (this.frame !== undefined || Number.isNaN(delay)) return;
    // A duration of 0 or NaN reports 100 on the first frame after the delay.
    const length = duration || 0;
    let started = delay === 0;
    let firstFrame: number | undefined;

    const step = (now: number) => {
      const mine = this.frame;
      // Time counts from the first frame, not from the call. If that frame is at 1000, with a
      // delay of 200 and a duration of 400, the frame at 1300 has 100 ms elapsed and reports 25
      // percent.
      firstFrame ??= now;
      const elapsed = now - firstFrame - delay;
      if (elapsed >= 0) {
        if (!started) this.listeners().onStart?.();
        started = true;
        this.report(length ? Math.min((100 * elapsed) / length, 100) : 100, elapsed, length - elapsed);
      } else if (this.value > 0) this.report(0, 0, length - delay);

      // A listener may have stopped the run or begun another. The frame then differs, and this
      // step must leave it alone.
      if (this.frame !== mine) return;
      if (elapsed >= length) this.stop();
      else this.frame = requestAnimationFrame(step);
    };

    this.done = false;
    this.frame = requestAnimationFrame(step);
    // Called once the frame is set, so a listener that calls `stop` here does end the run.
    if (started) this.listeners().onStart?.();
  }

  stop() {
    if (this.frame === undefined) return;
    cancelAnimationFrame(this.frame);
    this.frame = undefined;
    // The frame is cleared first, so the listener can start a new run.
    this.listeners()[this.done ? 'onFinish' : 'onCancel']?.();
  }

  private report(value: number, elapsed: number, remaining: number) {
    this.value = value;
    this.done = value === 100;
    // `remaining` can fall slightly below 0, as the last frame may come after the end.
    this.listeners().onProgress?.({ value, elapsed: elapsed / 1000, remaining: remaining / 1000 });
  }
}
