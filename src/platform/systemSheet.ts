import {useSyncExternalStore} from 'react';

/** Time that a system sheet, such as the photo library, needs to open on a slow phone, in milliseconds. */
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
 * Opens a system sheet, such as the photo library, by calling `show`, and returns the result of `show`. Returns
 * `undefined` if another system sheet is still open, as a second request could keep the OS from responding to the first
 * one. `onMissingResult` is called if the user is using the app again, but `show` hasn't finished.
 */
export async function openUnlessSystemSheetIsOpen<T>(
  show: () => Promise<T>,
  onMissingResult?: () => void,
): Promise<T | undefined> {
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
 * Marks the system sheet as closed, in case the OS hasn't reported that. Call this when the user touches the app, as an
 * open sheet would cover it.
 */
export const handleAppTouch = () => {
  if (!open || performance.now() - open.since <= OPENING_TIME) return;
  open.onMissingResult?.();
  setOpenSheet(undefined);
};

export const isSystemSheetOpen = () => open !== undefined;
export const useSystemSheet = () => useSyncExternalStore(subscribe, isSystemSheetOpen);
