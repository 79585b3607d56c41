import store from '@react-native-async-storage/async-storage';

/** Persistent storage for strings. */
export const keyValueStore = {
  read: (key: string): Promise<string | null> => store.getItem(key),
  write: (key: string, value: string): Promise<void> => store.setItem(key, value),
  remove: (key: string): Promise<void> => store.removeItem(key),
  /**
   * In browsers, calls `onChange` when another window may have changed a value. Returns a function that removes the
   * listeners. Does nothing in the phone apps, which have only one window.
   */
  watch(_onChange: () => void): () => void {
    return () => {};
  },
};

/** Storage for the data of a single browser tab. The phone apps have only one window, so they use `keyValueStore`. */
export const windowStore: Omit<typeof keyValueStore, 'watch'> = keyValueStore;
