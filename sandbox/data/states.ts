/**
 * Turns comma-separated names into states with consecutive ids, and finds a country's list by its
 * code. An id is the first id plus the place in the list, so a name added in the middle would
 * shift the ids after it.
 */
const numbered = (firstId: number, names: string) =>
  names.split(/,\s*/).map((name, place) => ({ id: firstId + place, name }));

export const US_STATES = numbered(
  1,
  `Alabama, Alaska, Arizona, Arkansas, California, Colorado, Connecticut, Delaware, District of Columbia,
  Florida, Georgia, Hawaii, Idaho, Illinois, Indiana, Iowa, Kansas, Kentucky, Louisiana, Maine, Maryland,
  Massachusetts, Michigan, Minnesota, Mississippi, Missouri, Montana, Nebraska, Nevada, New Hampshire,
  New Jersey, New Mexico, New York, North Carolina, North Dakota, Ohio, Oklahoma, Oregon, Pennsylvania,
  Rhode Island, South Carolina, South Dakota, Tennessee, Texas, Utah, Vermont, Virginia, Washington,
  West Virginia, Wisconsin, Wyoming`,
);

/**
 * Starts clear of the American ids, which end at 51. Alberta is 101 and Yukon 113.
 */
export const CANADIAN_STATES = numbered(
  101,
  `Alberta, British Columbia, Manitoba, New Brunswick, Newfoundland and Labrador, Northwest Territories,
  Nova Scotia, Nunavut, Ontario, Prince Edward Island, Quebec, Saskatchewan, Yukon`,
);

/**
 * Undefined for a country without a list, such as PL.
 */
export const statesOf = (countryId: string) => ({ US: US_STATES, CA: CANADIAN_STATES })[countryId];
