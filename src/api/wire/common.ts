import type { Id } from '@/utils/data/ids';

/** A number, or its text ("120.50"). */
export type Numeric = number | string;

export type Flag = boolean | 0 | 1;

export type IdName = { id: Id; name: string };

/** The server sends some lists as records keyed by position or id. */
export type ListOrRecord<T> = T[] | Record<string, T>;

export type Directive = 'token_refresh' | 'logout' | 'set_country' | 'update_app';

/** What any answer may carry beside its data. */
export type Envelope = {
  warning?: string[];
  debug?: unknown;
  /** An answer of the older API generation. */
  is_old?: Flag;
  /** The answer is keyed by its path alone, without the method. */
  is_new?: Flag;
};

/** An answer of which the app reads nothing. It must still hold a field: an empty answer is a failure. */
export type Acknowledgement = Record<string, unknown>;
