/*
 * Makes 420 products in the shop's older answer form, each computed from its index alone, so a
 * product keeps its id, price and sizes from run to run. Designers and colours come from the
 * neighbouring tables. The list is built at the first call, and every caller shares the same
 * objects.
 */
import { once, range } from 'es-toolkit';
import { colors_details, STORED_COLORS } from './colorTable';
import { designerTable } from './designerTable';
import { productPhoto } from './pictures';

const COUNT = 420;
const DESIGNER_COUNT = 36;
/**
 * The part of the full price that is still paid. Product 7 costs 4158 in full and 1247.4 on sale.
 */
const SALE_SHARE = 0.3;

/**
 * Not in order of size. A product takes the first four to seven entries, so the shortest run is M,
 * XS, L, S.
 */
const LETTERS = ['M', 'XS', 'L', 'S', 'XL', 'XXL'];
const SHOES = ['38', '39', '40', '41', '42', '43', '8,5'];

/** The drawing, the Polish name and the sizes of each kind. */
const KINDS: [string, string, string[]][] = [
  ['coat', 'Płaszcz', LETTERS],
  ['sneaker', 'Buty sportowe', SHOES],
  ['shirt', 'Koszula', LETTERS],
  ['bag', 'Torebka', ['UNI']],
  ['trousers', 'Spodnie', ['46', '48', '50', '52', '54']],
  ['loafer', 'Mokasyny', SHOES],
  ['sweater', 'Sweter', LETTERS],
  ['shorts', 'Szorty', LETTERS],
  ['hoodie', 'Bluza', LETTERS],
  ['scarf', 'Szalik', ['UNI']],
  ['boot', 'Botki', ['35/38', '39/42']],
];
const DETAILS = ['z logo', 'o luźnym kroju', 'z kolekcji pokazowej', 'ze złotym detalem'];

/**
 * Wraps round the end of the list, so an index may be larger than its length.
 */
function at<T>(list: readonly T[], index: number) {
  const entry = list[index % list.length];
  if (entry === undefined) throw new RangeError('The list is empty');
  return entry;
}

function mockProduct(index: number) {
  const [kind, noun, sizeNames] = at(KINDS, index);
  // The first designer holds a third of the table, and the others ever fewer.
  const designer = at(
    designerTable(),
    index % 3 === 0 ? 0 : 4 * Math.ceil(DESIGNER_COUNT * (index / COUNT) ** 2),
  );
  const id = String(300_001 + index);
  const is_sale = Number(index % 15 === 7);
  const price_gross = 119 + ((index * 577) % 7900);
  const prices = {
    price: is_sale ? Math.round(price_gross * SALE_SHARE * 10) / 10 : price_gross,
    price_gross,
    is_sale,
    currency_id: 'PLN',
  };
  // Article ids lie 20 apart from product to product, and there are at most seven sizes, so none
  // collide. Whole numbers such as 38 become numbers, while '8,5' and '35/38' stay strings. A size
  // is out of stock when index plus position ends in 9.
  const sizes = sizeNames.slice(0, 4 + (index % 4)).map((name, position) => ({
    ...prices,
    towar_id: String(500_000 + index * 20 + position),
    name: /^\d+$/.test(name) ? Number(name) : name,
    stock: (index + position) % 10 === 9 ? 0 : 1 + ((index * 7 + position * 5) % 30),
    ...(is_sale && { cena_podstawowa: price_gross }),
  }));
  // A step of 7 through 19 colours reaches them all before any repeats. Every eighth product gets
  // up to three colours, one for each of its first sizes: product 0 has white, burgundy and brown.
  const colourIndex = index * 7;
  // Products with an odd index have five images, and the fifth shows the same picture as the
  // first.
  const images = range(4 + (index % 2)).map((view) => ({
    src: productPhoto(kind, at(colors_details, colourIndex).hex, index, view),
  }));
  const name = `${noun} ${at(DETAILS, index)}`;
  const is_premiere = index % 60 === 11;

  return {
    product_id: id,
    towar_id: at(sizes, index).towar_id,
    designer: designer.name,
    name,
    image: at(images, 0).src,
    sizes: Object.fromEntries(sizes.map((size) => [size.name, size])),
    is_new: false,
    images,
    colors: Object.fromEntries(
      sizes
        .slice(0, index % 8 === 0 ? 3 : 1)
        .map((size, version) => [size.towar_id, at(STORED_COLORS, colourIndex + version)[2]]),
    ),
    projektant_id: designer.id,
    ...prices,
    id,
    projektant: designer.name,
    naglowek: name,
    wymiar: index % 5 === 0 ? null : 'Wzrost modela: 188 cm\nObwód klatki piersiowej: 96 cm',
    sklad: 'Materiał wierzchni: 90% wełna, 10% kaszmir\nPodszewka: 100% wiskoza',
    opis: `${name} marki ${designer.name}. Model wykończony ręcznie, z materiałów najwyższej jakości.`,
    label_red: is_premiere ? 'Premiera 2030-03-15' : '',
    label_grey: index % 4 === 0 ? 'Jesień-zima 2026' : '',
    ...(is_premiere && { special_icon: null, is_premiere }),
  };
}

/** A product in the shop's older answer form. */
export type MockProduct = ReturnType<typeof mockProduct>;

export const products = once((): readonly MockProduct[] => range(COUNT).map(mockProduct));
