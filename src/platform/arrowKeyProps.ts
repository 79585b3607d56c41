/** Only needed in browsers, as phones have no arrow keys. */
export const arrowKeyProps = {};
