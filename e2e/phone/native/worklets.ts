import { noop } from 'es-toolkit';
import { version as reanimatedVersion } from 'react-native-reanimated/package.json';
import { version as workletsVersion } from 'react-native-worklets/package.json';
import { orElse } from '../host/modules';
import type { Host, StandIn } from '../host/types';

type Serialized = { held?: unknown };
type Unpack = (runtime: number, shareable: Serialized, decorate: unknown) => object;

/** There is no UI thread: every worklet is serialised and none is run, so a shared value stays as it began. */
export function worklets({ global }: Host): StandIn {
  const keep = (held: unknown): Serialized => ({ held });
  const proxy = {
    createSerializableNumber: keep,
    createSerializableBoolean: keep,
    createShareable: (_runtime: number, { held = null }: Serialized) => keep(held),
    synchronizableGetBlocking: () => false,
    synchronizableGetDirty: () => false,
  };
  Object.assign(global, {
    __workletsModuleProxy: orElse(proxy, () => ({})),
    _WORKLETS_VERSION_CPP: workletsVersion,
  });

  // The library installs this unpacker itself, and its values would ask the UI thread.
  let unpack: Unpack;
  const unpackHere: Unpack = (runtime, shareable, decorate) =>
    Object.assign(unpack(runtime, shareable, decorate), { getSync: () => shareable.held });
  Object.defineProperty(global, '__shareableGuestUnpacker', {
    get: () => unpackHere,
    set(installed: Unpack) {
      unpack = installed;
    },
  });
  return { modules: { WorkletsModule: { installTurboModule: () => true } } };
}

export function reanimated({ global }: Host): StandIn {
  Object.assign(global, {
    __reanimatedModuleProxy: orElse({ getSettledUpdates: () => [] }, noop),
    _REANIMATED_VERSION_CPP: reanimatedVersion,
  });
  return { modules: { ReanimatedModule: { installTurboModule: () => true } } };
}
