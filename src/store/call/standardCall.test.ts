/*
 * Drives standardCall through the store's own action creators and checks what a failure, an empty
 * answer or an odd id does to the caller, the toasts, the log and the server. A test scripts
 * answers by method and route, dispatches, then reads the requests in api.received and the notices
 * in shownToasts. Those lists and the API cache are shared by all the tests, so they are emptied
 * before each one.
 */
import { reply, scriptedApi } from '@test/apiServer';
import { createTestStore } from '@test/renderWithStore';
import { apiInstance } from '@/api/client/apiInstance';
import { shownToasts } from '@/platform/notices/notices.fake';
import { infoActions } from '@/store/info/actions';
import { notificationsActions } from '@/store/notifications/actions';
import { orderActions } from '@/store/order/actions';
import { psrActions } from '@/store/psr/actions';
import { getStore } from '@/store/store';
import type { AppDispatch } from '@/store/thunk';
import { userActions } from '@/store/user/actions';
import { userDataActions } from '@/store/userData/actions';
import { wkuActions } from '@/store/wku/actions';
import { throws } from '@/utils/async/callbacks';
import { parseErrorMessage } from './parseErrorMessage';
import { standardCall } from './standardCall';
import { toast_logs } from './toastLogs';

const api = scriptedApi();
const UNKNOWN = 'Unknown error on API call';
const toasts = () => shownToasts.map(({ text }) => text);

let dispatch: AppDispatch;

beforeEach(async () => {
  await apiInstance.init();
  // Several tests ask for the same faq, and a cached answer would keep the one scripted here from
  // being fetched.
  apiInstance.flushCache('*');
  ({ dispatch } = createTestStore());
  // Setting length to 0 empties the arrays in place, so the modules that write to them keep hold
  // of the same ones.
  api.received.length = shownToasts.length = toast_logs.length = 0;
});

test('a failure is shown, handed to a callback or passed on, and never more than one of these', async () => {
  api.answer('GET faq', reply(400, { error: 'Client error: 400' }));
  const callback = jest.fn();

  expect(await dispatch(infoActions.getFaq(callback))).toBeUndefined();
  expect(callback).toHaveBeenCalledWith(
    'Client error: 400',
    false,
    expect.objectContaining({ endpoint: 'faq:get' }),
  );
  // The flag rejects with the text for shoppers, while a callback gets the raw one: "Client error:
  // 400" counts as technical, so it becomes UNKNOWN here and stays as it is with throws below.
  await expect(dispatch(infoActions.getFaq(true))).rejects.toBe(UNKNOWN);
  await expect(dispatch(infoActions.getFaq(throws))).rejects.toBe('Client error: 400');
  expect(toasts()).toEqual([]);

  expect(await dispatch(infoActions.getFaq())).toBeUndefined();
  expect(toasts()).toEqual([UNKNOWN]);
});

test('the refusal of a country is never a toast', async () => {
  api.answer('POST country', { error: 'Niepoprawny kraj' });
  expect(await dispatch(userActions.setCountry('XX'))).toBeUndefined();
  expect(toasts()).toEqual([]);
});

test('an answer that the slice cannot take fails as an unknown error', async () => {
  api.answer('GET faq', { faq: [] });
  // The transformer runs inside standardCall's try, so its TypeError takes the same path as a
  // failed request. The type begins with "--", so no reducer is involved.
  const payload_transformer = (): object => throws(new TypeError('Not what the slice holds'));
  const call = standardCall({ endpoint: 'faq:get', type: '--faq--', payload_transformer, on_error: throws });
  await expect(dispatch(call)).rejects.toBe('api.error.unknown_error');
});

test('an id is one path segment, and one that is none sends nothing', async () => {
  api.answer('PATCH product/a%2Fb/price', { ok: 1 });
  await dispatch(psrActions.updateItemPrice('a/b', {}, true));
  // Both ids are refused while the request is being prepared. The routes below therefore list the
  // PATCH alone, with the slash of a/b encoded as %2F.
  await expect(dispatch(userDataActions.removeAddress('..', true))).rejects.toBe('api.error.unknown_error');
  await expect(dispatch(userDataActions.removeAddress('', true))).rejects.toBe('api.error.unknown_error');
  expect(api.routes()).toEqual(['PATCH product/a%2Fb/price']);
});

