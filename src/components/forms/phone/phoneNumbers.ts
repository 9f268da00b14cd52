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

/** Of any country, with its calling code. */
const LONGEST_NUMBER = 15;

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

/** National digits, grouped as the region writes them after its prefix. A number with its own code stays as it is. */
export function formatAsYouType(digits: string, region: string) {
  if (digits.startsWith('+')) return digits;
  const prefix = getCountryPrefix(region);
  const typed = phoneRules.get()?.formatTyped(prefix + digits, region);
  return typed?.startsWith(prefix)
    ? typed.slice(prefix.length).trim()
    : digits.replace(/(\d{3})(?=\d)/g, '$1 ');
}

/** In E.164 form, where the digits amount to a number. */
export function createFullNumber(digits: string, region: string) {
  if (!digits) return '';
  const typed = digits.startsWith('+') ? digits : getCountryPrefix(region) + digits;
  return phoneRules.get()?.parse(typed, region)?.number ?? typed;
}

export const nationalDigitsOf = (number: string, region: string): string =>
  phoneRules.get()?.parse(number, region)?.nationalNumber ?? '';

const digitsOf = (text: string) => text.replace(/\D/g, '');

/**
 * What the field holds after a change of its text, or nothing when the change is refused. A text with a calling
 * code stays as typed until the number is whole: without its "+" it would pass for the start of a national number.
 */
export function readTyped(text: string, region: string, held: string) {
  // No national number begins with "00".
  const typed = text.replace(/^\D*(\+|00)/, '+');
  const hasCode = typed.startsWith('+');
  const [digits, before] = [digitsOf(typed), digitsOf(held)];
  const isTooLong = digits.length > (hasCode ? LONGEST_NUMBER : getCountryData(region).maxLength);

  // Half a code, put before a number that is there already, can make a valid one of another country.
  const isAddedAtEnd = digits !== before && digits.startsWith(before);
  const mayBeWhole = hasCode ? isAddedAtEnd : isTooLong;
  const parsed = mayBeWhole ? phoneRules.get()?.parse(typed, region) : undefined;
  if (parsed?.isValid()) {
    const ownRegion = `+${parsed.countryCallingCode}` === getCountryPrefix(region) ? region : parsed.country;
    if (ownRegion) return { region: ownRegion, digits: String(parsed.nationalNumber) };
  }
  // A stored number that is too long can still be shortened.
  if (isTooLong && digits.length >= before.length) return undefined;
  return { region, digits: hasCode ? typed : digits };
}

/** The digits that stay when another region is chosen. */
export function digitsFor(region: string, held: string) {
  const rest = held.replace(getCountryPrefix(region), '');
  return rest.startsWith('+') ? '' : digitsOf(rest).slice(0, getCountryData(region).maxLength);
}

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
