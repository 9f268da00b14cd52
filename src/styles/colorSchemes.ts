/*
 * Keeps a set of alternative colour schemes and builds a full palette from one of them, chosen by
 * name or at random. The brand's colours are spread over the scheme, and as they fill every scheme
 * slot, `get('sea').white` is the brand's #FFFFFF and not #073262.
 */
import { random } from '@/utils/numbers/random';
import { brandPalette, type Palette, type SchemeKey } from './brandPalette';

/**
 * `satisfies` rejects a key that is no scheme slot yet keeps the exact scheme names for
 * `SchemeName`. A scheme may leave slots out, as `green1` does with `blue_inactive`.
 */
const schemes = {
  green1: {
    white: '#000',
    light: '#111',
    light2: '#222',
    black: '#FF0',
    gr1: '#DD0',
    gr2: '#AA0',
    blue: '#8A0',
    light_blue: '#AF0',
    red: '#0C0',
    error: '#D00',
  },
  darkNgreen: {
    white: '#060807',
    light: '#293232',
    light2: '#404E4D',
    black: '#FDE74C',
    gr1: '#FDE74C',
    gr2: '#E6D246',
    blue: '#9BC53D',
    light_blue: '#ADCF60',
    blue_inactive: '#7FA232',
    red: '#5BC0EB',
    red_inactive: '#4B9EC1',
    error: '#C3423F',
  },
  lightNorange: {
    white: '#FDFFFF',
    light: '#E6E8E8',
    light2: '#D0D1D1',
    black: '#0C090D',
    gr1: '#383539',
    gr2: '#4E4C4F',
    blue: '#F06C2F',
    light_blue: '#F28654',
    blue_inactive: '#C55927',
    red: '#A5CCB4',
    red_inactive: '#B5E0C5',
    error: '#C3423F',
  },
  coffee: {
    white: '#512C0A',
    light: '#59300A',
    light2: '#684220',
    black: '#DDBF98',
    gr1: '#E0C4A1',
    gr2: '#E3CAAA',
    blue: '#CDA76E',
    light_blue: '#D6B788',
    blue_inactive: '#A8895B',
    red: '#D9AB8C',
    red_inactive: '#C69C80',
    error: '#C27D72',
  },
  sea: {
    white: '#073262',
    light: '#083D77',
    light2: '#1E4E83',
    black: '#ECF3F4',
    gr1: '#D3DCDC',
    gr2: '#BEC6C7',
    blue: '#2FC6F1',
    light_blue: '#8BDFF7',
    blue_inactive: '#0199C4',
    red: '#C2FFED',
    red_inactive: '#95D1BF',
    error: '#C3423F',
  },
} satisfies Record<string, Partial<Record<SchemeKey, string>>>;

type SchemeName = keyof typeof schemes;

/**
 * `Object.hasOwn` rather than `in`, which would also accept inherited names such as `toString`.
 */
const isSchemeName = (name: string): name is SchemeName => Object.hasOwn(schemes, name);

function rand(): SchemeName {
  const names = Object.keys(schemes).filter(isSchemeName);
  // The fallback covers an index with no name behind it, so the result is a scheme name in any
  // case.
  return names[random(0, names.length - 1)] ?? 'darkNgreen';
}

/** The named scheme, or a random one, under the brand's colours: it shows only where the brand leaves a slot open. */
function get(name?: string): Palette {
  // `||` sends an empty name to the random choice too, which `??` would not.
  const chosen = name || rand();
  // An unknown name spreads `false`, which adds nothing, and leaves the plain brand palette.
  return { ...(isSchemeName(chosen) && schemes[chosen]), ...brandPalette };
}

export const colorSchemes = { ...schemes, rand, get };
