import { stringifyReplacerAvoidingElements } from '@/utils/json';
import { redact } from '@/utils/redact';
import { getType, isObject } from '@/utils/typeTests';

export const JSON_ERROR = '[JSON parse ERROR]';

/** Tab-indented, with secrets masked. Throws for a value that has no JSON form. */
export function toJson(value: unknown) {
  const withoutElements: unknown = JSON.parse(
    JSON.stringify(value, stringifyReplacerAvoidingElements) ?? 'null',
  );
  return JSON.stringify(redact(withoutElements), null, '\t');
}

export function jsonText(value: unknown) {
  try {
    const shown = isObject(value) ? value : { [`[${getType(value)}]`]: value };
    return { text: toJson(shown).replaceAll('\\n', '\n'), failed: false };
  } catch (error) {
    return { text: `${JSON_ERROR}: ${error}`, failed: true };
  }
}
