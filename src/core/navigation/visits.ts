/** Key of the visit number in the route parameters. As a symbol, it isn't included in what `getParams` returns. */
const VISIT = Symbol('visit');

export interface Visited {
  [VISIT]?: number;
}

/** Returns the visit number of an open screen. A new number remounts the screen, so that it loads the latest data. */
export const getVisitNumber = (params: Visited = {}) => params[VISIT] ?? 0;

/** Returns the visit number as a parameter for an open screen, increased by 1 if `isNext` is set. */
export const visitParam = (params: Visited = {}, isNext: boolean): Visited => ({
  [VISIT]: isNext ? getVisitNumber(params) + 1 : params[VISIT],
});
