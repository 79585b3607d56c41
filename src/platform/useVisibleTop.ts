/**
 * Returns the distance from the top of the app to the top of its visible part. Always 0 in the Android and iOS apps:
 * only browsers move the page to make room for the keyboard.
 */
export const useVisibleTop = () => 0;
