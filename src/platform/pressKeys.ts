/** Only needed in browsers, for the space bar and the Enter key. */
export const enableKeyPresses = () => {};
