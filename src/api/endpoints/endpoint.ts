import type { Acknowledgement } from '@/api/wire/common';
import { type Fields, type Shape, shape } from '@/api/wire/readers';
import type { AnyRecord } from '@/utils/data/typeTests';

type NoParams = Record<string, never>;

/**
 * One row of the endpoint table, keyed "name:method", or "name:method:id" when the path carries an id.
 * `Params` is what callers give the request transformer, `Wire` the answer as read, and `Answer` what callers get.
 */
export type Endpoint<Params = object, Answer = object, Wire = Answer> = {
  /** Throws when the answer lacks what it cannot do without. */
  read(answer: AnyRecord): Answer;
  /** For the compiler only. */
  types?: { params: Params; answer: Answer; wire: Wire };
};

/** For fields that callers ask for, but that an answer may leave out: they are then there without a value. */
export const mayLack =
  (...names: string[]) =>
  <Answer extends object>(answer: Answer): Answer => ({
    ...Object.fromEntries(names.map((name) => [name, undefined])),
    ...answer,
  });

/** An endpoint whose answer passes unread, unless `reads` names its fields and how they become the app's records. */
export function endpoint<Params = NoParams>() {
  function reads<Of extends Fields>(fields: Of): Endpoint<Params, Shape<Of>>;
  function reads<Of extends Fields, Answer extends object>(
    fields: Of,
    build: (wire: Shape<Of>) => Answer,
  ): Endpoint<Params, Answer, Shape<Of>>;
  function reads(fields: Fields, build = (wire: AnyRecord): object => wire): Endpoint<Params> {
    const read = shape(fields);
    return {
      read(answer) {
        const wire = read(answer);
        if (!wire) throw new TypeError('A needed field is missing or unreadable');
        return build(wire);
      },
    };
  }

  const acknowledged: Endpoint<Params, Acknowledgement> = { read: (answer) => answer };
  return { ...acknowledged, reads };
}
