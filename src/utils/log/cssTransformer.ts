/*
 * Gathers the members of one style chain by property group and joins them into a style text such
 * as `padding: 4px; color: white;`. `runTransform` turns a member name into a value and pushes it
 * onto the list of its group in `styles`. `finishTransform` either adds called values to a group
 * or, for `get`, builds the result from what has been gathered so far. `styles` lasts as long as
 * the instance, so a new chain needs a new instance or a `reset`.
 */
import { recordOf } from '@/utils/data/conversions';
import { type AnyRecord, isArray, isRecord } from '@/utils/data/typeTests';
import { appendLog } from './buffer';

/** The console style text, the message, and the remaining values. */
export type StyledMessage = [style: string, message: unknown, ...values: unknown[]];

const pixels = (value: unknown) => (typeof value === 'number' ? `${value}px` : String(value));

const DECLARATIONS: Record<string, (values: unknown[]) => string> = {
  // The last colour wins, so white followed by red gives `color: red;`. Spacing joins its whole
  // list instead: `margin(1, 2)` gives `margin: 1px 2px;`.
  color: (values) => `color: ${values.at(-1)};`,
  bgColor: (values) => `background: ${values.at(-1)};`,
  padding: (values) => `padding: ${values.map(pixels).join(' ')};`,
  margin: (values) => `margin: ${values.map(pixels).join(' ')};`,
  border: (values) => `border: ${values.map(pixels).join(' ')};`,
};

/** Collects the members of one style chain and turns them into console style text. */
export class CssTransformer {
  /** Members that take their value when called, as in `pad(3)`. */
  readonly functional = ['pad', 'margin', 'border'];
  styles: AnyRecord = {};

  initTransform(value: string, group: string) {
    return this.doClean(value, group);
  }

  runTransform(value: string, group: string, path = group) {
    this.getStyleProp(path).push(this.initTransform(value, group));
  }

  /** False means that the chain goes on. Only `get` gives a result, since no build prints. */
  finishTransform(member: string, group: string, values: unknown[]): StyledMessage | false | undefined {
    if (this.functional.includes(member)) {
      this.getStyleProp(group).push(...values);
      return false;
    }
    const style = this.declarations().join(' ');
    const [message, ...others] = values;
    // A record as the message also stays among the remaining values. A line break goes before
    // those values when they start with a record, so `get('hi', { a: 1 })` gives the style, 'hi',
    // '\n' and the record.
    const rest = isRecord(message) ? values : others;
    return member === 'get' ? [style, message, ...(isRecord(rest[0]) ? ['\n'] : []), ...rest] : undefined;
  }

  reset() {
    this.styles = {};
  }

  /**
   * Returns the stored list itself, creating it on first use, because callers push onto the
   * result. A dotted path descends through nested records, and each step is written back so that
   * the list stays reachable from `styles`.
   */
  getStyleProp(path: string): unknown[] {
    const steps = path.split('.');
    const leaf = steps.pop() ?? path;
    let holder = this.styles;
    for (const step of steps) {
      const found = holder[step];
      const inner = recordOf(found);
      holder[step] = inner;
      holder = inner;
    }
    const found = holder[leaf];
    const list = isArray(found) ? found : [];
    holder[leaf] = list;
    return list;
  }

  doClean(value: string, group: string): string | number {
    if (group === 'bgColor') return value.replace(/^bg/, '').toLowerCase();
    // 'pad10' becomes the number 10, which `pixels` later prints as `10px`; 'navy' has no digits
    // and stays text. 'pad0' works too, since the matched text "0" is truthy.
    const digits = /^[a-z_-]+(\d+)$/i.exec(value)?.[1];
    return digits ? Number(digits) : value;
  }

  private declarations(): string[] {
    // Groups come out in the order in which the chain first used them.
    return Object.keys(this.styles).flatMap((group) => {
      const declare = DECLARATIONS[group];
      if (!declare && group !== 'fun') appendLog({ args: [`No style type for the group "${group}"`] });
      return declare ? [declare(this.getStyleProp(group))] : [];
    });
  }
}
