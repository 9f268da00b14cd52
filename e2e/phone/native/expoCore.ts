import { randomUUID } from 'node:crypto';

/** The base of every Expo module and shared object. None of them sends events here. */
export class SharedObject {
  addListener() {
    return { remove() {} };
  }
  removeListener() {}
  removeAllListeners() {}
  release() {}
}

/** The answer about a permission. */
export const granted = async () => ({
  granted: true,
  status: 'granted',
  canAskAgain: true,
  expires: 'never',
});

/** The app's `expo` global, without its modules. */
export const expoGlobal = () => ({
  EventEmitter: class extends SharedObject {},
  NativeModule: class extends SharedObject {},
  SharedObject: class extends SharedObject {},
  SharedRef: class extends SharedObject {},
  uuidv4: randomUUID,
  getViewConfig: () => ({
    validAttributes: { source: true },
    directEventTypes: { topBarcodeScanned: { registrationName: 'onBarcodeScanned' } },
  }),
});
