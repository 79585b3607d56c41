/** Only a browser needs help with the space bar and Enter. */
export const enableKeyPresses = () => {};
