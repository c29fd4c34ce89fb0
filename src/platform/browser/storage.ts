/** Keeps the records until the page is closed. */
function createMemoryStorage(): Storage {
  const records = new Map<string, string>();
  return {
    get length() {
      return records.size;
    },
    key: index => [...records.keys()][index] ?? null,
    getItem: name => records.get(name) ?? null,
    setItem: (name, value) => void records.set(name, value),
    removeItem: name => void records.delete(name),
    clear: () => records.clear(),
  };
}

/** Where the user blocks cookies, every access to `localStorage` throws. */
export function ensureStorage() {
  try {
    localStorage.getItem('');
  } catch {
    Object.defineProperty(window, 'localStorage', { value: createMemoryStorage() });
  }
}
