/*
 * Holds the streetwear club's fixed data: current releases with their lotteries, the designers and
 * the archive of past drops. Lotteries and archived pieces both extend Piece, so pictureOf can
 * make a picture address for either from the same few fields.
 */
import { COLOURS, type ColourName } from '@sandbox/catalogue/attributes';
import { type Text, text } from '@sandbox/core/call';
import type { ProductKind } from '@sandbox/pictures/kinds';
import { cutOutUrl } from '@sandbox/web/media';

/**
 * The id also seeds the drawing, so changing it changes the address of the piece's picture.
 */
export type Piece = { id: number; slug: string; name: string; kind: ProductKind; colour: ColourName };

/**
 * colour is the one that pictureOf draws. colours is a separate, optional list, and code that
 * reads it must cope with its absence, as for Meridian High.
 */
export type Lottery = Piece & {
  sizes: string[];
  colours?: ColourName[];
  inStore: boolean;
  isOpen: boolean;
};

/**
 * daysLeft may be missing, as for Night Shift, whose one lottery is closed.
 */
export type Release = { id: number; slug: string; name: string; daysLeft?: number; lotteries: Lottery[] };

/**
 * Keeping the seed at the id while the angle changes gives views of one and the same piece:
 * Meridian Low at 90 ends in "-7101-90.svg". The picture route accepts an angle of one to three
 * digits, so it must be a whole number from 0 to 999.
 */
export const pictureOf = ({ id, kind, colour }: Piece, angle = 0) =>
  cutOutUrl({ kind, colour: COLOURS[colour].value, seed: id, angle });

/**
 * Both shoe lotteries refer to this same array, so changing it through one would change the other.
 */
const SHOE_SIZES = ['40', '41', '42', '43', '44', '45'];

/**
 * Lottery ids start with the id of their release: 71 has 7101 and 7102. The order in the list is
 * independent of the ids, as 7102 stands first.
 */
export const RELEASES: Release[] = [
  {
    id: 71,
    slug: 'meridian',
    name: 'Korvin Studio Meridian',
    daysLeft: 3,
    lotteries: [
      {
        id: 7102,
        slug: 'meridian-high',
        name: 'Meridian High Oxblood',
        kind: 'sneaker',
        colour: 'burgundy',
        sizes: SHOE_SIZES,
        inStore: true,
        isOpen: true,
      },
      {
        id: 7101,
        slug: 'meridian-low',
        name: 'Meridian Low',
        kind: 'sneaker',
        colour: 'cream',
        sizes: SHOE_SIZES,
        colours: ['cream', 'black'],
        inStore: false,
        isOpen: true,
      },
    ],
  },
  {
    id: 72,
    slug: 'night-shift',
    name: 'Kiyo Amane Night Shift',
    lotteries: [
      {
        id: 7201,
        slug: 'night-shift-hoodie',
        name: 'Night Shift Hoodie',
        kind: 'hoodie',
        colour: 'navy',
        sizes: ['S', 'M', 'L', 'XL'],
        inStore: true,
        isOpen: false,
      },
    ],
  },
];

/** The club's designers, and the scene of each one's picture. */
export const HOUSES = [
  { name: 'Korvin Studio', scene: 'sneaker' },
  { name: 'Kiyo Amane', scene: 'hoodie' },
  { name: 'Halden Roe', scene: 'jacket' },
  { name: 'Frostvale', scene: 'backpack' },
];

/** Past drops, which are sold out. Shoes can be turned. */
export const ARCHIVE: (Piece & { desc: Text })[] = [
  {
    id: 6001,
    slug: 'atlas-runner',
    name: 'Atlas Runner',
    kind: 'sneaker',
    colour: 'green',
    desc: text(
      'Hand-dyed suede on a stitched cup sole. Two hundred numbered pairs.',
      'Ręcznie barwiony zamsz na szytej podeszwie. Dwieście numerowanych par.',
    ),
  },
  {
    id: 6002,
    slug: 'harbour-hoodie',
    name: 'Harbour Hoodie',
    kind: 'hoodie',
    colour: 'beige',
    desc: text(
      'Heavy loopback cotton, washed until it feels years old.',
      'Gruba bawełna pętelkowa, prana tak długo, aż nabierze miękkości.',
    ),
  },
];
