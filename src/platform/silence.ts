/** After so many seconds without data a transfer has failed. */
export const LONGEST_SILENCE = 60;

/**
 * Calls `stop` when nothing is heard for too long. It counts seconds in which the app runs: one that slept for an hour
 * must not give up a download that went on without it.
 */
export function watchSilence(stop: () => void) {
  let silence = 0;
  const clock = setInterval(() => {
    silence += 1;
    if (silence === LONGEST_SILENCE) stop();
  }, 1000);
  return {
    heard() {
      silence = 0;
    },
    end: () => clearInterval(clock),
  };
}
