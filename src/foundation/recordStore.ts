import { keyValueStorage } from '@/platform/keyValueStorage';

const DEFAULT_EXPIRY_MS = 7 * 24 * 60 * 60 * 1000;
/** How many records are kept under a key and an id. The oldest give way. */
const CAPACITY = 1000;

/** Milliseconds from now; null: never; absent: seven days. */
export type Expiry = number | null;

type TextStorage = {
  getItem(name: string): Promise<string | null>;
  setItem(name: string, value: string): Promise<void>;
  removeItem(name: string): Promise<void>;
};

type Kept = { value: unknown; expiresAt: number | null };

/** Records that expire, over any storage of texts. What was read or written stays in memory. */
export function createExpiringRecords(storage: TextStorage) {
  // Texts rather than values, so that nobody can change what another reader gets.
  const memory = new Map<string, string>();
  return {
    async save(name: string, value: unknown, expiry?: Expiry): Promise<void> {
      const lifetime = expiry === null || Number.isFinite(expiry) ? expiry : DEFAULT_EXPIRY_MS;
      const expiresAt = lifetime == null ? null : Date.now() + lifetime;
      const text = JSON.stringify({ value, expiresAt } satisfies Kept);
      await storage.setItem(name, text);
      memory.set(name, text);
    },
    /** Fails when there is no such record, or none any more. */
    async load(name: string): Promise<unknown> {
      const text = memory.get(name) ?? (await storage.getItem(name));
      if (text === null) throw new Error(`no record "${name}"`);
      const { value, expiresAt }: Kept = JSON.parse(text);
      if (expiresAt !== null && !(expiresAt > Date.now())) throw new Error(`"${name}" has expired`);
      if (!memory.has(name)) memory.set(name, text);
      return value;
    },
    async remove(name: string): Promise<void> {
      await storage.removeItem(name);
      memory.delete(name);
    },
  };
}

/** A record under a key, or one of a family under that key. */
export type RecordAddress = { key: string; id?: string };

const nameOf = ({ key, id }: RecordAddress) => (id === undefined ? key : `${key}/${id}`);

export function createRecordStore(storage = keyValueStorage, capacity = CAPACITY) {
  const records = createExpiringRecords({
    getItem: storage.getItem,
    setItem: storage.setItem,
    removeItem: name => storage.removeItems([name]),
  });

  let members: Promise<Set<string>> | undefined;
  /** The names of all records with an id, the latest at the end. */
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

/** What the app keeps on the device from one run to the next. */
export const asyncStorage = createRecordStore();
