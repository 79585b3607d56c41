/** Only needed in browsers. On phones, only the app itself can close a form. */
export const useLeaveWarning = (_losesTyped: () => boolean) => {};
export const reloadPage = () => {};
