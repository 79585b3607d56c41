const listeners = new Set<() => void>();

/** Notifies all listeners that a correction of a job has been saved, so that open job lists can reload. */
export function notifyJobCorrected() {
  for (const listener of listeners) listener();
}

/** Calls `listener` after each saved correction of a job. Returns a function that removes the listener. */
export function onJobCorrected(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
