/** On phones nothing closes a form but the app itself. */
export const usePageEnd = (_losesTyped: () => boolean) => {};
export const reloadPage = () => {};
