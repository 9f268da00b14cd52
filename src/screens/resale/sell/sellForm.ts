/*
 * Defines the values of the sell form and the rules they must meet, with limits and required
 * fields read from the config at each check. One function collects the names of the failing
 * fields; the submit button needs only whether there are none, while submitting turns them into
 * messages. Both therefore follow the same rules, except that the button leaves out the pictures.
 */
import type { ResaleChoice } from '@/api/records/resale';
import { config } from '@/config/config';
import { fieldError, isWithin, limitsOf } from '@/screens/resale/shared/fieldLimits';
import { isAllowedAmount } from '@/screens/resale/shared/price';

/** The fields that the server may offer, in the order of their rows. */
export const OFFERED_FIELDS = [
  'category',
  'designer',
  'size',
  'measurements',
  'composition',
  'color',
  'condition',
  'source',
] as const;

export type OfferedField = (typeof OFFERED_FIELDS)[number];

export type SellValues = Partial<Record<OfferedField, string | ResaleChoice>> & {
  name: string;
  description: string;
  price: { amount: number; currency: string };
};

/**
 * A function, so each form gets its own price object and the currency is read from the config when
 * the form starts.
 */
export const emptyValues = (): SellValues => ({
  name: '',
  description: '',
  source: 'ostrel-app',
  price: { amount: 0, currency: config.app.psr.price.currencies[0] ?? '' },
});

/** What the form keeps of a list's entry. */
export const asChoice = ({ id, name, color }: ResaleChoice): ResaleChoice => ({
  id,
  name,
  ...(color !== undefined && { color }),
});

const isRequired = (field: string) => config.app.psr.required_fields.includes(field);

/**
 * No pictures at all is a question of being required, not of range: with limits of 4 to 8, a count
 * of 0 can pass while 3 fails.
 */
const arePicturesValid = (count: number) =>
  count === 0 ? !isRequired('images') : isWithin(count, limitsOf('images'));

function isPriceValid({ amount, currency }: SellValues['price']) {
  // An amount of 0 stands for no price, and then the currency is not checked either.
  if (amount === 0 && !isRequired('price')) return true;
  return isAllowedAmount(amount) && config.app.psr.price.currencies.includes(currency);
}

/** Lengths apply to typed texts: any chosen value passes. */
function isFilled(values: Record<string, unknown>, field: string) {
  const value = values[field];
  // An empty text fails even without a minimum length, since only required fields get here.
  return typeof value === 'string' ? value !== '' && isWithin(value.length, limitsOf(field)) : Boolean(value);
}

/** Without a count of the pictures, their rule is skipped. */
function invalidFields(values: SellValues, pictures?: number) {
  // Pictures and price have their own rules above, so they are taken out here to avoid being
  // reported twice.
  const others = config.app.psr.required_fields.filter((field) => field !== 'images' && field !== 'price');
  return [
    ...(pictures === undefined || arePicturesValid(pictures) ? [] : ['images']),
    ...(isPriceValid(values.price) ? [] : ['price']),
    ...others.filter((field) => !isFilled(values, field)),
  ];
}

export const isFormValid = (values: SellValues) => invalidFields(values).length === 0;

export const getErrors = (values: SellValues, pictures: number) =>
  invalidFields(values, pictures).map(fieldError);
