import { WINDOW } from '../host/layout';
import { ignoring } from '../host/modules';
import type { Host, StandIn } from '../host/types';

type Done = (errors: object[] | null, result?: unknown) => void;

export function asyncStorage({ clock }: Host) {
  const stored = new Map<string, string>();
  const disk = { isDamaged: false };
  // Arguments are worked out before the callback is scheduled, so the map has already changed when
  // a call returns. A read made right after a write sees the new value, even if the write has not
  // been answered yet.
  const answer = (done: Done, result?: unknown) => void clock.after(0, () => done(null, result));
  const RNCAsyncStorage = {
    clear: (done: Done) => answer(done, stored.clear()),
    getAllKeys: (done: Done) => answer(done, [...stored.keys()]),
    multiGet(keys: string[], done: Done) {
      // The switch is looked at on each read, so it can be turned on at any time. Only this method
      // heeds it: writing, removing and listing keys still succeed.
      if (disk.isDamaged)
        return void clock.after(0, () => done([{ message: 'Failed to read storage file.' }]));
      // A key that was never stored yields null, not undefined. With only a = '1' stored, asking
      // for a and b gives [['a', '1'], ['b', null]].
      const pairs = keys.map((key) => [key, stored.get(key) ?? null]);
      answer(done, pairs);
    },
    multiSet(pairs: [string, string][], done: Done) {
      for (const [key, value] of pairs) stored.set(key, value);
      answer(done);
    },
    multiRemove(keys: string[], done: Done) {
      for (const key of keys) stored.delete(key);
      answer(done);
    },
  };
  return { stored, disk, modules: { RNCAsyncStorage } };
}

/** The libraries that hold no state of their own, by package. */
export const LIBRARIES: Record<string, StandIn> = {
  '@react-native-community/netinfo': {
    modules: {
      RNCNetInfo: {
        ...ignoring('addListener removeListeners configure'),
        // As on an iPhone, which does not say whether the internet can be reached.
        getCurrentState: async () => ({ type: 'wifi', isConnected: true }),
      },
    },
  },
  'lottie-react-native': { views: /^LottieAnimationView$/ },
  'react-native-gesture-handler': {
    modules: {
      RNGestureHandlerModule: {
        ...ignoring(`createGestureHandler attachGestureHandler updateGestureHandler dropGestureHandler
          flushOperations handleSetJSResponder handleClearJSResponder`),
        install: () => true,
      },
    },
    views: /^RNGestureHandler/,
  },
  'react-native-safe-area-context': {
    modules: {
      RNCSafeAreaContext: {
        initialWindowMetrics: { insets: { top: 47, right: 0, bottom: 34, left: 0 }, frame: WINDOW },
      },
    },
    views: /^RNCSafeArea/,
  },
  'react-native-screens': { modules: { RNSModule: {} }, views: /^RNS(Screen|ModalScreen|FullWindowOverlay)/ },
  'react-native-svg': { modules: { RNSVGRenderableModule: {}, RNSVGSvgViewModule: {} }, views: /^RNSVG/ },
};
