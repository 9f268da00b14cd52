/*
 * Keeps the mock users in memory, with a developer present from the start. Users are found by key,
 * and passwords are held apart from them, as tokens under the user's id.
 */
import { once } from 'es-toolkit';
import { settings } from '@/config/settings';
import type { AnyRecord } from '@/utils/data/typeTests';
import { randomToken, token } from '@/utils/secrets/tokens';

type FakeUser = AnyRecord & { id: string };

const passwordToken = (password: unknown) => token(password, 16);

const usersDB = once(() => {
  const email = `${settings.fakeLogin}@${settings.shopDomain}`;
  const developer: FakeUser = { name: 'Developer', email, sex: 'm', country_id: 'PL', id: randomToken(4) };
  // The developer is one object under two keys, so a change through either shows in both.
  return {
    users: new Map([
      [settings.fakeLogin, developer],
      [email, developer],
    ]),
    passwords: new Map<string, string>(),
  };
});

export const fakeUsers = {
  /** By login name or e-mail address. */
  get: (key: unknown) => usersDB().users.get(String(key)),

  push({ login, first_name, last_name, email, sex, country_id = 'PL', pass }: AnyRecord) {
    const id = randomToken(4);
    usersDB().users.set(String(login), { first_name, last_name, email, sex, country_id, id });
    usersDB().passwords.set(id, passwordToken(pass));
  },

  checkPass(login: unknown, password: unknown): boolean {
    const user = fakeUsers.get(login);
    // A user without a stored password, such as the developer, does not pass with any password.
    return user !== undefined && usersDB().passwords.get(user.id) === passwordToken(password);
  },
};
