import type { NoParams, OpenParams } from './common';

export type CartParams = {
  cart: OpenParams;
  favs: NoParams;
};
