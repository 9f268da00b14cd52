import { LocalStorage } from '@/config/storage/LocalStorage';

/** Started with every load of the app's data, and not waited for. */
export async function loadCustomData() {
  await LocalStorage.read('some_custom_val');
}

/** Sees every search text. No text is a command. */
export async function executeCommandFromSearch(_text: string) {}
