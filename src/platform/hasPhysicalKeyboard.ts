/** Whether the user has a physical keyboard. The phone apps assume that there is only an on-screen one. */
export const hasPhysicalKeyboard = () => false;
