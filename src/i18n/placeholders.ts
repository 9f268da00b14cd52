export type PlaceholderValues = readonly (string | number | null | undefined)[];

const MARKER = '%s';

/**
 * A value goes to the marker that carries its position (`%s0`, `%s1`), else to the first free `%s`.
 * Markers are found in the text alone, so a value is never read as a pattern or as another marker.
 */
export function insertVarsToPlaceholders(text: string, values: PlaceholderValues = []) {
  if (values.length === 0) return text;
  const [head, ...tails] = text.split(MARKER);
  const slots = tails.map((tail): { tail: string; value?: string } => ({ tail }));
  const freeSlot = (number = '') =>
    slots.find((slot) => slot.value === undefined && slot.tail.startsWith(number));

  const unnumbered: string[] = [];
  for (const [position, given] of values.entries()) {
    const value = String(given ?? '');
    const number = String(position);
    const slot = freeSlot(number);
    if (slot) Object.assign(slot, { value, tail: slot.tail.slice(number.length) });
    else unnumbered.push(value);
  }
  for (const value of unnumbered) {
    const slot = freeSlot();
    if (slot) slot.value = value;
  }
  return head + slots.map(({ value = MARKER, tail }) => value + tail).join('');
}
