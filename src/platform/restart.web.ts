/** The app isn't restarted in browsers, where a page keeps the sizes with which it was opened. */
export const restartWhenRefolded = (_surroundings: object) => {};
export const recordOpening = () => {};
export const wasLaunchHandled = async () => false;
