import {useSyncExternalStore} from 'react';

/** Milliseconds after which a system sheet, such as the photo library, has opened even on a slow phone. */
const OPENING_TIME = 3000;

let open: {since: number; onMissingResult?: () => void} | undefined;
const listeners = new Set<() => void>();
const setOpenSheet = (sheet: typeof open) => {
  open = sheet;
  for (const listener of listeners) listener();
};
const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/**
 * Opens a system sheet, such as the photo library, by calling `show`, and returns the result of `show`. While another
 * system sheet is open, returns `undefined` without calling `show`: after a second request, the OS might never respond
 * to the first one. `onMissingResult` is called if the user is back in the app, but `show` hasn't finished.
 */
export async function withSystemSheet<T>(show: () => Promise<T>, onMissingResult?: () => void): Promise<T | undefined> {
  if (open) return undefined;
  const sheet = {since: performance.now(), onMissingResult};
  setOpenSheet(sheet);
  try {
    return await show();
  } finally {
    if (open === sheet) setOpenSheet(undefined);
  }
}

/**
 * Call this when the user touches the app. An open system sheet would cover the app, so the sheet must have closed,
 * even if the OS never reported that.
 */
export const handleAppTouch = () => {
  if (!open || performance.now() - open.since <= OPENING_TIME) return;
  open.onMissingResult?.();
  setOpenSheet(undefined);
};

export const isSystemSheetOpen = () => open !== undefined;
export const useSystemSheet = () => useSyncExternalStore(subscribe, isSystemSheetOpen);
