/*
 * Builds the sandbox's web app and runs it on the loopback address. The order of registration
 * decides who answers: control, media and app files come first, then the device lookup, the API
 * and the areas' pages. startSandbox puts the app behind a Node server and returns its origin with
 * a function to stop it.
 */
import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { getRequestListener } from '@hono/node-server';
import { Hono } from 'hono';
import { areas } from './areas';
import { control } from './control/commands';
import { interfere } from './control/interference';
import { API_PATH, CONTROL_PATH } from './core/addresses';
import { api } from './core/api';
import type { SandboxEnv } from './core/area';
import { Devices } from './core/device';
import { ApiError } from './core/errors';
import { identify } from './core/request';
import { appFiles, appPage } from './web/browserApp';
import { media, placeholders } from './web/media';
import { tunnelToMetro } from './web/metro';

const LOOPBACK = '127.0.0.1';

function createSandbox(metroPort?: number) {
  // Control commands and ordinary requests share this one store, so a command acts on the devices
  // that the app is using.
  const devices = new Devices();
  const app = new Hono<SandboxEnv>();

  app.route(CONTROL_PATH, control(devices, areas));
  app.route('/media', media());
  app.route('/placeholder', placeholders());
  app.route('/', appFiles(metroPort));

  // Routes mounted above answer before this line, so control commands and pictures need no device
  // and meet no interference.
  app.use(identify(devices), interfere);
  app.all(`${API_PATH}/*`, api(areas));
  for (const area of areas) area.web?.(app);
  // This passes on whatever does not open a tab, which is how the shop pages behind it are
  // reached.
  app.get('*', appPage(metroPort));
  for (const area of areas) area.shopPages?.(app);

  app.notFound((c) => c.json({ error: 'Not found' }, 404));
  // An ApiError brings its own status and a text in the caller's language; anything else is logged
  // and becomes a 500.
  app.onError((error, c) => {
    if (error instanceof ApiError)
      return c.json({ error: error.textIn(c.req.header('X-User-Lang')) }, error.status);
    console.error(error);
    return c.json({ error: `The sandbox failed: ${error.message}` }, 500);
  });
  return app;
}

/** Port 0 picks a free one. */
export async function startSandbox({ port, metroPort }: { port: number; metroPort?: number }) {
  const listener = getRequestListener(createSandbox(metroPort).fetch, { overrideGlobalObjects: false });
  // An idle connection stays open: closing it could cross with a client's next request.
  const server = createServer({ keepAliveTimeout: 0 }, listener);
  if (metroPort) server.on('upgrade', tunnelToMetro(metroPort));
  // once also rejects on an error event, so a port already in use makes startSandbox fail instead
  // of hang.
  await once(server.listen(port, LOOPBACK), 'listening');

  return {
    origin: `http://${LOOPBACK}:${(server.address() as AddressInfo).port}`,
    async stop() {
      // Connections have no idle timeout here, so they are ended by hand; an open one could hold
      // back the close event.
      server.close().closeAllConnections();
      await once(server, 'close');
    },
  };
}
