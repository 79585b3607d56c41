/** Returns the current time. Serves as the default of the parameter `now`, for which tests can pass another time. */
export const currentTime = () => new Date();

/** Resolves after a number of milliseconds. */
export const delay = (ms = 500) => new Promise<void>((resolve) => setTimeout(resolve, ms));
