/** After so many seconds without data a transfer has failed. */
const LONGEST_SILENCE = 60;

/**
 * Calls `stop` when nothing is heard for too long. It counts seconds in which the app runs: one that slept for an hour
 * must not give up a download that went on without it.
 */
export function watchForSilence(stop: () => void, atFirst = LONGEST_SILENCE) {
  let left = atFirst;
  const clock = setInterval(() => {
    left -= 1;
    if (left === 0) stop();
  }, 1000);
  return {
    /** Something moved. From now on it may be silent for so many seconds. */
    reset(longest = LONGEST_SILENCE) {
      left = longest;
    },
    end: () => clearInterval(clock),
  };
}
