import {useSyncExternalStore} from 'react';

/** Until then the system has brought its sheet up, also on a busy phone. */
const OPENING = 3000;

let open: {since: number; onLeft?: () => void} | undefined;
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
 * Runs what opens a sheet of the system, such as the photo library, and ends when that is closed. While one is open no
 * other opens, and nothing is given, as if the user had closed it: the system may never answer the first of two.
 * `onLeft` is called when the user is back in the app and the system hasn't answered yet.
 */
export async function withSystemSheet<T>(show: () => Promise<T>, onLeft?: () => void): Promise<T | undefined> {
  if (open) return undefined;
  const own = {since: performance.now(), onLeft};
  setOpenSheet(own);
  try {
    return await show();
  } finally {
    if (open === own) setOpenSheet(undefined);
  }
}

/** To be called when the user touches the app. An open sheet covers it, so that one has gone, though it never told so. */
export const handleAppTouch = () => {
  if (!open || performance.now() - open.since <= OPENING) return;
  open.onLeft?.();
  setOpenSheet(undefined);
};

export const isSystemSheetOpen = () => open !== undefined;
export const useSystemSheet = () => useSyncExternalStore(subscribe, isSystemSheetOpen);
