import store from '@react-native-async-storage/async-storage';

/** Persistent storage for strings. */
export const keyValueStore = {
  read: (key: string): Promise<string | null> => store.getItem(key),
  write: (key: string, value: string): Promise<void> => store.setItem(key, value),
  remove: (key: string): Promise<void> => store.removeItem(key),
  /**
   * Calls `look` when another window may have changed a value, until the returned function is called. Only browser
   * windows share their storage, so this does nothing on phones.
   */
  watch(_look: () => void): () => void {
    return () => {};
  },
};

/** Persistent storage for the data of a single window. Phones only have one window. */
export const windowStore: Omit<typeof keyValueStore, 'watch'> = keyValueStore;
