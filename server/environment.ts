/**
 * Must be imported first. Sets Thailand's time zone. Also sets `__DEV__`, so that modules of the app behave as in a
 * development build.
 */
process.env.TZ = 'Asia/Bangkok';
(globalThis as {__DEV__?: boolean}).__DEV__ ??= true;
