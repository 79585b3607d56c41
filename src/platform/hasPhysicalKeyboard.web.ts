/** Whether the user has a physical keyboard. This is assumed if the main pointing device is a mouse or touchpad. */
export const hasPhysicalKeyboard = () => matchMedia('(hover: hover) and (pointer: fine)').matches;
