/*
 * Holds the fixed facts about each kind of product: its section, its category, its noun in both
 * languages, a usual price and the materials it comes in. A curried helper binds the section
 * first, which leaves one short row per kind in the table. Sizes, titles, outfits and the wire
 * form all look a kind up here, so a changed row shows in each of them.
 */
import { type Text, text } from '@sandbox/core/call';
import type { ProductKind } from '@sandbox/pictures/kinds';
import type { MaterialName } from './attributes';

/**
 * Decides how a product is sized: shoes go by department, clothing by kind and department, and the
 * rest has a single size, except belts. Outfits are also put together by section.
 */
export type Section = 'clothing' | 'shoes' | 'bags' | 'accessories';

/** What the shop knows about one kind of product. `price` is a usual one, in złoty. */
type Line = { section: Section; category: Text; noun: Text; price: number; materials: MaterialName[] };

/**
 * Takes the section first and the rest later, so that each section gets its own row builder. The
 * materials are a rest parameter and must come last.
 */
const lineOf =
  (section: Section) =>
  (category: Text, noun: Text, price: number, ...materials: MaterialName[]): Line => ({
    section,
    category,
    noun,
    price,
    materials,
  });

const clothing = lineOf('clothing');
const shoes = lineOf('shoes');
const bags = lineOf('bags');
const extra = lineOf('accessories');

/**
 * The record type demands a row for every kind, so a new kind does not compile until it has one.
 * The English noun closes a title and the Polish one opens it, as in "Aurelia wool coat" and
 * "Płaszcz Aurelia", hence the different capitals.
 */
export const LINES: Record<ProductKind, Line> = {
  coat: clothing(text('Coats', 'Płaszcze'), text('coat', 'Płaszcz'), 7000, 'wool', 'cashmere'),
  jacket: clothing(text('Jackets', 'Kurtki'), text('jacket', 'Kurtka'), 5200, 'leather', 'suede', 'cotton'),
  blazer: clothing(text('Blazers', 'Marynarki'), text('blazer', 'Marynarka'), 4800, 'wool', 'linen'),
  dress: clothing(text('Dresses', 'Sukienki'), text('dress', 'Sukienka'), 4200, 'silk', 'linen', 'cotton'),
  skirt: clothing(text('Skirts', 'Spódnice'), text('skirt', 'Spódnica'), 2400, 'silk', 'wool'),
  shirt: clothing(text('Shirts', 'Koszule'), text('shirt', 'Koszula'), 1700, 'cotton', 'linen', 'silk'),
  tshirt: clothing(text('T-shirts', 'T-shirty'), text('T-shirt', 'T-shirt'), 750, 'cotton', 'linen'),
  sweater: clothing(text('Knitwear', 'Swetry'), text('sweater', 'Sweter'), 2600, 'cashmere', 'wool'),
  hoodie: clothing(text('Sweatshirts', 'Bluzy'), text('hoodie', 'Bluza'), 1800, 'cotton', 'cashmere'),
  trousers: clothing(text('Trousers', 'Spodnie'), text('trousers', 'Spodnie'), 2300, 'wool', 'linen'),
  jeans: clothing(text('Jeans', 'Jeansy'), text('jeans', 'Jeansy'), 1500, 'denim'),
  shorts: clothing(text('Shorts', 'Szorty'), text('shorts', 'Szorty'), 1200, 'linen', 'cotton'),
  sneaker: shoes(text('Sneakers', 'Sneakersy'), text('sneakers', 'Sneakersy'), 2200, 'leather', 'suede'),
  boot: shoes(text('Boots', 'Botki'), text('boots', 'Botki'), 3800, 'leather', 'suede'),
  heel: shoes(text('Heels', 'Czółenka'), text('pumps', 'Czółenka'), 3000, 'leather', 'suede'),
  loafer: shoes(text('Loafers', 'Mokasyny'), text('loafers', 'Mokasyny'), 2800, 'leather', 'suede'),
  sandal: shoes(text('Sandals', 'Sandały'), text('sandals', 'Sandały'), 2100, 'leather'),
  bag: bags(text('Handbags', 'Torebki'), text('bag', 'Torebka'), 6800, 'leather', 'suede'),
  tote: bags(text('Totes', 'Torby shopper'), text('tote', 'Torba'), 4600, 'leather', 'canvas'),
  backpack: bags(text('Backpacks', 'Plecaki'), text('backpack', 'Plecak'), 3900, 'leather', 'canvas'),
  wallet: extra(text('Wallets', 'Portfele'), text('wallet', 'Portfel'), 1400, 'leather'),
  belt: extra(text('Belts', 'Paski'), text('belt', 'Pasek'), 1200, 'leather', 'suede'),
  scarf: extra(text('Scarves', 'Szaliki'), text('scarf', 'Szalik'), 1300, 'cashmere', 'silk', 'wool'),
  cap: extra(text('Caps', 'Czapki'), text('cap', 'Czapka'), 700, 'cotton', 'wool'),
  glasses: extra(text('Sunglasses', 'Okulary'), text('sunglasses', 'Okulary'), 1300, 'acetate'),
  watch: extra(text('Watches', 'Zegarki'), text('watch', 'Zegarek'), 5600, 'steel'),
  necklace: extra(text('Jewellery', 'Biżuteria'), text('necklace', 'Naszyjnik'), 1900, 'brass'),
};
