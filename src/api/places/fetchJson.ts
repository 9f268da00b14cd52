import { abortWhenLate } from '@/api/http/transport';

const TIMEOUT = 45_000;

/** A GET of an outside web service, which gets none of the shop's headers. */
export async function fetchJson(url: string, headers?: Record<string, string>): Promise<unknown> {
  const controller = new AbortController();
  const timer = abortWhenLate(controller, TIMEOUT);
  try {
    return await (await fetch(url, { headers, signal: controller.signal })).json();
  } finally {
    clearInterval(timer);
  }
}
