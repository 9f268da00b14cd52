/*
 * Serves the streetwear club: its front page, designer pages, archive pieces, releases and the
 * draws for them. Nearly all of it is read from the fixed lists of drops, with pictures and links
 * derived from slugs and ids. The only state is the set of draws each account has entered. A
 * shopper goes from a release to one of its lotteries and then posts an entry, which is the one
 * step that needs a login.
 */
import { COLOURS } from '@sandbox/catalogue/attributes';
import { allProducts } from '@sandbox/catalogue/catalogue';
import { slugOf } from '@sandbox/catalogue/categories';
import { accountState, requireLogin } from '@sandbox/core/accounts';
import { defineArea } from '@sandbox/core/area';
import { type Call, text } from '@sandbox/core/call';
import { badRequest, notFound } from '@sandbox/core/errors';
import { ARCHIVE, HOUSES, type Piece, pictureOf, RELEASES, type Release } from '@sandbox/streetwear/drops';
import { cutOutUrl, editorialUrl } from '@sandbox/web/media';
import dayjs from 'dayjs';
import { range, uniqBy } from 'es-toolkit';
import type { SWCBannerData, SWCProductData } from '@/api/wire/streetwear';
import { sameId } from '@/utils/data/ids';

const FRAME_DEGREES = 15;
const STREET_KINDS = ['sneaker', 'hoodie', 'tshirt', 'jacket', 'cap', 'backpack'];
const SIGN_UP = text('Sign up', 'Zapisz się');

const RULES = text(
  '<h3>How the draw works</h3><p>Sign up once for each model. Winners are drawn on the day of the release, and have 24 hours to complete their purchase.</p>',
  '<h3>Jak działa losowanie</h3><p>Na każdy model zapisujesz się raz. Zwycięzców losujemy w dniu premiery, a na zakup są 24 godziny.</p>',
);

const GUEST_WARNING = text(
  '<h3>The draw is for members</h3><p>Log in or create an account, so that we can tell you when you win.</p>',
  '<h3>Losowanie jest dla zalogowanych</h3><p>Zaloguj się lub załóż konto, abyśmy mogli powiadomić Cię o wygranej.</p>',
);

/**
 * Holds the numeric ids of lotteries. A Set compares strictly, so the id must come from the
 * lottery found and not from the typed string.
 */
const enteredLotteries = accountState(() => new Set<number>());

/**
 * Used with designer slugs and release slugs alike.
 */
const headerOf = (slug: string) => editorialUrl(`street-${slug}`, { w: 1100, h: 400, dark: 1 });

/**
 * Sneakers get an extra view at 30 degrees; other pieces show just 0 and 180.
 */
const viewsOf = (piece: Piece) =>
  (piece.kind === 'sneaker' ? [0, 30, 180] : [0, 180]).map((angle) => pictureOf(piece, angle));

/**
 * Lotteries sit inside releases, so all of them are flattened before the search by id.
 */
const requireLottery = (id: string) =>
  RELEASES.flatMap(({ lotteries }) => lotteries).find((lottery) => sameId(lottery.id, id)) ??
  notFound('No such lottery');

/**
 * The picture is that of the first lottery; a release without any gets an empty image.
 */
function wireBanner({ t }: Call, { id, slug, name, daysLeft, lotteries: [lead] }: Release): SWCBannerData {
  const banner = {
    id,
    name,
    image: lead ? pictureOf(lead) : '',
    action: `ostrel://open/streetwear/signup:${slug}`,
  };
  // Compared with undefined because 0 is a real value: a release due today still gets its timer.
  if (daysLeft === undefined) return { ...banner, buttonTitle: t(text('Discover', 'Odkryj')) };
  // dayjs leaves digits in a format as they are, so the time is fixed at 18:00:00. With 3 days
  // left on the 10th, sign-ups close on the 13th at 18:00:00.
  const date = dayjs().add(daysLeft, 'day').format('YYYY-MM-DD 18:00:00');
  const timeCaption = t(text('Sign-ups close in', 'Do końca zapisów'));
  return { ...banner, date, timer: date, timeCaption, buttonTitle: t(SIGN_UP) };
}

/** What the shop itself sells of a designer: one product of each streetwear kind. */
function onSale({ t }: Call, designer: string): SWCProductData[] {
  const products = allProducts().filter(
    (product) =>
      product.designer.name === designer && !product.isPreOwned && STREET_KINDS.includes(product.model.kind),
  );
  // uniqBy keeps the first product of each kind, so a designer shows at most six, in catalogue
  // order.
  return uniqBy(products, ({ model }) => model.kind).map(({ id, title, model, colour }) => ({
    id,
    name: t(title),
    image: cutOutUrl({ kind: model.kind, colour: colour.value, seed: model.number, angle: 0 }),
    action: `ostrel://open/product/${id}`,
  }));
}

