import type { JSXElementConstructor } from 'react';
import { createPort } from '@/utils/ports/createPort';

/** Registers a route while the app runs, in the plain form of the screen wrapper. */
export const registerScreenPort =
  createPort<(route: string, Screen: JSXElementConstructor<never>) => void>('dev.registerScreen');
