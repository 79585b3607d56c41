/** Whether the user has a physical keyboard. Phones only have an on-screen one, which covers half of the screen. */
export const hasPhysicalKeyboard = () => false;
