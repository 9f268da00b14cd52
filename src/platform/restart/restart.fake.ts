/*
 * Records restarts in order and performs none; `soft` returns true because `push` gives the new
 * length.
 */
import type { Restart } from './types';

export const restarts: (keyof Restart)[] = [];

export const restart: Restart = {
  soft: () => restarts.push('soft') > 0,
  hard: () => void restarts.push('hard'),
};
