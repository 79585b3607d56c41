import {hasKeyboard} from './hasKeyboard';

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

/**
 * What one tab holds for itself. It outlasts the page, and goes with the tab. On phones it would also go when the system
 * ends the browser, as it does while the camera is open. There the tabs share what stays.
 */
export const windowStore = textsIn(() => (hasKeyboard() ? sessionStorage : localStorage));
