/**
 * Keeps the field in which the user types above the keyboard, until the returned function is called. Android's scroll
 * views and browsers do so by themselves.
 */
export const keepFieldInSight = () => () => {};
