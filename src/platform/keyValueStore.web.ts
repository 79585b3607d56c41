import {hasPhysicalKeyboard} from './hasPhysicalKeyboard';

/**
 * Returns the functions that access a storage. `store` is a function, as some browsers already throw when
 * `localStorage` or `sessionStorage` is read.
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
 * On phones, it is also written to `keyValueStore`: the OS may terminate the whole browser, for example while the
 * camera is open, and the restored tab has to find the data.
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
