/**
 * Runs the launch code afresh several times over one map, which outlives each module reset as a
 * device's storage outlives a reload.
 */
const mockStored = new Map<string, string>();

jest.mock('react-native', () => ({ Linking: { getInitialURL: async () => 'ostrel://open/cart' } }));
jest.mock('@/platform/keyValue/keyValue', () => ({
  keyValue: {
    getItem: async (key: string) => mockStored.get(key),
    setItem: async (key: string, value: string) => mockStored.set(key, value),
    removeItem: async (key: string) => mockStored.delete(key),
  },
}));

jest.useFakeTimers();

/** The app's code as a launch or a reload starts it. */
function startCode(): typeof import('./launch.native') {
  jest.resetModules();
  return jest.requireActual('./launch.native');
}

test('the launch link outlasts a reload only until the app has opened it', async () => {
  const links: unknown[] = [];
  // Only the second run marks the link as opened. The third finds the note, answers null and
  // removes it, but its own flag is now set, so its reload writes a new note for the fourth.
  for (const opensIt of [false, true, false, false]) {
    const code = startCode();
    links.push(await code.getLaunchUrl());
    if (opensIt) code.setLaunchOpened(true);
    await code.reloadWith(() => undefined);
  }
  expect(links).toEqual(['ostrel://open/cart', 'ostrel://open/cart', null, null]);

  // An hour exceeds the 60,000 ms for which a note counts, so the fourth run's note is ignored.
  jest.setSystemTime(Date.now() + 3_600_000);
  expect(await startCode().getLaunchUrl()).toBe('ostrel://open/cart');
});
