/** Returns the current time. Functions with a `now` parameter use it by default, and tests can pass another time. */
export const currentTime = () => new Date();

/** Resolves after a number of milliseconds. */
export const delay = (ms = 500) => new Promise<void>((resolve) => setTimeout(resolve, ms));
