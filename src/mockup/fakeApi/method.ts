import type { FakeAnswer } from '@/api/fake/types';
import type { Id } from '@/utils/data/ids';
import { type AnyRecord, isRecord } from '@/utils/data/typeTests';

export type FakeMethod = {
  /** How long the client waits before it answers; 100 when absent. */
  ms?: number;
  /** Gives the answer's `data`, or through `refuse` a failure of the answer itself. */
  run(params: AnyRecord): AnyRecord | Promise<AnyRecord>;
};

export type FakeMethods = Record<string, FakeMethod>;

export class Refusal {
  constructor(readonly fields: Partial<FakeAnswer>) {}
}

/** Ends a method with an error at the top of the answer. */
export function refuse(error: string, status = 200): never {
  throw new Refusal({ error, status });
}

export const idOf = (value: unknown): Id => (typeof value === 'number' ? value : String(value ?? ''));

/** The request itself, which only a call faked by its endpoint's name carries. */
export function requestOf({ _config }: AnyRecord) {
  if (!isRecord(_config)) throw new TypeError('This method needs the request');
  return _config;
}
