/** Does nothing on phones, where an app can't ask for confirmation before it is closed. */
export const usePageCloseWarning = (_wouldLoseInput: () => boolean) => {};
export const reloadWithoutWarning = () => {};
