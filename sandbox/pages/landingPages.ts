/*
 * Builds the content of the app's landing pages, in two formats. LANDING_PAGES maps a slug to a
 * function that takes the call and returns a list of page elements, so texts are translated and
 * products wired when a page is asked for, not when the module loads. Those three functions share
 * the picture helper and the look of their closing button. oldLandingPage stands outside the map:
 * it returns a single object with an image, lines of text and buttons, and carries its colours
 * itself.
 */
import { wireProduct } from '@sandbox/catalogue/wire';
import { type Call, type Text, text } from '@sandbox/core/call';
import { editorialUrl } from '@sandbox/web/media';
import type { WireOldLandingPage } from '@/api/wire/info';
import type { PageElement } from '@/api/wire/page';
import { button, FILM, heading, INK, LINEN, selection } from './elements';
import { listLink } from './links';

/**
 * Shared by the closing button of all three pages in the map, so a change here moves them
 * together. The label and the link are passed beside it.
 */
const DARK_BUTTON: Partial<PageElement> = {
  buttonProps: { variant: 'dark' },
  marginTop: '2x',
  marginBottom: '2x',
};

/**
 * The height goes both into the image URL and into the element, so the space the app lays out
 * keeps the shape of the picture it asked for. A height of 800 asks for 1200 by 800 and declares
 * the same.
 */
const picture = (scene: string, height: number): PageElement => ({
  type: 'banner',
  photo: editorialUrl(scene, { w: 1200, h: height }),
  width: 1200,
  height,
  fullWidth: true,
});

/**
 * Unlike the helper of the same name in core/errors, this one returns ordinary page elements,
 * which are shown like the other landing pages.
 */
const notFound = (call: Call): PageElement[] => [
  picture('closed-window', 1000),
  heading(
    call,
    text('This page is not available', 'Ta strona jest niedostępna'),
    text(
      'It may have moved, or may not be offered in your country. There is plenty more to see.',
      'Mogła zmienić adres albo nie jest dostępna w Twoim kraju. Mamy za to wiele innych rzeczy do pokazania.',
    ),
  ),
  button(call, text('Go to the home page', 'Przejdź na stronę główną'), 'ostrel://open/home', DARK_BUTTON),
];

/**
 * The list items are translated with a bare `map(call.t)`, so `t` runs detached from the call and
 * also receives the index and the array. It must not come to rely on `this` or on a second
 * argument.
 */
const giftCards = (call: Call): PageElement[] => [
  picture('gift-cards', 800),
  heading(
    call,
    text('The gift of choice', 'Podaruj wybór'),
    text(
      'A virtual gift card opens every door of the store.',
      'Wirtualna karta upominkowa otwiera wszystkie drzwi naszego sklepu.',
    ),
    { marginTop: '2x' },
  ),
  {
    type: 'list',
    bg: LINEN,
    padding: '1.5x',
    marginTop: '2x',
    fontSize: 15,
    dotSize: 4,
    items: [
      text('Choose the amount and add the card to your bag.', 'Wybierz kwotę i dodaj kartę do koszyka.'),
      text(
        'We send the card by e-mail, with its number and PIN.',
        'Wyślemy kartę e-mailem, z numerem i kodem PIN.',
      ),
      text(
        'It pays for one order or several, until it is spent.',
        'Można nią płacić wielokrotnie, do wyczerpania środków.',
      ),
    ].map(call.t),
  },
  button(call, text('Give a gift card', 'Podaruj kartę'), 'ostrel://open/wku', DARK_BUTTON),
];

/**
 * The three tabs differ in material, scene and words alone, so `craft` builds them all and reads
 * the call from this scope.
 */
