/** The current time. Rules that depend on it take `now` as an argument and default to this. */
export const currentTime = () => new Date();

/** A fixed pause, 500 ms when no time is given. */
export const delay = (ms = 500) => new Promise<void>((resolve) => setTimeout(resolve, ms));
