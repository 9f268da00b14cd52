import { isStaffEmail } from '@/config/staff';
import { LocalStorage } from '@/config/storage/LocalStorage';

const KEY = 'user_email_address';

/** The shopper's address. A staff address outlasts the logout, until somebody else logs in. */
export async function refreshRememberedEmail(userEmail: string | undefined): Promise<string> {
  try {
    const stored = await LocalStorage.read(KEY);
    if (!userEmail) return typeof stored === 'string' ? stored : '';
    if (stored === userEmail) return userEmail;
    if (isStaffEmail(userEmail)) await LocalStorage.write(KEY, userEmail);
    else if (stored) await LocalStorage.remove(KEY);
    return userEmail;
  } catch {
    return '';
  }
}
