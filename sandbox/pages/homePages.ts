/*
 * Builds a department's home page as a flat list of elements, top to bottom. Each section is a
 * function that returns its own elements, and `homePageOf` joins them in order. Pictures and words
 * come from the department's campaign, products from `selection`, and texts are translated as the
 * elements are made. The atelier and streetwear sections are the same for all departments, and the
 * services depend on the country too.
 */
import { DEPARTMENTS, type Department } from '@sandbox/catalogue/categories';
import { LINES } from '@sandbox/catalogue/lines';
import type { Product } from '@sandbox/catalogue/product';
import { wireProduct } from '@sandbox/catalogue/wire';
import { type Call, type Text, text } from '@sandbox/core/call';
import { editorialUrl } from '@sandbox/web/media';
import type { DepartmentBanner, PageElement, WirePage } from '@/api/wire/page';
import { CAMPAIGNS } from './campaigns';
import { button, countdown, FILM, heading, LINEN, selection } from './elements';
import { landingLink, listLink } from './links';
import { storyOf } from './stories';

const ON_LINEN = { bg: LINEN, fullWidth: true } as const;

/**
 * Only the first `shown` products are sent in full, but `tg_ids` names the whole selection. With
 * 16 arrivals and 8 shown, the element carries 8 products and 16 ids.
 */
const productFields = (call: Call, products: Product[], shown: number) => ({
  products: products.slice(0, shown).map((product) => wireProduct(call, product)),
  tg_ids: products.map(({ id }) => id),
});

function opening(call: Call, department: Department): PageElement[] {
  const { features, motto, introduction } = CAMPAIGNS[department];
  // Sixteen is an upper limit. A selection has one product of a kind, so there can be no more
  // arrivals than kinds with something new.
  const arrivals = selection(department, 16, ({ model }) => model.isNew);
  return [
    {
      type: 'slider_banner',
      fullWidth: true,
      width: 1000,
      height: 1220,
      banners: features.map(({ scene, kind }) => ({
        photo: editorialUrl(scene, { w: 1000, h: 1220 }),
        link: listLink(department, kind),
      })),
    },
    heading(call, motto, introduction, { marginTop: '1.5x', titleSize: 24 }),
    button(call, text('Discover', 'Odkryj'), listLink(department, features[0].kind), {
      buttonProps: { full: false, variant: 'dark' },
    }),
    heading(
      call,
      text('Just arrived', 'Nowa dostawa'),
      text('This week’s newest pieces.', 'Nowości z tego tygodnia.'),
    ),
    { type: 'products_slider', noMargin: true, ...productFields(call, arrivals, 8) },
  ];
}

function essentials(call: Call, department: Department): PageElement[] {
  // New pieces are left out so that the grid does not repeat the arrivals above it, and reduced
  // ones because the sale follows.
  const products = selection(
    department,
    12,
    ({ model }) => !model.discount && !model.isNew && LINES[model.kind].section !== 'clothing',
  );
  return [
    { ...storyOf(call, department), marginTop: '2x' },
    heading(call, CAMPAIGNS[department].essentials),
    {
      type: 'products_grid',
      title: call.t(text('See the selection', 'Zobacz kolekcję')),
      ...productFields(call, products, 4),
    },
  ];
}

function sale(call: Call, department: Department): PageElement[] {
  const { t } = call;
  const { features, saleScene } = CAMPAIGNS[department];
  // Adds the sale filter to a list link as one more path segment, so it relies on links that have
  // no query string.
  const reduced = (link: string) => `${link}/is_sale:1`;
  // The heading, the arrow and the timer share the linen colour and leave no margin between them,
  // so that they read as one band under the banner. Another element put among them would break it
  // up.
  return [
    {
      type: 'sale_banner_cta',
      marginTop: '3x',
      width: 1000,
      height: 1400,
      banner: {
        src: editorialUrl(saleScene, { w: 1000, h: 1400, dark: 1, stage: 0.5 }),
        link: reduced(listLink(department)),
        title: { text: t(text('Sale', 'Wyprzedaż')), fontSize: 44 },
        subtitle: {
          text: t(text('The season’s finest, for less', 'Perełki sezonu, teraz taniej')),
          fontSize: 19,
        },
        buttonBackgroundColor: '#ffffff',
        buttonBorderColor: '#ffffff',
        fullWidth: true,
      },
      buttons: features.map(({ title, kind }) => ({
        title: t(title),
        link: reduced(listLink(department, kind)),
      })),
    },
    heading(call, text('The sale ends in', 'Do końca wyprzedaży'), undefined, {
      ...ON_LINEN,
      titleSize: 15,
      marginTop: '0x',
      paddingVertical: '1.5x',
    }),
    { type: 'arrow_separator', fullWidth: true, arrowColor: LINEN, bottomColor: LINEN },
    countdown({ ...ON_LINEN, noMargin: true, paddingTop: '1x', paddingBottom: '2x' }),
  ];
}

