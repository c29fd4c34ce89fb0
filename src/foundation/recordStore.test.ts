/*
 * Runs the record store against an in-memory fake of the device storage and a fake clock. Creating
 * a second store on the same phone stands for a restart: the stored texts remain, while the
 * store's own cache and its list of names start empty. The tests cover expiry, caching, eviction
 * and failed writes.
 */
import { createRecordStore } from './recordStore';

const DAY = 24 * 60 * 60 * 1000;

/** A fake of the device storage that survives simulated restarts. */
function createPhone() {
  const texts = new Map<string, string>();
  return {
    texts,
    getItem: jest.fn(async (name: string) => texts.get(name) ?? null),
    setItem: async (name: string, text: string) => void texts.set(name, text),
    removeItems: async (names: readonly string[]) => names.forEach(name => void texts.delete(name)),
    getAllKeys: async () => [...texts.keys()],
  };
}

// Time stands still unless a test moves it, so expiry can be checked to the millisecond.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  [undefined, 7 * DAY],
  [Number.NaN, 7 * DAY],
  [1000, 1000],
])('a record saved with the expiry %s ends after %s ms', async (expiry, lifetime) => {
  const phone = createPhone();
  const store = createRecordStore(phone);
  await store.save({ key: 'a' }, 'kept', expiry);
  jest.setSystemTime(Date.now() + lifetime - 1);
  await expect(store.load({ key: 'a' })).resolves.toBe('kept');
  jest.setSystemTime(Date.now() + 1);
  await expect(store.load({ key: 'a' })).rejects.toThrow();
  // A new store has nothing in memory, so this shows that the expiry was written to storage along
  // with the value.
  await expect(createRecordStore(phone).load({ key: 'a' })).rejects.toThrow();
});

test('a record without an expiry survives restarts and never expires', async () => {
  const phone = createPhone();
  await createRecordStore(phone).save({ key: 'a', id: 'b/c' }, { list: [1, '二', true] }, null);
  jest.setSystemTime(Date.now() + 5000 * DAY);
  const store = createRecordStore(phone);
  await expect(store.load({ key: 'a', id: 'b/c' })).resolves.toEqual({ list: [1, '二', true] });
  // The stored name is "a/b/c". Only the leading "a/" is cut off, so an id may contain slashes
  // itself.
  await expect(store.getIds('a')).resolves.toEqual(['b/c']);
});

test('a loaded record is cached in memory, and callers can not mutate the cache', async () => {
  const phone = createPhone();
  await createRecordStore(phone).save({ key: 'a' }, { count: 1 });
  const store = createRecordStore(phone);
  const first = (await store.load({ key: 'a' })) as { count: number };
  first.count = 2;
  await expect(store.load({ key: 'a' })).resolves.toEqual({ count: 1 });
  // The first load read the storage and the second came from memory.
  expect(phone.getItem).toHaveBeenCalledTimes(1);
});

test('the oldest record with an id is evicted when the store is full', async () => {
  const store = createRecordStore(createPhone(), 2);
  // Records without an id don't count towards the capacity of 2 and are not evicted.
  await store.save({ key: 'alone' }, 0);
  await store.save({ key: 'f', id: '1' }, 1);
  await store.save({ key: 'f', id: '2' }, 2);
  // Saving "1" again moves it behind "2", so the third id pushes out "2".
  await store.save({ key: 'f', id: '1' }, 'newer');
  await store.save({ key: 'f', id: '3' }, 3);
  await expect(store.getIds('f')).resolves.toEqual(['1', '3']);
  await expect(store.load({ key: 'f', id: '2' })).rejects.toThrow();
  await expect(store.load({ key: 'alone' })).resolves.toBe(0);
});

test('a failed save rejects and keeps the previous value', async () => {
  const phone = createPhone();
  const store = createRecordStore(phone);
  await store.save({ key: 'a' }, 'old');
  phone.setItem = async () => Promise.reject(new Error('disk full'));
  // A store picks up setItem when it is created, so the failing version only reaches a store made
  // after the swap.
  const full = createRecordStore(phone);
  await expect(full.save({ key: 'a' }, 'new')).rejects.toThrow('disk full');
  await expect(full.load({ key: 'a' })).resolves.toBe('old');
});
