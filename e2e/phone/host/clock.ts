import { setImmediate as microtasksDone } from 'node:timers/promises';

type Task = { id: number; at: number; run: () => unknown };

/**
 * The phone's time. It jumps from one task to the next and stands still while a task waits for the sandbox,
 * so a walk sees the same order of events however busy the machine is.
 */
export class Clock {
  private readonly startedAt = Date.now();
  private readonly tasks = new Map<number, Task>();
  private lastId = 0;
  elapsed = 0;

  now = () => this.startedAt + this.elapsed;

  /** Even the shortest delay takes a millisecond, so that a task which renews itself cannot stop time. */
  after = (ms: number, run: () => unknown, id = ++this.lastId) => {
    this.tasks.set(id, { id, at: this.elapsed + Math.max(Math.round(ms) || 0, 1), run });
    return id;
  };

  every = (ms: number, run: () => unknown) => {
    const repeat = () => {
      this.after(ms, repeat, id);
      return run();
    };
    const id: number = this.after(ms, repeat);
    return id;
  };

  cancel = (id: number) => void this.tasks.delete(id);

  /** Work on another thread, whose result arrives `ms` later. */
  later = <Result>(ms: number, work: () => Result | Promise<Result>) =>
    new Promise<Result>((resolve, reject) => {
      this.after(ms, () => Promise.resolve().then(work).then(resolve, reject));
    });

  async pass(ms: number) {
    const end = this.elapsed + ms;
    await microtasksDone();
    for (let task = this.next(); task && task.at <= end; task = this.next()) {
      this.tasks.delete(task.id);
      this.elapsed = task.at;
      await task.run();
      await microtasksDone();
    }
    this.elapsed = end;
  }

  private next() {
    let first: Task | undefined;
    for (const task of this.tasks.values()) if (!first || task.at < first.at) first = task;
    return first;
  }
}
