import { keyValueStorage } from '@/platform/keyValueStorage';

const DEFAULT_EXPIRY_MS = 7 * 24 * 60 * 60 * 1000;
/** The maximum number of records that have an id. The oldest are evicted. */
const CAPACITY = 1000;

/** Milliseconds from now; null: never; absent: seven days. */
export type Expiry = number | null;

type TextStorage = {
  getItem(name: string): Promise<string | null>;
  setItem(name: string, value: string): Promise<void>;
  removeItem(name: string): Promise<void>;
};

type Kept = { value: unknown; expiresAt: number | null };

/** Expiring records on top of any string storage, with an in-memory cache. */
export function createExpiringRecords(storage: TextStorage) {
  // The cache holds JSON strings, so that one reader can't mutate another's value.
  const memory = new Map<string, string>();
  const records = {
    async save(name: string, value: unknown, expiry?: Expiry): Promise<void> {
      const lifetime = expiry === null || Number.isFinite(expiry) ? expiry : DEFAULT_EXPIRY_MS;
      const expiresAt = lifetime == null ? null : Date.now() + lifetime;
      const text = JSON.stringify({ value, expiresAt } satisfies Kept);
      await storage.setItem(name, text);
      memory.set(name, text);
    },
    /** Rejects when the record is missing or has expired. */
    async load(name: string): Promise<unknown> {
      const text = memory.get(name) ?? (await storage.getItem(name));
      if (text === null) throw new Error(`no record "${name}"`);
      const { value, expiresAt }: Kept = JSON.parse(text);
      if (expiresAt !== null && !(expiresAt > Date.now())) throw new Error(`"${name}" has expired`);
      if (!memory.has(name)) memory.set(name, text);
      return value;
    },
    /** Loads a record past the memory. In browsers, another tab may have changed it. */
    async reload(name: string): Promise<unknown> {
      memory.delete(name);
      return records.load(name);
    },
    async remove(name: string): Promise<void> {
      await storage.removeItem(name);
      memory.delete(name);
    },
  };
  return records;
}

/** Addresses a record by its key, or by key and id when the key holds several. */
export type RecordAddress = { key: string; id?: string };

const nameOf = ({ key, id }: RecordAddress) => (id === undefined ? key : `${key}/${id}`);

export function createRecordStore(storage = keyValueStorage, capacity = CAPACITY) {
  const records = createExpiringRecords({
    getItem: storage.getItem,
    setItem: storage.setItem,
    removeItem: name => storage.removeItems([name]),
  });

  let members: Promise<Set<string>> | undefined;
  /** The names of all records with an id, oldest first. */
  const getMembers = () => {
    members ??= storage
      .getAllKeys()
      .then(names => new Set(names.filter(name => name.includes('/'))))
      .catch(error => {
        members = undefined; // the next call tries again
        throw error;
      });
    return members;
  };

  return {
    async save(address: RecordAddress, value: unknown, expiry?: Expiry): Promise<void> {
      const name = nameOf(address);
      if (address.id === undefined) return records.save(name, value, expiry);
      const names = await getMembers();
      await records.save(name, value, expiry);
      names.delete(name);
      names.add(name);
      for (const oldest of names) {
        if (names.size <= capacity) break;
        names.delete(oldest);
        await records.remove(oldest);
      }
    },
    load: (address: RecordAddress): Promise<unknown> => records.load(nameOf(address)),
    async remove(address: RecordAddress): Promise<void> {
      const name = nameOf(address);
      await records.remove(name);
      if (address.id !== undefined) (await getMembers()).delete(name);
    },
    /** The ids that are kept under a key. */
    async getIds(key: string): Promise<string[]> {
      const family = `${key}/`;
      const names = [...(await getMembers())];
      return names.filter(name => name.startsWith(family)).map(name => name.slice(family.length));
    },
  };
}

/** The app's persistent record store. */
export const asyncStorage = createRecordStore();
