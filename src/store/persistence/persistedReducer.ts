/*
 * Wraps the root reducer so that chosen slices are written to storage and read back at launch. On
 * reading, `upgrade` migrates the state, fills its gaps, puts the refund account back and drops
 * other slices. On writing, `hideRefundAccount` keeps the account itself out of the stored text.
 */
import { pickBy } from 'es-toolkit';
import { type PersistedState, persistReducer } from 'redux-persist';
import { config } from '@/config/config';
import { LocalStorage } from '@/config/storage/LocalStorage';
import { rootReducer } from '@/store/rootReducer';
import { Logger } from '@/utils/log/logger';
import { migrate } from './migrations';
import { hideRefundAccount, revealRefundAccount } from './refundAccount';
import { restore } from './restore';

const persistedSlices = () => ['app', ...config.store.whitelist];

async function upgrade(stored: PersistedState, version: number): Promise<PersistedState> {
  // Nothing is stored before the first launch, and the initial state then stands.
  if (!stored) return undefined;
  const state = restore(migrate(stored, version));
  const restored = { ...state, main: await revealRefundAccount(state.main) };
  // `restore` fills in every initial slice, so those not meant to persist are taken out again.
  // `_persist` is no slice and has to be added back.
  return { ...pickBy(restored, (_, slice) => persistedSlices().includes(slice)), _persist: stored._persist };
}

export const createPersistedReducer = () =>
  persistReducer(
    {
      key: 'root',
      storage: LocalStorage,
      version: config.store.version,
      whitelist: persistedSlices(),
      migrate: upgrade,
      transforms: [hideRefundAccount],
      // Giving up on a slow read would start from nothing and then overwrite the shopper's stored state.
      timeout: 0,
      writeFailHandler: (error) => Logger.error('The state could not be stored', error),
    },
    rootReducer,
  );
