/** Returns the current time. Most calculations that depend on it take an argument `now`, which defaults to this. */
export const currentTime = () => new Date();

/** Resolves after a number of milliseconds. */
export const delay = (ms = 500) => new Promise<void>((resolve) => setTimeout(resolve, ms));
