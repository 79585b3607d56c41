import {useSyncExternalStore} from 'react';

let open = 0;
const listeners = new Set<() => void>();
const change = (by: number) => {
  open += by;
  for (const listener of listeners) listener();
};
const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Runs what opens a sheet of the system, such as the photo library, and ends when that is closed. */
export async function withSystemSheet<T>(show: () => Promise<T>): Promise<T> {
  change(1);
  try {
    return await show();
  } finally {
    change(-1);
  }
}

export const useSystemSheet = () => useSyncExternalStore(subscribe, () => open > 0);
