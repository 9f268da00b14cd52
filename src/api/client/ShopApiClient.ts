/*
 * Sends the app's calls to the store's API and settles each by the answer. A call becomes a
 * request record, `_call` turns it into an outcome, and `interpret` makes that a result or a
 * rejection, running a directive and repeating the call once where allowed. Starting up learns the
 * network state, creates the agent, then shakes hands through the same `call`. The session owns
 * the token and the client copies it into the agent's headers; error statuses can renew it, log
 * out or lead to a ping.
 */
import type { EndpointKey } from '@/api/endpoints/table';
import { _getFakeResult, compareWithFake, type FakeResponder } from '@/api/fake/perEndpoint';
import { type HttpAgent, httpAgent } from '@/api/http/httpAgent';
import { headersAsText } from '@/api/http/transport';
import { type HeaderValues, hasError, type RequestConfig, type RequestRecord } from '@/api/http/types';
import { apiHost } from '@/api/ports';
import { config } from '@/config/config';
import { device } from '@/platform/device/device';
import { network } from '@/platform/network/network';
import { isDevMode } from '@/runtime/devMode';
import { Emitter, type Unsubscribe } from '@/utils/async/emitter';
import { Logger } from '@/utils/log/logger';
import { awaitSomeTime } from '@/utils/time/durations';
import { DeviceSession } from './DeviceSession';
import { Directives } from './Directives';
import { parseEndpointKey } from './endpointKey';
import { API_ERRORS, isApiErrorText } from './errors';
import { _initCountry } from './handshake';
import { _beforeRequestSend, _onResponseSuccess } from './interceptors';
import { interpret } from './interpret';
import { _prepareDataForRequest, agentOptions, languageHeaders } from './requestConfig';
import type { ApiEvents, Call, CallRequest, DirectiveOutcome, Outcome } from './types';

/**
 * The wait grows by this much with each attempt: 250 ms, 500 ms, 750 ms and so on. Fifty waits add
 * up to 318,750 ms, over five minutes, before `callAfterInit` gives up.
 */
const INIT_WAIT_STEP_MS = 250;
const INIT_WAITS = 50;
const RECORDS_IN_CONNECTION_CHECK = 6;

/** The one place where an answer is taken to be what the endpoint table says it is. */
const asCall = (run: (request: CallRequest) => Promise<unknown>) =>
  ((key: EndpointKey, params: object = {}, keys?: CallRequest['keys'], headers?: HeaderValues) =>
    run({ key, params, keys, headers })) as Call;

/** The app's road to the store's API. It does nothing until `init`. */
export class ShopApiClient {
  /**
   * True once the first handshake is over, even if it failed; `token` tells whether it succeeded.
   */
  initialized = false;
  /** Answers the endpoints that the settings list as fake. */
  fakeApiInstance: FakeResponder | undefined;
  readonly session: DeviceSession;

  /**
   * False until the network reports, so earlier calls end as offline.
   */
  protected online = false;
  private wasServerUnavailable = false;
  /**
   * Missing until `start` creates it. Reading headers and flushing the cache do without it, `send`
   * throws.
   */
  private agent: HttpAgent | undefined;
  private starting: Promise<this> | undefined;
  private os_info: { name?: string; version?: string } = {};
  private readonly triggers = new Emitter<ApiEvents>();
  /**
   * The result decides what becomes of the call that brought the directive: after `logout` it is
   * repeated once, after `update_app` it fails although the listeners were told.
   */
  private readonly directives = new Directives({
    token_refresh: () => this.session.refresh(),
    set_country: () => _initCountry(this.call),
    logout: () => {
      this._trigger('do_logout');
      return true;
    },
    update_app: () => {
      this._trigger('update_app');
      return false;
    },
  });

  /**
   * Field initialisers run before this body, so `call` already exists when the session receives
   * it.
   */
  constructor(storageKey = config.api.storage_key_token) {
    this.session = new DeviceSession(storageKey, {
      call: this.call,
      onToken: (token) => this.announceToken(token),
      onError: (failure) => this._trigger('error', failure),
    });
  }

