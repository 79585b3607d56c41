/** The app's version record; the server announces newer versions against it. */
export const appManifest = {version: '2.9.3'} as const;
