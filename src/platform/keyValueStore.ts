import store from '@react-native-async-storage/async-storage';

/** The device's persistent store of texts. */
export const keyValueStore = {
  read: (key: string): Promise<string | null> => store.getItem(key),
  write: (key: string, value: string): Promise<void> => store.setItem(key, value),
  remove: (key: string): Promise<void> => store.removeItem(key),
  /** Tells when somebody else may have changed a text. Only windows of a browser share their store. */
  watch(_look: () => void): () => void {
    return () => {};
  },
};

/** The same for what concerns one window alone. A phone has but one. */
export const windowStore: Omit<typeof keyValueStore, 'watch'> = keyValueStore;
