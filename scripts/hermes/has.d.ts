// What Hermes has beyond ES2022. TypeScript's own library of that year would bring `toSorted` with it.

interface ReadonlyArray<T> {
  findLast<Found extends T>(test: (value: T, index: number) => value is Found): Found | undefined;
  findLast(test: (value: T, index: number) => unknown): T | undefined;
  findLastIndex(test: (value: T, index: number) => unknown): number;
  toReversed(): T[];
  toSpliced(start: number, deleteCount?: number, ...items: T[]): T[];
  with(index: number, value: T): T[];
}

interface Array<T>
  extends Pick<ReadonlyArray<T>, 'findLast' | 'findLastIndex' | 'toReversed' | 'toSpliced' | 'with'> {}
