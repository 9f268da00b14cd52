/*
 * Runs the landing loader on fake timers against scripted answers, each a delay with blocks or a
 * failure. The open helper starts a load and returns a record of the latest state and the number
 * of requests, which the tests read once the timers have run out.
 */
import type { HomeBlock } from '@/api/records/page';
import { _ } from '@/i18n/translate';
import { builtInBlocksOf } from './built-in/hardcodedLandings';
import { createLandingLoader, type LandingState, stickyHeaderIndices } from './landingLoader';

const PAGE: HomeBlock[] = [{ title: 'From the server' }];

function open(slug: string, ...answers: [after: number, blocks: HomeBlock[] | 'failure'][]) {
  const seen = { state: {} as LandingState, requests: 0 };
  createLandingLoader({
    async fetchBlocks() {
      // A request beyond the script fails after 0 ms.
      const [after, blocks] = answers[seen.requests++] ?? [0, 'failure'];
      await new Promise((resolve) => setTimeout(resolve, after));
      if (blocks === 'failure') throw 'api.error.offline';
      return blocks;
    },
    builtInBlocks: () => builtInBlocksOf(slug),
    // Changes the object already returned, so the caller sees states that arrive later.
    onChange: (state) => Object.assign(seen, { state }),
  }).start();
  return seen;
}

describe('loading', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  // The second request goes out at 2000 ms if the first is still open. An answer at 1999 ms
  // therefore needs one request. In the next two cases the page comes at 2500 ms, and the second
  // load fails at 3000 or at 2000 ms.
  test.each<[string, Parameters<typeof open>[1][], number]>([
    ['in time', [[1999, PAGE]], 1],
    [
      'late, and the second load fails after it',
      [
        [2500, PAGE],
        [1000, 'failure'],
      ],
      2,
    ],
    [
      'late, and the second load fails before it',
      [
        [2500, PAGE],
        [0, 'failure'],
      ],
      2,
    ],
    [
      'only to the second load',
      [
        [9000, 'failure'],
        [0, PAGE],
      ],
      2,
    ],
  ])('the page is shown when it comes %s', async (_when, answers, requests) => {
    const seen = open('spring', ...answers);
    await jest.runAllTimersAsync();
    expect(seen).toEqual({ state: { items: PAGE }, requests });
  });

  test('without a page from the server, the built-in one is shown, or else "not found"', async () => {
    // Plain objects inherit a "constructor" member, so this slug also shows that the lookup finds
    // nothing but listed pages.
    const [builtIn, unknown] = [open('second-hand', [0, []]), open('constructor', [0, 'failure'])];
    await jest.runAllTimersAsync();
    // One opening text, 8 + 7 + 7 blocks of selling steps and 13 more after them.
    expect(builtIn.state.items).toHaveLength(36);
    expect(unknown.state).toEqual({ error: _('api.error.404') });
  });
});

test('sticky tabs count as two children', () => {
  const tabs: HomeBlock = { lay: 'tabs', tabs: [], extras: { sticky: true } };
  // The text is child 0, the first tabs are 1 and 2, the end mark is 3 and the last tabs are 4 and
  // 5.
  expect(
    stickyHeaderIndices([{ title: 'Text' }, tabs, { lay: 'sticky-end', extras: { sticky: true } }, tabs]),
  ).toEqual([1, 3, 4]);
});
