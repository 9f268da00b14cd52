import { onDemand } from '@/utils/react/onDemand';

/** Until these are loaded, the functions below answer as they do for a region without rules. */
export const phoneRules = onDemand(() => import('./numberingPlans'));

export type PhoneCountryData = { exampleFormatted: string; placeholder: string; maxLength: number };

const UNKNOWN: PhoneCountryData = {
  exampleFormatted: '000-000-000',
  placeholder: '000-000-000',
  maxLength: 12,
};

/** Regions of the shop that the numbering plans do not know. */
export const phoneNumberFallbacks: Record<string, PhoneCountryData & { countryPrefix: string }> = {
  IC: { exampleFormatted: '922 123 456', placeholder: '000 000 000', maxLength: 9, countryPrefix: '+34' },
  KV: { exampleFormatted: '290 123 456', placeholder: '00(0) 000 000', maxLength: 9, countryPrefix: '+383' },
};

/** How a number with its own calling code begins. No national number begins with "00". */
const CODE_START = /^\D*(\+|00)/;

const bringsCode = (text: string) => CODE_START.test(text);

const digitsOf = (text: string) => text.replace(/\D/g, '');

const dataByRegion = new Map<string, PhoneCountryData>();

export function getCountryPrefix(region: string) {
  const code = phoneRules.get()?.planOf(region)?.callingCode;
  return code ? `+${code}` : (phoneNumberFallbacks[region]?.countryPrefix ?? '+00');
}

export function calculateMaxLength(region: string) {
  const plan = phoneRules.get()?.planOf(region);
  return Math.max(0, ...(plan?.lengths ?? [])) || plan?.example?.length || UNKNOWN.maxLength;
}

export function getCountryData(region: string): PhoneCountryData {
  const kept = dataByRegion.get(region);
  if (kept) return kept;
  const example = phoneRules.get()?.planOf(region)?.example;
  if (!example) return phoneNumberFallbacks[region] ?? UNKNOWN;

  const exampleFormatted = formatAsYouType(example, region);
  const data = {
    exampleFormatted,
    placeholder: exampleFormatted.replace(/\d/g, '0'),
    maxLength: calculateMaxLength(region),
  };
  dataByRegion.set(region, data);
  return data;
}

/** National digits, grouped as the region writes them after its prefix. A text with its own code stays as it is. */
export function formatAsYouType(digits: string, region: string) {
  if (bringsCode(digits)) return digits;
  const prefix = getCountryPrefix(region);
  const typed = phoneRules.get()?.formatTyped(prefix + digits, region);
  return typed?.startsWith(prefix)
    ? typed.slice(prefix.length).trim()
    : digits.replace(/(\d{3})(?=\d)/g, '$1 ');
}

/** In E.164 form, where the digits amount to a number. */
export function createFullNumber(digits: string, region: string) {
  if (!digits) return '';
  const typed = bringsCode(digits)
    ? `+${digitsOf(digits.replace(CODE_START, ''))}`
    : getCountryPrefix(region) + digits;
  return phoneRules.get()?.parse(typed, region)?.number ?? typed;
}

/** What the field holds for a whole number, which keeps its calling code when that is not the region's. */
export const readWhole = (number: string, region: string) =>
  phoneRules.get()?.parse(number, region)?.number.replace(getCountryPrefix(region), '') ?? '';

/**
 * What the field holds after a change of its text, or nothing when the change is refused: national digits, or a text
 * with its own calling code as it was typed, whatever the region.
 */
export function readTyped(text: string, region: string, held: string) {
  if (bringsCode(text)) return text;
  const digits = digitsOf(text);
  if (digits.length <= getCountryData(region).maxLength) return digits;

  // The number may be whole but for what people write in front of it, as in "07400 123456".
  if (phoneRules.get()?.parse(digits, region)?.isValid()) return readWhole(digits, region);
  // A stored number that is too long can still be shortened.
  return digits.length < held.length ? digits : undefined;
}

/** What the field holds once another region is chosen. */
export const heldFor = (region: string, held: string) =>
  bringsCode(held) ? held : held.slice(0, getCountryData(region).maxLength);

export const regionOfNumber = (number: string) =>
  number.startsWith('+') ? phoneRules.get()?.parse(number)?.country : undefined;

/** Without the rules only the shape can be judged; a submit waits for them. */
export function validatePhoneNumber(number: string, region: string) {
  if (!number || !region) return false;
  const rules = phoneRules.get();
  return rules
    ? Boolean(rules.parse(number, region)?.isValid())
    : /^\+?[1-9]\d{6,14}$/.test(number.replace(/[ -]/g, ''));
}
