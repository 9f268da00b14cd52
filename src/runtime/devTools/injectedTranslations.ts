/*
 * Puts injected texts into the running translation tables and merges them into local storage
 * through a queue. The list of missed texts is built from storage, so it also covers earlier
 * sessions. Outside a debug build the exported functions change nothing.
 */
import { isEqual, pickBy, toMerged } from 'es-toolkit';
import { LocalStorage } from '@/config/storage/LocalStorage';
import { Localization } from '@/i18n/Localization';
import { translations } from '@/i18n/tables/translations';
import { entryOf, flattenTable } from '@/i18n/tree';
import { updateTranslations } from '@/i18n/updates';
import { _alert } from '@/runtime/toast';
import { QueeManager } from '@/utils/async/queue';
import { recordOf } from '@/utils/data/conversions';
import { DEBUG } from '@/utils/log/debug';

/* Lets a developer try Polish texts in a debug build, and later list those that English still lacks. */

const STORAGE_KEY = 'dev_injected_translations';

/** Texts by group and key. */
type Injected = Record<string, Record<string, unknown>>;

const saves = new QueeManager(STORAGE_KEY);

async function readInjected() {
  const stored = await LocalStorage.read(STORAGE_KEY);
  return recordOf(stored);
}

export function addInjectedToQueeAndSave(injected: Injected) {
  if (!DEBUG) return;
  saves.add(async () => {
    try {
      // Read, merged and written within one queued job: two overlapping saves would start from the
      // same stored texts, and the later write would lose the other's. The merge is deep, so a new
      // key leaves its group's other texts in place.
      await LocalStorage.write(STORAGE_KEY, toMerged(await readInjected(), injected));
    } catch (error) {
      _alert.alert(`Something went wrong during saving injected translations: ${error}`);
    }
  });
}

const differsFromPolish = (injected: Injected) =>
  Object.entries(injected).some(([group, texts]) =>
    Object.entries(texts).some(
      ([key, text]) => !isEqual(entryOf(entryOf(translations.pl, group), key), text),
    ),
  );

export async function injectTranslation(injected: Injected) {
  if (!DEBUG) return;
  // Texts that the Polish table already holds need no update, but are still saved for the list.
  if (differsFromPolish(injected)) await updateTranslations({ en: {}, pl: injected });
  addInjectedToQueeAndSave(injected);
}

export async function findMissedTranslations() {
  if (!DEBUG) return {};
  // Keys are flattened to paths: actions.back exists in English and drops out, while
  // actions.wave_goodbye does not and stays.
  return pickBy(flattenTable(await readInjected()), (_text, key) => !Localization.has(key, 'en'));
}
