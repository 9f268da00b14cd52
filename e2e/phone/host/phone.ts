import { readFileSync } from 'node:fs';
import type { SandboxControl } from '@sandbox/control/client';
import { BUILDS, type Build, linkedPackagesFile } from '../builds';
import { expoGlobal } from '../native/expoCore';
import { createStandIns } from '../standIns';
import type { Platform } from './basics';
import { Clock } from './clock';
import { createEngine } from './engine';
import { createFabric } from './fabric';
import { registryOf } from './modules';
import { createNetwork } from './network';
import { createScreen } from './screen';
import type { Host, StandIn } from './types';

const WARNING_LEVEL = 2;

type Options = { platform: Platform; build: Build; locale: string; sandbox: SandboxControl };
type Callable = Record<string, (...args: unknown[]) => void>;

/** A phone with the app installed: the unchanged bundle, over stand-ins for the packages that its build links. */
export function createPhone({ platform, build, locale, sandbox }: Options) {
  const faults = new Set<string>();
  const fault = (description: string) => void faults.add(description);
  const callables = new Map<string, () => Callable>();
  // The module is looked up at each call, because the bundle registers it only while it runs. A
  // call to an unknown module or method does nothing.
  const call = (module: string, method: string, ...args: unknown[]) =>
    callables
      .get(module)?.()
      [method]?.(...args);

  const clock = new Clock();
  const { global, run } = createEngine(clock);
  const network = createNetwork(platform, sandbox, clock, fault);
  // `linked` is declared further down, so this may be called only once that has run; an earlier
  // call would throw.
  const canMake = (name: string): boolean => linked.some(({ views }) => views?.test(name));
  const fabric = createFabric({ clock, network, fault, canMake });
  const emit = (...event: [string, unknown?]) => call('RCTDeviceEventEmitter', 'emit', ...event);
  const settings = BUILDS[build](platform);
  const host: Host = { platform, settings, global, clock, fabric, network, emit, fault };

  const { byPackage, handles } = createStandIns(host, locale);
  const packages: string[] = JSON.parse(readFileSync(linkedPackagesFile(platform, build), 'utf8'));
  const linked: StandIn[] = [...new Set(packages)].flatMap((name) => byPackage[name] ?? []);

  Object.assign(global, {
    process: { env: { ...settings } },
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, get: () => Callable) => callables.set(name, get),
    RN$LegacyInterop_UIManager_getConstants: () => Object.assign({}, ...linked.map((one) => one.legacyViews)),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
    __nativeComponentRegistry__hasComponent: canMake,
    nativeFabricUIManager: fabric.binding,
    nativeModuleProxy: registryOf(linked, 'modules', host),
    // Level 2 and above becomes a fault, so a 1 passes unnoticed.
    nativeLoggingHook: (text: string, level: number) => level >= WARNING_LEVEL && fault(`Console: ${text}`),
    expo: { ...expoGlobal(), modules: registryOf(linked, 'expoModules', host) },
  });

  function setAppStatus(status: 'active' | 'inactive' | 'background') {
    // The native side stops its films itself, before the app hears of the change.
    if (status === 'background') handles.video.playing.clear();
    emit('appStateDidChange', { app_state: status });
  }

  let window = 1;
  function openWindow() {
    call('AppRegistry', 'runApplication', 'main', { rootTag: window, initialProps: {}, fabric: true });
    setAppStatus('active');
  }

  return {
    ...handles,
    platform,
    clock,
    network,
    global,
    faults,
    screen: createScreen(host),
    emit,

    launch() {
      run(platform);
      openWindow();
    },

    openWindow,

    setAppStatus,

    /** Android does so when the app is left by going back, an iPhone to save memory. The code runs on for the next window. */
    closeWindow() {
      setAppStatus('background');
      Reflect.get(global, 'RN$stopSurface')(window);
      // Root tags run 1, 11, 21, and the tag is raised only after the surface with the old one has
      // been stopped.
      window += 10;
    },
  };
}

export type Phone = ReturnType<typeof createPhone>;
