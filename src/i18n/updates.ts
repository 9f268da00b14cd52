import { isPlainObject, uniq } from 'es-toolkit';
import { LocalStorage } from '@/config/storage/LocalStorage';
import { throws } from '@/utils/async/callbacks';
import { isSafeKey } from '@/utils/data/records';
import { token } from '@/utils/secrets/tokens';
import { checkLang, getDefaultLang } from './configuredLanguages';
import { langLog } from './langLogs';
import { getLang, setLocale } from './language';
import { i18nListener } from './ports';
import { translations } from './tables/translations';
import { type FlatTable, flattenTable, mergeIntoTable } from './tree';

export const LC_TRANS_KEYS = {
  TRANSLATIONS: 'translations',
  TOKEN: 'translations_token',
  TIMESTAMP: 'translations_timestamp',
} as const;

export type FetchTranslations = (
  request: { tm: number; langs: string[] },
  onError: (failure: unknown) => never,
) => Promise<unknown>;

const SHORTEST_PAUSE_SECONDS = 60;

/** Only what the server sent is stored, so that an older build's own texts never hide a newer build's. */
const serverTexts: Record<string, FlatTable> = {};

let restoring: Promise<void> | undefined;

/** "a.b.c" gives "a" and "a.b". */
const groupsOf = (key: string) => [...key.matchAll(/\./g)].map(({ index }) => key.slice(0, index));

/** Drops the earlier entries whose group has become a text, or whose text a group. */
function accumulate(earlier: FlatTable, incoming: FlatTable) {
  const incomingGroups = new Set(Object.keys(incoming).flatMap(groupsOf));
  const isReplaced = (key: string) =>
    incomingGroups.has(key) || groupsOf(key).some((group) => Object.hasOwn(incoming, group));
  return { ...Object.fromEntries(Object.entries(earlier).filter(([key]) => !isReplaced(key))), ...incoming };
}

async function applyUpdate(set: unknown, markTime: boolean) {
  if (!isPlainObject(set)) return;

  for (const [lang, table] of Object.entries(set)) {
    if (!isPlainObject(table) || !isSafeKey(lang)) continue;
    const incoming = flattenTable(table);
    translations[lang] = mergeIntoTable(translations[lang] ?? {}, incoming);
    serverTexts[lang] = accumulate(serverTexts[lang] ?? {}, incoming);
  }

  const changeToken = token(JSON.stringify(translations));
  if (changeToken === (await LocalStorage.read(LC_TRANS_KEYS.TOKEN))) return;

  await LocalStorage.write([LC_TRANS_KEYS.TRANSLATIONS, LC_TRANS_KEYS.TOKEN], [serverTexts, changeToken]);
  if (markTime) await LocalStorage.write(LC_TRANS_KEYS.TIMESTAMP, Date.now());
  i18nListener.peek()?.onTranslationsUpdate(changeToken);
}

/** Applies the server's texts of earlier runs, once. Without them the built-in texts serve. */
export function restoreTranslations() {
  restoring ??= LocalStorage.read(LC_TRANS_KEYS.TRANSLATIONS)
    .then((stored) => applyUpdate(stored, false))
    .catch((failure) => langLog('restoreTranslations: error', String(failure)));
  return restoring;
}

/** Merges tables by language code over the current ones. */
export async function updateTranslations(set: unknown, markTime = false) {
  // The stored texts go first: they are older, and the write that follows must keep them.
  await restoreTranslations();
  await applyUpdate(set, markTime);
}

const toSeconds = (ms: number) => Math.round(ms / 1000);

export const langsToFetch = (target: string) => uniq([checkLang(target), getDefaultLang()]);

/** Fetches and applies the server's texts. Without a target language it asks at most once a minute. */
export async function initTranslations(fetch: FetchTranslations, targetLang?: string) {
  const tm = targetLang ? 0 : toSeconds(Number(await LocalStorage.read(LC_TRANS_KEYS.TIMESTAMP)) || 0);
  const target = checkLang(targetLang || getLang());
  const langs = langsToFetch(target);
  langLog('initTranslations: before fetch', { tm_sec: tm, target_lang: target, langs });
  if (tm >= toSeconds(Date.now()) - SHORTEST_PAUSE_SECONDS) throw new Error('tm_sec >= now_sec - 60');

  const answer = await fetch({ tm, langs }, throws).catch((failure: unknown) => {
    langLog('initTranslations: fetch error', failure instanceof Error ? failure.message : failure);
    throw failure;
  });
  const tables =
    isPlainObject(answer) && isPlainObject(answer.translations) ? answer.translations : undefined;
  langLog('initTranslations: fetched', { langs: Object.keys(tables ?? {}) });
  if (!tables) return;

  await updateTranslations(tables, true);
  if (!tables[target]) setLocale(getDefaultLang());
}