  get token() {
    return this.session.token;
  }

  /** Never fails: without a token the app still starts, and says what went wrong call by call. */
  init(): Promise<this> {
    // Later calls share the first promise. A second run of `start` would subscribe to the network
    // again and replace the agent.
    this.starting ??= this.start().then(() => this);
    return this.starting;
  }

  readonly call: Call = asCall((request) => this._fromCall(request));

  /**
   * Waits for the end of the handshake, not for a token. After a failed one the call goes on and
   * meets the token checks in `_call`.
   */
  readonly callAfterInit = asCall(async (request) => {
    for (let attempt = 1; !this.initialized; attempt++) {
      if (attempt > INIT_WAITS) throw API_ERRORS.initToken;
      await awaitSomeTime(INIT_WAIT_STEP_MS * attempt);
    }
    return this._fromCall(request);
  });

  /** A late listener for "init" or "server_unavailable" runs at once. One that throws does not stop the others. */
  on<Name extends keyof ApiEvents>(event: Name, listener: (...args: ApiEvents[Name]) => void): Unsubscribe {
    const guarded = (...args: unknown[]) => {
      try {
        Reflect.apply(listener, undefined, args);
      } catch (failure) {
        Logger.error(`A listener of "${event}" failed`, failure);
      }
    };
    // Runs inside `on`, before the caller holds the function that unsubscribes. The listener is
    // then registered as well and hears later events.
    if (event === 'init' && this.initialized) guarded();
    if (event === 'server_unavailable' && this.wasServerUnavailable) guarded();
    return this.triggers.on(event, guarded);
  }

  _trigger<Name extends keyof ApiEvents>(event: Name, ...args: ApiEvents[Name]) {
    this.triggers.emit(event, ...args);
  }

  /** For requests that do not go through the client. */
  getHeaders(): Record<string, string> {
    // The language headers come last and win over agent headers of the same name. Before `start`
    // they are the whole result.
    return headersAsText({ ...this.agent?.getHeaders(), ...languageHeaders() });
  }

  _getBaseURL() {
    return config.api.url;
  }

  getOsInfo() {
    return { ...this.os_info };
  }

  flushCache(pattern: string | readonly string[]) {
    this.agent?.flushCache(pattern);
  }

  _checkIsOnline() {
    return this.online;
  }

  _checkIsOffline() {
    return !this.online;
  }

  _handleConnectionChanged(online: boolean) {
    // Compared before `online` is overwritten, so a repeated report of the same state does not
    // count as a reconnection.
    const reconnected = online && !this.online;
    this.online = online;
    // Without the test of `initialized`, the first report during `start` would begin a second
    // handshake beside the regular one.
    if (reconnected && this.initialized && !this.token) void this.session._initToken();
    if (online) this._trigger('online', true);
    else this._trigger('offline', false);
  }

  _executeDirective(name: string): Promise<DirectiveOutcome> {
    return this.directives.run(name);
  }

  /** Sends the request; what the outcome means is for `_fromCall` to say. */
  async _call(key: EndpointKey, params: object, headers?: HeaderValues): Promise<Outcome> {
    // Both refusals come before the wait for a token, so such a call fails at once and not after
    // twenty seconds.
    if (!this.online) return API_ERRORS.offline;
    if (this.session.hard_error) return this.session.hard_error;
    try {
      const { name } = parseEndpointKey(key);
      const request = _prepareDataForRequest(key, params, headers);
      // The token is not part of the prepared request but of the agent's common headers, so one
      // that arrives during this wait is still sent.
      await this.session._makeSureHaveToken(name);
      // The `await` matters: without it a rejection would pass by the `catch` below.
      return await this.send(name, request);
    } catch (failure) {
      // Listeners get the original failure, the caller a known API text or the general one.
      this._trigger('error', failure);
      return { error: isApiErrorText(failure) ? failure : API_ERRORS.unknownErrorOnCall };
    }
  }

