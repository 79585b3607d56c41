import {version} from '../../package.json';

/** The version of the app. Some screens display it, and the home screen compares it with the newest version. */
export const appManifest = {version} as const;