function atelier(call: Call): PageElement[] {
  // The material is both the name of the tab's subject and the filter for its grid: 'silk' asks
  // for 4 women's products whose model has the material 'silk'. `satisfies` checks the elements
  // against PageElement here, where a mistake is easy to find, without a cast.
  const craft = (material: 'wool' | 'silk' | 'leather', scene: string, title: Text, description: Text) => ({
    title: call.t(title),
    content: [
      picture(scene, 1000),
      {
        type: 'text',
        description: call.t(description),
        align: 'center',
        fontSize: 16,
        marginVertical: '1.5x',
      },
      {
        type: 'products_grid',
        products: selection('women', 4, ({ model }) => model.material === material).map((product) =>
          wireProduct(call, product),
        ),
      },
    ] satisfies PageElement[],
  });
  // The order matters: `sticky-end` comes after the sticky tabs and before the button, which keeps
  // the button out of the tabbed part.
  return [
    { type: 'video_banner', video: FILM.video, photo: FILM.poster, width: 10, height: 13, fullWidth: true },
    heading(
      call,
      text('Made slowly', 'Bez pośpiechu'),
      text('Three materials, three workshops.', 'Trzy materiały, trzy pracownie.'),
      { marginTop: '2x', marginBottom: '2x' },
    ),
    {
      type: 'tabs',
      sticky: true,
      tabs: [
        craft(
          'wool',
          'workshop-coat',
          text('Wool', 'Wełna'),
          text('Washed in spring water and brushed twice.', 'Prana w źródlanej wodzie i dwukrotnie czesana.'),
        ),
        craft(
          'silk',
          'workshop-dress',
          text('Silk', 'Jedwab'),
          text('Cut on the bias, one layer at a time.', 'Krojony ze skosu, warstwa po warstwie.'),
        ),
        craft(
          'leather',
          'workshop-bag',
          text('Leather', 'Skóra'),
          text(
            'Tanned for forty days and stitched by hand.',
            'Garbowana przez czterdzieści dni i szyta ręcznie.',
          ),
        ),
      ],
    },
    { type: 'sticky-end' },
    button(call, text('Meet the designers', 'Poznaj projektantów'), 'ostrel://open/designers', DARK_BUTTON),
  ];
}

/**
 * The values are functions still to be called with a call. The key 'inside-the-atelier' is also
 * the slug in the closing slide of the department stories, so the two must change together.
 */
export const LANDING_PAGES = new Map([
  ['app-404', notFound],
  ['prepaid-info', giftCards],
  ['inside-the-atelier', atelier],
]);

/** The one campaign that still runs in the first format. */
export function oldLandingPage({ t }: Call): WireOldLandingPage {
  // Common look of the three department buttons. Their links pass no kind to listLink, which then
  // finds no category and falls back to the department's own id, before `/is_sale:1` narrows the
  // list to reductions.
  const outlined = { bg: LINEN, color: INK, border: INK, upper: true, size: 3 };
  return {
    img: editorialUrl('private-sale-coat', { w: 1200, h: 950 }),
    text: {
      bg: LINEN,
      lines: [
        { text: t(text('By invitation', 'Tylko z zaproszeniem')), upper: true, fontSize: 14 },
        { text: t(text('Private sale', 'Wyprzedaż prywatna')), upper: true, bold: true, fontSize: 28 },
        {
          text: t(text('First choice of the season’s reductions', 'Obniżki sezonu przed wszystkimi')),
        },
      ],
    },
    buttons: [
      {
        text: t(text('Shop the sale', 'Zobacz wyprzedaż')),
        bg: INK,
        color: '#ffffff',
        upper: true,
        onPress: 'ostrel://open/products/is_sale:1',
      },
      { ...outlined, text: t(text('For her', 'Ona')), onPress: `${listLink('women')}/is_sale:1` },
      { ...outlined, text: t(text('For him', 'On')), onPress: `${listLink('men')}/is_sale:1` },
      { ...outlined, text: t(text('Kids', 'Dzieci')), onPress: `${listLink('kids')}/is_sale:1` },
    ],
    buttonsHaveBg: true,
  };
}
