/** Returns the current time. The default value of `now` parameters, for which tests can pass another time. */
export const currentTime = () => new Date();

/** Resolves after a number of milliseconds. */
export const delay = (ms = 500) => new Promise<void>((resolve) => setTimeout(resolve, ms));
