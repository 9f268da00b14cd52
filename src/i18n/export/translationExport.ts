/*
 * Keeps one JSON file per configured language, listing the known keys with that language's text or
 * null. The first key requested in a debug build queues a full file for each language, and each
 * new key then queues a small update per language. Every task reads a file, merges in memory and
 * writes the whole file back, so all of them go through one queue: overlapping tasks on the same
 * file could lose each other's keys. Tables are flattened to dotted keys for merging and nested
 * again on saving.
 */
import { isPlainObject } from 'es-toolkit';
import { getLangs } from '@/i18n/configuredLanguages';
import { translations } from '@/i18n/tables/translations';
import type { TranslationTable } from '@/i18n/tables/types';
import { type FlatTable, flattenTable, mergeIntoTable } from '@/i18n/tree';
import { QueeManager } from '@/utils/async/queue';
import { DEBUG, setGlobalMe } from '@/utils/log/debug';
import { FileSystem } from './fileSystem';

const asFileText = (table: TranslationTable) => JSON.stringify(table, null, '\t');
const flatTableOf = (lang: string) => flattenTable(translations[lang] ?? {});

/** Writes a file per language with every known key, so that the texts a language lacks show as null. */
export class TranslationExport {
  /**
   * Keys already handled in this run. Being empty also means that the full files have not been
   * queued yet.
   */
  private readonly _savedStrings: string[] = [];
  private readonly savingQueeManager = new QueeManager();

  /** Makes sure that every file lists the key. Only debug builds export. */
  autoDevSaveTranslation(key: string) {
    if (!DEBUG || this._savedStrings.includes(key)) return;
    const langs = getLangs();
    // Must be tested before the key is pushed, or the full files would never be queued. They are
    // queued ahead of the key's own updates, which build on them.
    if (this._savedStrings.length === 0) {
      for (const lang of langs) this.savingQueeManager.add(() => this._createSyncedFile(lang));
    }
    this._savedStrings.push(key);
    for (const lang of langs) this.savingQueeManager.add(() => this._doSaveTranslation(key, lang));
  }

  async _createSyncedFile(lang: string) {
    const saved = flattenTable(await this._getJsonSavedFile(lang));
    // Texts already in the file win over the loaded ones here; `_doSaveTranslation` merges the
    // other way round.
    const source = { ...flatTableOf(lang), ...saved };
    // The union of the keys of all languages and of the file itself, so a key known only to the
    // file survives the rewrite.
    const keys = Object.keys(flattenTable(mergeIntoTable(this._getMergedTranslations(), saved)));
    // Null, not undefined, marks a lacking text, since `JSON.stringify` leaves out undefined
    // properties.
    await this.save(lang, Object.fromEntries(keys.map((key) => [key, source[key] ?? null])));
    // The function reads the file when it is called, so it gives the texts saved by then.
    setGlobalMe(async () => asFileText(await this._getJsonSavedFile(lang)), `strings_${lang}`, false);
  }

  async _doSaveTranslation(key: string, lang: string) {
    const content = { ...flattenTable(await this._getJsonSavedFile(lang)), ...flatTableOf(lang) };
    // A key may also name a group: `nav` counts as listed through `nav.home`, and a null there
    // would clash with the group. The added dot keeps `nav.car` from matching `nav.cart`.
    const isListed = Object.keys(content).some((listed) => listed === key || listed.startsWith(`${key}.`));
    await this.save(lang, isListed ? content : { ...content, ...flattenTable({ [key]: null }) });
  }

  /**
   * A missing file, damaged JSON and JSON that is no object all give an empty table, so callers
   * can merge the result without checks.
   */
  async _getJsonSavedFile(lang: string): Promise<TranslationTable> {
    const path = this._getSaveFilename(lang);
    if (!(await FileSystem.fileExists(path))) return {};
    try {
      const parsed: unknown = JSON.parse(await FileSystem.readFile(path));
      // `null` and `[]` are valid JSON too, but no tables.
      return isPlainObject(parsed) ? parsed : {};
    } catch {
      return {};
    }
  }

  _getMergedTranslations() {
    // Where languages share a key, the values overwrite one another; the caller uses only the
    // keys.
    return Object.keys(translations).map(flatTableOf).reduce(mergeIntoTable, {});
  }

  _getSaveFilename(lang: string) {
    return `i18n/${lang}.strings`;
  }

  private save(lang: string, content: FlatTable) {
    // Merging into an empty table turns the dotted keys back into nested groups.
    return FileSystem.writeToFile(this._getSaveFilename(lang), asFileText(mergeIntoTable({}, content)));
  }
}

export const translationExport = new TranslationExport();
