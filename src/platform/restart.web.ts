/** A browser's window keeps the sizes with which the page was opened. */
export const restartWhenRefolded = (_surroundings: object) => {};
export const recordOpening = () => {};
export const wasLaunchHandled = async () => false;
