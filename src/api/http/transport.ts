import { appState } from '@/platform/appState/appState';
import { os } from '@/platform/os/os';
import { urlWithParams } from '@/utils/web/url';
import type { HeaderValues, RequestConfig } from './types';

export type Outgoing = {
  url: string;
  method: string;
  headers: Record<string, string>;
  body?: string | FormData;
};

/** Plain text, so that requests sharing one answer each parse their own copy. */
export type RawAnswer = { status: number; contentType: string | null; text: string };

export function headersAsText(headers: HeaderValues): Record<string, string> {
  const given = Object.entries(headers).filter(([, value]) => value !== undefined);
  return Object.fromEntries(given.map(([name, value]) => [name, String(value)]));
}

export function toOutgoing({
  baseURL = '',
  url,
  method = 'get',
  headers = {},
  data,
}: RequestConfig): Outgoing {
  const outgoing = {
    url: /^https?:\/\//.test(url) ? url : `${baseURL}/${url}`,
    method: method.toUpperCase(),
    headers: headersAsText(headers),
  };
  if (!data) return outgoing;
  if (outgoing.method === 'GET') return { ...outgoing, url: urlWithParams(outgoing.url, data) };
  if (!(data instanceof FormData)) return { ...outgoing, body: JSON.stringify(data) };
  // Only the platform knows the boundary that belongs in a multipart body's content type.
  return { ...outgoing, headers: headersAsText({ ...headers, 'Content-Type': undefined }), body: data };
}

/** Aborts after the time-out, but only in the foreground: a suspended app's request may still complete. */
export function abortWhenLate(controller: AbortController, timeout: number) {
  if (timeout <= 0) return undefined;
  return setInterval(() => {
    if (appState.current() === 'active') controller.abort();
  }, timeout);
}

export async function send({ url, ...init }: Outgoing, timeout = 0): Promise<RawAnswer> {
  const controller = new AbortController();
  const timer = abortWhenLate(controller, timeout);
  try {
    const response = await fetch(url, {
      ...init,
      credentials: 'include',
      redirect: 'follow',
      mode: 'cors',
      // A browser's own cache holds a request back while an identical one waits. A device would change the address.
      ...(os.isBrowser && { cache: 'no-store' }),
      signal: controller.signal,
    });
    return {
      status: response.status,
      contentType: response.headers.get('Content-Type'),
      text: await response.text(),
    };
  } finally {
    clearInterval(timer);
  }
}
