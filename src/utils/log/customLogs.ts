import { styleAt } from './styledLog';
import { type Write, write } from './writers';

/** Styles each value with the path at its place. No build prints, so a bad path is of no consequence. */
export function userDefineCustomLog(...paths: string[]): Write {
  return (...values) => {
    try {
      for (const [place, path] of paths.entries()) styleAt(path).get(values[place]);
    } catch {}
  };
}

/** As `userDefineCustomLog`, with labels before the values. A bad path is logged, then and at each call. */
export function userDefineCustomLog2(labels: string[], paths: string[]): Write {
  try {
    paths.forEach(styleAt);
  } catch (error) {
    write('The custom log could not be built', error);
    return (...values) => write('The custom log is not defined', ...values);
  }
  const heads = labels.length < paths.length ? ['Custom log from', ...labels] : labels;
  const log = userDefineCustomLog(...paths);
  return (...values) => log(...heads, ...values);
}
