import {hasPhysicalKeyboard} from './hasPhysicalKeyboard';

/** A browser may refuse even to name its store. */
const textsIn = (store: () => Storage) => ({
  read: async (key: string): Promise<string | null> => store().getItem(key),
  write: async (key: string, value: string): Promise<void> => store().setItem(key, value),
  remove: async (key: string): Promise<void> => store().removeItem(key),
});

/** The browser's persistent store of texts. */
export const keyValueStore = {
  ...textsIn(() => localStorage),
  /** Tells when another window may have changed a text. One that slept hears of it when it is shown again. */
  watch(look: () => void): () => void {
    const listening = new AbortController();
    const {signal} = listening;
    window.addEventListener('storage', look, {signal});
    document.addEventListener('visibilitychange', look, {signal});
    return () => listening.abort();
  },
};

const tabStore = textsIn(() => sessionStorage);

/**
 * What one tab holds for itself. It outlasts the page, and goes with the tab. The system of a phone may also end the whole
 * browser, as it does while the camera is open. Its tabs then go on with what was written last.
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
