import { checkLang } from './configuredLanguages';
import { type Country, Localization } from './Localization';

/** Empty until `Localization.init` has run. */
export const getLang = () => Localization.getLocale();

/** Whether the language changed. One that is not on offer gives the configured language. */
export const setLocale = (lang?: string | null) => (lang ? Localization.setLocale(checkLang(lang)) : false);

export const setDefaultLang = (lang?: string | null) =>
  lang ? Localization.setDefaultLang(checkLang(lang)) : false;

export function setCountry(country?: Country | null) {
  if (country) Localization.setCountry(country);
}

export function getCountry(idOnly?: true): string;
export function getCountry(idOnly: false): Country;
export function getCountry(idOnly = true) {
  const country = Localization.getCountry();
  return idOnly ? country.country_id : country;
}
