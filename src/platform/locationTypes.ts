export interface Position {
  latitude: number;
  longitude: number;
}

/** In milliseconds: the time limit for determining a position, and the maximum age of a known position. */
export const TIMEOUT = 15_000;
export const MAX_AGE = 10_000;
