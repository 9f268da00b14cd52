/*
 * Follows a request's breadcrumb from fetch through the real SDK code to a mocked native client,
 * which collects what it is sent.
 */
import { waitFor } from '@testing-library/react-native';
import { crashReporter } from './crashReporter.native';

const mockSent: { message: string; metadata: object }[] = [];

// The SDK's own JavaScript runs; only its native client is replaced.
jest.mock('@bugsnag/react-native/src/native', () => ({
  NativeClient: {
    configure: () => ({ apiKey: 'a'.repeat(32), autoDetectErrors: false, autoTrackSessions: false }),
    leaveBreadcrumb: (crumb: (typeof mockSent)[number]) => mockSent.push(crumb),
  },
}));

test("a request's breadcrumb reaches the native client without its query, ids and codes", async () => {
  Object.assign(globalThis, { RN$Bridgeless: true, XMLHttpRequest: class {} });
  // The mock must be in place before the SDK starts, since the SDK wraps the fetch it finds.
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response('{}'));
  jest.spyOn(console, 'debug').mockImplementation();
  crashReporter.start({ apiKey: 'key' });
  crashReporter.leaveBreadcrumb('Started');
  // The SDK loads asynchronously, so the first breadcrumb's arrival shows that requests are now
  // being noted.
  await waitFor(() => expect(mockSent.map(({ message }) => message)).toContain('Started'));

  await fetch('https://api.shop.example/api.php/api/v2/prepaidCard/6001234?hash=secret#more');

  // The segments api.php and v2 pass as plain words, while 6001234 has more than one digit and
  // becomes an asterisk.
  expect(mockSent.at(-1)?.metadata).toMatchObject({
    url: 'https://api.shop.example/api.php/api/v2/prepaidCard/*',
    status: 200,
  });
});
