import { existsSync } from 'node:fs';
import { serveStatic } from '@hono/node-server/serve-static';
import type { SandboxEnv } from '@sandbox/core/area';
import { type Handler, Hono, type MiddlewareHandler } from 'hono';
import { forwardToMetro, isMetroPath } from './metro';

/** Serves from a folder that a build may not have made yet. */
const built =
  (root: string, path?: string): MiddlewareHandler =>
  (c, next) =>
    existsSync(root) ? serveStatic({ root, path })(c, next) : next();

/** The browser app's scripts and assets: from Metro when it runs, else from the last build. */
export function appFiles(metroPort?: number) {
  const app = new Hono<SandboxEnv>();
  if (metroPort)
    app.use(async (c, next) => (isMetroPath(c.req.path) ? forwardToMetro(c, metroPort) : next()));
  app.on('GET', ['/_expo/*', '/assets/*'], built('dist/web'), built('dist/workbench'));
  app.get('/phone.css', built('public'));
  app.get('/favicon.ico', built('dist/web'), (c) => c.body(null, 204));
  app.get('/workbench', built('dist/workbench', 'index.html'));
  return app;
}

/** Any address opened in a tab starts the app, as a shop link does on a phone. Frames and fetches pass. */
export function appPage(metroPort?: number): Handler<SandboxEnv> {
  return async (c, next) => {
    const destination = c.req.header('Sec-Fetch-Dest');
    const opensTab = destination ? destination === 'document' : c.req.path === '/';
    if (!opensTab) return next();
    if (metroPort) return forwardToMetro(c, metroPort, '/');
    // One address has two answers, which a cache must not mix up.
    c.header('Cache-Control', 'no-store');
    const page = await built('dist/web', 'index.html')(c, async () => {});
    return page ?? c.text('The app is not built yet: run "npm start".', 404);
  };
}
