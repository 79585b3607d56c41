/** The phones' back key goes through the navigation by itself. */
export const onBrowserBack = (_goBack: () => boolean) => {};
