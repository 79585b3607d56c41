/** The browser's persistent store of texts. */
export const keyValueStore = {
  read: async (key: string): Promise<string | null> => localStorage.getItem(key),
  write: async (key: string, value: string): Promise<void> => localStorage.setItem(key, value),
  remove: async (key: string): Promise<void> => localStorage.removeItem(key),
};
