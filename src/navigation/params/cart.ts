import type { OpenParams } from './common';

export type CartParams = {
  cart: OpenParams;
  favs: { fromPsr?: boolean };
};
