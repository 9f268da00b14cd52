import type { HeaderValues } from '@/api/http/types';

export type FakeAnswer = { status: number; data: Record<string, unknown>; error?: string };

/** The mock back end. It completes with nothing for a name that it does not know. */
export type FakeApi = {
  _call(
    name: string,
    params: Record<string, unknown>,
    answer: FakeAnswer,
    headers?: HeaderValues,
  ): Promise<{ res: FakeAnswer; ms?: number } | undefined>;
};
