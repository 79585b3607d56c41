export interface Position {
  latitude: number;
  longitude: number;
}

/** Time limit for determining a position, in milliseconds. */
export const TIMEOUT = 15_000;
/** Maximum age of a known position that is used instead of a new one, in milliseconds. */
export const MAX_AGE = 10_000;
