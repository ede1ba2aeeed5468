const items = new Map<string, string>();

export const getItemAsync = async (name: string) => items.get(name) ?? null;
export const setItemAsync = async (name: string, text: string) => void items.set(name, text);
export const deleteItemAsync = async (name: string) => void items.delete(name);
