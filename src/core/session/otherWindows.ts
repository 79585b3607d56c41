import {delay} from '@/core/clock';
import {renewManagedSocket} from '@/core/net/managedSocket';
import {clearBegunForms} from './begunJob';
import {claimStoredSession, decryptSession, ENDED_SESSION, facilities, onStoredSessionChange} from './facilities';
import {persistBegunJobs} from './persistedJobs';
import {sessionStore} from './sessionStore';

/**
 * Time limit in milliseconds for checking which user another window's session belongs to. Kept short, as this window
 * still shows the previous user's data until then.
 */
const PROFILE_TIMEOUT = 10_000;

/** Returns the token of another window's session if that session belongs to the user `cuscode`. */
async function fetchOwnToken(encrypted: string, cuscode: string | null): Promise<string | undefined> {
  const {access_token} = await decryptSession(encrypted);
  const {success, result} = await facilities.getProfile(access_token);
  return success && result.cuscode === cuscode ? access_token : undefined;
}

/** Signs the user out in this window, after another window has changed the session. */
const signOutHere = () => {
  // Abandons a pending call of `initial`. Otherwise, the sign-in screen would wait for that call instead of starting
  // the next session.
  sessionStore.stopStarting();
  return sessionStore.backlistDevice();
};

/**
 * Switches this window to the new session of another window, so that begun jobs aren't lost. Signs the user out in this
 * window if the new session belongs to another user, has been replaced again, or can't be checked in time.
 */
async function joinOtherSession(encrypted: string) {
  const {cuscode, returnToken} = sessionStore;
  const token = await Promise.race([fetchOwnToken(encrypted, cuscode), delay(PROFILE_TIMEOUT)]).catch(() => {});
  // The user may have signed out in this window in the meantime.
  if (sessionStore.returnToken !== returnToken) return;
  if (!token || !(await claimStoredSession(encrypted))) return signOutHere();
  sessionStore.set({access_token: token, ended: null});
  renewManagedSocket(token);
  // Encrypts the stored jobs with the new token. Otherwise, they would be lost if the browser discarded this window in
  // the background.
  void persistBegunJobs();
}

/**
 * Applies a sign-in or sign-out in another browser window to this one. Does nothing while nobody is signed in, as the
 * sign-in screen watches the stored session itself.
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
