import { serve } from '@hono/node-server';
import { createSandbox } from './server';

const port = Number(process.env.PORT ?? 4300);

serve({ fetch: createSandbox().fetch, hostname: '127.0.0.1', port }, () => {
  console.log(`Ostrel is running at http://127.0.0.1:${port}`);
});
