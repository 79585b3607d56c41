/** The browser's persistent store of texts. */
export const keyValueStore = {
  read: async (key: string): Promise<string | null> => localStorage.getItem(key),
  write: async (key: string, value: string): Promise<void> => localStorage.setItem(key, value),
  remove: async (key: string): Promise<void> => localStorage.removeItem(key),
  /** Tells when another window may have changed a text. One that slept hears of it when it is shown again. */
  watch(look: () => void): () => void {
    const listening = new AbortController();
    const {signal} = listening;
    window.addEventListener('storage', look, {signal});
    document.addEventListener('visibilitychange', look, {signal});
    return () => listening.abort();
  },
};