export const streetwear = defineArea({
  routes: {
    'streetwearClub:get': (call) => ({
      slider: RELEASES.map((release) => wireBanner(call, release)),
      designers: HOUSES.map(({ name, scene }) => ({
        image: editorialUrl(`street-${scene}`, { w: 900, h: 900, dark: 1, stage: 0.8 }),
        buttonTitle: name,
        action: `ostrel://open/streetwear/slug:${slugOf(name)}`,
      })),
    }),

    'streetwearClubDesigner:get': (call) => {
      const slug = call.input.text('slug');
      // Houses carry no slug of their own here, so it is derived from the name, just as the front
      // page does for its links.
      const house = HOUSES.find(({ name }) => slugOf(name) === slug) ?? notFound('No such designer');
      const soldOut = ARCHIVE.map((piece) => ({
        id: piece.id,
        slug: piece.slug,
        name: piece.name,
        image: pictureOf(piece),
        soldout: true,
      }));
      // Pieces on sale come before the sold-out archive.
      return { name: house.name, image: headerOf(slug), products: [...onSale(call, house.name), ...soldOut] };
    },

    'streetwearClubProduct:get': ({ input, t }) => {
      const piece = ARCHIVE.find(({ slug }) => slug === input.text('slug')) ?? notFound('No such product');
      // Sneakers get a full turn: the range gives 345, 330 and so on down to 0, which makes 24
      // pictures. The end of -1 is exclusive, so 0 is still included.
      const images =
        piece.kind === 'sneaker'
          ? range(360 - FRAME_DEGREES, -1, -FRAME_DEGREES).map((angle) => pictureOf(piece, angle))
          : viewsOf(piece);
      return { name: piece.name, slug: piece.slug, desc: t(piece.desc), images };
    },

    'streetwearClubMulti:get': ({ input, t }) => {
      const wanted = input.text('slug');
      // The links of the front page carry a slug, but an id is accepted too.
      const release =
        RELEASES.find(({ id, slug }) => slug === wanted || sameId(id, wanted)) ?? notFound('No such release');
      // A lottery that is not open yet is still listed and can be looked at; only its button text
      // differs.
      return {
        name: release.name,
        image: headerOf(release.slug),
        regulationsHtml: t(RULES),
        products: release.lotteries.map((lottery) => ({
          id: lottery.id,
          name: lottery.name,
          images: viewsOf(lottery),
          actionType: 'subscribe',
          buttonTitle: t(lottery.isOpen ? SIGN_UP : text('Take a look', 'Zobacz')),
        })),
      };
    },

    'streetwearClubEnterMulti:get': ({ input, t }) => {
      // This form is served without a login, which is why it carries the warning for guests.
      // Posting it is what requires an account.
      const lottery = requireLottery(input.text('id'));
      return {
        id: lottery.id,
        name: lottery.name,
        images: viewsOf(lottery),
        regulationsHtml: t(RULES),
        buttonTitle: t(
          lottery.isOpen
            ? text('Enter the draw', 'Weź udział')
            : text('Sign-ups open soon', 'Zapisy wkrótce'),
        ),
        disabled: !lottery.isOpen,
        sizes: lottery.sizes,
        colors: lottery.colours?.map((name) => {
          // The colour's own name is taken out as words, since name already holds the key into
          // COLOURS.
          const { id, name: words, value } = COLOURS[name];
          return { id, name: t(words), color: value };
        }),
        lotteryLabel: t(text('Choose your draws', 'Wybierz losowania')),
        isOnline: 'Online',
        isOffline: lottery.inStore ? t(text('Boutique', 'Butik')) : undefined,
        notAuthWarningHtml: t(GUEST_WARNING),
      };
    },

    'streetwearClubEnterMulti:post': (call) => {
      const { input, t } = call;
      // The login comes first, so a guest is stopped before any field is read.
      const entered = enteredLotteries(requireLogin(call));
      const lottery = requireLottery(input.text('questionaire_id'));
      if (!lottery.sizes.includes(input.text('shoe_size'))) badRequest('No such size');
      // Online is enough by itself. The boutique draw counts only where the lottery has one, so
      // is_offline alone fails for a lottery that is not inStore.
      if (!input.flag('is_online') && !(lottery.inStore && input.flag('is_offline')))
        badRequest('No draw chosen');
      if (!lottery.isOpen) call.refuse('Sign-ups have not opened yet.', 'Zapisy jeszcze się nie rozpoczęły.');
      // One entry for each lottery and account; the other lotteries of the same release remain
      // open to the shopper.
      if (entered.has(lottery.id))
        call.refuse('You are in this draw already.', 'Już bierzesz udział w tym losowaniu.');
      // Recorded after all checks, so a refused attempt leaves no trace and can be repeated.
      entered.add(lottery.id);
      return {
        success_title: t(text('You are in the draw', 'Bierzesz udział w losowaniu')),
        success_message: t(
          text(
            'We will email the winners on the day of the release.',
            'Zwycięzców powiadomimy e-mailem w dniu premiery.',
          ),
        ),
      };
    },
  },
});
