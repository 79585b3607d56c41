/**
 * Must be imported first. Sets Thailand's time zone, and `__DEV__`, so that the settings that the stand-in shares with
 * the app have the values of a development build.
 */
process.env.TZ = 'Asia/Bangkok';
(globalThis as {__DEV__?: boolean}).__DEV__ ??= true;
