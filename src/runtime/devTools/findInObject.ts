import { escapeRegExp, flattenObject, sortBy } from 'es-toolkit';
import { Logger } from '@/utils/log/logger';

type Match = { key: string; value?: string };
type Search = [needle: string, object: object] | [object: object, needle: string];

const STYLES = ['orange.pad0', 'bgGreen.gold.pad2'];
const OVERFLOW_NOTE_DELAY_MS = 100;

function findMatches(needle: string, flat: Record<string, unknown>, alsoInKeys: boolean) {
  const holdsNeedle = (text: string) => text.toLowerCase().includes(needle.toLowerCase());
  const entries = Object.entries(flat).map(([key, value]) => ({ key, value: String(value) }));
  const inKeys = alsoInKeys ? Object.keys(flat).filter(holdsNeedle) : [];
  const matches: Match[] = [
    ...inKeys.map((key) => ({ key })),
    ...entries.filter((e) => holdsNeedle(e.value)),
  ];
  return sortBy(matches, ['key']);
}

function search(needle: string, object: object, alsoInKeys: boolean, limit: number) {
  const flat = flattenObject(object);
  const matches = findMatches(needle, flat, alsoInKeys);
  Logger.log('findInObject', { needle, object, alsoInKeys, flat, matches });

  const lines = matches
    .slice(0, limit)
    .map(({ key, value }) => (value === undefined ? key : `${key}:\n\t=>\t${value}`));
  if (matches.length > limit) {
    const note = `Found ${matches.length} results. Show only first ${limit}`;
    lines.push(`--- ${note} ---`);
    setTimeout(() => Logger.error(note), OVERFLOW_NOTE_DELAY_MS);
  }
  if (matches.length === 0) Logger.error('No results found');

  const highlight = Logger.userDefineCustomLog(...STYLES);
  const occurrences = new RegExp(`(${escapeRegExp(needle)})`, 'i');
  for (const line of lines) highlight(...line.split(occurrences));
  return lines;
}

/** Lists the key paths and values that hold a text, in any case. Needle and object may come in either order. */
export function findInObject(
  ...[first, second, alsoInKeys = true, limit = 25]: [...Search, alsoInKeys?: boolean, limit?: number]
) {
  const [needle, object] = typeof first === 'string' ? [first, second] : [second, first];
  try {
    return search(String(needle), Object(object), alsoInKeys, limit);
  } catch (error) {
    Logger.error('findInObject', error);
    return undefined;
  }
}
