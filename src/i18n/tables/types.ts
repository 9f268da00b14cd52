/**
 * A text (an alias when it starts with "..."), a list, or a group of further entries.
 * `1` asks for the humanised key and `null` for the default language's text; `true` is a flag in a list's record.
 */
export type TranslationValue = string | number | boolean | null | TranslationValue[] | TranslationTable;

export type TranslationTable = { [name: string]: TranslationValue | undefined };

/** The dotted keys of a table's texts and lists. A list is read whole, so its positions are left out. */
export type DottedKeys<Table> = {
  [Name in keyof Table & (string | number)]: Table[Name] extends Record<string, unknown>
    ? `${Name}.${DottedKeys<Table[Name]>}`
    : `${Name}`;
}[keyof Table & (string | number)];
