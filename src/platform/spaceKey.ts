/** Only a browser needs help with the space bar. */
export const pressWithSpace = () => {};
