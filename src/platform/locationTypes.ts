export interface Position {
  latitude: number;
  longitude: number;
}

/** In milliseconds: how long a position may take to find, and how old a known one may be. */
export const TIMEOUT = 15_000;
export const MAX_AGE = 10_000;
