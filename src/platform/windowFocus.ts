/** Not needed on Android and iOS, where a field keeps the focus while the user is in another app. */
export const keepFocusAcrossWindows = () => {};
