/** Only a browser knows double clicks. */
export const guardDoubleClicks = () => {};
