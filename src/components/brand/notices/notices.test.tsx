/*
 * Tests the inline notice and the bottom bar through what they render. Timers are faked, so the
 * tests move time forward by hand, and presses go through accessibility roles. Navigation is spied
 * on, so no link really opens.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { getTranslatedOrNot } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { SessionStorage } from '@/utils/data/sessionStorage';
import { CommonNotification } from './CommonNotification';
import { type NotificationsProps, type ShowBottomNotification, withNotifications } from './withNotifications';

// SessionStorage outlives a single test, so a notice closed in one would stay hidden in the next
// without this clearing.
beforeEach(() => {
  jest.useFakeTimers();
  SessionStorage.clear();
});
afterEach(() => jest.useRealTimers());

/**
 * Time advances inside act so that state updates fired by timers are rendered before the next
 * check.
 */
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

async function press(role: string) {
  fireEvent.press(screen.getByRole(role));
  await wait(20);
}

// Each render is a fresh mount, which is when the closed flag is read.
test('a notice closed for the session stays hidden elsewhere, but one with other link parameters shows', async () => {
  const notice = (slug: string) => <CommonNotification closeForSession title="Sale" linkParams={{ slug }} />;
  render(notice('rules'));
  await press('button');
  expect(screen.toJSON()).toBeNull();
  expect(render(notice('rules')).toJSON()).toBeNull();
  expect(render(notice('faq')).toJSON()).not.toBeNull();
});

test.each([
  ['ostrel://open/cart', 'openDeepLink', []],
  ['website_modal', 'navigateByName', [{ slug: 'rules' }]],
] as const)('the link %s goes through %s', async (linkUrl, opener, rest) => {
  const open = jest.spyOn(NavigationService, opener).mockReturnValue(true);
  render(<CommonNotification linkName="Details" linkUrl={linkUrl} linkParams={{ slug: 'rules' }} />);
  await press('link');
  expect(open).toHaveBeenCalledWith(linkUrl, ...rest);
});

// The wrapped component renders nothing and only hands out its show function, so any text found
// belongs to the bar.
describe('the bottom bar', () => {
  let showBar: ShowBottomNotification;
  const Screen = withNotifications(({ showBottomNotification }: NotificationsProps) => {
    showBar = showBottomNotification;
    return null;
  });
  const show: ShowBottomNotification = (...args) => act(() => showBar(...args));
  const isShown = (text: string) => screen.queryByText(text, { exact: false }) !== null;

  // The second call comes at 2000 ms and inherits 3s. At 4900 ms only 2900 have passed since it,
  // so the bar is up; at 5100 ms it is gone.
  test('every call starts the time anew, with the last duration given', async () => {
    render(<Screen />);
    show({ info: 'Saved', duration: '3s' }, 'success');
    await wait(2000);
    show({ info: 'Saved' }, 'success');
    await wait(2900);
    expect(isShown('Saved')).toBe(true);
    await wait(200);
    expect(isShown('Saved')).toBe(false);
  });

  test('closes by its icon, and words a platform error for the shopper', async () => {
    render(<Screen />);
    show({ info: 'Error: no stock' }, 'error');
    expect(isShown('Error: no stock')).toBe(true);
    await press('button');
    expect(isShown('Error: no stock')).toBe(false);
    show({ info: new TypeError('x is undefined') }, 'error');
    expect(isShown(getTranslatedOrNot('alerts.general_error'))).toBe(true);
  });
});
