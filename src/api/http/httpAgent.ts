/*
 * Sends requests and completes with a record of each, reusing the answers to GETs where `memo`
 * allows. `request` merges the settings, runs the interceptors and then either sends at once or
 * goes through the cache, where identical GETs in flight share one raw answer. Both ways end in
 * `finish`, which fills in the record and runs the success or the error interceptors.
 */
import { Base64 } from 'js-base64';
import { parseJson } from '@/utils/data/json';
import { isRecord } from '@/utils/data/typeTests';
import { Logger } from '@/utils/log/logger';
import { nextID, token } from '@/utils/secrets/tokens';
import { AnswerCache, isExcluded, isFlushedBy } from './AnswerCache';
import { type Outgoing, type RawAnswer, send, toOutgoing } from './transport';
import {
  type AgentOptions,
  type HeaderValues,
  hasError,
  type MemoOptions,
  type RequestConfig,
  type RequestRecord,
} from './types';

export const CONTENT_TYPES = { JSON: 'application/json' } as const;

const KEPT_RECORDS = 12;

type Interceptor<Subject> = (subject: Subject) => unknown;

/**
 * Parameters and case are ignored: "Application/JSON; charset=utf-8" gives "application/json".
 */
const mediaType = (contentType: unknown) => String(contentType).split(';')[0]?.trim().toLowerCase();

function basicAuthorization(auth: NonNullable<AgentOptions['auth']>) {
  const [name, password] = 'user' in auth ? [auth.user, auth.pass] : [auth.username, auth.password];
  return `Basic ${Base64.encode(`${name}:${password}`)}`;
}

/**
 * Needs a status from 200 to 299 and the expected media type. An answer without a content type is
 * therefore rejected, even with status 204.
 */
function isAcceptable({ status, contentType }: RawAnswer, { responseType, headers }: RequestConfig) {
  const expected = responseType === 'json' ? CONTENT_TYPES.JSON : headers?.['Content-Type'];
  return (
    status >= 200 && status <= 299 && contentType !== null && mediaType(contentType) === mediaType(expected)
  );
}

/** Interceptors act by changing what they are given; one that fails does not fail the request. */
function intercept<Subject>(interceptors: Interceptor<Subject>[], subject: Subject) {
  for (const interceptor of interceptors) {
    try {
      // An asynchronous interceptor is not awaited, so a change that it makes after its first
      // pause may come too late. Its failure is only logged.
      Promise.resolve(interceptor(subject)).catch(Logger.error);
    } catch (failure) {
      Logger.error(failure);
    }
  }
}

export class HttpAgent {
  readonly defaults: AgentOptions;
  /** Sent with every request, under the default headers. The owner adds the device token here. */
  readonly commonHeaders: HeaderValues = {};
  /** The latest requests, oldest first. */
  readonly _requests: RequestRecord[] = [];

  private readonly cache = new AnswerCache();
  /**
   * Holds the raw answers, not the records, so that each caller who joins parses data of its own.
   */
  private readonly inFlight = new Map<
    string,
    { ts: number; config: RequestConfig; answer: Promise<RawAnswer> }
  >();
  private readonly beforeSend: Interceptor<RequestConfig>[] = [];
  private readonly onSuccess: Interceptor<RequestRecord>[] = [];
  private readonly onError: Interceptor<RequestRecord>[] = [];

  readonly interceptors = {
    request: {
      use: (interceptor: Interceptor<RequestConfig>) => {
        this.beforeSend.push(interceptor);
      },
    },
    response: {
      use: (onSuccess: Interceptor<RequestRecord>, onError: Interceptor<RequestRecord>) => {
        this.onSuccess.push(onSuccess);
        this.onError.push(onError);
      },
    },
  };

  /**
   * `auth` is taken out of the options and survives only as a header, so it does not appear as a
   * field in every request's config.
   */
  constructor({ auth, ...options }: AgentOptions = {}) {
    const headers = { ...options.headers };
    if (options.responseType === 'json') headers['Content-Type'] = CONTENT_TYPES.JSON;
    if (auth) headers.Authorization = basicAuthorization(auth);
    this.defaults = { ...options, headers };
  }

  getHeaders(): HeaderValues {
    return { ...this.commonHeaders, ...this.defaults.headers };
  }

