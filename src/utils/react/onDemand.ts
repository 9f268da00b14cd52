import { useEffect, useState } from 'react';
import { Logger } from '@/utils/log/logger';

/** A heavy module that is fetched at its first use and then at hand. A failed fetch is tried again at the next use. */
export function onDemand<Module>(fetchModule: () => Promise<Module>) {
  let loaded: Module | undefined;
  return {
    get: () => loaded,
    async load() {
      loaded ??= await fetchModule();
      return loaded;
    },
  };
}

export type OnDemand<Module> = ReturnType<typeof onDemand<Module>>;

/** The module, once it is there. While `needed` is off nothing is fetched. */
export function useOnDemand<Module>(source: OnDemand<Module>, needed = true) {
  const [state, setState] = useState({ module: source.get(), failed: false });
  const isMissing = needed && !state.module;
  useEffect(() => {
    if (!isMissing) return;
    source.load().then(
      (module) => setState({ module, failed: false }),
      (error) => {
        Logger.error(error);
        setState({ module: undefined, failed: true });
      },
    );
  }, [source, isMissing]);
  return state;
}
