/** On phones nothing closes a form but the app itself. */
export const useLeaveWarning = (_losesTyped: () => boolean) => {};
export const reloadPage = () => {};
