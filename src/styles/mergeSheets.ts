import { cloneDeep, isPlainObject } from 'es-toolkit';

export type Merged<Base, Over> = [Base, Over] extends [object, object]
  ? Over extends readonly unknown[]
    ? Over
    : {
        readonly [Key in keyof Base | keyof Over]: Key extends keyof Over
          ? Key extends keyof Base
            ? Merged<Base[Key], Over[Key]>
            : Over[Key]
          : Base[Key & keyof Base];
      }
  : Over;

function mergeValues(base: unknown, over: unknown): unknown {
  if (Array.isArray(base) && Array.isArray(over)) {
    return [
      ...over.map((item, index) => mergeValues(base[index], item)),
      ...cloneDeep(base.slice(over.length)),
    ];
  }
  if (!isPlainObject(base) || !isPlainObject(over)) return cloneDeep(over);
  return Object.fromEntries(
    Object.keys({ ...base, ...over }).map((key) => [
      key,
      key in over ? mergeValues(base[key], over[key]) : cloneDeep(base[key]),
    ]),
  );
}

/**
 * Lays one tree of styles over another, into a copy that shares nothing with either.
 * A key set to `undefined` wins like any other: that is how a style clears a weight or a size.
 */
export function mergeSheets<const Base extends object, const Over extends object>(base: Base, over: Over) {
  return mergeValues(base, over) as Merged<Base, Over>;
}
