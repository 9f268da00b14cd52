/*
 * Checks the title and the points that describeEvent builds. Each row is laid over a base event
 * with order 77 and 50 points, so it names only what differs.
 */
import type { WireClubEvent } from '@/api/wire/club';
import { describeEvent } from './pointsTexts';

const base = { id: 1, orderId: 77, createdAt: '2026-03-01 10:00:00', walletOperation: { rewardPoints: 50 } };
const info = { name: 'Birthday gift', points_calculation: '+' };

// In the 'constructor' row the undefined orderId overrides 77, so the title ends without a number,
// and the type must count as unknown to get the server's name and sign.
test.each<[Partial<WireClubEvent> & { eventType: string }, string, string]>([
  [{ eventType: 'points_spent_on_order', info }, 'Points redeemed - 77', '-50'],
  [{ eventType: 'birthday', info }, 'Birthday gift - 77', '+50'],
  [{ eventType: 'welcome_bonus' }, 'Welcome bonus - 77', '50'],
  [{ eventType: 'constructor', info, orderId: undefined }, 'Birthday gift', '+50'],
  [{ eventType: 'released_points', walletOperation: { rewardPoints: '0' } }, 'Points activated - 77', ''],
  [{ eventType: 'donation_transferred' }, 'Points donated to foundation - 77', '50'],
  [
    {
      eventType: 'donation_transferred',
      foundationForEvent: { name: 'Warm' },
      info: { points_calculation: '-' },
    },
    'Points donated to foundation Warm - 77',
    '-50',
  ],
])('the event %j reads "%s" with the points "%s"', (event, title, points) => {
  expect(describeEvent({ ...base, ...event })).toMatchObject({ title, points });
});
