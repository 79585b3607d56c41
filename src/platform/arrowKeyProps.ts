/** Empty, as the phone apps assume that there is no physical keyboard. */
export const arrowKeyProps = {};
