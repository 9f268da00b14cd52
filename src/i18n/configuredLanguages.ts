import { config } from '@/config/config';
import { translations } from './tables/translations';

/** The languages on offer. One may have no table until the server sends it. */
export const getLangs = () => config.app.langs;

/** The configured app language, which need not be the language that lookups fall back to. */
export const getDefaultLang = () => config.app.lang || (Object.keys(translations)[0] ?? '');

/** The language itself when it is on offer, else the configured one. */
export const checkLang = (lang: string) => (getLangs().includes(lang) ? lang : getDefaultLang());
