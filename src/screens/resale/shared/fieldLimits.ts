import { config } from '@/config/config';
import { _, hasTranslation, translateDynamic } from '@/i18n/translate';
import { isRecord } from '@/utils/data/typeTests';

export type Limits = { min?: number; max?: number };

const asLimit = (value: unknown) =>
  typeof value === 'number' && Number.isFinite(value) && value > 0 ? value : undefined;

/** A field's configured limits: lengths of a text, a number of pictures, or amounts of money. */
export function limitsOf(field: string): Limits {
  const settings: Record<string, unknown> = config.app.psr;
  const limits = settings[field];
  return isRecord(limits) ? { min: asLimit(limits.min), max: asLimit(limits.max) } : {};
}

export const isWithin = (size: number, { min = 0, max = Number.POSITIVE_INFINITY }: Limits) =>
  size >= min && size <= max;

/** Tells the seller what the field must hold. */
export function fieldError(field: string) {
  const { min, max } = limitsOf(field);
  const values = [translateDynamic(`psr.sell.form.labels.${field}`), min, max].filter(
    (value) => value !== undefined,
  );
  const key = `psr.sell.form.errors.${field}`;
  const own = hasTranslation(key) ? translateDynamic(key, values) : '';
  // The field's own text may have places for limits that are not set.
  const isComplete = own && !own.includes('%s');
  return isComplete ? own : translateDynamic(`psr.sell.form.errors.any_with_${values.length}_args`, values);
}

/** For a price that was typed and refused: names the limit that it breaks. */
export function priceError(amount: number) {
  const { min, max } = limitsOf('price');
  if (max !== undefined && amount > max) return _('psr.sell.form.errors.price_up_to', [max]);
  return min === undefined ? fieldError('price') : _('psr.sell.form.errors.price_from', [min]);
}
