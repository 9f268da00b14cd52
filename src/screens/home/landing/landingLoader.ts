import type { HomeBlock } from '@/api/records/page';
import { _ } from '@/i18n/translate';
import { isDevMode } from '@/runtime/devMode';

export type LandingState = { items?: HomeBlock[]; error?: string };

type Host = {
  fetchBlocks(): Promise<HomeBlock[] | undefined>;
  builtInBlocks(): HomeBlock[] | undefined;
  /** With neither blocks nor an error, the page is loading. */
  onChange(state: LandingState): void;
};

const WATCHDOG_MS = 2000;

export const isSticky = (block: HomeBlock) => Boolean(block.extras?.sticky);

/** The scroll view's children that stick. Sticky tabs are two children: their header and their content. */
export function stickyHeaderIndices(blocks: HomeBlock[]) {
  const children = blocks.flatMap((block) =>
    isSticky(block) && block.lay === 'tabs' ? [true, false] : isSticky(block),
  );
  return children.flatMap((sticks, position) => (sticks ? position : []));
}

/** Loads the page of one slug. Once the server has given it, no load that fails takes it away. */
export function createLandingLoader(host: Host) {
  let served: HomeBlock[] | undefined;
  let isLoading = true;

  function fallback(): LandingState {
    try {
      const items = host.builtInBlocks();
      // Translated here, or the error view would take it for a failure of the server.
      return items ? { items } : { error: _('api.error.404') };
    } catch (failure) {
      return { error: isDevMode() ? String(failure) : 'alerts.general_error' };
    }
  }

  async function loadScreen() {
    const answer = await host.fetchBlocks().catch(() => undefined);
    if (answer?.length) served = answer;
    isLoading = false;
    host.onChange(served ? { items: served } : fallback());
  }

  return {
    /** Loads, and asks a second time if that hangs. Returns what stops the watch. */
    start() {
      loadScreen();
      const watchdog = setTimeout(() => isLoading && loadScreen(), WATCHDOG_MS);
      return () => clearTimeout(watchdog);
    },
    reload() {
      host.onChange({});
      return loadScreen();
    },
  };
}
