/** Does nothing on phones, where an app can't ask for confirmation before it is closed. */
export const useLeaveWarning = (_losesTyped: () => boolean) => {};
export const reloadPage = () => {};
