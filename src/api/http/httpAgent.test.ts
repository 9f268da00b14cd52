/*
 * Checks the agent against a scripted server by counting and listing the requests that really
 * reach it: a call that adds nothing to `api.received` was served from the cache or joined to
 * another one. The tests cover reuse, eviction, flushing, sharing in flight and the time-out. A
 * held response lets a test act while a request is still pending.
 */
import type { ServerResponse } from 'node:http';
import { reply, scriptedApi } from '@test/apiServer';
import { config } from '@/config/config';
import { appStateControls } from '@/platform/appState/simulated';
import { KEPT_ANSWERS } from './AnswerCache';
import { httpAgent } from './httpAgent';
import type { AgentOptions } from './types';

const api = scriptedApi();

function createAgent(options?: AgentOptions) {
  const agent = httpAgent.create({
    baseURL: config.api.url,
    responseType: 'json',
    memo: config.api.memo,
    ...options,
  });
  // Adds a shorthand for GET, whose `data` ends up in the query, as 'size[0]=12' shows below.
  return Object.assign(agent, {
    get: (url: string, data?: object) => agent.request({ url, method: 'get', data }),
  });
}

/** Completes with the next request's response, which the test then ends itself. */
const hold = (route: string) => new Promise<ServerResponse>((resolve) => api.answer(route, resolve));

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
  // A test that stops half-way must not leave the next one in the background.
  appStateControls.setStatus('active');
});

test('a GET is reused as a copy for five minutes, per query', async () => {
  api.answer('GET product', { names: ['a'] });
  const agent = createAgent();
  // Both rounds overwrite `names` in what they receive, the first from the server and the second
  // from the cache. The third read still sees ['a'].
  for (const _ of ['sent', 'cached']) Object.assign((await agent.get('product')).data ?? {}, { names: [] });
  expect((await agent.get('product')).data).toEqual({ names: ['a'] });
  expect(api.received).toHaveLength(1);

  await agent.get('product', { size: [12] });
  // One millisecond past five minutes, so the stored answer is too old.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 300_001);
  await agent.get('product');
  expect(api.received.map(({ query }) => query)).toEqual(['', 'size[0]=12', '']);
});

test('a full cache drops the answer that was used longest ago', async () => {
  api.answer('GET product', { ok: 1 });
  const agent = createAgent();
  for (let page = 0; page < KEPT_ANSWERS; page++) await agent.get('product', { page });
  // Reading page 0 makes it the latest used, so storing page 100 pushes out page 1. Page 0 is then
  // still cached, while page 1 must be fetched again.
  for (const page of [0, KEPT_ANSWERS, 0, 1]) await agent.get('product', { page });
  expect(api.received.slice(KEPT_ANSWERS).map(({ query }) => query)).toEqual([
    `page=${KEPT_ANSWERS}`,
    'page=1',
  ]);
});

test.each([
  ['an excluded path', 'get', 'cartIfChanged', { tm: 1 }],
  ['an answer that carries an error', 'get', 'product', { error: 'Busy' }],
  ['a rejected answer', 'get', 'product', reply(500)],
  ['a write', 'post', 'product', { ok: 1 }],
])('%s is not cached', async (_name, method, url, answer) => {
  api.answer(`${method.toUpperCase()} ${url}`, answer);
  const agent = createAgent();
  await agent.request({ url, method });
  await agent.request({ url, method });
  expect(api.received).toHaveLength(2);
});

test.each<[string | string[], string[]]>([
  ['product', ['product', 'product/77']],
  ['product:post', []],
  [
    ['product:get', 'faq'],
    ['product', 'product/77', 'faq'],
  ],
  ['productR.*', ['productResultsCount']],
  ['*', ['product', 'product/77', 'productResultsCount', 'faq']],
])('flushing %j drops %j', async (pattern, dropped) => {
  const paths = ['product', 'product/77', 'productResultsCount', 'faq'];
  const agent = createAgent();
  for (const path of paths) {
    api.answer(`GET ${path}`, { ok: 1 });
    await agent.get(path);
  }
  agent.flushCache(pattern);
  for (const path of paths) await agent.get(path);
  // The first four routes filled the cache; whatever follows had been dropped. 'product' also
  // drops 'product/77', because a numeric segment is ignored, but not 'productResultsCount',
  // because the whole name must match.
  expect(api.routes().slice(paths.length)).toEqual(dropped.map((path) => `GET ${path}`));
});

test('an answer asked for before a flush is not stored after it', async () => {
  const agent = createAgent();
  const held = hold('GET faq');
  const early = agent.get('faq');
  // Waits until the request has reached the server, so that the flush falls between question and
  // answer.
  const response = await held;
  agent.flushCache('*');
  reply(200, { for: 'guest' })(response);
  await early;
  api.answer('GET faq', { for: 'member' });
  expect((await agent.get('faq')).data).toEqual({ for: 'member' });
});

test('identical GETs in flight share one request, and its failure', async () => {
  // The first request is answered, and the second has its connection cut.
  api.answer('GET cart', { items: [] }, (response) => response.destroy());
  const agent = createAgent();
  const [first, second] = await Promise.all([agent.get('cart'), agent.get('cart')]);
  expect(second.data).toEqual({ items: [] });
  // Each caller gets an object of its own, although only one answer arrived.
  expect(second.data).not.toBe(first.data);

  const outcomes = await Promise.allSettled([agent.get('cart'), agent.get('cart')]);
  expect(outcomes.map(({ status }) => status)).toEqual(['rejected', 'rejected']);
  // Four calls in two pairs make two requests.
  expect(api.received).toHaveLength(2);
});

test('the time-out aborts only in the foreground, and an overdue request is not joined', async () => {
  // These three stay real because Node's own networking needs them to make progress.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  const agent = createAgent({ timeout: 45_000 });
  const held = hold('GET cart');
  const failed = jest.fn();
  const overdue = agent.get('cart').catch(failed);
  await held;

  appStateControls.setStatus('background');
  // Twice the time-out passes in the background without failing the request. The faked clock moves
  // on as well, so the first request is now overdue and the next identical GET is sent separately.
  jest.advanceTimersByTime(90_000);
  api.answer('GET cart', { items: [] });
  expect((await agent.get('cart')).status).toBe(200);
  expect(failed).not.toHaveBeenCalled();

  appStateControls.setStatus('active');
  // In the foreground again, the same request does run out of time.
  jest.advanceTimersByTime(45_000);
  await overdue;
  expect(failed).toHaveBeenCalled();
  // The answered request must not leave a timer behind either.
  expect(jest.getTimerCount()).toBe(0);
});
