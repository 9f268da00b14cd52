/*
 * Plays Exponea's native module: it records the configuration, customer and events it is given,
 * and reports a fault where their shape or order is wrong. `configure` has to come before
 * `identifyCustomer` and `trackEvent`, which both pass through `checkTracking`. Opened pushes take
 * a path of their own, from `tap` through `waitingTap` to `deliverTap`, which holds them until the
 * app has registered its listener.
 */
import { ignoring, resolving } from '../host/modules';
import type { Host } from '../host/types';

type Properties = Record<string, unknown>;
type OpenedPush = { action: 'app' | 'deeplink' | 'web'; url?: string; additionalData?: object };

/** After `ExponeaModule.kt` and `Exponea.swift`. */
export function exponea({ platform, clock, emit, fault }: Host) {
  const seen = {
    configuration: undefined as Properties | undefined,
    customer: {} as Properties,
    events: [] as { name: string; properties: Properties }[],
  };
  let defaults: unknown = {};
  // There is one slot, so a second tap before the app listens replaces the first.
  let waitingTap: OpenedPush | undefined;
  let hearsTaps = false;

  /** The SDK keeps the last tap until the app has asked for taps. A link it opens by itself, through the system. */
  function deliverTap() {
    // Both `tap` and the listener's registration lead here, so whichever comes second delivers.
    // Clearing the slot afterwards keeps a repeated registration from sending the same tap again.
    if (!hearsTaps || !waitingTap) return;
    emit('pushOpened', JSON.stringify(waitingTap));
    if (waitingTap.action === 'deeplink') emit('url', { url: waitingTap.url });
    waitingTap = undefined;
  }

  /** `JsonDataParser.swift` throws on a null, and the whole event is lost. Android leaves it out. */
  function checkProperties(owner: string, properties: unknown) {
    if (platform !== 'ios') return;
    // `JSON.stringify` is used only to visit each nested name, and its text is dropped. For `{ a:
    // { b: null } }` the fault names `b`. The replacer must return the value, or the visit would
    // not go deeper.
    JSON.stringify(properties, (name, value) => {
      if (value === null) fault(`Exponea refuses ${owner}, whose ${name} is null`);
      return value;
    });
  }

  function checkTracking(owner: string, properties: Properties) {
    if (!seen.configuration) fault(`Exponea was given ${owner} before its configuration`);
    checkProperties(owner, properties);
  }

  const Exponea = {
    ...ignoring('addListener removeListeners'),
    ...resolving('onPushReceivedListenerSet'),
    isConfigured: async () => Boolean(seen.configuration),
    async configure(configuration: Properties) {
      // A second configuration rejects on iOS and leaves the first in place; on Android it
      // replaces the first.
      if (seen.configuration && platform === 'ios') throw new Error('Exponea SDK was already configured.');
      for (const name of ['projectToken', 'authorizationToken'])
        if (!configuration[name]) fault(`Exponea's configuration lacks ${name}`);
      seen.configuration = configuration;
      defaults = configuration.defaultProperties ?? {};
      checkProperties('the default properties', defaults);
    },
    getDefaultProperties: async () => JSON.stringify(defaults),
    async setDefaultProperties(properties: Properties) {
      checkProperties('the default properties', properties);
      defaults = properties;
    },
    async identifyCustomer(ids: Properties, properties: Properties) {
      checkTracking('the customer', properties);
      if (Object.values(ids).some((id) => typeof id !== 'string'))
        fault("Exponea takes only texts as a customer's ids");
      seen.customer = ids;
    },
    async trackEvent(name: string, properties: Properties) {
      checkTracking(`the event ${name}`, properties);
      seen.events.push({ name, properties });
    },
    requestPushAuthorization: async () => true,
    async onPushOpenedListenerSet() {
      hearsTaps = true;
      clock.after(0, deliverTap);
    },
  };

  return {
    modules: { Exponea },
    seen,
    tap(push: OpenedPush) {
      waitingTap = push;
      deliverTap();
    },
  };
}
