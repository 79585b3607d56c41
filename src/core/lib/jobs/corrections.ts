const listeners = new Set<() => void>();

/** Tells the lists below that a job doesn't read any more as they show it. */
export function notifyJobCorrected() {
  for (const listener of listeners) listener();
}

/** Calls after each saved correction of a job. What it returns ends that. */
export function onJobCorrected(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
