import {version} from '../../package.json';

/** The version of the app. The home screen compares it with the newest version, which the server announces. */
export const appManifest = {version} as const;
