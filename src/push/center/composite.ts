/*
 * Puts a list of push providers behind the interface of one. Events and settings go to all of them
 * at once, while a question with a single answer goes from one to the next.
 */
import { quietly } from '@/utils/async/callbacks';
import type { PushProvider } from './types';

/** Several providers as one; a provider's failure never stops the others. Over none it does nothing. */
export function compositeOf(providers: PushProvider[]): PushProvider {
  const all = <T>(ask: (provider: PushProvider) => T | Promise<T>) =>
    Promise.all(providers.map((provider) => quietly(() => ask(provider))));

  // Asks in the order of the list and stops at the first answer. A provider that fails or does not
  // know the notification counts as silent, so the next is asked.
  async function first<T>(ask: (provider: PushProvider) => Promise<T>) {
    for (const provider of providers) {
      const answer = await quietly(() => ask(provider));
      if (answer) return answer;
    }
    return undefined;
  }

  return {
    id: 'composite',
    listeners: {
      listen: async (process) => void (await all(({ listeners }) => listeners.listen(process))),
      remove: () => void all(({ listeners }) => listeners.remove()),
    },
    prepareNotification: (raw) => first((provider) => provider.prepareNotification(raw)),
    getInitialNotification: async () =>
      (await first((provider) => provider.getInitialNotification())) ?? null,
    // One enabled provider is enough: [undefined, true] gives true, an empty list false.
    areNotificationsEnabled: async () =>
      (await all((provider) => provider.areNotificationsEnabled())).includes(true),
    maybeReInit: async () => void (await all((provider) => provider.maybeReInit())),
    doLog: (...values) => void all((provider) => provider.doLog(...values)),
  };
}
