/*
 * Translates products, cart lines and designers into the shapes the app receives, in the language,
 * currency and stock of the call. A common base holds the fields that lists and cart lines share;
 * the list form adds ids and photos to it, and the full form extends the list form with texts and
 * categories. Ids need care, because the same field name carries a variant in one shape and a
 * group in another.
 */
import type { Sent } from '@sandbox/core/area';
import { type Call, text } from '@sandbox/core/call';
import { editorialUrl, productPhotoUrl, VIEWS } from '@sandbox/web/media';
import dayjs from 'dayjs';
import { capitalize } from 'es-toolkit';
import type { WireCartProduct } from '@/api/wire/cart';
import type { WireDesigner } from '@/api/wire/catalogue';
import type { WireColor, WireFullProduct, WireProduct, WireProductBase } from '@/api/wire/product';
import { allCategories, DEPARTMENT_IDS, slugOf } from './categories';
import type { Designer } from './designers';
import { LINES } from './lines';
import type { Product, Variant } from './product';
import { sizeTableOf } from './sizeTables';
import { leadVariant, stockOf } from './stock';

const PICTURE_GROUND = '#f3f1ed';
const NO_EXCHANGE = text('This piece cannot be exchanged.', 'Tego produktu nie można wymienić.');
const WHY_NO_EXCHANGE = text('No other sizes will come in.', 'Nie będzie już innych rozmiarów.');

/**
 * The seed is the model's number, not the product's, so all colours of a model share it and differ
 * only in the colour passed.
 */
export const photoOf = ({ model, colour }: Product, view = 0) =>
  productPhotoUrl({ kind: model.kind, colour: colour.value, seed: model.number, view });

const photosOf = (product: Product) => VIEWS.map((view) => photoOf(product, view));

const wireSize = ({ device }: Call, variant: Variant) => ({
  id: variant.id,
  name: variant.size,
  stock: stockOf(device, variant),
});

/** Every colour's id is its variant of the same size. */
export function wireColours({ t }: Call, { product, size }: Variant) {
  // Switching colour keeps the chosen size. Variant numbers are the product number times ten plus
  // the position, so for model 200010 the second size is 2000101 in the first colour and 2000111
  // in the second. The group id is used only if a colour lacks the size.
  const wireColour = (colourway: Product): WireColor => ({
    id: colourway.variants.find((variant) => variant.size === size)?.id ?? colourway.id,
    product_id: colourway.id,
    name: t(colourway.colour.name),
    color_name: t(colourway.colour.name),
    color: colourway.colour.value,
    thumbnail: photoOf(colourway),
  });
  return { color: wireColour(product), colors: product.colourways.map(wireColour) };
}

/**
 * Leaves out every id except the size's and the colours', because the callers disagree on what the
 * plain id means.
 */
function wireBase(call: Call, variant: Variant) {
  const { t, price, currency } = call;
  const { product } = variant;
  const { model, designer } = product;
  // The product's price already has the discount taken off, while the model's is the full one: a
  // boot of 4000 złoty at 30% off has 2800 as its price and 4000 as its old price, each then
  // passed through the call's price function. The slug uses the English title in both languages,
  // so it does not change with the shopper's language. The premiere date is counted from today at
  // each call, so it moves on with the calendar.
  return {
    title: t(product.title),
    slug: `${slugOf(product.title.en)}-${product.id}`,
    sku: `OS-${product.number}`,
    designer: { id: designer.id, name: designer.name, slug: designer.slug },
    main_category_id: DEPARTMENT_IDS[model.department],
    price: price(product.price),
    old_price: price(model.price),
    lowest_price: model.discount ? price(model.price) : undefined,
    currency,
    is_new: model.isNew ?? false,
    is_sale: Boolean(model.discount),
    is_pre_owned: product.isPreOwned,
    only_store_availability: product.isPartnerBrand,
    adidas_soldout: false,
    stock: stockOf(call.device, variant),
    size: wireSize(call, variant),
    sizes: product.variants.map((other) => wireSize(call, other)),
    ...wireColours(call, variant),
    gallery_bg: PICTURE_GROUND,
    final_sale: model.finalSale,
    runway_label: model.premiere ? t({ en: 'Runway', pl: 'Z wybiegu' }) : undefined,
    premiere_date: model.premiere ? dayjs().add(model.premiere, 'day').format('YYYY-MM-DD') : undefined,
    promo_description: model.finalSale ? t({ en: 'Last pieces', pl: 'Ostatnie sztuki' }) : undefined,
    label_new: model.isNew ? t({ en: 'New season', pl: 'Nowy sezon' }) : undefined,
  } satisfies Sent<WireProductBase> & { label_new?: string };
}

