/** A phone has none. */
export const arrowKeys = {};
