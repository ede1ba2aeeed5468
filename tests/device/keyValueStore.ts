/** The phone's storage, as empty as on a new phone for each test file. */
const items = new Map<string, string>();

export const Storage = {
  getItem: async (name: string) => items.get(name) ?? null,
  setItem: async (name: string, text: string) => void items.set(name, text),
  removeItem: async (name: string) => void items.delete(name),
  multiSet: async (pairs: [string, string][]) => pairs.forEach(([name, text]) => items.set(name, text)),
};
