const HUE = String.raw`0*(?:360|3[0-5]\d|[12]?\d{1,2})`;
const PERCENT = String.raw`\s*,\s*0*(?:\d{1,2}(?:\.\d+)?|\.\d+|100(?:\.0*)?)\s*%`;
const ALPHA = String.raw`\s*,\s*0*(?:\.\d+|1(?:\.0*)?)`;

const COLOR_FORMS = [
  /^#(?:[\da-f]{3}){1,2}$/i,
  /^rgba?\(\d+,\s*\d+,\s*\d+(?:,\s*\d+(?:\.\d+)?)?\)$/i,
  new RegExp(String.raw`^hsl\(\s*${HUE}${PERCENT}${PERCENT}\s*\)$`, 'i'),
  new RegExp(String.raw`^hsla\(\s*${HUE}${PERCENT}${PERCENT}${ALPHA}\s*\)$`, 'i'),
  /^[a-z]{3,20}$/,
];

/** Whether a value has the form of a colour: hex, rgb, hsl or a lower-case word. */
export function isColorText(value: unknown): value is string {
  return typeof value === 'string' && COLOR_FORMS.some((form) => form.test(value));
}
