// The browser's twin of the phone's encrypted store. Values lie encrypted in the browser's
// database, beside a key that scripts can use but not read. Browsers offer this only on localhost
// and over https.

type Encrypted = { iv: Uint8Array<ArrayBuffer>; data: ArrayBuffer };

const KEY = 'key';

const done = <Result>(request: IDBRequest<Result>) =>
  new Promise<Result>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

async function withEntries<Result>(
  mode: IDBTransactionMode,
  use: (entries: IDBObjectStore) => IDBRequest<Result>,
) {
  const opening = indexedDB.open('secureStore', 1);
  opening.onupgradeneeded = () => opening.result.createObjectStore('entries');
  const database = await done(opening);
  try {
    return await done(use(database.transaction('entries', mode).objectStore('entries')));
  } finally {
    database.close();
  }
}

async function getKey(): Promise<CryptoKey> {
  const known = await withEntries('readonly', (entries) => entries.get(KEY));
  if (known) return known;
  const key = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  await withEntries('readwrite', (entries) => entries.put(key, KEY));
  return key;
}

export async function getSecret(name: string): Promise<string | null> {
  const stored: Encrypted | undefined = await withEntries('readonly', (entries) =>
    entries.get(`value:${name}`),
  );
  if (!stored) return null;
  const algorithm = { name: 'AES-GCM', iv: stored.iv };
  const data = await crypto.subtle.decrypt(algorithm, await getKey(), stored.data);
  return new TextDecoder().decode(data);
}

export async function setSecret(name: string, value: string) {
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const text = new TextEncoder().encode(value);
  const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, await getKey(), text);
  await withEntries('readwrite', (entries) => entries.put({ iv, data }, `value:${name}`));
}

export async function removeSecret(name: string) {
  await withEntries('readwrite', (entries) => entries.delete(`value:${name}`));
}
