/*
 * Keeps secrets in IndexedDB, each as a record of its key, iv and encrypted data. A write seals
 * the value and then stores the record; a read fetches the record and unseals it. All three
 * operations go through one queue, which keeps them in the order of the calls.
 */
import { once } from 'es-toolkit';
import { oneAtATime } from '@/utils/async/oneAtATime';
import type { SecureStore } from './types';

type Sealed = { key: CryptoKey; iv: Uint8Array<ArrayBuffer>; data: ArrayBuffer };

const TABLE = 'secrets';

/**
 * The promise itself is kept, so later calls share one connection.
 */
const openDatabase = once(
  () =>
    new Promise<IDBDatabase>((resolve, reject) => {
      const request = indexedDB.open('ostrel-secure-store');
      request.onupgradeneeded = () => request.result.createObjectStore(TABLE);
      request.onsuccess = () => resolve(request.result);
      request.onerror = () => reject(request.error);
    }),
);

/**
 * Resolves when the transaction completes, not when the request succeeds, so a write is committed
 * by then. The callback must make its request at once, since an idle transaction closes itself.
 */
async function transact<T>(mode: IDBTransactionMode, act: (table: IDBObjectStore) => IDBRequest<T>) {
  const transaction = (await openDatabase()).transaction(TABLE, mode);
  const request = act(transaction.objectStore(TABLE));
  return new Promise<T>((resolve, reject) => {
    transaction.oncomplete = () => resolve(request.result);
    transaction.onabort = () => reject(transaction.error);
  });
}

/**
 * A fresh key for each call means that no pair of key and iv serves twice, which AES-GCM depends
 * on.
 */
async function seal(value: string): Promise<Sealed> {
  const key = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  const iv = crypto.getRandomValues(new Uint8Array(12));
  return {
    key,
    iv,
    data: await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, new TextEncoder().encode(value)),
  };
}

async function unseal({ key, iv, data }: Sealed) {
  return new TextDecoder().decode(await crypto.subtle.decrypt({ name: 'AES-GCM', iv }, key, data));
}

/** Encrypting takes time, so without this a removal could overtake the write it was meant to undo. */
const inOrder = oneAtATime();

/** Each value is encrypted under a key that scripts can use but never read. */
export const secureStore: SecureStore = {
  get: (name) =>
    inOrder(async () => {
      const sealed = await transact<Sealed | undefined>('readonly', (table) => table.get(name));
      return sealed ? unseal(sealed) : null;
    }),
  set: (name, value) =>
    inOrder(async () => {
      const sealed = await seal(value);
      await transact('readwrite', (table) => table.put(sealed, name));
    }),
  remove: (name) => inOrder(() => transact('readwrite', (table) => table.delete(name))),
};
