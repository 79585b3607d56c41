/** Does nothing in browsers: if the window is resized, the page keeps the layout for its original size. */
export const restartWhenResized = (_surroundings: object) => {};
export const recordOpening = () => {};
export const wasLaunchHandled = async () => false;
