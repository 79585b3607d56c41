/**
 * Whether the user has a physical keyboard, which is assumed if there is a mouse. On touch screens, a text box that
 * takes the focus by itself would open the on-screen keyboard.
 */
export const hasPhysicalKeyboard = () => matchMedia('(hover: hover) and (pointer: fine)').matches;
