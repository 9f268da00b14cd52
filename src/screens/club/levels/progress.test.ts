/*
 * Checks which segments levelProgress makes of a wallet and when it reports the highest level. The
 * cases change a few fields of one base wallet and compare the values in order; colours are not
 * compared.
 */
import type { WireClubWallet } from '@/api/wire/club';
import { levelProgress } from './progress';

/**
 * Strings and numbers are mixed on purpose of coverage: the level is '8' here and 8 in its step,
 * so matching and conversion are tested as well.
 */
const silver: WireClubWallet = {
  participate: true,
  currency: 'PLN',
  current_points_value: 0,
  current_user_lvl: '8',
  steps: [{ id: 8, name: 'Silver', start_value: '1000' }],
  ordered_value: '1500',
  frozen_amount: 200.1,
  amount_to_next_level: 500.3,
  next_level_value: 2000,
};

// The base case lacks 500.3, of which 200.1 is frozen, hence 300.2.
test.each<[string, Partial<WireClubWallet>, number[]]>([
  ['active, frozen and missing spending', {}, [1500, 200.1, 300.2]],
  ['one segment below the level’s threshold', { ordered_value: 900 }, [900]],
  ['no frozen segment without frozen spending', { frozen_amount: 0 }, [1500, 500.3]],
  ['nothing missing once frozen spending covers it', { frozen_amount: 700 }, [1500, 700]],
  ['all segments for a level without a step', { steps: [], ordered_value: 900 }, [900, 200.1, 300.2]],
])('the bar shows %s', (_name, changes, values) => {
  expect(levelProgress({ ...silver, ...changes }).segments.map(({ value }) => value)).toEqual(values);
});

test.each([0, '0.00', undefined])('a next threshold of %p marks the highest level', (next_level_value) => {
  expect(levelProgress({ ...silver, next_level_value }).isHighest).toBe(true);
});
