/*
 * Injects two groups of Polish texts, then checks one translation and the list of keys that
 * English lacks.
 */
import { waitFor } from '@testing-library/react-native';
import { translateDynamic } from '@/i18n/translate';
import { findMissedTranslations, injectTranslation } from './injectedTranslations';

jest.mock('@/utils/log/debug', () => ({ ...jest.requireActual('@/utils/log/debug'), DEBUG: true }));

test('injected texts show in Polish, and those without an English one are listed', async () => {
  await injectTranslation({ actions: { back: 'Cofnij', wave_goodbye: 'Pomachaj' } });
  await injectTranslation({ fitting: { book_a_room: 'Zarezerwuj' } });

  expect(translateDynamic('actions.back', 'pl')).toBe('Cofnij');
  // Saving runs in a queue that injectTranslation does not wait for, so the list is polled until
  // both groups are stored.
  await waitFor(async () =>
    expect(await findMissedTranslations()).toEqual({
      'actions.wave_goodbye': 'Pomachaj',
      'fitting.book_a_room': 'Zarezerwuj',
    }),
  );
});
