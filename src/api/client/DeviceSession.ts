import type { WireTokenInfo } from '@/api/wire/session';
import { config } from '@/config/config';
import { awaitSomeTime } from '@/utils/time/durations';
import { API_ERRORS } from './errors';
import { requestToken, syncTokenInfo } from './handshake';
import { TokenStore } from './TokenStore';
import type { Call } from './types';

const TOKEN_POLL_MS = 250;
const TOKEN_POLLS = 80;
const HARD_ERROR_MS = 5000;

type Owner = { call: Call; onToken(token: string | undefined): void; onError(failure: unknown): void };

/** The device token, and the handshake that obtains it. */
export class DeviceSession {
  token: string | undefined;
  /** Why the last handshake failed. */
  failure: unknown;
  private tokenInfo: WireTokenInfo | undefined;
  private readonly store: TokenStore;
  /** When the handshakes that have not yet led to a token began. */
  private attempts: number[] = [];

  constructor(
    storageKey: string,
    private readonly owner: Owner,
  ) {
    this.store = new TokenStore(storageKey);
  }

  /** Set for five seconds once a handshake has outlasted the request time-out without a token. */
  get hard_error() {
    const due = performance.now() - (config.api.timeout + 1) * 1000;
    const overdue = this.attempts.some((began) => due >= began && due < began + HARD_ERROR_MS);
    return overdue && !this.token ? API_ERRORS.initToken : undefined;
  }

  /** Whether the whole handshake succeeded. A token obtained before a later step failed stays. */
  async _initToken() {
    this.attempts.push(performance.now());
    try {
      const stored = await this.store.read();
      if (stored) this.use(stored);
      else await this.adopt(await requestToken(this.owner.call));
      this.tokenInfo = await syncTokenInfo(this.owner.call);
      return true;
    } catch (failure) {
      return this.fail(failure);
    }
  }

  /** What the latest handshake learnt about the token. Given only once, since a login or logout outdates it. */
  takeTokenInfo() {
    const { tokenInfo } = this;
    this.tokenInfo = undefined;
    return tokenInfo;
  }

  refresh() {
    return this.forget().then(
      () => this._initToken(),
      (failure) => this.fail(failure),
    );
  }

  async adopt(token: string) {
    await this.store.write(token);
    this.use(token);
  }

  async forget() {
    this.use(undefined);
    await this.store.remove();
  }

  /** Gives up after twenty seconds: the server's answer to a request without a token starts a handshake. */
  async _makeSureHaveToken(endpointName: string) {
    // The ping follows a failed handshake too, when no token is on its way.
    if (endpointName.startsWith('auth') || endpointName === 'pingPong') return;
    for (let polls = 0; !this.token && polls < TOKEN_POLLS; polls++) await awaitSomeTime(TOKEN_POLL_MS);
  }

  private use(token: string | undefined) {
    this.token = token;
    if (token) this.attempts = [];
    this.owner.onToken(token);
  }

  private fail(failure: unknown) {
    this.failure = failure;
    this.owner.onError(failure);
    return false;
  }
}
