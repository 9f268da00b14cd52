import { simulatedBiometrics } from './simulated';
import type { Biometrics } from './types';

/** The messages of the prompts so far, and how the next one ends. */
export const prompts = { shown: [] as string[], recognises: true };

export const biometrics: Biometrics = {
  isSensorAvailable: async () => simulatedBiometrics.sensor,
  async simplePrompt({ promptMessage }) {
    prompts.shown.push(promptMessage);
    return prompts.recognises;
  },
};
