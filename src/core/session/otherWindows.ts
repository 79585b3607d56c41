import {delay} from '@/core/clock';
import {renewHeldSocket} from '@/core/net/heldSocket';
import {clearBegunForms} from './begunJob';
import {adoptStoredSession, decryptSession, ENDED_SESSION, facilities, onStoredSessionChange} from './facilities';
import {persistBegunJobs} from './persistedJobs';
import {sessionStore} from './sessionStore';

/**
 * Time limit for finding out who has signed in in another window, in milliseconds. The screens of this window
 * stay open until then, so the limit is as short as a slow connection allows.
 */
const PROFILE_TIMEOUT = 10_000;

/** Returns the token of another window's session if it belongs to the same user. */
async function fetchOwnToken(encrypted: string, cuscode: string | null): Promise<string | undefined> {
  const {access_token} = await decryptSession(encrypted);
  const {success, result} = await facilities.getProfile(access_token);
  return success && result.cuscode === cuscode ? access_token : undefined;
}

/**
 * Signs the user out in this window, because they signed out in another one, or because this window can't continue with
 * the session of another one.
 */
const signOutHere = () => {
  // Cancels a pending start, for which the sign-in screen would otherwise wait.
  sessionStore.stopStarting();
  return sessionStore.backlistDevice();
};

/**
 * Continues with the session of another window if it belongs to the same user, so that nothing they have begun is lost.
 * Otherwise, or if the session's user can't be determined in time, signs the user out in this window.
 */
async function joinOtherSession(encrypted: string) {
  const {cuscode, returnToken} = sessionStore;
  const token = await Promise.race([fetchOwnToken(encrypted, cuscode), delay(PROFILE_TIMEOUT)]).catch(() => {});
  // The user may have signed out in this window in the meantime.
  if (sessionStore.returnToken !== returnToken) return;
  if (!token || !(await adoptStoredSession(encrypted))) return signOutHere();
  sessionStore.set({access_token: token, ended: null});
  renewHeldSocket(token);
  // Encrypts the stored jobs with the new token, as a hidden window may be discarded at any time.
  void persistBegunJobs();
}

/**
 * Applies signing in and out in one browser window to all others. The sign-in screen watches the stored session itself.
 */
export const syncSessionAcrossWindows = () =>
  onStoredSessionChange((encrypted) => {
    const {returnToken} = sessionStore;
    if (!returnToken) return;
    if (encrypted) void joinOtherSession(encrypted);
    else if (encrypted === ENDED_SESSION) sessionStore.markSessionEnded(returnToken, 'expired');
    else {
      clearBegunForms();
      void signOutHere();
    }
  });
