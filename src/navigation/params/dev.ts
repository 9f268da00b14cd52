/*
 * Gives every name in `test_screens` a parameter type: the exact one where `Described` has it,
 * otherwise `OpenParams`. `Exclude` keeps the two from being intersected.
 */
import type { test_screens } from '@/navigation/routes';
import type { CartParams } from './cart';
import type { OpenParams } from './common';

type Described = {
  full_webview: { url?: string };
  prima_aprilis: { url?: string };
  cart_stack: CartParams['cart'];
  lp: { mod?: string };
  simple_slider: { items?: { name?: string }[] };
  push_test: { text?: string };
  test_all_screens: { routes?: string[]; secs?: number; index?: number };
};

export type DevParams = Described &
  Record<Exclude<(typeof test_screens)[number], keyof Described>, OpenParams>;
