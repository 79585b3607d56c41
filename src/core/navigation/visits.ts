/** Key of the visit number (`getVisitNumber`) in the route parameters. A symbol, so that `getParams` leaves it out. */
const VISIT = Symbol('visit');

export interface Visited {
  [VISIT]?: number;
}

/** Returns the visit number of an open screen. When it increases, the screen is remounted and loads the latest data. */
export const getVisitNumber = (params: Visited = {}) => params[VISIT] ?? 0;

/** Returns the route parameter with the visit number of an open screen. `isNext` increases the number by 1. */
export const visitParam = (params: Visited = {}, isNext: boolean): Visited => ({
  [VISIT]: isNext ? getVisitNumber(params) + 1 : params[VISIT],
});
