/*
 * Offers a copy of the simulated device, whose members can be replaced without touching the
 * original.
 */
import { simulatedDevice } from './simulated';

export const device = { ...simulatedDevice };
