export type Properties = Record<string, unknown>;

export type MarketingSetup = {
  projectToken: string;
  authorizationToken: string;
  baseUrl: string;
  defaultProperties: Properties;
  iosAppGroup: string;
  androidPushIcon: string;
};

export type MarketingPushHandlers = {
  onOpened(push: Properties): void;
  onReceived(push: Properties): void;
};

/** The marketing platform's SDK. Its native side outlives a reload of the app's code. */
export type Marketing = {
  /** The other calls wait for this one. Without a project and its address a device tracks nothing. */
  start(setup: Pick<MarketingSetup, 'projectToken' | 'baseUrl'>): void;
  isConfigured(): Promise<boolean>;
  configure(setup: MarketingSetup): Promise<void>;
  getDefaultProperties(): Promise<Properties>;
  setDefaultProperties(properties: Properties): Promise<void>;
  identifyCustomer(ids: Record<string, string>, properties: Properties): Promise<void>;
  trackEvent(name: string, properties: Properties): Promise<void>;
  requestPushAuthorization(): Promise<boolean>;
  setPushHandlers(handlers: MarketingPushHandlers): Promise<void>;
};
