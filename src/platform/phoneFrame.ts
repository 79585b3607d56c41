/** A phone needs no frame around the app. */
export const showPhoneFrame = () => false;
