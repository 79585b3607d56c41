/** A phone has none. */
export const arrowKeyProps = {};
