import {sessionStore} from './sessionStore';

/**
 * Returns the code of the signed-in user, or a falsy value if nobody is signed in. To find out whether the user has
 * changed, compare this code and not the token, which also changes when the same user signs in again.
 */
export const getCurrentUserCode = () => sessionStore.returnToken && sessionStore.cuscode;
