/**
 * Imported first: the settings that the stand-in shares with the app are those of a development build,
 * and all its dates are Thailand's.
 */
process.env.TZ = 'Asia/Bangkok';
(globalThis as {__DEV__?: boolean}).__DEV__ ??= true;
