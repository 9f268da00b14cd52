import { isObject } from '@/utils/data/typeTests';

/** The text of an error that the engine threw, such as "TypeError: …". It means nothing to a shopper. */
export const isPlatformErrorText = (text: string) => /^[A-Z][a-z]+Error:/.test(text);

/** The text of anything thrown. An SDK's errors are plain records with a `message`. */
export const messageOf = (failure: unknown) =>
  String((isObject(failure) && 'message' in failure ? failure.message : failure) ?? '');
