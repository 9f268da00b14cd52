import { noop } from 'es-toolkit';
import { apiInstance } from '@/api/client/apiInstance';
import { runtimeKey } from '@/api/client/endpointKey';
import type { CallContext } from './outcome';
import { redactParams } from './toastLogs';

const REPORT = '_call_after_fail_';

/** Tells the server that it answered a call with nothing. The report's own failure is of no interest. */
export async function reportEmptyAnswer({ endpoint, id, keys }: CallContext, params: unknown, error: string) {
  if (endpoint.startsWith(REPORT)) return;
  const [, ...afterName] = endpoint.split(':');
  const key = runtimeKey(REPORT + endpoint.replace(':', '__'));
  const report = {
    params: redactParams(params),
    id,
    keys,
    failed_endpoint: endpoint,
    type: REPORT.toUpperCase(),
    request_method: afterName.join(':').toUpperCase() || 'GET',
    error,
    dev_info: [],
    datetime: new Date().toLocaleString(),
  };
  await apiInstance.call(key, report).catch(noop);
}
