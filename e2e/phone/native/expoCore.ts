import { randomUUID } from 'node:crypto';
import type { Answer, Header } from '../host/network';
import type { Host, StandIn } from '../host/types';

/** The base of every Expo module and shared object. None of them sends events here. */
export class SharedObject {
  addListener() {
    return { remove() {} };
  }
  removeListener() {}
  removeAllListeners() {}
  release() {}
}

/** The app's `expo` global, without its modules. */
export const expoGlobal = () => ({
  EventEmitter: class extends SharedObject {},
  NativeModule: class extends SharedObject {},
  SharedObject: class extends SharedObject {},
  SharedRef: class extends SharedObject {},
  uuidv4: randomUUID,
  getViewConfig: () => ({ validAttributes: { source: true }, directEventTypes: {} }),
});

/** The `expo` package, which puts its own `fetch` in place of React Native's. */
export function expo({ network, fault }: Host): StandIn {
  class NativeResponse extends SharedObject {
    answer?: Answer;
    get _rawHeaders() {
      return this.answer?.headers;
    }
    get status() {
      return this.answer?.status;
    }
    get statusText() {
      return '';
    }
    get url() {
      return this.answer?.url;
    }
    async text() {
      return this.answer?.body;
    }
  }

  class NativeRequest extends SharedObject {
    constructor(private readonly response: NativeResponse) {
      super();
    }
    cancel() {}
    async start(url: string, init: { method: string; headers: Header[] }, body: Uint8Array | null) {
      // Android's HTTP client throws on any other value, where a browser's would send it.
      for (const [name, value] of init.headers)
        if (typeof value !== 'string' || /[^\t -~]/.test(value))
          fault(`The header ${name} is not ASCII text`);
      this.response.answer = await network.request({ url, ...init, body: body ?? undefined });
    }
  }

  return { expoModules: { ExpoFetchModule: { NativeRequest, NativeResponse } } };
}
