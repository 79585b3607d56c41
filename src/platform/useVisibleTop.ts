/**
 * Returns the distance from the top of the app to the top of its visible part. Only browsers move the page, to make
 * room for the keyboard.
 */
export const useVisibleTop = () => 0;
