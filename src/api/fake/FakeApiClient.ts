/*
 * Answers calls from the mock back end while a real client runs beside it. `_call` chooses for
 * each name whether the mock or the real client replies, and the inherited machinery handles the
 * outcome either way. Listeners are attached to both clients, and `start` sets the real one going
 * before this one shakes hands.
 */
import { API_ERRORS } from '@/api/client/errors';
import { ShopApiClient } from '@/api/client/ShopApiClient';
import type { ApiEvents, CallRequest, Outcome } from '@/api/client/types';
import type { EndpointKey } from '@/api/endpoints/table';
import type { HeaderValues } from '@/api/http/types';
import { config } from '@/config/config';
import { Logger } from '@/utils/log/logger';
import { fakeAnswer } from './fakeAnswer';

/** A developer aid: a client that the mock back end answers, with a real client beside it. */
export class FakeApiClient extends ShopApiClient {
  /**
   * Assumed until the network status is watched, which `start` arranges only with
   * `check_connection`.
   */
  protected override online = true;

  constructor(readonly trueApiInstance: ShopApiClient) {
    // The suffix gives this client a storage key different from the configured one.
    super(`${config.api.storage_key_token}__fake`);
  }

  override on<Name extends keyof ApiEvents>(event: Name, listener: (...args: ApiEvents[Name]) => void) {
    const off = super.on(event, listener);
    // These two events are heard from this client alone; otherwise a listener would run once for
    // each client.
    if (event === 'init' || event === 'token') return off;
    const offReal = this.trueApiInstance.on(event, listener);
    return () => {
      off();
      offReal();
    };
  }

  override _executeDirective(name: string) {
    return this.trueApiInstance._executeDirective(name).catch(() => undefined);
  }

  override async _call(name: EndpointKey, params: object, headers?: HeaderValues): Promise<Outcome> {
    const { check_connection, not_fake_methods } = config.api;
    if (check_connection && !this.online) return API_ERRORS.offline;
    if (not_fake_methods.includes(name)) {
      const real = this.trueApiInstance._call(name, params, headers);
      // A real 'token' call is started as well, but this client still takes its own token from the
      // mock.
      if (name !== 'token') return real;
    }
    return fakeAnswer(name, params, headers);
  }

  protected override async _fromCall(request: CallRequest, mayRepeat?: boolean) {
    try {
      return await super._fromCall(request, mayRepeat);
    } catch (failure) {
      // A failure may be a plain string such as 'login.bad_credentials', which has no stack, so
      // the stack at this point is logged with it.
      Logger.error(`Fake call of ${request.key} failed`, failure, new Error().stack);
      throw failure;
    }
  }

  protected override async start() {
    const real = this.trueApiInstance;
    // The listeners go on before `init` is called, so that no early event is missed.
    real.on('token', (token) => Logger.log(`The real client ${token ? 'has a' : 'has no'} token`));
    real.on('error', (failure) => Logger.error('The real client failed', failure));
    real.on('init', () => {
      // The real client borrows a token only if it has none, this client has one, and 'token' is
      // not listed as real. "abc" would be adopted as "abc-copied".
      if (real.token || !this.token || config.api.not_fake_methods.includes('token')) return;
      void real.session.adopt(`${this.token}-copied`);
    });
    // Not awaited, so this client's start does not depend on how long the real one takes.
    void real.init();

    if (config.api.check_connection) await this._initNetworkStatus();
    await this.shakeHands();
  }
}
