/** Key of the visit number in the route parameters. As a symbol, it isn't included in what `getParams` returns. */
const VISIT = Symbol('visit');

export interface Visited {
  [VISIT]?: number;
}

/**
 * Returns the number of the current visit to a screen that stays open. The screen is remounted for each new visit, so
 * that it loads the latest data.
 */
export const getVisitNumber = (params: Visited = {}) => params[VISIT] ?? 0;

/** Returns the visit number as a parameter for an open screen. `isNext` begins a new visit. */
export const visitParam = (params: Visited = {}, isNext: boolean): Visited => ({
  [VISIT]: isNext ? getVisitNumber(params) + 1 : params[VISIT],
});
