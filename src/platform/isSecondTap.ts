/** Milliseconds between the taps of a double tap, also of a slow hand. */
const LONGEST = 400;

/** Whether a tap comes so soon after the moment of another one that the user meant a single tap. */
export const isSecondTap = (first: number) => Math.abs(Date.now() - first) < LONGEST;
