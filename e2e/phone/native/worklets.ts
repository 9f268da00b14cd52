import { noop } from 'es-toolkit';
import { version as reanimatedVersion } from 'react-native-reanimated/package.json';
import reanimatedFlags from 'react-native-reanimated/src/featureFlags/staticFlags.json';
import { version as workletsVersion } from 'react-native-worklets/package.json';
import workletsFlags from 'react-native-worklets/src/featureFlags/staticFlags.json';
import { orElse } from '../host/modules';
import type { Host, StandIn } from '../host/types';

/** The native side answers with the flags that it was compiled with. */
const answering = (flags: object) => ({ getStaticFeatureFlag: (name: string) => Reflect.get(flags, name) });

/** There is no UI thread: every worklet is serialised and none is run, so a shared value stays as it began. */
export function worklets({ global }: Host): StandIn {
  const proxy = {
    ...answering(workletsFlags),
    synchronizableGetBlocking: () => false,
  };
  const WorkletsModule = {
    installTurboModule() {
      Object.assign(global, {
        __workletsModuleProxy: orElse(proxy, () => ({})),
        _WORKLETS_VERSION_CPP: workletsVersion,
      });
      return true;
    },
    start: () => true,
  };
  return { modules: { WorkletsModule } };
}

export function reanimated({ global }: Host): StandIn {
  const ReanimatedModule = {
    installTurboModule() {
      Object.assign(global, {
        __reanimatedModuleProxy: orElse({ ...answering(reanimatedFlags), getSettledUpdates: () => [] }, noop),
        _REANIMATED_VERSION_CPP: reanimatedVersion,
      });
      return true;
    },
  };
  return { modules: { ReanimatedModule } };
}
