/*
 * Lets single endpoints be faked, or compared with their mock, while the rest of the app talks to
 * the real server. A fake result passes through the same two interceptors as a real one, so that
 * both arrive in the same form. The comparison fetches such a result, uses it as the expected
 * shape and only reports what differs.
 */
import { omit } from 'es-toolkit';
import { _beforeRequestSend, _onResponseSuccess } from '@/api/client/interceptors';
import type { AnswerRecord, Outcome } from '@/api/client/types';
import type { HeaderValues, RequestConfig } from '@/api/http/types';
import { apiHost } from '@/api/ports';
import { config } from '@/config/config';
import { isRecord } from '@/utils/data/typeTests';
import { Logger } from '@/utils/log/logger';
import { redact } from '@/utils/secrets/redact';
import { DataValidator } from '@/utils/validation/DataValidator';

export type FakeResponder = { _call(name: string, params: object, headers?: HeaderValues): Promise<Outcome> };

/** The fake answer for one endpoint, transformed as the real one would be. */
export async function _getFakeResult(
  fake: FakeResponder,
  name: string,
  given: RequestConfig,
): Promise<Outcome> {
  // The interceptor below changes the request it is given, so it gets a copy. The copy is shallow:
  // nested objects are still the caller's.
  const request = { ...given };
  // The last two fields are added after the data and so win over fields of the same name. The
  // method is in lower case, "GET" becoming "get".
  const params = { ...request.data, HTTP_METHOD: request.method?.toLowerCase(), _config: given };
  // The mock may know the endpoint by another name. It is asked before the interceptor runs, so it
  // sees the parameters as they were given.
  const outcome = await fake._call(config.api.fake_method_names[name] ?? name, params, request.headers);
  // A string is an error code, with no data to transform.
  if (typeof outcome === 'string') return outcome;

  _beforeRequestSend(request);
  const record = { ...outcome, config: request };
  _onResponseSuccess(record);
  return record;
}

/** Shows a developer where the real answer's shape differs from the mock's. The real answer always stands. */
export async function compareWithFake(
  fake: FakeResponder,
  name: string,
  request: RequestConfig,
  real: AnswerRecord,
) {
  try {
    const faked = await _getFakeResult(fake, name, request);
    if (typeof faked === 'string' || !isRecord(faked.data) || !isRecord(real.data)) return;

    // These two fields are left out, so a mock need not contain them.
    const res_data = omit(real.data, ['methodName', 'postedData']);
    // The mock's data is the pattern and the real data is what gets checked. A mock count of 1
    // against a real [] reports that a number was expected and an array given.
    const [, errors] = new DataValidator(faked.data, { label: 'api_response_shape' }).validate(
      res_data,
      true,
    );
    if (errors.length === 0) return;
    const lines = [
      'Shape of response from real API differ from expected response shape.',
      '**Errors:**',
      ...errors.map((error) => `* ${error}`),
      '```',
      JSON.stringify(redact({ res_data, shape_data: faked.data }), null, 2),
      '```',
    ];
    apiHost.get().showMarkdownAlert(`API Response Mismatch for '${name}'`, lines.join('\n'));
  } catch (failure) {
    // Logged and not thrown, so that a failed comparison cannot spoil the real answer.
    Logger.error(`The answer of ${name} was not compared`, failure);
  }
}
