/** A page outside the app whose URL is still being requested. */
export interface ExternalPage {
  /** Opens the URL. Rejects if that isn't possible. */
  open(url: string): Promise<void>;
  /** Closes the empty tab that was opened for the page, if there is one. Call this if the page can't be opened. */
  cancel(): void;
}

/** Returns the given URL if it leads to a web page. Throws otherwise, as other URLs could run scripts or start apps. */
export function requireWebUrl(url: unknown): string {
  if (typeof url !== 'string' || !/^https?:\/\//i.test(url)) throw new Error('Not a web URL');
  return url;
}
