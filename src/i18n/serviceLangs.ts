import { getLang } from './language';

export const getLangForDateLibrary = (lang = getLang()) => (lang === 'cn' ? 'zh-cn' : lang);

export const getLangForOneSignal = (lang = getLang()) => (lang === 'cn' ? 'zh-Hans' : lang);

export function getLangForAdyen(lang = getLang()): string {
  if (lang === 'cn') return 'zh-CN';
  return lang === 'en' ? 'en-US' : `${lang}-${lang.toUpperCase()}`;
}

/** For `Intl`: English serves a language without locale data, and the time before any language is set. */
export const localesFor = (lang: string) => (lang ? [lang, 'en'] : ['en']);
