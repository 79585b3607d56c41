/** How far down the app that begins which the user sees: browsers move the page for the keyboard. */
export const useVisibleTop = () => 0;
