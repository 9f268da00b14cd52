import { sumBy } from 'es-toolkit';
import type { WireSizeTable } from '@/api/wire/product';

export const STANDARD = '_standard';

/** A size of the first column, and its equivalents in the second; with none it is not drawn. */
export type SizeRow = { name: string; equivalents: string[] };

export type PreparedTable = {
  first: string;
  second: string;
  /** The systems that the second column can show. */
  candidates: string[];
  rows: SizeRow[];
};

type Options = {
  data: WireSizeTable['table'];
  order?: readonly string[];
  sizeName?: string;
  current?: number;
};

function inOrder(rows: SizeRow[], order: readonly string[], firstSystem?: Record<string, string[]>) {
  if (sumBy(rows, ({ equivalents }) => equivalents.length) !== rows.length) return rows;
  const [only] = order;
  // A single entry is not a size: it names the list that gives the order.
  const names = order.length > 1 ? order : only !== undefined && firstSystem?.[only];
  return names ? names.flatMap((name) => rows.find((row) => row.name === name) ?? []) : rows;
}

/** The two columns, or nothing when the data leave nothing to compare. */
export function prepareSizeTable({
  data: systems = {},
  order = [],
  sizeName,
  current = 0,
}: Options): PreparedTable | undefined {
  const names = Object.keys(systems);
  const hasSizes = Object.values(systems).some((system) => Object.values(system).flat().length > 0);
  if (names[0] === undefined || !hasSizes) return undefined;

  const listsOf = (name: string) => Object.entries(systems[name] ?? {});
  const isFlat = listsOf(names[0]).length === 1;
  const own = sizeName !== undefined && names.includes(sizeName) ? sizeName : names[0];
  const first = isFlat ? own : STANDARD;
  const candidates = names.filter((name) => name !== first);
  const second = candidates[current] ?? candidates[0];
  if (second === undefined) return undefined;

  const flatList = (name: string) => listsOf(name)[0]?.[1] ?? [];
  const pairs = isFlat
    ? flatList(first).map((name, at) => [name, flatList(second).slice(at, at + 1)] as const)
    : listsOf(second);
  const rows = pairs.map(([name, sizes]) => ({ name, equivalents: sizes.filter(Boolean) }));
  return { first, second, candidates, rows: inOrder(rows, order, systems[first]) };
}
