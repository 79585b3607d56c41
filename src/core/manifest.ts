import {version} from '../../package.json';

/** The app's version record; the server announces newer versions against it. */
export const appManifest = {version} as const;
