/** Only needed in browsers. The phone apps have no frame. */
export const showPhoneFrame = () => false;
