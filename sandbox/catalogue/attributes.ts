/*
 * Holds the fixed vocabulary from which the sandbox's catalogue is drawn: colours, materials,
 * seasons, sizes and discounts. Names are pairs of English and Polish. Each material lists the
 * colours it may come in, and a drawn model picks its material first and its colours from that
 * list, so these tables decide which combinations can appear. The key types are derived from the
 * tables, so a new entry widens them by itself.
 */
import { text } from '@sandbox/core/call';

/**
 * Ids are given by hand and must stay distinct. The value is the colour in hexadecimal.
 */
const colour = (id: number, value: string, en: string, pl: string) => ({ id, value, name: text(en, pl) });

export const COLOURS = {
  black: colour(216, '#1f1e1d', 'Black', 'Czarny'),
  white: colour(217, '#fbfaf7', 'White', 'Biały'),
  cream: colour(218, '#eadfc8', 'Cream', 'Kremowy'),
  beige: colour(219, '#cdb99c', 'Beige', 'Beżowy'),
  camel: colour(220, '#b5844f', 'Camel', 'Karmelowy'),
  brown: colour(221, '#5f4030', 'Brown', 'Brązowy'),
  grey: colour(222, '#8f9092', 'Grey', 'Szary'),
  navy: colour(223, '#222e4a', 'Navy', 'Granatowy'),
  blue: colour(224, '#6487ae', 'Blue', 'Niebieski'),
  green: colour(225, '#2f5243', 'Green', 'Zielony'),
  olive: colour(226, '#74734a', 'Olive', 'Oliwkowy'),
  burgundy: colour(227, '#69232f', 'Burgundy', 'Bordowy'),
  red: colour(228, '#b3322c', 'Red', 'Czerwony'),
  pink: colour(229, '#dfb2b2', 'Pink', 'Różowy'),
  gold: colour(230, '#c6a252', 'Gold', 'Złoty'),
  silver: colour(231, '#b9bcc1', 'Silver', 'Srebrny'),
};

export type ColourName = keyof typeof COLOURS;
export type Colour = (typeof COLOURS)[ColourName];

/**
 * The type makes a misspelt colour fail to compile.
 */
const EARTH: ColourName[] = ['black', 'cream', 'beige', 'camel', 'brown', 'navy', 'green', 'burgundy'];
/**
 * Fourteen of the sixteen colours. Gold and silver are left to the metals, steel and brass.
 */
const DYES: ColourName[] = [...EARTH, 'white', 'grey', 'blue', 'olive', 'red', 'pink'];

/** `of` is the Polish genitive, which follows "z". */
const material = (en: string, pl: string, of: string, colours: ColourName[]) => ({
  name: text(en, pl),
  of,
  colours,
});

/**
 * A list may add to a shared one: wool has the eight of EARTH plus grey and olive, ten in all.
 */
export const MATERIALS = {
  wool: material('wool', 'wełna', 'wełny', [...EARTH, 'grey', 'olive']),
  cashmere: material('cashmere', 'kaszmir', 'kaszmiru', DYES),
  cotton: material('cotton', 'bawełna', 'bawełny', DYES),
  linen: material('linen', 'len', 'lnu', DYES),
  silk: material('silk', 'jedwab', 'jedwabiu', DYES),
  denim: material('denim', 'denim', 'denimu', ['blue', 'navy', 'black', 'grey']),
  leather: material('leather', 'skóra', 'skóry', [...EARTH, 'white', 'red']),
  suede: material('suede', 'zamsz', 'zamszu', EARTH),
  canvas: material('canvas', 'płótno', 'płótna', [...EARTH, 'olive']),
  acetate: material('acetate', 'acetat', 'acetatu', ['black', 'brown', 'camel', 'green', 'burgundy']),
  steel: material('steel', 'stal', 'stali', ['silver', 'gold', 'black']),
  brass: material('brass', 'mosiądz', 'mosiądzu', ['gold', 'silver']),
};

export type MaterialName = keyof typeof MATERIALS;
export type Material = (typeof MATERIALS)[MaterialName];

/**
 * Among drawn models, the current season is kept for those marked as new, and the others get one
 * of the remaining three.
 */
export const SEASONS = {
  current: { id: 51, name: text('New season', 'Nowy sezon') },
  winter: { id: 52, name: text('Autumn / Winter', 'Jesień / Zima') },
  summer: { id: 53, name: text('Spring / Summer', 'Wiosna / Lato') },
  permanent: { id: 54, name: text('Permanent collection', 'Kolekcja stała') },
};

export type Season = (typeof SEASONS)[keyof typeof SEASONS];

/**
 * Sizes are labels, not numbers, and run from small to large. What has no sizes still gets a list
 * with one entry.
 */
export const SIZE_SYSTEMS = {
  clothing: ['XS', 'S', 'M', 'L', 'XL'],
  waist: ['26', '28', '30', '32', '34'],
  age: ['4Y', '6Y', '8Y', '10Y', '12Y'],
  kidsShoes: ['27', '29', '31', '33', '35'],
  womenShoes: ['36', '37', '38', '39', '40'],
  menShoes: ['41', '42', '43', '44', '45'],
  belt: ['80', '90', '100'],
  single: ['One size'],
};

/** Percentages. */
export const DISCOUNTS = [20, 30, 40, 50, 60];
