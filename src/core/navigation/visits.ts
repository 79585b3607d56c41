/** Stands among the parameters, so that it comes and goes with its screen, which doesn't see it. */
const VISIT = Symbol('visit');

export interface Visited {
  [VISIT]?: number;
}

/** Tells the visits of a screen apart, as long as it is open. On each one it begins anew, with what the server holds then. */
export const getVisitNumber = (params: Visited = {}) => params[VISIT] ?? 0;

/** Goes among the parameters that an open screen gets. */
export const visitParam = (params: Visited = {}, isNext: boolean): Visited => ({
  [VISIT]: isNext ? getVisitNumber(params) + 1 : params[VISIT],
});
