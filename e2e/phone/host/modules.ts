import { memoize, noop } from 'es-toolkit';
import type { Host, StandIn } from './types';

/** Modules that are asked for only to learn whether the build has them. */
const OPTIONAL = new Set(
  [
    // By React Native and Expo: developer tools, other hosts and earlier versions.
    'EXDevLauncher ExpoGo ExpoModulesCoreJSLogger ExpoObserve ExpoUpdates FrameRateLogger NativeModulesProxy',
    'NativePerformanceCxx NativeUnimoduleProxy PlatformLocalStorage',
    'ReactDevToolsRuntimeSettingsModule ReactDevToolsSettingsManager RNC_AsyncSQLiteDBStorage RNEdgeToEdge',
    // By the app's adapters.
    'AdyenDropIn ApplePay CodePush Przelewy24Payment SoftReload TpayRNModule',
  ].flatMap((line) => line.split(' ')),
);

/** Methods that give nothing back, and whose effect no walk looks at. */
export const ignoring = (names: string, method: () => unknown = noop) =>
  Object.fromEntries(names.split(/\s+/).map((name) => [name, method]));

/** The same for methods that give a promise. */
export const resolving = (names: string) => ignoring(names, async () => null);

/** For an interface too wide to list, whose remaining methods all answer alike. */
export const orElse = (methods: object, other: () => unknown) =>
  new Proxy(methods, { get: (given, name) => Reflect.get(given, name) ?? other });

/** Finds the modules of the linked packages, as `nativeModuleProxy` and `expo.modules` do. */
export function registryOf(standIns: StandIn[], kind: 'modules' | 'expoModules', { clock, fault }: Host) {
  const found = standIns.map((standIn) => standIn[kind] ?? {});

  /** A promise settles in a later turn, as when another thread has answered. */
  const fromAnotherThread = memoize(
    (method: (...args: unknown[]) => unknown) =>
      new Proxy(method, {
        apply(...call) {
          const result = Reflect.apply(...call);
          return result instanceof Promise ? result.finally(() => clock.later(0, noop)) : result;
        },
      }),
  );

  const open = memoize((name: string) => {
    const module = found.find((modules) => Object.hasOwn(modules, name))?.[name];
    if (module === undefined && !OPTIONAL.has(name)) fault(`No linked package has the native module ${name}`);
    if (!module) return undefined;
    return new Proxy(module, {
      get(target, key) {
        const member = Reflect.get(target, key);
        if (typeof member === 'function') return fromAnotherThread(member);
        if (key in target || typeof key !== 'string' || /^(then$|toJSON$|[A-Z_$])/.test(key)) return member;
        if (key === 'getConstants') return () => target;
        return () => fault(`The stand-in for ${name} has no method ${key}`);
      },
    });
  });

  return new Proxy({}, { get: (_none, name) => (typeof name === 'string' ? open(name) : undefined) });
}
