import { config } from '@/config/config';
import { DeviceLocale } from '@/config/deviceInfo';
import { LocalStorage } from '@/config/storage/LocalStorage';
import { notices } from '@/platform/notices/notices';
import { proofreader } from '@/platform/proofreader/proofreader';
import { checkLang, getDefaultLang, getLangs } from './configuredLanguages';
import { humanize, matchPattern } from './keys';
import { type LookupOptions, lookup, notFound, type Translation } from './lookup';
import type { PlaceholderValues } from './placeholders';
import { i18nListener } from './ports';

export type Country = { country_id: string };

export const DISABLE_TRANSLATIONS_KEY = '_disable_translations';

/** The current language and country, and lookups in them. */
export class I18n {
  /** Where a lookup goes for a text that its language lacks. */
  defaultLang = getDefaultLang();
  /** The developers' key display mode: lookups give keys in place of texts. */
  DISABLE_TRANSLATIONS = false;
  private _lang = '';
  private _country: Country = { country_id: '' };

  /** The language and the country are set at once; the result only waits for the key display switch. */
  async init() {
    this.initCountryAndLang();
    const stored = await LocalStorage.read(DISABLE_TRANSLATIONS_KEY).catch(() => false);
    this.DISABLE_TRANSLATIONS = Boolean(stored);
  }

  /** Takes from the device whatever is not known yet. */
  initCountryAndLang() {
    let status: string;
    try {
      this._lang ||= checkLang(this.guesLang(DeviceLocale.getLanguage()));
      if (!this._country.country_id) this._country = { country_id: DeviceLocale.getCountry() };
      status = `${this._lang}_${this._country.country_id}`;
    } catch (error) {
      this._lang ||= getDefaultLang();
      status = `error: ${error}`;
    }
    i18nListener.peek()?.markReady(status);
  }

  /** Whether the language changed. */
  setLocale(lang: string) {
    if (lang === this._lang) return false;
    if (getLangs().includes(lang)) {
      this._lang = lang;
      return true;
    }
    const text = this.translateText('info.cant_find_locale', this._lang, [lang.toUpperCase()]);
    notices.toast({ text, duration: 'long' });
    return false;
  }

  getLocale() {
    return this._lang;
  }

  setCountry(country: Country) {
    if (country.country_id !== this._country.country_id) this._country = country;
  }

  getCountry() {
    return this._country;
  }

  /** Whether the fallback language changed. */
  setDefaultLang(lang: string) {
    if (lang === this.defaultLang || !getLangs().includes(lang)) return false;
    this.defaultLang = lang;
    return true;
  }

  guesLang(locale = this.defaultLang) {
    const code = locale.slice(0, 2).toLowerCase();
    return code === 'zh' ? 'cn' : code;
  }

  translate(key: string, lang = this._lang, values?: PlaceholderValues): Translation {
    return lookup(key, lang, this.lookupOptions(values));
  }

  /** For where only a text will do: a key that names a list reads as one that names a record. */
  translateText(key: string, lang = this._lang, values?: PlaceholderValues) {
    const onMissing = proofreader.noteMissingText;
    const result = lookup(key, lang, { ...this.lookupOptions(values), onMissing });
    if (typeof result === 'string') return result;
    onMissing(key, humanize(key));
    return humanize(key);
  }

  /** A text that reads the same as its humanised key counts as missing. */
  has(key: string, lang = this._lang) {
    return this.DISABLE_TRANSLATIONS || this.translate(key, lang) !== notFound(key, this.lookupOptions());
  }

  getTranslatedOrNot(given: unknown, values?: PlaceholderValues) {
    const text = String(given);
    const isKey = config.app.force_translate && matchPattern(text);
    return isKey ? this.translateText(text, this._lang, values) : text;
  }

  private lookupOptions(values?: PlaceholderValues): LookupOptions {
    return { defaultLang: this.defaultLang, showKeys: this.DISABLE_TRANSLATIONS, values };
  }
}

export const Localization = new I18n();
