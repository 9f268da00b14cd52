/*
 * Carries the app's requests to the host's network and reports back through events instead of
 * return values. A request is encoded, sent, and then told of in three events that share its id.
 * Bodies asked for as blobs stay in a map, from which the file reader takes them by blob id. The
 * two platforms differ only in how a request gets its id.
 */
import { readFileSync } from 'node:fs';
import { ignoring } from '../host/modules';
import type { Header } from '../host/network';
import type { Host } from '../host/types';

type Part = { fieldName: string; string?: string; uri?: string; name?: string; type?: string };
type Data = { string?: string; formData?: Part[] };
type Kind = 'text' | 'blob';
type IosQuery = {
  method: string;
  url: string;
  headers: Record<string, string>;
  data: Data;
  responseType: Kind;
};

/** Every file of the phone's photo library. */
const PHOTO = readFileSync('assets/pictures/pre-owned.png');

async function encode({ string, formData }: Data, headers: Header[]) {
  if (!formData) return { body: string, headers };
  const form = new FormData();
  for (const { fieldName, string = '', uri, name, type } of formData) {
    if (uri) form.append(fieldName, new File([PHOTO], name ?? '', { type }));
    else form.append(fieldName, string);
  }
  // Wrapping the form in a Response serialises it and yields the Content-Type with the boundary
  // used in these very bytes. Both must travel together, or the receiver cannot split the parts.
  const encoded = new Response(form);
  return { body: new Uint8Array(await encoded.arrayBuffer()), headers: [...headers, ...encoded.headers] };
}

/** What is behind `XMLHttpRequest` and `fetch`. For `fetch` the native side keeps an answer until it is read. */
export function networking({ platform, network, clock, emit }: Host) {
  const kept = new Map<string, string>();
  let lastId = 0;

  function keep(body: string) {
    // Entries are never removed, so the map's size gives a fresh id each time: answer-0, then
    // answer-1.
    const blobId = `answer-${kept.size}`;
    kept.set(blobId, body);
    return { blobId, offset: 0, size: body.length };
  }

  async function send(method: string, url: string, id: number, headers: Header[], data: Data, kind: Kind) {
    try {
      const content = await clock.later(0, () => encode(data, headers));
      const answer = await network.request({ method, url, ...content });
      // Status and headers come first, then the body, then the completion, where null means
      // success. An error at any step skips the rest and completes the request with its text.
      emit('didReceiveNetworkResponse', [id, answer.status, Object.fromEntries(answer.headers), answer.url]);
      emit('didReceiveNetworkData', [id, kind === 'blob' ? keep(answer.body) : answer.body]);
      emit('didCompleteNetworkResponse', [id, null]);
    } catch (error) {
      emit('didCompleteNetworkResponse', [id, String(error)]);
    }
  }

  function sendOnIos({ method, url, headers, data, responseType }: IosQuery, onId: (id: number) => void) {
    // On iOS the id is made here and handed over before the request starts, so the caller knows it
    // when the first event arrives. Android passes its own id to send.
    onId(++lastId);
    void send(method, url, lastId, Object.entries(headers), data, responseType);
  }

  return {
    Networking: {
      ...ignoring('addListener removeListeners abortRequest'),
      sendRequest: platform === 'ios' ? sendOnIos : send,
    },
    FileReaderModule: { readAsText: async ({ blobId }: { blobId: string }) => kept.get(blobId) },
  };
}
