type DateMethod = Extract<keyof Date, `to${string}String`> | 'toString' | 'toJSON';
type Stamp = { d: Date; label?: string };

/** Times the steps of a piece of code. */
export class TmLog {
  tm: Stamp[] = [];
  closed: { tm: Date; msg: string } | null = null;

  constructor(
    readonly label = 'tmdiff',
    readonly date_method: DateMethod = 'toISOString',
  ) {
    this.add();
  }

  add(label?: string): this {
    this.tm.push({ d: new Date(), label });
    return this;
  }

  /** Closes the log once; every call returns its text of that moment. */
  end(label?: string): string {
    this.closed ??= { tm: new Date(), msg: this.add(label).toString() };
    return this.closed.msg;
  }

  /** Ends the log. Gives the full time or, with a threshold, whether it was exceeded (kept, if negative). */
  measure(threshold = 0): [result: number | boolean, text: string] {
    const text = this.end();
    const full = Number(this.tm.at(-1)?.d) - Number(this.tm[0]?.d);
    if (!threshold) return [full, text];
    const exceeded = full > Math.abs(threshold);
    return [threshold < 0 ? !exceeded : exceeded, `${text}\nFull diff: ${full} ms`];
  }

  open(): this {
    this.closed = null;
    return this;
  }

  reset(): this {
    this.tm = [];
    return this.open();
  }

  toArray(): string[] {
    const lines = this.tm.map(({ d, label }, index) => {
      const before = this.tm[index - 1];
      const distance = before ? ` +${d.getTime() - before.d.getTime()}` : '';
      return `${d[this.date_method]()}${label ? ` (${label})` : ''}${distance}`;
    });
    return [this.label, ...lines];
  }

  toString(): string {
    return this.toArray().join('\n');
  }
}

export const tmLog = (label?: string, dateMethod?: DateMethod) => new TmLog(label, dateMethod);
