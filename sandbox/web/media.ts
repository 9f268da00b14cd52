/*
 * Makes the addresses of the sandbox's pictures and answers them with drawings. Everything that a
 * drawing needs is packed into its file name, which the URL builders write and the patterns below
 * read back, so the two sides must change together. Videos, fonts and fixed pictures come from
 * folders instead.
 */
import { serveStatic } from '@hono/node-server/serve-static';
import { shopUrl } from '@sandbox/core/addresses';
import { cutOut } from '@sandbox/pictures/cutOut';
import { editorialPicture } from '@sandbox/pictures/editorialPicture';
import { PRODUCT_KINDS } from '@sandbox/pictures/kinds';
import { productPicture } from '@sandbox/pictures/productPicture';
import { clamp } from 'es-toolkit';
import { type Context, Hono } from 'hono';
import { urlWithParams } from '@/utils/web/url';

/**
 * These are the digits that PHOTO_NAME allows at its end, so a further view needs a change in both
 * places.
 */
export const VIEWS = [0, 1, 2, 3];

/**
 * The colour is six lower-case hex digits; an address made from "#FFF" or "#A0B0C0" would not
 * match and would give a 404.
 */
const PHOTO_NAME = /^([a-z]+)-([\da-f]{6})-(\d{1,9})-([0-3])\.svg$/;
const CUT_OUT_NAME = /^([a-z]+)-([\da-f]{6})-(\d{1,9})-(\d{1,3})\.svg$/;
const EDITORIAL_NAME = /^([\w-]+)\.svg$/;

/** The app swaps the "md" segment for the size it wants; a drawing is the same in all of them. */
export const productPhotoUrl = ({ kind, colour, seed, view }: Parameters<typeof productPicture>[0]) =>
  shopUrl(`/media/products/md/${kind}-${colour.slice(1)}-${seed}-${view}.svg`);

/**
 * The # is cut off because it would start a fragment in an address; the route puts it back.
 */
export const cutOutUrl = ({ kind, colour, seed, angle }: Parameters<typeof cutOut>[0]) =>
  shopUrl(`/media/cut-outs/${kind}-${colour.slice(1)}-${seed}-${angle}.svg`);

/** Words in the slug, such as "men", "shoes" or a kind of product, choose what the picture shows. */
export const editorialUrl = (slug: string, options?: { w?: number; h?: number; dark?: 1; stage?: number }) =>
  shopUrl(urlWithParams(`/media/editorial/${slug}.svg`, options));

/**
 * The browser may keep a drawing for 31536000 seconds, which is 365 days, without asking again. A
 * changed drawing under an old address can therefore stay unseen until the cache is emptied.
 */
const svg = (c: Context, picture: string) =>
  c.body(picture, 200, {
    'Content-Type': 'image/svg+xml',
    'Cache-Control': 'public, max-age=31536000, immutable',
  });

/**
 * A missing, unreadable or zero size gives the usual one; others are kept within bounds, so "5"
 * becomes 16 and "9000" becomes 4000.
 */
const side = (given: string | undefined, usual: number) => clamp(Number(given) || usual, 16, 4000);

/**
 * The app is mounted under /media, a prefix that the folders lack: /media/fonts/Jost-Light.ttf is
 * read from assets/fonts/Jost-Light.ttf.
 */
export const media = () =>
  new Hono()
    .get(
      '/videos/*',
      serveStatic({ root: 'sandbox', rewriteRequestPath: (path) => path.replace('/media', '') }),
    )
    .on(
      'GET',
      ['/pictures/*', '/fonts/*'],
      serveStatic({ root: 'assets', rewriteRequestPath: (path) => path.replace('/media', '') }),
    )
    .get('/products/:size/:name', (c) => {
      // A name that does not match leaves all of these undefined, so no kind is found and the
      // answer is a 404. The size segment is not read.
      const [, name, colour, seed, view] = PHOTO_NAME.exec(c.req.param('name')) ?? [];
      const kind = PRODUCT_KINDS.find((known) => known === name);
      if (!kind) return c.notFound();
      return svg(c, productPicture({ kind, colour: `#${colour}`, seed: Number(seed), view: Number(view) }));
    })
    .get('/cut-outs/:name', (c) => {
      const [, name, colour, seed, angle] = CUT_OUT_NAME.exec(c.req.param('name')) ?? [];
      const kind = PRODUCT_KINDS.find((known) => known === name);
      if (!kind) return c.notFound();
      return svg(c, cutOut({ kind, colour: `#${colour}`, seed: Number(seed), angle: Number(angle) }));
    })
    .get('/editorial/:name', (c) => {
      const [, slug] = EDITORIAL_NAME.exec(c.req.param('name')) ?? [];
      if (!slug) return c.notFound();
      // Query values are text or missing. A stage of "0.1" is raised to 0.25, while a missing one
      // or "0" counts as 1.
      const { w, h, dark, stage } = c.req.query();
      return svg(
        c,
        editorialPicture({
          slug,
          width: side(w, 1200),
          height: side(h, 900),
          dark: dark === '1',
          stage: clamp(Number(stage) || 1, 0.25, 1),
        }),
      );
    });

/** The developers' placeholder-picture service: "/450x150/any-name". */
export const placeholders = () =>
  new Hono().get('/:size/*', (c) => {
    // "450x150" gives both sides; "450" alone leaves h undefined, and the height falls back to
    // 600.
    const [w, h] = c.req.param('size').split('x');
    // The whole address serves as the slug, so the free name after the size takes part in choosing
    // the picture.
    return svg(c, editorialPicture({ slug: c.req.url, width: side(w, 600), height: side(h, 600) }));
  });
