import {hasPhysicalKeyboard} from './hasPhysicalKeyboard';

/**
 * Returns functions that access a storage. `store` is a function, so that browsers that block `localStorage` and
 * `sessionStorage` only throw when the storage is used.
 */
const createStore = (store: () => Storage) => ({
  read: async (key: string): Promise<string | null> => store().getItem(key),
  write: async (key: string, value: string): Promise<void> => store().setItem(key, value),
  remove: async (key: string): Promise<void> => store().removeItem(key),
});

/** Persistent storage for strings, which all windows of the browser share. */
export const keyValueStore = {
  ...createStore(() => localStorage),
  /**
   * Calls `onChange` when another window may have changed a value. Returns a function that removes the listeners. A
   * suspended window misses the `storage` events, so `onChange` is also called whenever its visibility changes.
   */
  watch(onChange: () => void): () => void {
    const listening = new AbortController();
    const {signal} = listening;
    window.addEventListener('storage', onChange, {signal});
    document.addEventListener('visibilitychange', onChange, {signal});
    return () => listening.abort();
  },
};

const tabStore = createStore(() => sessionStorage);

/**
 * Storage for the data of a single tab. The data survives a reload. On computers, it is deleted when the tab is closed.
 * On phones, it is also written to `keyValueStore`, so that it survives if the OS terminates the browser, for example
 * while the camera is open.
 */
export const windowStore = hasPhysicalKeyboard()
  ? tabStore
  : {
      read: async (key: string) => (await tabStore.read(key)) ?? keyValueStore.read(key),
      async write(key: string, value: string) {
        await Promise.all([tabStore.write(key, value), keyValueStore.write(key, value)]);
      },
      async remove(key: string) {
        await Promise.all([tabStore.remove(key), keyValueStore.remove(key)]);
      },
    };
