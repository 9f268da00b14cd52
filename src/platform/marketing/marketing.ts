/*
 * Keeps in memory what the marketing calls are given, and sends out no events. The controls read
 * that state and play the part of arriving and tapped pushes, which reach the handlers set last.
 */
import { noop } from 'es-toolkit';
import { appStateControls } from '@/platform/appState/simulated';
import type { Marketing, MarketingPushHandlers, Properties } from './types';

/**
 * A push that comes before `setPushHandlers` reaches no handler.
 */
let handlers: MarketingPushHandlers | undefined;

export const marketingControls = {
  defaultProperties: undefined as Properties | undefined,
  customer: undefined as { ids: Record<string, string>; properties: Properties } | undefined,
  events: [] as { name: string; properties: Properties }[],
  deliverPush: (push: Properties) => handlers?.onReceived(push),
  /** The platform opens a tapped push's link itself. */
  tapPush(push: Properties) {
    // The handler hears of the tap before the link is delivered.
    handlers?.onOpened(push);
    if (typeof push.url === 'string') appStateControls.deliverLink(push.url);
  },
};

export const marketing: Marketing = {
  start: noop,
  // An empty object counts as configured too, since only undefined means that nothing was set.
  isConfigured: async () => marketingControls.defaultProperties !== undefined,
  configure: ({ defaultProperties }) => marketing.setDefaultProperties(defaultProperties),
  getDefaultProperties: async () => marketingControls.defaultProperties ?? {},
  async setDefaultProperties(properties) {
    marketingControls.defaultProperties = properties;
  },
  async identifyCustomer(ids, properties) {
    marketingControls.customer = { ids, properties };
  },
  trackEvent: async (name, properties) => void marketingControls.events.push({ name, properties }),
  requestPushAuthorization: async () => true,
  async setPushHandlers(given) {
    handlers = given;
  },
};
