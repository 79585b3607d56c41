import {delay} from '@/core/clock';
import {renewHeldSocket} from '@/core/net/heldSocket';
import {clearBegunForms} from './begunJob';
import {adoptStoredSession, decryptSession, ENDED_SESSION, facilities, onStoredSessionChange} from './facilities';
import {persistBegunJobs} from './persistedJobs';
import {sessionStore} from './sessionStore';

/** For longer nobody's screens stay open while it isn't known who has signed in. A slow line takes some of it. */
const PROFILE_TIMEOUT = 10_000;

/** The token of a session, if it is this user's. */
async function fetchOwnToken(encrypted: string, cuscode: string | null): Promise<string | undefined> {
  const {access_token} = await decryptSession(encrypted);
  const {success, result} = await facilities.getProfile(access_token);
  return success && result.cuscode === cuscode ? access_token : undefined;
}

/** Nothing stays of a user who has left. */
const signOutHere = () => {
  // The sign-in screen doesn't wait for a start that has come to nothing.
  sessionStore.stopStarting();
  return sessionStore.backlistDevice();
};

/** The same user goes on here with what they have begun. */
async function joinOtherSession(encrypted: string) {
  const {cuscode, returnToken} = sessionStore;
  const token = await Promise.race([fetchOwnToken(encrypted, cuscode), delay(PROFILE_TIMEOUT)]).catch(() => {});
  // Meanwhile this window may have been left, too.
  if (sessionStore.returnToken !== returnToken) return;
  if (!token || !(await adoptStoredSession(encrypted))) return signOutHere();
  sessionStore.set({access_token: token, ended: null});
  renewHeldSocket(token);
  // The system may drop a window that isn't in view.
  void persistBegunJobs();
}

/** Signing in or out in one window of a browser counts in all. The sign-in screen looks for itself. */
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
