import type { Fault, Platform } from './basics';
import type { Clock } from './clock';
import type { Fabric } from './fabric';
import type { Network } from './network';

/** What a stand-in may use of the phone around it. */
export type Host = {
  platform: Platform;
  /** The environment that the app was built in. */
  settings: Record<string, string>;
  /** The app's global object. */
  global: Record<string, unknown>;
  clock: Clock;
  fabric: Fabric;
  network: Network;
  /** Sends an event as a native module does. */
  emit: (event: string, payload?: unknown) => void;
  /** Fails the walk, even if the app catches what follows. */
  fault: Fault;
};

/** The native side of one package. It exists only in a build that links the package. */
export type StandIn = {
  /** By the names under which React Native finds them. `false` is a module of the other platform. */
  modules?: Record<string, object | false>;
  expoModules?: Record<string, object>;
  /** The names of the native views that it can make. */
  views?: RegExp;
  /** The props of those among them that are of React Native's older architecture. */
  legacyViews?: Record<string, { NativeProps: Record<string, string> }>;
};
