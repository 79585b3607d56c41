/** Only needed in browsers, which show the app in a phone-sized frame if the window is too wide. */
export const showPhoneFrame = () => false;
