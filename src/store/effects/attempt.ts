import { Logger } from '@/utils/log/logger';

/** Runs a side effect at once. Its failure, now or later, is logged and goes no further. */
export async function attempt(name: string, effect: () => unknown): Promise<void> {
  try {
    await effect();
  } catch (error) {
    Logger.error(`${name}. Error: `, error);
  }
}
