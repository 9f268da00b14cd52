import { config } from './config';

/** The one test for a staff account. Without a configured domain nobody is staff. */
export function isStaffEmail(email: string | null | undefined) {
  const domain = config.app.staff_email_domain;
  return Boolean(domain && email?.toLowerCase().endsWith(`@${domain.toLowerCase()}`));
}
