export interface Position {
  latitude: number;
  longitude: number;
}

/**
 * In milliseconds: the time limit for determining a position (`TIMEOUT`), and the maximum age of a known position
 * (`MAX_AGE`).
 */
export const TIMEOUT = 15_000;
export const MAX_AGE = 10_000;
