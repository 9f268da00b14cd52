import type { Props, View } from './views';

const TEXTS = /^RCT(Virtual)?Text$|TextInput/;
const SOURCES = ['source', 'src', 'newSource'];

function holdsNaN(value: unknown, depth = 0): boolean {
  if (typeof value === 'number') return Number.isNaN(value);
  if (typeof value !== 'object' || value === null || depth > 3) return false;
  return Object.values(value).some((part) => holdsNaN(part, depth + 1));
}

/** `changed` is what has just been sent to the view. */
export function* faultsOfProps(view: View, changed: Props) {
  for (const [name, value] of Object.entries(changed)) if (holdsNaN(value)) yield `NaN as ${name}`;
  if (view.name === 'RCTImageView' && addressesIn(changed).some((address) => /\.svg\b/.test(address)))
    yield 'An SVG picture, which React Native cannot draw, as the source';
}

/** Only some of React Native's components turn `aria-label` into the prop that the native side reads. */
export function dropsLabel({ fiber: { pendingProps }, props }: View) {
  return Boolean(pendingProps['aria-label'] || pendingProps.accessibilityLabel) && !props.accessibilityLabel;
}

export const holdsRawText = ({ name, children }: View) =>
  !TEXTS.test(name) && children.some((child) => child.name === 'RCTRawText');

/** What a picture or a web view is told to load. */
export const addressesIn = (props: Props) =>
  SOURCES.flatMap((name) => props[name] ?? [])
    .map((source) => Reflect.get(Object(source), 'uri'))
    .filter((uri) => typeof uri === 'string');
