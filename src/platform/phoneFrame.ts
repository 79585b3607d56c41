/** Only needed in browsers. Phones show the app without a frame. */
export const showPhoneFrame = () => false;