/** A product as lists and home blocks carry it. */
export function wireProduct(call: Call, product: Product, variant = leadVariant(call.device, product)) {
  // The reduction is worked out from the two prices already converted, so it agrees with the
  // figures sent beside it.
  const base = wireBase(call, variant);
  // Here the plain id is the variant and the group has its own field, the reverse of a cart line.
  return {
    ...base,
    id: variant.id,
    towar_grupowanie_id: product.id,
    designers: [product.designer.id],
    diccount: base.old_price - base.price,
    photo: { md: photoOf(product) },
    photos: photosOf(product),
  } satisfies Sent<WireProduct>;
}

export function wireFullProduct(call: Call, variant: Variant): Sent<WireFullProduct> {
  const { t } = call;
  const { product } = variant;
  const { designer, material, colour, model } = product;
  // The size system is absent for a product of one size, which has no table. Categories are
  // filtered from the full list, so they come in that list's order, not in the order of the
  // product's path.
  return {
    ...wireProduct(call, product, variant),
    symbol: `OS-${product.number}`,
    size_name: sizeTableOf(product)?.system,
    has_shop_the_look: LINES[model.kind].section === 'clothing' && !product.isPreOwned,
    available_in_stores: t({
      en: 'Stock in the boutiques changes quickly. Call ahead, and we will put the piece aside for you.',
      pl: 'Stany w butikach szybko się zmieniają. Zadzwoń wcześniej, a odłożymy produkt dla Ciebie.',
    }),
    unavailable: false,
    category: allCategories()
      .filter(({ id }) => product.category.path.includes(id))
      .map(({ id, name, slugs }) => ({ id, name: t(name), slug: slugs[0] })),
    description: t({
      en: `${model.name} shows the quiet precision for which ${designer.name} is known. Made of ${colour.name.en.toLowerCase()} ${material.name.en} and finished by hand, it is a piece to keep for many seasons.`,
      pl: `Model ${model.name} ma w sobie dyskretną precyzję, z której słynie marka ${designer.name}. Wykonany z najlepszych materiałów i ręcznie wykończony, zostanie z Tobą na wiele sezonów.`,
    }),
    composition: `${capitalize(t(material.name))} 100%\n${t({ en: 'Made in Italy', pl: 'Wyprodukowano we Włoszech' })}`,
    size_and_fit:
      product.variants.length > 1
        ? t({
            en: 'True to size. Take your usual size.',
            pl: 'Rozmiar standardowy. Wybierz ten, który zwykle nosisz.',
          })
        : undefined,
    pre_owned_condition: product.isPreOwned
      ? t({
          en: 'Very good: worn a few times, with no marks.',
          pl: 'Bardzo dobry: kilka użyć, bez śladów noszenia.',
        })
      : undefined,
    returns: t({ en: 'Returns within 14 days of delivery.', pl: 'Zwrot w ciągu 14 dni od dostawy.' }),
  };
}

/** A line of the cart or the favourites. */
export function wireLine(call: Call, variant: Variant): Sent<WireCartProduct> {
  const { product } = variant;
  const { discount, finalSale, premiere } = product.model;
  const base = wireBase(call, variant);
  // Here the plain id is the group, and the variant goes into towar_id: the first size of product
  // 200010 has id 200010 and towar_id 2000100. Availability follows the stock of this one size, so
  // a line stays in the list when its size sells out.
  return {
    ...base,
    id: product.id,
    product_id: product.id,
    towar_grupowanie_id: product.id,
    towar_id: variant.id,
    img: photoOf(product),
    images: photosOf(product),
    discount: discount ?? 0,
    discount_label: finalSale
      ? call.t({ en: `Final sale -${discount}%`, pl: `Ostatnia obniżka -${discount}%` })
      : undefined,
    is_delay: premiere !== undefined,
    notifications: finalSale
      ? [{ type: 'info', text: call.t(NO_EXCHANGE), tooltip: call.t(WHY_NO_EXCHANGE) }]
      : undefined,
    is_available: base.stock > 0,
  };
}

/** What stands in the middle of a designer's pictures. Every department sells each. */
const SIGNATURE_PIECES = ['coat', 'backpack', 'blazer', 'boot', 'sweater', 'scarf', 'jacket'];

export function wireDesigner({ t }: Call, { id, name, slug, departments }: Designer): WireDesigner {
  // The remainder picks the same piece for a designer every time: with seven pieces, id 9 gives
  // position 2, the blazer. Adding or removing a piece changes the pictures of most designers.
  const piece = SIGNATURE_PIECES[id % SIGNATURE_PIECES.length];
  const picture = (subject: string) => editorialUrl(`${subject}-${piece}-${id}`, { w: 900, h: 600 });
  return {
    id,
    name,
    slug,
    cats: departments.map((department) => DEPARTMENT_IDS[department]),
    img: picture('designer'),
    photo: picture('designer'),
    imgs: Object.fromEntries(departments.map((department) => [department, picture(department)])),
    description: t({
      en: `${name} works in small series, with natural materials and workshops that it has known for years.`,
      pl: `${name} tworzy krótkie serie z naturalnych materiałów, w pracowniach, które zna od lat.`,
    }),
  };
}
