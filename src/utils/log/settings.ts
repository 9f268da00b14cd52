/** As the last argument of a logging call, the stack depth of the caller's name. It is not a severity. */
export class LogSettings {
  readonly level: number;
  readonly lvl: number;

  constructor({ level, lvl }: { level?: number; lvl?: number }) {
    this.level = level ?? lvl ?? 0;
    this.lvl = this.level;
  }
}

/** Takes a trailing `LogSettings` out of the list. */
export function extractLevelFromArgs(args: unknown[], fallback: number): number {
  const settings = args.at(-1);
  if (!(settings instanceof LogSettings)) return fallback;
  args.pop();
  return settings.level;
}
