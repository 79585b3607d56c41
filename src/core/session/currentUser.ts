import {sessionStore} from './sessionStore';

/** Who is signed in. Who signs in again, maybe in another window of the browser, goes on, with a new token. */
export const getCurrentUserCode = () => sessionStore.returnToken && sessionStore.cuscode;
