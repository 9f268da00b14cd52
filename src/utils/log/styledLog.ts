/*
 * Builds console styles from chained names such as `pad4.white.bgRed`. Reading a style member or
 * calling a chain gives a new chain with its own list of links, so a shared beginning can be
 * extended in several ways without interference. Nothing is computed until `get`, when `finish`
 * replays the links in order into a fresh `CssTransformer`. `styleAt` follows the same route from
 * a dotted text.
 */
import namedColors from 'color-name';
import { CssTransformer, type StyledMessage } from './cssTransformer';

export type CssColorName = keyof typeof namedColors;
/**
 * These sizes must match the spacing pattern in `groupOf`: a size listed only here would pass the
 * type check but give no chain at run time.
 */
type Step = '' | 0 | 2 | 4 | 5 | 10 | 15 | 20;
type Member =
  CssColorName | `bg${Capitalize<CssColorName> | 'None' | 'Transparent'}` | `${'pad' | 'margin'}${Step}`;

/** `styledLog().pad4.white.bgRed.get('text')` gives the console style of the chain, and the message. */
export type StyleChain = { readonly [Name in Member]: StyleChain } & {
  (...values: unknown[]): StyleChain;
  get(...values: unknown[]): StyledMessage;
};

type Link = { member: string; group: string; values?: unknown[] };

/**
 * A chain is a function to `typeof`, so membership here is what tells it from other functions. The
 * set is weak and does not keep discarded chains alive.
 */
const chains = new WeakSet<object>();

/**
 * Gives the property group of a member, or undefined if it is no style: 'red' gives 'color',
 * 'bgRed' gives 'bgColor' and 'pad4' gives 'padding'. The own-property test keeps inherited names
 * such as 'toString' from passing as colours.
 */
function groupOf(member: string): string | undefined {
  if (Object.hasOwn(namedColors, member)) return 'color';
  const background = /^bg([A-Z][a-z]+)$/.exec(member)?.[1]?.toLowerCase() ?? '';
  if (['none', 'transparent'].includes(background) || Object.hasOwn(namedColors, background))
    return 'bgColor';
  const spacing = /^(pad|margin)(0|2|4|5|10|15|20)?$/.exec(member)?.[1];
  return spacing === 'pad' ? 'padding' : spacing;
}

function finish(links: Link[], values: unknown[]) {
  const transformer = new CssTransformer();
  for (const { member, group, values: given } of links) {
    // A bare `pad` or `margin` has an effect only once it is called. Without this check, an
    // uncalled `pad` would put its own name into the padding list. `pad4` is not in `functional`
    // and takes its value from its name.
    if (!transformer.functional.includes(member)) transformer.runTransform(member, group);
    else if (given) transformer.finishTransform(member, group, given);
  }
  return transformer.finishTransform('get', 'fun', values);
}

function chain(links: Link[]): StyleChain {
  const call = (...values: unknown[]) =>
    chain(links.map((link) => (link === links.at(-1) ? { ...link, values } : link)));
  // A proxy spares every link the three hundred getters of the colour names.
  const proxy = new Proxy(call, {
    get(target, member) {
      if (member === 'get') return (...values: unknown[]) => finish(links, values);
      const group = typeof member === 'string' && groupOf(member);
      return group ? chain([...links, { member, group }]) : Reflect.get(target, member);
    },
  });
  chains.add(proxy);
  return proxy as StyleChain;
}

export const styledLog = () => chain([]);

export const isStyleChain = (value: unknown): value is StyleChain =>
  typeof value === 'function' && chains.has(value);

/** The chain of a dotted path such as "pad4.white.bgRed". Throws on a name that is no member. */
export function styleAt(path: string): StyleChain {
  return path.split('.').reduce((current, member) => {
    const next: unknown = Reflect.get(current, member);
    // `get` and inherited function members such as `bind` are found by the lookup but are not
    // chains, so they are refused here as well.
    if (!isStyleChain(next)) throw new Error(`"${member}" is not a console style`);
    return next;
  }, styledLog());
}
