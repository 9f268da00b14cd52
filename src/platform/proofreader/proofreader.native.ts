/*
 * Drops each report of a missing text, so nothing piles up.
 */
import { noop } from 'es-toolkit';
import type { Proofreader } from './types';

export const proofreader: Proofreader = { noteMissingText: noop };
