import { sumBy } from 'es-toolkit';
import { isRecord } from '@/utils/typeTests';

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

type Options = { data: unknown; order?: readonly unknown[]; sizeName?: string; current?: number };

/** System name to its lists, each under its key. */
type Systems = Map<string, Map<string, string[]>>;

function readSystems(data: unknown): Systems | undefined {
  if (!isRecord(data)) return undefined;
  const systems: Systems = new Map();
  for (const [name, system] of Object.entries(data)) {
    if (!isRecord(system)) return undefined;
    const lists = new Map<string, string[]>();
    for (const [key, sizes] of Object.entries(system)) {
      if (!Array.isArray(sizes)) return undefined;
      lists.set(
        key,
        sizes.map((size) => String(size ?? '')),
      );
    }
    systems.set(name, lists);
  }
  return systems;
}

function inOrder(rows: SizeRow[], order: string[], firstSystem?: Map<string, string[]>) {
  if (sumBy(rows, ({ equivalents }) => equivalents.length) !== rows.length) return rows;
  const [only] = order;
  // A single entry is not a size: it names the list that gives the order.
  const names = order.length > 1 ? order : only !== undefined && firstSystem?.get(only);
  return names ? names.flatMap((name) => rows.find((row) => row.name === name) ?? []) : rows;
}

/** The two columns, or nothing when the data cannot be read or leave nothing to compare. */
export function prepareSizeTable({
  data,
  order = [],
  sizeName,
  current = 0,
}: Options): PreparedTable | undefined {
  const systems = readSystems(data);
  const names = [...(systems?.keys() ?? [])];
  if (!systems || names[0] === undefined) return undefined;

  const listsOf = (name: string) => [...(systems.get(name) ?? [])];
  const isFlat = listsOf(names[0]).length === 1;
  const own = sizeName !== undefined && systems.has(sizeName) ? sizeName : names[0];
  const first = isFlat ? own : STANDARD;
  const candidates = names.filter((name) => name !== first);
  const second = candidates[current] ?? candidates[0];
  if (second === undefined) return undefined;

  const flatList = (name: string) => listsOf(name)[0]?.[1] ?? [];
  const pairs = isFlat
    ? flatList(first).map((name, at) => [name, flatList(second).slice(at, at + 1)] as const)
    : listsOf(second);
  const rows = pairs.map(([name, sizes]) => ({ name, equivalents: sizes.filter(Boolean) }));
  return { first, second, candidates, rows: inOrder(rows, order.map(String), systems.get(first)) };
}
