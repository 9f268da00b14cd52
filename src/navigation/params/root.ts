/*
 * Types the root screens and `bg_loader`, none of which requires a parameter.
 */
import type { NoParams } from './common';

export type RootParams = {
  'root.main': NoParams;
  'root.update': NoParams;
  'root.unavailable': NoParams;
  'root.country404': NoParams;
  'root.loading': { onComplete?: () => void; static?: boolean };
  bg_loader: { text?: string };
};
