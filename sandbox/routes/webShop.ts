/*
 * Plays the shop's website for the app: it converts web addresses to deep links, returns content
 * pages as data, and serves sitemaps and small HTML pages to open in a web view. The API routes
 * answer with objects, while web and shopPages register plain GET handlers on the server's app.
 * They are two hooks because the server puts the app's own start page between them.
 */
import { defineArea } from '@sandbox/core/area';
import { notFound } from '@sandbox/core/errors';
import { contentPages } from '@sandbox/data/contentPages';
import { webPage } from '@sandbox/web/webPage';
import { html, raw } from 'hono/html';

const SITE_MAP = '/seo/sitemap/sitemap';
const MAPPED_PATHS = [
  'shop/women',
  'shop/men',
  'shop/women/coats',
  'designers',
  'faq',
  'sites/about-us',
  'blog/the-camel-coat',
];

/**
 * The addresses go into the XML as they are, so they must not hold characters such as & that XML
 * reserves.
 */
const locations = (urls: string[]) =>
  `<?xml version="1.0"?><urlset>${urls.map((url) => `<url><loc>${url}</loc></url>`).join('')}</urlset>`;

/**
 * Its links cover three cases for the app to handle: a shop list, the boutique page and a foreign
 * host.
 */
const journal = webPage(
  'The camel coat',
  html`<img alt="" src="/media/editorial/classic-camel-coat.svg?w=900&h=700">
    <h1>The camel coat</h1>
    <p>Soft in the shoulder, long in the line and right with everything: the one coat that outlasts every season.</p>
    <p><a href="/us/shop/women">Shop the women’s edit</a></p>
    <p><a href="/us/boutiques">Visit the boutique</a></p>
    <p><a href="https://press.example/coats">As seen in the press</a></p>`,
);

const boutique = webPage(
  'Our boutique',
  html`<img alt="" src="/media/editorial/boutique.svg?w=900&h=700">
    <h1>Ostrel Warsaw</h1>
    <p>Three floors of fashion, open Monday to Saturday from 11:00 to 20:00.</p>`,
);

/** One button for each kind of message that a page can post to the app. */
const messages = webPage(
  'Page messages',
  html`<button data-message='{"type":"event","msg":{"info":{"url":"ORIGIN/us/boutiques"}}}'>Go to the boutique</button>
    <button data-message='{"type":"event","msg":{"info":{"url":"https://press.example/"}}}'>Go to a foreign page</button>
    <button data-message='{"type":"warn","msg":"A warning"}'>Warn</button>
    <button data-message='{"type":"error","msg":["An error","with details"]}'>Report an error</button>
    <button data-message="not JSON">Post plain text</button>
    <script>
      onclick = ({ target }) => target.dataset.message && ReactNativeWebView.postMessage(target.dataset.message.replace('ORIGIN', origin));
    </script>`,
);

export const webShop = defineArea({
  routes: {
    // The server's own conversion knows only the simplest pages, which gives the developers' comparison something to find.
    'deepLink:get': ({ input }) => {
      const [, page] = /\/(cart|faq|favs)\b/.exec(input.text('url')) ?? [];
      return { deep_link: page ? `ostrel://open/${page}` : null };
    },

    'site:get': ({ input, t }) => {
      // notFound has to throw, because page is read straight after it.
      const page = contentPages.get(input.text('slug'));
      if (!page) notFound('There is no such page');
      return { title: t(page.title), body: t(page.body) };
    },
  },

  web(app) {
    app.get('/boutique/appointment', (c) => c.html(boutique));
    // The index names one sitemap for each region, built on the origin of the request so that it
    // works on whatever port was picked.
    app.get(`${SITE_MAP}/listing.xml`, (c) =>
      c.text(locations(['pl', 'us'].map((region) => new URL(`${SITE_MAP}/${region}.xml`, c.req.url).href))),
    );
    // The pattern admits pl.xml and us.xml, whose first two letters become the region: pl.xml
    // lists /pl/shop/women and so on.
    app.get(`${SITE_MAP}/:file{(pl|us)\\.xml}`, (c) =>
      c.text(
        locations(
          MAPPED_PATHS.map((path) => new URL(`/${c.req.param('file').slice(0, 2)}/${path}`, c.req.url).href),
        ),
      ),
    );
  },

  // These come after the app's start page, which takes addresses opened in a tab. What arrives
  // here is the rest, such as frames and fetches.
  shopPages(app) {
    app.get('/sites/:slug', (c) => {
      const page = contentPages.get(c.req.param('slug'));
      const lang = c.req.query('sf_culture') === 'pl' ? 'pl' : 'en';
      // raw keeps the body's markup, which the template would otherwise escape; the title is plain
      // text and does get escaped.
      return page ? c.html(webPage(page.title[lang], html`${raw(page.body[lang])}`)) : c.notFound();
    });
    app.get('/', (c) => c.html(journal));
    app.get('/:region/blog/*', (c) => c.html(journal));
    app.get('/:region/boutiques/*', (c) => c.html(boutique));
    app.get('/app/messages', (c) => c.html(messages));
    app.get('/newsletter/*', (c) =>
      c.html(
        webPage(
          'Newsletter',
          html`<header>OSTREL</header><p>Your choice has been saved.</p><footer>Ostrel, Warsaw</footer>`,
        ),
      ),
    );
  },
});