/**
 * Takes no department, so `homePageOf` passes it one that is ignored. The film and the button lead
 * to the same landing page.
 */
function atelier(call: Call): PageElement[] {
  const link = landingLink('inside-the-atelier');
  return [
    {
      type: 'video_banner',
      marginTop: '3x',
      video: FILM.video,
      photo: FILM.poster,
      width: 1000,
      height: 1400,
      link,
    },
    heading(
      call,
      text('Inside the atelier', 'W pracowni'),
      text('Meet the hands behind the pieces.', 'Zobacz, jak powstaje to, co kochamy.'),
      { marginTop: '1.5x' },
    ),
    button(call, text('Read the story', 'Poznaj historię'), link, { buttonProps: { full: false } }),
  ];
}

function streetwear(call: Call): PageElement[] {
  // Opens a screen of the app itself, unlike the atelier's link, which goes to a landing page.
  const link = 'ostrel://open/streetwear';
  // Width and height give the proportions here, not pixels: 12 by 9 matches the picture's 1200 by
  // 900. If one changes, the other has to follow.
  return [
    {
      type: 'banner',
      marginTop: '3x',
      photo: editorialUrl('street-drop', { w: 1200, h: 900, dark: 1 }),
      width: 12,
      height: 9,
      link,
    },
    heading(
      call,
      text('Streetwear Club', 'Streetwear Club'),
      text('Limited pieces, drawn among those who sign up.', 'Limitowane modele do wylosowania.'),
      { marginTop: '1.5x' },
    ),
    button(call, text('See the draws', 'Zobacz losowania'), link, { buttonProps: { full: false } }),
  ];
}

function services(call: Call, department: Department): PageElement[] {
  const { t, country } = call;
  // The picture's name starts with the department, as in `women-gift-cards`, so each department
  // needs its own picture for each tab. `satisfies` checks the content while keeping its exact
  // type, so it can also be spread into a page as it is.
  const tab = (title: Text, scene: string, slug: string, points: Text[]) => ({
    title: t(title),
    content: [
      {
        type: 'banner',
        photo: editorialUrl(`${department}-${scene}`, { w: 1200, h: 700 }),
        width: 12,
        height: 7,
        link: landingLink(slug),
      },
      { type: 'list', items: points.map(t), fontSize: 15, dotSize: 4 },
    ] satisfies PageElement[],
  });
  // Kept apart from the other tabs because it is the one service that is also shown abroad.
  const stylist = tab(text('Stylist', 'Stylista'), 'private-shopping-salon', 'private-shopping', [
    text('A salon reserved for you alone', 'Salon zarezerwowany tylko dla Ciebie'),
    text('A selection prepared before you arrive', 'Wybór przygotowany przed Twoją wizytą'),
  ]);
  const atHome: PageElement = {
    type: 'tabs',
    fullWidth: true,
    tabs: [
      stylist,
      tab(text('Resale', 'Komis'), 'pre-owned-wardrobe', 'second-hand', [
        text('Every piece checked by our experts', 'Każdą rzecz sprawdzają nasi eksperci'),
        text('We find the buyer and deliver', 'Znajdujemy kupca i dbamy o dostawę'),
      ]),
      tab(text('Gifts', 'Prezenty'), 'gift-cards', 'prepaid-info', [
        text('Sent to you by e-mail', 'Kartę otrzymasz e-mailem'),
        text('Good for everything in the store', 'Do wykorzystania na wszystko w sklepie'),
      ]),
    ],
  };
  // In the home country the three services appear as tabs. Elsewhere the stylist's banner and list
  // stand directly on the page, without a tab or its title, since a single tab would offer no
  // choice.
  return [
    heading(call, text('At your service', 'Do Twoich usług'), undefined, { marginTop: '4x' }),
    ...(country.isHome ? [atHome] : stylist.content),
    heading(call, text('More from Ostrel', 'Więcej w Ostrel')),
  ];
}

/**
 * Asks for a picture twice as wide as it is high, named after the department, such as
 * `men-window`.
 */
const departmentBanner = (department: Department): DepartmentBanner => ({
  img: editorialUrl(`${department}-window`, { w: 1200, h: 600, dark: 1 }),
  position: 'top-left',
  color: '#ffffff',
});

/**
 * The order of the array is the order on the page. The banners cover all departments, whichever
 * one the page is for, so they are the same in each answer.
 */
export const homePageOf = (call: Call, department: Department): WirePage => ({
  elements: [opening, essentials, sale, atelier, streetwear, services].flatMap((section) =>
    section(call, department),
  ),
  banners: Object.fromEntries(DEPARTMENTS.map((name) => [name, departmentBanner(name)])),
});