  /** The next such request reaches the server, even while an earlier one still waits for its answer. */
  flushCache(pattern: string | readonly string[]) {
    this.cache.flush(pattern);
    // Forgetting a request does not abort it: whoever already waits still gets the answer, but
    // nobody new can join.
    for (const [key, { config }] of this.inFlight) {
      if (isFlushedBy(pattern, config)) this.inFlight.delete(key);
    }
  }

  /**
   * Completes with the record whether the answer was accepted or rejected. Fails when no whole answer
   * arrives, or when an accepted one is not JSON.
   */
  async request(given: RequestConfig): Promise<RequestRecord> {
    // Later spreads win, so a request's own header beats a default one, which beats a common one.
    const config = { ...this.defaults, ...given, headers: { ...this.getHeaders(), ...given.headers } };
    if (config.clear_cache) this.cache.flush('*');
    // Runs before the outgoing request is built, so that what interceptors change is both sent and
    // part of the cache key.
    intercept(this.beforeSend, config);

    const record: RequestRecord = { id: nextID('http-request-'), config, sent: false };
    // `push` returns the new length, so the thirteenth record drops the oldest.
    if (this._requests.push(record) > KEPT_RECORDS) this._requests.shift();
    try {
      const outgoing = toOutgoing(config);
      return outgoing.method === 'GET' && config.memo
        ? await this.throughCache(record, outgoing, config.memo)
        : await this.finish(record, send(outgoing, config.timeout));
    } catch (failure) {
      // The record is already in `_requests`, where the failure can still be seen after the throw.
      record.error = failure;
      throw failure;
    }
  }

  private async throughCache(record: RequestRecord, outgoing: Outgoing, memo: MemoOptions) {
    // The key covers the whole outgoing request, so two requests that differ anywhere in it do not
    // share an answer.
    const key = token(JSON.stringify(outgoing), 16);
    const cached = this.cache.get(key, memo.maxAge);
    // This is a copy of the earlier record, with its id and config. The new record stays in
    // `_requests` as not sent, and the response interceptors do not run again.
    if (cached) return cached;

    const { url, timeout = 0 } = record.config;
    const first = this.inFlight.get(key);
    // A time-out of 0 or less means that there is no limit on joining. With 45,000 ms, a request
    // sent 90,000 ms ago is not joined but replaced.
    if (first && (timeout <= 0 || Date.now() - first.ts < timeout)) return this.finish(record, first.answer);

    // Noted before sending. Any flush in the meantime raises the cache's number, and the answer is
    // then returned but not stored.
    const { generation } = this.cache;
    const flight = { ts: Date.now(), config: record.config, answer: send(outgoing, timeout) };
    this.inFlight.set(key, flight);
    try {
      await this.finish(record, flight.answer);
      // An accepted answer can still carry an `error` in its data, and that must not be repeated
      // from the cache.
      const failed = hasError(record) || (isRecord(record.data) && Boolean(record.data.error));
      if (!failed && !isExcluded(url, memo) && generation === this.cache.generation)
        this.cache.set(key, record);
      return record;
    } catch (failure) {
      this.cache.delete(key);
      throw failure;
    } finally {
      // After a flush or an overdue request, the key may belong to a newer flight, which has to
      // stay.
      if (this.inFlight.get(key) === flight) this.inFlight.delete(key);
    }
  }

  private async finish(record: RequestRecord, pending: Promise<RawAnswer>) {
    // Set before the wait, so that a pending record can be told from one that the cache made
    // needless.
    record.sent = true;
    const answer = await pending;
    record.status = answer.status;
    if (isAcceptable(answer, record.config)) {
      // Text that is not JSON throws here, which fails the request as a whole.
      record.data = JSON.parse(answer.text);
      intercept(this.onSuccess, record);
    } else {
      const data = parseJson(answer.text);
      record.data = data;
      record.responseText = answer.text;
      // The server's `error` comes first, then its `message`. With neither, a status of 500 gives
      // "Bad response. Status code: 500".
      record.error =
        (isRecord(data) && (data.error || data.message)) || `Bad response. Status code: ${answer.status}`;
      intercept(this.onError, record);
    }
    return record;
  }
}

export const httpAgent = { create: (options?: AgentOptions) => new HttpAgent(options) };
