import { isRecord } from '@/utils/typeTests';

const TEXT_FIELDS = [
  'name|title|subtitle|description|text|tooltip|designer|currency|code|slug|sku|symbol|link|align|icon|dateEnd',
  'img|photo|video|src|poster|thumbnail|bg(Image|ResizeMode|Text)?|ctaTitle|\\w+_(label|title|name|md)',
  'composition|size_and_fit|pre_owned_condition|returns|delivery_(method|number)|track_package_url|return_code',
  '\\w*[cC]olor(Top|Bottom)?|(margin|padding)\\w*',
];
const TEXT_FIELD = new RegExp(`^(${TEXT_FIELDS.join('|')})$`);
const NUMBER_FIELD = /^(width|height|(font|title|bg|dot)Size|timeout|slideDuration|lowest_price)$/;

/** These have readers or shapes of their own. */
const UNTOUCHED = ['products', 'extras', 'buttonProps'];

/** Some of the names also stand for a variant, a designer, a styled text or a picture. */
const RECORD_MARKS = ['id', 'name', 'text', 'md', 'uri'];

function fits(name: string, value: unknown) {
  if (value === null || value === undefined || typeof value === 'number') return true;
  if (NUMBER_FIELD.test(name)) return Number.isFinite(Number.parseFloat(String(value)));
  if (!TEXT_FIELD.test(name) || typeof value === 'string') return true;
  // A bundled picture is whatever the bundler makes of it, and as a photo it comes in a list of one.
  if (name === 'bgImage' && isRecord(value)) return true;
  if (Array.isArray(value)) return name === 'photo';
  return isRecord(value) && RECORD_MARKS.some((mark) => mark in value);
}

function walk(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(walk);
  if (!isRecord(value)) return value;
  return Object.fromEntries(
    Object.entries(value)
      .map(([name, field]) => [name, UNTOUCHED.includes(name) ? field : walk(field)] as const)
      .filter(([name, field]) => fits(name, field)),
  );
}

/** Many fields reach a screen unread. One that could not be drawn as the text or size it should be is left out. */
export const withoutOddFields = <Wire>(given: Wire) => walk(given) as Wire;
