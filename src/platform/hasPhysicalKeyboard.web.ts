/** Who has a mouse has a keyboard, too. On touch screens a box that takes the focus by itself would bring up another one. */
export const hasPhysicalKeyboard = () => matchMedia('(hover: hover) and (pointer: fine)').matches;
