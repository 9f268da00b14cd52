import { createContext, type PropsWithChildren, useContext, useState } from 'react';
import type { QuickPayLoader } from '@/components/product/tile/types';
import { FSLoading } from '@/ui/loading/FSLoading';

const LoaderContext = createContext<QuickPayLoader | undefined>(undefined);

/** The handlers that a tile needs to cover its screen. */
export const useQuickPayLoader = () => useContext(LoaderContext);

/** Covers its parent while a quick purchase runs from one of the tiles inside it. */
export function QuickPayCover({ alpha = 0.7, children }: PropsWithChildren<{ alpha?: number }>) {
  const [isPaying, setPaying] = useState(false);
  const [loader] = useState(() => ({
    showLoader: () => setPaying(true),
    hideLoader: () => setPaying(false),
  }));
  return (
    <LoaderContext value={loader}>
      {children}
      {isPaying && <FSLoading alpha={alpha} />}
    </LoaderContext>
  );
}
