import {
  AsYouType,
  getCountries,
  getCountryCallingCode,
  getExampleNumber,
  Metadata,
  type NumberingPlan,
  parsePhoneNumberFromString,
} from 'libphonenumber-js/core';
import allPlans from 'libphonenumber-js/max/metadata';
import examples from 'libphonenumber-js/mobile/examples';

// Some 300 KB of rules: reach this module only through `phoneRules`.

const PERSONAL_TYPES = ['MOBILE', 'FIXED_LINE', 'VOIP', 'PERSONAL_NUMBER'];

/** The library's declarations leave out the lengths by type. */
type PlanWithTypes = NumberingPlan & {
  type(name: string): Pick<NumberingPlan, 'possibleLengths'> | undefined;
};

const known = (region = '') => getCountries(allPlans).find((code) => code === region);

export const parse = (text: string, region?: string) =>
  parsePhoneNumberFromString(text, { defaultCountry: known(region) }, allPlans);

export const formatTyped = (text: string, region: string) =>
  new AsYouType(known(region), allPlans).input(text);

/** Nothing for a region that has no numbering plan of its own. */
export function planOf(region: string) {
  const code = known(region);
  if (!code) return undefined;
  const metadata = new Metadata(allPlans);
  metadata.selectNumberingPlan(code);
  const plan = metadata.numberingPlan as PlanWithTypes;
  return {
    callingCode: getCountryCallingCode(code, allPlans),
    example: getExampleNumber(code, examples, allPlans)?.nationalNumber,
    lengths: PERSONAL_TYPES.flatMap((type) => plan.type(type)?.possibleLengths() ?? []),
  };
}