  /**
   * The repeat passes `false`, so its own round has no `repeat` to offer. A server that answers
   * each time with `logout` thus gets two requests, not an endless series.
   */
  protected async _fromCall(request: CallRequest, mayRepeat = true): Promise<unknown> {
    return interpret(await this._call(request.key, request.params, request.headers), request, {
      runDirective: (name) => this._executeDirective(name),
      repeat: mayRepeat ? () => this._fromCall(request, false) : undefined,
    });
  }

  protected async start() {
    // The order counts: calls are refused until the network has reported, and the handshake needs
    // the agent both to send and to hold the token header.
    await this._initNetworkStatus();
    this.agent = httpAgent.create(agentOptions());
    this.agent.interceptors.request.use(_beforeRequestSend);
    this.agent.interceptors.response.use(_onResponseSuccess, (record) => this._onResponseError(record));
    await this.shakeHands();
    apiHost.peek()?.markReady(this.token ? true : `Error: ${String(this.session.failure)}`);
  }

  protected async shakeHands() {
    this.os_info = { name: device.getSystemName(), version: device.getSystemVersion() };
    await this.session._initToken();
    // Set before the event, so a listener that asks finds it true, and set after a failed
    // handshake too, which lets a reconnection try again.
    this.initialized = true;
    this._trigger('init');
  }

  protected async _initNetworkStatus() {
    try {
      // Subscribing before asking means that a change during the question is not missed.
      network.subscribe((connected) => this._handleConnectionChanged(connected));
      this._handleConnectionChanged(await network.isConnected());
    } catch (failure) {
      Logger.error('The network status is unknown', failure);
    }
  }

  private announceToken(token: string | undefined) {
    if (this.agent) {
      // An undefined token, as after `forget`, leaves the header out of the next requests. The
      // event below is raised for that case too.
      this.agent.commonHeaders['X-Auth-Token'] = token;
      this.agent.commonHeaders['X-Auth-Token-Prod'] = config.api.static_prod_token;
    }
    this._trigger('token', token);
  }

  private async send(name: string, request: RequestConfig): Promise<Outcome> {
    const fake = isDevMode() ? this.fakeApiInstance : undefined;
    // A faked endpoint does not reach the agent. A compared one does, and its real record is
    // returned after the comparison.
    if (fake && config.api.fake_methods.includes(name)) return _getFakeResult(fake, name, request);
    if (!this.agent) throw API_ERRORS.unknownErrorOnCall;
    const record = await this.agent.request(request);
    if (fake && config.api.methods_to_compare.includes(name))
      await compareWithFake(fake, name, request, record);
    return record;
  }

  private _onResponseError({ status = 0, config: { endpoint = '' } }: RequestRecord) {
    // A 401 to the logout request itself renews the token, where `logout` would raise `do_logout`
    // again. Both directives are still subject to the quiet time.
    if (status === 401) return this._executeDirective(endpoint === 'authLogout' ? 'token.refresh' : 'logout');
    if (status === 410) return this._executeDirective('token.refresh');
    if (status >= 500) this._trigger('server_error', endpoint);
    // Status 0 means no answer came. A 503 raises `server_error` and leads to a ping, a dropped
    // connection just to the ping, a 404 to neither.
    if (status === 0 || (status >= 500 && status <= 599)) return this._checkApiConnection(endpoint);
    return undefined;
  }

  /** Declares the server unavailable when a ping fails and none of the latest requests succeeded. */
  private async _checkApiConnection(path: string) {
    if (!this.initialized && !path.startsWith('auth')) return;
    // A failed ping comes back through `_onResponseError`, and without this line would set off
    // another ping.
    if (path === 'pingPong' || path.startsWith('_call_after_fail')) return;
    try {
      await this.call('pingPong');
    } catch {
      const latest = this.agent?._requests.slice(-RECORDS_IN_CONNECTION_CHECK) ?? [];
      // One success among the latest six keeps the server available. With fewer than six on
      // record, those there are must all have failed.
      if (!latest.every(hasError)) return;
      this.wasServerUnavailable = true;
      this._trigger('server_unavailable');
    }
  }
}
