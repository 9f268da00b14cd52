/** The server sends one id now as a number, now as a text: compare with `sameId`. */
export type Id = number | string;

const isId = (value: unknown): value is Id =>
  typeof value === 'string' ? value !== '' : Number.isFinite(value);

/** A missing id is the same as no other, not even another missing one. */
export function sameId(a: unknown, b: unknown): boolean {
  return isId(a) && isId(b) && String(a) === String(b);
}

export function includesId(ids: readonly unknown[] | null | undefined, id: unknown): boolean {
  return ids?.some((candidate) => sameId(candidate, id)) ?? false;
}
