/** Whether the user works by keyboard. Phones show theirs only for a text box, over half of the screen. */
export const hasPhysicalKeyboard = () => false;
