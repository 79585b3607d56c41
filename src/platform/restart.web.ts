/** Not needed in browsers, where the page keeps the sizes with which it was opened. */
export const restartWhenRefolded = (_surroundings: object) => {};
export const recordOpening = () => {};
export const wasLaunchHandled = async () => false;
