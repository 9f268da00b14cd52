import { isFunction, isNumeric, isObject } from '@/utils/data/typeTests';
import { Logger } from '@/utils/log/logger';
import { floatPrecision } from '@/utils/numbers/numbers';

const DEFAULTS = {
  scrollDownEdge: 5,
  scrollUpEdge: -5,
  /** Speeds below this move the value by a tenth. */
  scrollMinPow: 0.5,
  /** Divides a speed into whole steps. */
  scrollPowMod: 3,
};

type Config = typeof DEFAULTS;
type OnValue = (value: number) => void;
type NativeScroll = { scrollVelocity?: { y: number } };

/** A counter that scrolling moves between two edges. It calls back on the update that reaches one. */
export class ScrollHandler {
  readonly config: Config;
  readonly warnings: string[] = [];

  constructor(
    config?: Partial<Config> | null,
    public scroll = 0,
  ) {
    this.config = { ...DEFAULTS, ...config };
    if (this.config.scrollDownEdge < 0) this.warn('config-1', 'scrollDownEdge should be above 0');
    if (this.config.scrollUpEdge > 0) this.warn('config-2', 'scrollUpEdge should be below 0');
  }

  update(direction: number, speed: number, onEdge?: OnValue): this;
  update(nativeEvent: NativeScroll, onEdge?: OnValue): this;
  update(first: number | NativeScroll, second?: number | OnValue, third?: OnValue): this {
    if (isNumeric(first)) return this.move(Number(first), Number(second) || 0, third);
    const velocity = isObject(first) ? first.scrollVelocity : undefined;
    if (velocity) return this.move(velocity.y < 0 ? -1 : 1, velocity.y, second);
    this.warn('prepare', 'The event has no scrollVelocity; wrap its handler with ExtendedEvent');
    return this.move(1, 0, () => {});
  }

  reset(callback?: OnValue): this {
    this.scroll = 0;
    return this.report('reset', callback, 0);
  }

  warn(key: string, message: string) {
    if (this.warnings.includes(key)) return;
    this.warnings.push(key);
    Logger.warn(`ScrollHandler: ${message}`);
  }

  valueOf() {
    return this.scroll;
  }

  toInt() {
    return this.scroll;
  }

  toString() {
    return String(this.scroll);
  }

  private move(direction: number, speed: number, onEdge: unknown): this {
    if (direction === 0) return this;
    const { scrollDownEdge, scrollUpEdge, scrollMinPow, scrollPowMod } = this.config;
    const { edge, roundBack, roundOn, cap } =
      direction > 0
        ? { edge: scrollDownEdge, roundBack: Math.floor, roundOn: Math.ceil, cap: Math.min }
        : { edge: scrollUpEdge, roundBack: Math.ceil, roundOn: Math.floor, cap: Math.max };
    const wholeStep = scrollPowMod > 0 ? roundOn(speed / scrollPowMod) : direction;
    const moved =
      Math.abs(speed) < scrollMinPow ? this.scroll + direction / 10 : roundBack(this.scroll) + wholeStep;
    const next = cap(floatPrecision(moved, 1), edge);
    if (next === this.scroll) return this;
    this.scroll = next;
    return roundOn(next) === edge ? this.report('update', onEdge, edge) : this;
  }

  private report(key: string, callback: unknown, value: number): this {
    if (isFunction(callback)) callback(value);
    else this.warn(key, `${key}() needs a callback`);
    return this;
  }
}
