import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';

/** Serves the built browser app. Any page address opens it, as a shop link opens the app on a phone. */
export function browserApp() {
  const app = new Hono();
  for (const root of ['dist/web', 'dist/workbench']) {
    app.get('/_expo/*', serveStatic({ root }));
    app.get('/assets/*', serveStatic({ root }));
  }
  app.get('/phone.css', serveStatic({ root: 'public' }));
  app.get('/favicon.ico', serveStatic({ root: 'dist/web' }), (c) => c.body(null, 204));
  app.get('/workbench', serveStatic({ path: 'dist/workbench/index.html' }));
  app.get('*', serveStatic({ path: 'dist/web/index.html' }));
  return app;
}
