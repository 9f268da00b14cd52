import { Localization } from './Localization';
import { restoreTranslations } from './updates';

/** Takes the device's language at once, and ends when the stored texts and switches apply. Never fails. */
export async function startTranslation() {
  await Promise.all([Localization.init(), restoreTranslations()]);
}
