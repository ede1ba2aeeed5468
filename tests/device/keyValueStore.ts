/** The phone's storage, as empty as on a new phone for each test file. */
export const storedItems = new Map<string, string>();

export const Storage = {
  getItem: async (name: string) => storedItems.get(name) ?? null,
  setItem: async (name: string, text: string) => void storedItems.set(name, text),
  removeItem: async (name: string) => void storedItems.delete(name),
  multiSet: async (pairs: [string, string][]) => pairs.forEach(([name, text]) => storedItems.set(name, text)),
};
