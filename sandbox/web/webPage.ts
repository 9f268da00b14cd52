/*
 * Wraps a title and a body in the one HTML frame that the sandbox's web pages share, with its
 * styles inline. The fonts are loaded from /media/fonts, so a page needs the media routes on the
 * same origin to look right.
 */
import { html } from 'hono/html';

/**
 * The body has to come from an html template, which marks it as markup; the type refuses a plain
 * string.
 */
type Markup = ReturnType<typeof html>;

/** A page of the web shop or of a partner. Values put into `html` templates are escaped. */
export const webPage = (title: string, body: Markup) => html`<!doctype html>
<html>
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <title>${title}</title>
    <style>
      @font-face { font-family: Jost; font-weight: 300; src: url(/media/fonts/Jost-Light.ttf); }
      @font-face { font-family: Jost; font-weight: 400; src: url(/media/fonts/Jost-Regular.ttf); }
      body { margin: 0; padding: 24px; color: #111; font: 300 16px/1.55 Jost, sans-serif; }
      h1, h3 { font-weight: 400; letter-spacing: .04em; }
      a { color: inherit; }
      img { width: 100%; }
      button { display: block; width: 100%; margin: 12px 0; padding: 14px; border: 0; background: #111; color: #fff; font: inherit; }
    </style>
  </head>
  <body>${body}</body>
</html>`;
