import { getType, isObject } from '@/utils/data/typeTests';
import { redactingReplacer } from '@/utils/secrets/redact';

export const JSON_ERROR = '[JSON parse ERROR]';

/** Tab-indented, with secrets masked. Throws for a value that has no JSON form. */
export const toJson = (value: unknown) => JSON.stringify(value, redactingReplacer, '\t') ?? 'null';

export function jsonText(value: unknown) {
  try {
    const shown = isObject(value) ? value : { [`[${getType(value)}]`]: value };
    return { text: toJson(shown).replaceAll('\\n', '\n'), failed: false };
  } catch (error) {
    return { text: `${JSON_ERROR}: ${error}`, failed: true };
  }
}
