import { isFunction, isObject } from '@/utils/data/typeTests';
import { randomToken } from '@/utils/secrets/tokens';

type Task = () => unknown;
type QueueOptions = { key?: string | number; [option: string]: unknown };

/** Runs tasks one at a time, in order. A task that fails does not hold up the next. */
export class QueeManager {
  readonly quee: Task[] = [];
  readonly debug_name: string;
  readonly options: QueueOptions;
  in_progress = false;
  blocked: boolean;

  constructor(keyOrOptions: string | QueueOptions = {}, stopped = false) {
    const given = typeof keyOrOptions === 'string' ? { key: keyOrOptions } : keyOrOptions;
    this.debug_name = String(given.key ?? randomToken(4)).toUpperCase();
    this.options = { ...given, key: given.key ?? this.debug_name };
    this.blocked = stopped;
  }

  add(task: Task): this {
    this.quee.push(task);
    return this.process();
  }

  /** A running task finishes; no further one starts. */
  stop(): this {
    this.blocked = true;
    return this;
  }

  /** Resumes at once, even past a task that has not settled. */
  run(): this {
    this.blocked = false;
    return this.next();
  }

  private next(): this {
    this.in_progress = false;
    return this.process();
  }

  private process(): this {
    while (!this.blocked && !this.in_progress) {
      const task = this.quee.shift();
      if (!task) break;
      this.in_progress = true;
      if (!this.start(task)) this.in_progress = false;
    }
    return this;
  }

  /** Tells whether the task is still at work. */
  private start(task: Task): boolean {
    try {
      const result = task();
      if (!isObject(result) || !isFunction(result.then)) return false;
      const next = () => this.next();
      Promise.resolve(result).then(next, next);
      return true;
    } catch {
      return false;
    }
  }
}

/** Always a new queue, even for a key that is in use. */
export function getQueeManager(keyOrOptions?: string | QueueOptions, stopped = false) {
  return new QueeManager(keyOrOptions, stopped);
}
