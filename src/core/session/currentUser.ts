import {sessionStore} from './sessionStore';

/**
 * Returns the code of the signed-in user, or a falsy value. Compare this code to find out whether the user has changed:
 * the token also changes when the same user signs in again.
 */
export const getCurrentUserCode = () => sessionStore.returnToken && sessionStore.cuscode;
