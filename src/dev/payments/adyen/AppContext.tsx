/*
 * Shares the demo's configuration with its screens and keeps it in storage across launches. Saving
 * writes to storage first and then updates the state, which hands consumers a new context value.
 */
import { createContext, type ReactNode, use, useEffect, useEffectEvent, useMemo, useState } from 'react';
import { keyValue } from '@/platform/keyValue/keyValue';
import type { DemoConfiguration } from './environment';

const STORAGE_KEY = '@adyen_demo_config_storage';

type DemoContext = { configuration: DemoConfiguration; save(next?: DemoConfiguration): Promise<void> };

/**
 * Used only by consumers outside a provider, where save does nothing.
 */
export const AppContext = createContext<DemoContext>({
  configuration: {
    currency: '',
    amount: 0,
    merchantAccount: '',
    merchantName: '',
    shopperLocale: '',
    countryCode: '',
    shopperReference: '',
  },
  save: async () => {},
});

export const useAppContext = () => use(AppContext);

type Props = { configuration: DemoConfiguration; onError: (error: unknown) => void; children: ReactNode };

/** Starts with the given configuration, and takes the stored one once it is read. */
export function AppContextProvider({ configuration: initial, onError, children }: Props) {
  const [configuration, setConfiguration] = useState(initial);

  // An effect event reads the current initial and onError, so the effect can run on mount alone.
  // Stored fields win over the initial ones, and missing fields keep their initial values.
  // Unreadable JSON ends in onError.
  const restore = useEffectEvent(() =>
    keyValue
      .getItem(STORAGE_KEY)
      .then((stored) => stored && setConfiguration({ ...initial, ...JSON.parse(stored) }))
      .catch(onError),
  );
  useEffect(() => void restore(), []);

  const value = useMemo(
    () => ({
      configuration,
      // A failed write rejects to the caller and leaves the shown configuration as it was.
      async save(next = configuration) {
        await keyValue.setItem(STORAGE_KEY, JSON.stringify(next));
        setConfiguration(next);
      },
    }),
    [configuration],
  );
  return <AppContext value={value}>{children}</AppContext>;
}
