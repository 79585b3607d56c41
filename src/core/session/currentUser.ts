import {sessionStore} from './sessionStore';

/**
 * Returns the code of the signed-in user, or a falsy value. Unlike the token, it stays the same when the user signs in
 * again, possibly in another browser window.
 */
export const getCurrentUserCode = () => sessionStore.returnToken && sessionStore.cuscode;
