/*
 * Tells the crash reporter who is using the app, filling each missing detail from the previous
 * user; when neither has an id, it leaves a breadcrumb and sets no user.
 */
import { crashReporter } from '@/platform/crashReporter/crashReporter';
import type { UserRecord } from '@/store/user/reducer';

/** After a logout, reports still name the shopper who was logged in before. */
export function updateBugsnagUser(previous: UserRecord | undefined, user: UserRecord | undefined) {
  const id = user?.id || previous?.id;
  if (!id) {
    crashReporter.leaveBreadcrumb(
      'updateBugsnagUser',
      { error: 'ID not found - user never logged in' },
      'error',
    );
    return;
  }
  const names = [user?.first_name || previous?.first_name, user?.last_name || previous?.last_name];
  // A missing name adds no initial: 'anna' without a last name gives 'A.'.
  const initials = names.flatMap((name) => (name ? `${name.charAt(0).toUpperCase()}.` : [])).join(' ');
  const email = user?.email_address || previous?.email_address;
  crashReporter.setUser(String(id), email, user?.authenticated ? initials : '[CURRENTLY UNLOGGED]');
}
