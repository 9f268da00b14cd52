/*
 * Turns the answers of the device information queries into a list of key and text pairs. The
 * queries run one after another, so the list keeps the order of the entries, and one that throws
 * yields a fixed text without stopping the rest.
 */
import { DeviceInfoMerged } from '@/config/deviceInfo';

const UNITS = ['', 'K', 'M', 'G'];

function byteText(bytes: number, unit = 0): string {
  // Exactly 1024 stays in bytes: 1024 gives "1024.00 B", while 1536 gives "1.50 KB".
  return bytes > 1024 && unit < UNITS.length - 1
    ? byteText(bytes / 1024, unit + 1)
    : `${bytes.toFixed(2)} ${UNITS[unit]}B`;
}

export function formatFact(query: string, value: unknown) {
  if (typeof value === 'boolean') return value ? '[YES]' : '[NO]';
  if (typeof value === 'function') return '[fn()]';
  if (typeof value === 'object') return value ? JSON.stringify(value) : '[NULL]';
  if (typeof value === 'number' && query === 'getBatteryLevel') return `${Math.round(value * 100)}%`;
  return typeof value === 'number' && /Disk|Memory/.test(query) ? byteText(value) : String(value);
}

async function ask(name: string, query: (...args: never[]) => unknown) {
  try {
    return query.length > 0 ? `[${name} is fun with ${query.length} args]` : await query();
  } catch {
    return 'not available';
  }
}

/** The answer of every query that the device information offers. */
export async function readDeviceFacts() {
  const facts: { key: string; value: string }[] = [];
  for (const [name, query] of Object.entries(DeviceInfoMerged)) {
    const answer = typeof query === 'function' && !name.endsWith('Sync') ? await ask(name, query) : undefined;
    // formatFact gets the full name because its battery test compares with "getBatteryLevel"; only
    // the key loses "get".
    if (answer !== undefined) facts.push({ key: name.replace('get', ''), value: formatFact(name, answer) });
  }
  return facts;
}
