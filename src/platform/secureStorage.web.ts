import type * as Phone from './secureStorage';

// A browser has no keychain. The closest substitute is a non-extractable key in IndexedDB, with the
// encrypted values in localStorage.
const PREFIX = 'zembrix-secure:';
const DATABASE = 'zembrix-secure';
const STORE = 'keys';

let key: Promise<CryptoKey> | undefined;

export const secureStorage: typeof Phone.secureStorage = {
  isShared: true,
  async getItem(name) {
    const kept = localStorage.getItem(PREFIX + name);
    if (!kept) return null;
    const bytes = Uint8Array.from(atob(kept), char => char.charCodeAt(0));
    const text = await crypto.subtle.decrypt(
      { name: 'AES-GCM', iv: bytes.slice(0, 12) },
      await getKey(),
      bytes.slice(12),
    );
    return new TextDecoder().decode(text);
  },
  async setItem(name, value) {
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const text = new TextEncoder().encode(value);
    const sealed = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, await getKey(), text);
    const bytes = [...iv, ...new Uint8Array(sealed)];
    localStorage.setItem(PREFIX + name, btoa(String.fromCharCode(...bytes)));
  },
  async removeItem(name) {
    localStorage.removeItem(PREFIX + name);
  },
};

function getKey(): Promise<CryptoKey> {
  key ??= loadKey().catch(error => {
    key = undefined; // the next call tries to open the database again
    throw error;
  });
  return key;
}

async function loadKey(): Promise<CryptoKey> {
  const database = await settled<IDBDatabase>(indexedDB.open(DATABASE, 1), request => {
    request.result.createObjectStore(STORE);
  });
  const keys = (mode: IDBTransactionMode) => database.transaction(STORE, mode).objectStore(STORE);
  const kept = await settled<CryptoKey | undefined>(keys('readonly').get(STORE));
  if (kept) return kept;
  const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  await settled(keys('readwrite').put(made, STORE));
  return made;
}

function settled<T>(request: IDBRequest, onUpgrade?: (request: IDBOpenDBRequest) => void) {
  return new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
    if (onUpgrade) {
      (request as IDBOpenDBRequest).onupgradeneeded = () => onUpgrade(request as IDBOpenDBRequest);
    }
  });
}
