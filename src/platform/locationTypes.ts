export interface Position {
  latitude: number;
  longitude: number;
}

/** Time limit for determining a position, in milliseconds. */
export const TIMEOUT = 15_000;
/** How long a known position may be reused, in milliseconds. */
export const MAX_AGE = 10_000;
