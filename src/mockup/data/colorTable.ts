/*
 * Derives display names and a hex value from the colour rows as the shop stores them. The hex
 * comes from the CSS colour of the same English name, with a small table for names CSS lacks. All
 * of it is computed once, when the module loads.
 */
import namedColors from 'color-name';
import { capitalize } from 'es-toolkit';

export type ColorDetail = { id: string; pl: string; en: string; hex: string };

/** Id, English name and Polish name, as the shop stores them, stray blanks included. */
export const STORED_COLORS = [
  ['119', 'WHITE', 'BIAŁY '],
  ['122', 'BURGUNDY', 'BORDO'],
  ['126', 'BROWN', 'BRĄZOWY'],
  ['134', 'BLACK', 'CZARNY'],
  ['135', 'RED', 'CZERWONY'],
  ['150', 'PURPLE', 'FIOLETOWY'],
  ['182', 'METALLIC', 'METALICZNY'],
  ['185', 'MULTICOLOUR', 'MULTIKOLOR'],
  ['193', 'NUDE & NEU', 'NEUTRALNY'],
  ['194', 'BLUE', 'NIEBIESKI'],
  ['210', 'ORANGE', 'POMARAŃCZOWY'],
  ['220', 'PINK', 'RÓŻOWY'],
  ['231', 'SILVER', 'SREBRNY'],
  ['237', 'GREY', 'SZARY'],
  ['263', 'GREEN', 'ZIELONY'],
  ['264', 'GOLD', 'ZŁOTY'],
  ['266', 'YELLOW ', 'ŻÓŁTY'],
  ['278', 'NAVY BLUE', 'GRANATOWY'],
  ['461', 'light blue', 'jasnoniebieski'],
] as const;

/**
 * Keyed by the name in lower case without blanks or signs. A new stored colour that is no CSS name
 * needs an entry here, or hexOf throws while the module loads.
 */
const CSS_NAMES: Record<string, string> = {
  navyblue: 'darkblue',
  burgundy: 'crimson',
  metallic: 'lavender',
  nudeneu: 'bisque',
  multicolour: 'darkmagenta',
};

/**
 * 'NAVY BLUE' becomes navyblue, then darkblue with the channels 0, 0 and 139, and ends as #00008B.
 * The padding keeps each channel at two digits.
 */
function hexOf(englishName: string) {
  const key = englishName.replace(/\W+/g, '').toLowerCase();
  const channels = namedColors[(CSS_NAMES[key] ?? key) as keyof typeof namedColors];
  return `#${channels.map((channel) => channel.toString(16).padStart(2, '0')).join('')}`.toUpperCase();
}

export const colors_details: ColorDetail[] = STORED_COLORS.map(([id, en, pl]) => ({
  id,
  pl: capitalize(pl),
  en: capitalize(en),
  hex: hexOf(en),
}));

/**
 * Compares exactly, so 'Navy blue' is found and 'NAVY BLUE' is not.
 */
export const find_color = (name: string) => colors_details.find(({ pl, en }) => pl === name || en === name);
