/*
 * Serves a bare video page and an animated picture for embedding by address.
 */
import { readFileSync } from 'node:fs';
import { defineArea } from '@sandbox/core/area';
import { html } from 'hono/html';

/**
 * With preload off, the browser fetches no video until the viewer presses play.
 */
const player = html`<!doctype html><title>Player</title>
  <body style="margin: 0; background: black">
    <video controls preload="none" src="/media/videos/atelier.mp4" style="display: block; width: 100vw; height: 100vh"></video>
  </body>`;

/** The outside media of the developers' widget catalogue. */
export const demos = defineArea({
  web(app) {
    app.get('/demo/player', (c) => c.html(player));
    // The picture is read from disk on each request.
    app.get('/demo/pulse.gif', (c) =>
      c.body(readFileSync('sandbox/videos/pulse.gif'), 200, { 'Content-Type': 'image/gif' }),
    );
  },
});
