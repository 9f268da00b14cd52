/*
 * Opening an outside address does nothing here beyond recording it.
 */
import { noop } from 'es-toolkit';
import { createSimulatedOpener } from './simulated';

export const opener = createSimulatedOpener(noop);
