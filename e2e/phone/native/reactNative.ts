/*
 * Builds the native modules that React Native itself looks up, for one platform at a time. Modules
 * shared by both platforms are joined with those of the chosen one, and those of the other are
 * marked as absent. What the app does to the outside world, such as sharing, opening addresses or
 * leaving, is written to one system object that tests read and, for the launch link, set. Timed
 * answers go through the host's clock and events through its emitter.
 */
import { noop } from 'es-toolkit';
import { version } from 'react-native/package.json';
import { WINDOW } from '../host/layout';
import { ignoring, orElse } from '../host/modules';
import { metroSeenFrom } from '../host/network';
import type { Host, StandIn } from '../host/types';
import type { View } from '../host/views';
import { networking } from './networking';
import { isTakenByApp } from './webBrowser';

const EMITTER = ignoring('addListener removeListeners');
const SCREEN = { width: WINDOW.width, height: WINDOW.height, scale: 3, fontScale: 1 };
const ANIMATION_MS = 300;
/**
 * Counts on a plain three-part version: 1.2.3 gives 1, 2 and 3, while a suffix on the last part
 * would turn the patch into NaN.
 */
const [major, minor, patch] = version.split('.').map(Number);

type Done<Value> = (value: Value) => void;

/**
 * The callback is optional, and when given it hears false within the call itself.
 */
const answeringNo = (names: string) => ignoring(names, (done?: Done<boolean>) => done?.(false));

function animations({ clock }: Host) {
  const running = new Map<number, number>();
  return {
    ...EMITTER,
    ...ignoring(`startOperationBatch finishOperationBatch createAnimatedNode updateAnimatedNodeConfig
      dropAnimatedNode connectAnimatedNodes disconnectAnimatedNodes connectAnimatedNodeToView
      connectAnimatedNodeToShadowNodeFamily disconnectAnimatedNodeFromView restoreDefaultValues
      setAnimatedNodeValue setAnimatedNodeOffset flattenAnimatedNodeOffset extractAnimatedNodeOffset
      addAnimatedEventToView removeAnimatedEventFromView startListeningToAnimatedNodeValue
      stopListeningToAnimatedNodeValue getValue`),
    startAnimatingNode(id: number, _node: number, { toValue }: { toValue: number }, done: Done<object>) {
      // Values in between are not produced: after 300 ms on the clock the animation reports its
      // target as reached.
      const finish = () => done({ finished: true, value: toValue });
      running.set(id, clock.after(ANIMATION_MS, finish));
    },
    // Cancels the pending finish, so that a stopped animation does not report itself as finished.
    // An id that was never started falls back to 0.
    stopAnimation: (id: number) => clock.cancel(running.get(id) ?? 0),
  };
}

