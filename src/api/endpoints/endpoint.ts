import type { Acknowledgement } from '@/api/wire/common';

export type NoParams = Record<string, never>;

/**
 * One row of the endpoint table, keyed "name:method", or "name:method:id" when the path carries an id.
 * `Params` is what callers give the request transformer, `Wire` what the server sends, and `Answer` what
 * the answer transformer makes of that.
 */
export type Endpoint<Params = NoParams, Answer = Acknowledgement, Wire = Answer> = {
  params: Params;
  answer: Answer;
  wire: Wire;
};
