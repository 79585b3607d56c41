/**
 * Must be imported first. Makes the settings that the stand-in shares with the app those of a development build, and
 * sets the time zone to Thailand's.
 */
process.env.TZ = 'Asia/Bangkok';
(globalThis as {__DEV__?: boolean}).__DEV__ ??= true;
