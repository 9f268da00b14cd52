/*
 * Drives the key export from a single requested key to the finished file, through the real
 * in-memory file system. The export runs in the background, so the test polls the saved file
 * instead of awaiting the call.
 */
import { waitFor } from '@testing-library/react-native';
import { setConfigs } from '@/config/overlay';
import { FileSystem } from './fileSystem';
import { translationExport } from './translationExport';

// The real module stays in place for `setGlobalMe`; only `DEBUG` is forced on, because
// `autoDevSaveTranslation` returns at once without it.
jest.mock('@/utils/log/debug', () => ({ ...jest.requireActual('@/utils/log/debug'), DEBUG: true }));

test("a language's file lists every known key, with null for the texts it lacks", async () => {
  setConfigs({ app: { langs: ['en', 'de'] } });
  // Text that does not parse as JSON must count as an empty file and be rebuilt, not stop the
  // export.
  await FileSystem.writeToFile('i18n/de.strings', '{damaged');
  translationExport.autoDevSaveTranslation('brand_new.key');

  // `autoDevSaveTranslation` returns no promise to await. The match is partial, so the file may
  // hold more keys than these three.
  await waitFor(async () =>
    expect(await translationExport._getJsonSavedFile('de')).toMatchObject({
      nav: { cart: 'Warenkorb' },
      actions: { add_to_cart: null },
      brand_new: { key: null },
    }),
  );
  // Files follow the configured languages, here `en` and `de`, not every language the app has
  // texts for.
  expect(await FileSystem.fileExists('i18n/pl.strings')).toBe(false);
});
