import { Metadata } from 'libphonenumber-js/core';
import {
  AsYouType,
  type CountryCode,
  getCountryCallingCode,
  getExampleNumber,
  isSupportedCountry,
  type NumberingPlan,
  parsePhoneNumberFromString,
} from 'libphonenumber-js/max';
import allPlans from 'libphonenumber-js/max/metadata';
import examples from 'libphonenumber-js/mobile/examples';

// Some 300 KB of rules: reach this module only through `phoneRules`.

const PERSONAL_TYPES = ['MOBILE', 'FIXED_LINE', 'VOIP', 'PERSONAL_NUMBER'];

/** The library's declarations leave out the lengths by type. */
type PlanWithTypes = NumberingPlan & {
  type(name: string): Pick<NumberingPlan, 'possibleLengths'> | undefined;
};

const known = (region = ''): CountryCode | undefined => (isSupportedCountry(region) ? region : undefined);

export const parse = (text: string, region?: string) => parsePhoneNumberFromString(text, known(region));

export const formatTyped = (text: string, region: string) => new AsYouType(known(region)).input(text);

/** Nothing for a region that has no numbering plan of its own. */
export function planOf(region: string) {
  const code = known(region);
  if (!code) return undefined;
  const metadata = new Metadata(allPlans);
  metadata.selectNumberingPlan(code);
  const plan = metadata.numberingPlan as PlanWithTypes;
  return {
    callingCode: getCountryCallingCode(code),
    example: getExampleNumber(code, examples)?.nationalNumber,
    lengths: PERSONAL_TYPES.flatMap((type) => plan.type(type)?.possibleLengths() ?? []),
  };
}
