import { readFileSync } from 'node:fs';
import type { Header } from '../host/network';
import type { Host } from '../host/types';

type Part = { fieldName: string; string?: string; uri?: string; name?: string; type?: string };
type Data = { string?: string; formData?: Part[] };
type IosQuery = { method: string; url: string; headers: Record<string, string>; data: Data };

/** Every file of the phone's photo library. */
const PHOTO = readFileSync('assets/pictures/pre-owned.png');

async function encode({ string, formData }: Data, headers: Header[]) {
  if (!formData) return { body: string, headers };
  const form = new FormData();
  for (const { fieldName, string = '', uri, name, type } of formData) {
    if (uri) form.append(fieldName, new File([PHOTO], name ?? '', { type }));
    else form.append(fieldName, string);
  }
  const encoded = new Response(form);
  return { body: new Uint8Array(await encoded.arrayBuffer()), headers: [...headers, ...encoded.headers] };
}

/** What is behind `XMLHttpRequest`. */
export function networking({ platform, network, clock, emit }: Host) {
  let lastId = 0;

  async function send(method: string, url: string, id: number, headers: Header[], data: Data) {
    try {
      const content = await clock.later(0, () => encode(data, headers));
      const answer = await network.request({ method, url, ...content });
      emit('didReceiveNetworkResponse', [id, answer.status, Object.fromEntries(answer.headers), answer.url]);
      emit('didReceiveNetworkData', [id, answer.body]);
      emit('didCompleteNetworkResponse', [id, null]);
    } catch (error) {
      emit('didCompleteNetworkResponse', [id, String(error)]);
    }
  }

  function sendOnIos({ method, url, headers, data }: IosQuery, onId: (id: number) => void) {
    onId(++lastId);
    void send(method, url, lastId, Object.entries(headers), data);
  }

  return { sendRequest: platform === 'ios' ? sendOnIos : send };
}
