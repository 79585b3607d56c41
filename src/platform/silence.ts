/** Default number of seconds without progress after which a transfer is stopped. */
const LONGEST_SILENCE = 60;

/**
 * Calls `stop` if a transfer makes no progress for too long. Time in which the app is suspended doesn't count, as a
 * download may continue in the background without reporting its progress.
 */
export function watchForSilence(stop: () => void, initialSeconds = LONGEST_SILENCE) {
  let secondsLeft = initialSeconds;
  const clock = setInterval(() => {
    secondsLeft -= 1;
    if (secondsLeft === 0) stop();
  }, 1000);
  return {
    /** Restarts the countdown with the given number of seconds. Call this when there is progress. */
    reset(seconds = LONGEST_SILENCE) {
      secondsLeft = seconds;
    },
    end: () => clearInterval(clock),
  };
}
