/** Browsers give up a silent line by themselves. */
export const limitSilence = () => ({config: {}, end() {}});
