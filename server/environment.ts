/** Sets Thailand's time zone, and `__DEV__` as in a development build of the app. Must be imported first. */
process.env.TZ = 'Asia/Bangkok';
(globalThis as {__DEV__?: boolean}).__DEV__ ??= true;
