import { Hono } from 'hono';
import { browserApp } from './browserApp';

export function createSandbox() {
  const app = new Hono();
  app.get('/__control/health', (c) => c.text('ok'));
  app.route('/', browserApp());
  return app;
}
