/** Only needed in browsers, as phones have no double clicks. */
export const guardDoubleClicks = () => {};
