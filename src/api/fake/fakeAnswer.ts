/*
 * Produces the answer to one faked call. A draw may first decide that the call fails; otherwise
 * the loaded mock back end is asked, and the built-in data steps in for names that it does not
 * know. Whatever comes out is held back for a while before it is returned.
 */
import { API_ERRORS } from '@/api/client/errors';
import type { HeaderValues } from '@/api/http/types';
import { fakeApiLoader } from '@/api/ports';
import { config } from '@/config/config';
import { settings } from '@/config/settings';
import type { AnyRecord } from '@/utils/data/typeTests';
import { random } from '@/utils/numbers/random';
import { token } from '@/utils/secrets/tokens';
import { awaitSomeTime } from '@/utils/time/durations';
import type { FakeAnswer } from './types';

const TOKEN_LENGTH = 9;

/**
 * `password` falls back to `pass` only when it is undefined. Names other than 'token' and 'login'
 * get an error that quotes them.
 */
function builtInData(name: string, { login, pass, password = pass }: AnyRecord): AnyRecord {
  if (name === 'token') return { token: token(String(new Date()), TOKEN_LENGTH) };
  if (name !== 'login') return { error: `api.error.call_to_undefined_method_named_${name}` };
  // The first test refuses a missing or empty password before anything is compared.
  const isDeveloper = Boolean(password) && login === settings.fakeLogin && password === settings.fakePassword;
  return isDeveloper ? { token: token(login, TOKEN_LENGTH) } : { error: 'login.bad_credentials' };
}

async function draw(
  name: string,
  params: AnyRecord,
  headers?: HeaderValues,
): Promise<{ res: FakeAnswer; ms?: number }> {
  const blank: FakeAnswer = { status: 200, data: {} };
  // The higher the control, the rarer a 0; a control of 0 makes every call fail.
  if (random(0, config.api.fake_api_fail_control) === 0) {
    // A failed 'token' call looks like a success that carries no token.
    return { res: name === 'token' ? blank : { status: 500, error: API_ERRORS.serverError, data: {} } };
  }
  const fakeApi = await fakeApiLoader.get()();
  return (
    (await fakeApi._call(name, params, blank, headers)) ?? {
      res: { ...blank, data: builtInData(name, params) },
    }
  );
}

/** What the mock back end answers, as slowly and as unreliably as a server might. */
export async function fakeAnswer(name: string, params: object, headers?: HeaderValues) {
  // The default applies whenever no `ms` is given, so failures and built-in answers are delayed
  // too. The mock gets a copy of the parameters.
  const { res, ms = random(1000, 2000) } = await draw(name, { ...params }, headers);
  await awaitSomeTime(ms);
  return res;
}