/** React Native's own modules, and what the system around the app has seen of it. */
export function reactNative(host: Host) {
  const { platform, clock, fabric, network, emit } = host;
  const isIOS = platform === 'ios';
  const system = {
    deviceId: '5f1c2a7e9b3d4c60',
    launchLink: null as string | null,
    hasLeftTheApp: false,
    shared: [] as object[],
    /** Addresses that other apps have taken. */
    opened: [] as string[],
  };

  // The view hears that it lost focus before the app hears that the keyboard went away.
  fabric.commands.set('blur', (view) => {
    fabric.send(view, 'topBlur');
    emit('keyboardDidHide');
  });

  const linking = {
    ...EMITTER,
    // Read at the moment of the call, so the launch link has to be set before the app asks for it.
    getInitialURL: async () => system.launchLink,
    canOpenURL: async () => true,
    async openURL(url: string) {
      // An address that belongs to the app comes back to it as a url event and is not listed as
      // opened. Any other is listed only if the network admits it, and the call resolves either
      // way.
      if (isTakenByApp({ platform }, url)) clock.after(0, () => emit('url', { url }));
      else if (network.admits(url)) system.opened.push(url);
    },
  };

  const common = {
    AppState: { ...EMITTER, ...ignoring('getCurrentAppState'), initialAppState: 'active' },
    Appearance: { ...EMITTER, getColorScheme: () => 'light' },
    BlobModule: ignoring('addNetworkingHandler createFromParts'),
    DevLoadingView: ignoring('showMessage hide'),
    DevSettings: EMITTER,
    DeviceInfo: { Dimensions: { window: SCREEN, screen: SCREEN }, isEdgeToEdge: true },
    ExceptionsManager: ignoring('reportException'),
    I18nManager: { isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'en_PL' },
    ImageLoader: {
      // An address that is not admitted gives false in place of a size. The shape of a size
      // depends on the platform: a width and height pair on iOS, an object with named fields on
      // Android.
      getSize: async (address: string) =>
        network.admits(address) && (isIOS ? [300, 400] : { width: 300, height: 400 }),
      prefetchImage: async (address: string) => network.admits(address),
    },
    LogBox: ignoring('show hide'),
    NativeAnimatedModule: animations(host),
    NativeDOMCxx: {
      ...fabric.measuring,
      isConnected: () => true,
      linkRootNode: () => ({}),
      // Callers deal in fibers, not in the host's views, so each child is translated. The current
      // version of the view is looked up first, as the one passed in may be from an earlier
      // render.
      getChildNodes: (view: View) => fabric.current(view).children?.map(({ fiber }) => fiber) ?? [],
      getParentNode: (view: View) => fabric.parentOf(view)?.fiber,
    },
    NativeIdleCallbacksCxx: {
      // Idle work is scheduled with no delay and is told each time that 50 ms remain, so work that
      // checks its budget never finds it used up.
      requestIdleCallback: (run: Done<object>) =>
        clock.after(0, () => void run({ didTimeout: false, timeRemaining: () => 50 })),
      cancelIdleCallback: clock.cancel,
    },
    NativeMicrotasksCxx: { queueMicrotask },
    // Every flag keeps its default.
    NativeReactNativeFeatureFlagsCxx: orElse({}, noop),
    ...networking(host),
    PlatformConstants: {
      reactNativeVersion: { major, minor, patch, prerelease: null },
      isTesting: false,
      isDisableAnimations: false,
      ...(isIOS
        ? { osVersion: '18.0', systemName: 'iOS', interfaceIdiom: 'phone' }
        : { Version: 35, uiMode: 'normal' }),
    },
    SourceCode: { scriptURL: `${metroSeenFrom(platform)}/src/main.ts.bundle?platform=${platform}&dev=true` },
    StatusBarManager: {
      ...EMITTER,
      ...ignoring('setStyle setHidden setColor setTranslucent setNetworkActivityIndicatorVisible'),
      HEIGHT: 24,
      DEFAULT_BACKGROUND_COLOR: 0,
    },
    // The sockets of the developer tools are left unanswered.
    WebSocketModule: { ...EMITTER, connect: network.admits, close: noop },
  };

  const android = {
    AccessibilityInfo: answeringNo('isReduceMotionEnabled isTouchExplorationEnabled'),
    DeviceEventManager: {
      invokeDefaultBackPressHandler() {
        system.hasLeftTheApp = true;
      },
    },
    HeadlessJsTaskSupport: {},
    IntentAndroid: linking,
    ShareModule: {
      // The content is recorded and the share counts as completed. iOS records it the same way but
      // answers through a callback on the clock, where Android resolves a promise.
      async share(content: object) {
        system.shared.push(content);
        return { action: 'sharedAction' };
      },
    },
    SoundManager: ignoring('playTouchSound'),
    ToastAndroid: ignoring('show showWithGravity'),
  };

  const ios = {
    AccessibilityManager: answeringNo('getCurrentReduceMotionState getCurrentVoiceOverState'),
    ActionSheetManager: {
      showShareActionSheetWithOptions(content: object, _failed: unknown, done: (...end: unknown[]) => void) {
        system.shared.push(content);
        clock.after(0, () => done(true, 'com.apple.UIKit.activity.Message'));
      },
    },
    KeyboardObserver: EMITTER,
    LinkingManager: linking,
    NativeAnimatedTurboModule: common.NativeAnimatedModule,
    SettingsManager: { settings: {} },
  };

  // Names of the other platform's modules are set to false: ToastAndroid on iOS, LinkingManager on
  // Android. They are spread before the platform's own modules, so a name found in both lists
  // would keep its real module.
  const absent = Object.keys(isIOS ? android : ios).map((name) => [name, false] as const);
  return {
    system,
    modules: { ...common, ...Object.fromEntries(absent), ...(isIOS ? ios : android) },
    views: /^(RCT|Android|(Switch|ActivityIndicatorView|PullToRefreshView|DebuggingOverlay)$)/,
  } satisfies StandIn & { system: object };
}
