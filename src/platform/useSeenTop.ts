/** How far down the page that begins which the user sees: browsers move it for the keyboard. */
export const useSeenTop = () => 0;
