/** Returns the current time: the default for the parameter `now` of most calculations that depend on the time. */
export const currentTime = () => new Date();

/** Resolves after a number of milliseconds. */
export const delay = (ms = 500) => new Promise<void>((resolve) => setTimeout(resolve, ms));