test('an empty answer is reported once, and no secret reaches the report or the log', async () => {
  for (const route of ['POST checkPrepaidCard', 'POST authLogin', 'POST order']) api.answer(route, {});
  const card = { number: 'SECRET-1', pin: 'SECRET-2' };

  await dispatch(wkuActions.checkPrepaidCard(card));
  await dispatch(userActions.logIn('jan', 'SECRET-3'));
  await dispatch(
    orderActions.create({
      cart: {},
      account_number: 'SECRET-4',
      prepaid_cards_pay: [{ ...card, amount: 1, use: 1 }],
    }),
  );

  const reports = api.received.filter(({ route }) => route.startsWith('GET _call_after_fail_'));
  // standardCall waits for the report before it settles, so all three have arrived by now, in the
  // order of the dispatches; that makes index 1 the login's.
  expect(reports).toHaveLength(3);
  expect(reports[1]?.query).toContain('failed_endpoint=authLogin:post');
  expect(toast_logs).toHaveLength(6);
  // Searching the whole serialized text finds a secret at any depth and under any name.
  expect(JSON.stringify([reports, toast_logs])).not.toContain('SECRET');
});

test("an address's friendly name stays on the device", async () => {
  api.answer('PUT userAddress/7', { addresses: [{ id: '7', city: 'Sopot' }] });
  await dispatch(userDataActions.updateAddress({ id: 7, city: 'Sopot', friendly_name: 'Home' }, true));
  // The id travels in the path and is left out of the body too. The stored address takes the
  // server's "7" and keeps the local name.
  expect(api.received[0]?.body).toBe('{"city":"Sopot"}');
  expect(getStore().getState().user_data.addresses).toEqual([
    { id: '7', city: 'Sopot', friendly_name: 'Home' },
  ]);
});

test('changing a notification loads the inbox again', async () => {
  const notification = { id: 1, date: '2025-01-01' };
  api.answer('POST notificationStatus', { saved: 1, id: 1 });
  api.answer('GET notification', { notifications: [{ ...notification, wasRead: 1 }] });
  const store = getStore();
  // Subscribed ahead of the dispatch, because the middleware starts the reload without waiting for
  // it and markAsRead may settle on either side of it.
  const reloaded = new Promise((resolve) =>
    store.subscribe(() => store.getState().notifications && resolve(true)),
  );

  await dispatch(notificationsActions.markAsRead(notification, true));
  await reloaded;

  expect(store.getState().notifications).toMatchObject({ 0: { wasRead: 1 } });
});

test('a site with an unknown name is asked for only as a raw slug', async () => {
  api.answer('GET site', { title: 'Help', body: 'Text' });
  await expect(dispatch(infoActions.getSite('help', {}, true))).rejects.toBe('webview.load_iframe_error');
  await dispatch(infoActions.getSite('help', { raw: true }, true));
  await dispatch(infoActions.getSite('about', {}, true));
  // Three dispatches make two requests: the first "help" is rejected before anything is sent, and
  // "about" is translated to the slug about-us.
  expect(api.received.map(({ query }) => query)).toEqual(['slug=help', 'slug=about-us']);
  expect(getStore().getState().info.sites.about).toMatchObject({ content: 'Text', tm: expect.any(Number) });
});

test.each([
  ['Tom &amp; Jerry', 'Tom &amp; Jerry'],
  ['Ошибка', 'Ошибка'],
  ['. . .', UNKNOWN],
  ['{&quot;a&quot;:1}', 'a: 1'],
  ['{broken', '{broken'],
  ['api.error.directive_failed for cart:get > logout', 'We couldn’t process your request. Please try again.'],
])('the failure %s reads %s', (error, text) => {
  // Only the JSON row shows its unescaped form. "{broken" looks like JSON but does not parse, so
  // it comes back unchanged.
  expect(parseErrorMessage(error)).toBe(text);
});
