/*
 * Makes the sandbox's designers from a block of names and adds the partner brand. Each name gets
 * an id from its place in the block, a slug, and departments and a price level from a seeded
 * random source. The list is built on first use and then shared, and the catalogue reads it to
 * decide how many models to draw and at what price.
 */
import { once } from 'es-toolkit';
import { DEPARTMENTS, type Department, slugOf } from './categories';
import { seededRandom } from './random';

export type Designer = {
  id: number;
  name: string;
  slug: string;
  departments: Department[];
  /** What its pieces cost against the usual price of their kind. */
  priceLevel: number;
};

/** The outside brand that the shop shows but does not sell online. The app knows it by its id. */
export const PARTNER_BRAND = { id: 746, name: 'Lune Voyage' };

/**
 * A name's place matters: one put in the middle moves the ids of those after it and changes what
 * is drawn for them. The rows themselves mean nothing.
 */
const NAMES = `
  Adela Morvane, Aldric & Vane, Alma Serrault, Ansel Thorby, Arvenne, Atelier Norvik, Aurel Castane
  Bastien Orlo, Belcastre, Benedek Sorrel, Birgit Halvane, Borelune, Brannock Row, Bruna Teveri
  Calla Verdane, Casimir Roake, Celestre, Cinzia Morlatti, Corvane, Cosmo Halberd, Cyra Lindqvale
  Dagny Orsel, Dalmere, Dario Venturel, Delphine Arcourt, Dorrance Mill, Duvessa
  Edda Marlune, Élise Varnot, Elmsworth & Grey, Emeric Saule, Enzo Calvaresi, Estrane, Evander Holt
  Fabre Lunel, Falkenmoor, Fenna Dray, Fiorenza Malti, Florian Estey, Frostvale
  Gaspard Ivoire, Gemma Tolvani, Giltmere, Giulio Serravento, Greta Solvane, Guilmard
  Halden Roe, Hanne Vestry, Harrowgate Loom, Hélène Dauvray, Hollis Marrow, Hugo Varenne
  Ida Rosenvale, Ilaria Contesi, Imre Valdane, Ines Carvalune, Isaure, Ivo Marchetto
  Jadwiga Orlen, Jasper Quillon, Jolane, Jonas Everlund, Jude Ashcombe, Juno Ferrane
  Kaia Lindmere, Kasimira, Keswick & Thorn, Kiyo Amane, Klara Wendt, Korvin Studio
  Laszlo Verain, Leonie Sarrow, Linnea Corve, Livia Castrane, Lorenzo Avelli, Lucan Frey
  Maison Averel, Malin Ostrova, Marchvale, Matteo Sorvani, Mirelle Duquesne, Morrow & Finch, Myrthe
  Nadia Velmont, Nerovia, Nils Aurland, Noémie Tessard, Norrhavn, Nuvolari Casa
  Odile Ferrant, Olmo Rivetti, Ondrelle, Orsolya Vane, Oskar Lindvale, Ottavia Brenne
  Paloma Estrel, Pellam House, Perrine Valcourt, Pietro Salvane, Pola Mirecka, Prewitt Lane
  Quarrow, Quentin Aubrac, Quill & Sable, Quinta Marena, Quorelle
  Rafael Ondine, Ravenmoor, Remy Castellane, Rhea Solenne, Roswitha Kell, Ruvello
  Sabine Orvaux, Saltmarsh Atelier, Selma Varga, Silvane, Soren Halloway, Stellan Roake, Sylvie Marenne
  Tadeo Lurani, Tamsin Orrell, Teodora Vesk, Thornquist, Tove Arlund, Tuvelle
  Ugo Bellandro, Ulla Svanmark, Umbrelle, Una Corrow, Urbain Lescot, Ursa Venn
  Valdemar Roux, Varenna Nove, Vera Lindane, Vespertine Row, Vittoria Salme, Volkmar Eide
  Wanda Korell, Westmarrow, Wilhelmina Roe, Winslow Pike, Witold Sarne, Wrenfield
  Xanthe Morrel, Xaver Lindt, Xenia Orlova, Ximena Duval, Xylone
  Yara Belmonte, Yarrow & Slate, Ylva Norrin, Yoshi Tamane, Yvette Carrault
  Zelda Marchant, Zeno Ferrati, Zephyrine, Zita Halmos, Zofia Lenart, Zorvane`;

export const allDesigners = once((): Designer[] => {
  // A seed of its own keeps these draws apart from those of the catalogue.
  const random = seededRandom('designers');
  // A comma or a line break ends a name, so rows need no closing comma and no name may hold one.
  // The trim prevents an empty first name.
  const names = NAMES.trim().split(/\s*[,\n]\s*/);
  // Adela Morvane gets 1001 and Aldric & Vane 1002.
  const designers = names.map((name, index) => ({
    id: 1001 + index,
    name,
    slug: slugOf(name),
    departments: random.pick<Department[]>([['women'], ['men'], ['women', 'men'], DEPARTMENTS]),
    priceLevel: 0.6 + random.next(),
  }));
  // The partner's values are fixed and use up no draws. Its level of 2 doubles the usual price of
  // a kind.
  const partner: Designer = {
    ...PARTNER_BRAND,
    slug: slugOf(PARTNER_BRAND.name),
    departments: ['women', 'men'],
    priceLevel: 2,
  };
  // Sorting by slug ignores accents, so Élise Varnot stands between Edda Marlune and Elmsworth &
  // Grey. The ids were given before this and do not follow the sorted order.
  return [...designers, partner].sort((a, b) => a.slug.localeCompare(b.slug));
});
