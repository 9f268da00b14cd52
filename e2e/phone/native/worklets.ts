import { noop } from 'es-toolkit';
import { version as reanimatedVersion } from 'react-native-reanimated/package.json';
import { version as workletsVersion } from 'react-native-worklets/package.json';
import { orElse } from '../host/modules';
import type { Host, StandIn } from '../host/types';

type Serialized = { held?: unknown };
type Guest = { getSync(): unknown };
type Unpack = (runtime: number, shareable: Serialized, decorate: unknown) => Guest;

const UNPACKER = '__shareableGuestUnpacker';

/** The library's own guests would ask the UI thread for their value. */
function answeringAtOnce(unpack: Unpack): Unpack {
  return (runtime, shareable, decorate) => {
    const guest = unpack(runtime, shareable, decorate);
    guest.getSync = () => shareable.held;
    return guest;
  };
}

/** Replaces the unpacker at the moment when the library installs it. */
function adaptUnpacker(global: object) {
  const install = (unpack: Unpack) =>
    Object.defineProperty(global, UNPACKER, { value: answeringAtOnce(unpack) });
  Object.defineProperty(global, UNPACKER, { configurable: true, set: install });
}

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
  adaptUnpacker(global);
  return { modules: { WorkletsModule: { installTurboModule: () => true } } };
}

export function reanimated({ global }: Host): StandIn {
  Object.assign(global, {
    __reanimatedModuleProxy: orElse({ getSettledUpdates: () => [] }, noop),
    _REANIMATED_VERSION_CPP: reanimatedVersion,
  });
  return { modules: { ReanimatedModule: { installTurboModule: () => true } } };
}
