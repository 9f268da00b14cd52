import type { IdName } from '@/api/wire/common';
import { type Fields, id, listOf, needed, nullable, numeric, or, shape, text } from './readers';

type Rows = Record<string, { wire: unknown }>;

/** The fields of each answer of which the app reads any. One that the answer lacks stays missing. */
export type AnswerShapes<Table extends Rows> = {
  [Key in keyof Table as keyof Fields<Table[Key]['wire']> extends never ? never : Key]: Fields<
    Partial<Table[Key]['wire']>
  >;
};

export const neededId = needed(id);
export const textOrEmpty = or('', text);
export const textOrNull = nullable(text);
export const idOrNull = nullable(id);
export const numericOrZero = or(0, numeric);
export const numericOrNull = nullable(numeric);
export const texts = listOf(text);
export const ids = listOf(id);

export const idNameFields = { id: neededId, name: textOrEmpty };
export const idName = shape<IdName>(idNameFields);
export const named = shape<{ name: string }>({ name: textOrEmpty });
