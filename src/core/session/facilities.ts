import {settings} from '@/core/config';
import {dispatch} from '@/core/navigation/navigate';
import {navigationStore} from '@/core/navigation/navigationStore';
import {GET_CHAT_GROUP_CUSCODE, GET_PROFILE, GET_UNREAD_COUNT_ALL, LINE_MONITOR, LOGOUT} from '@/core/net/endpoints';
import {closeManagedSocket} from '@/core/net/managedSocket';
import {api, apiAtSignOut, apiChatAfterStart, apiChatAtStart, GET, isSignedOut, POST} from '@/core/net/request';
import {pushService} from '@/core/push/pushService';
import {deviceId} from '@/platform/deviceId';
import {keyValueStore} from '@/platform/keyValueStore';
import {pushMessaging} from '@/platform/pushMessaging';
import {clearBegunForms} from './begunJob';
import {msg} from './monitorReport';
import {removePersistedJobs, restorePersistedJobs} from './persistedJobs';
import type {SessionFacilities, SessionRecord} from './sessionStore';
import {removeCachedImages, removeUnusedFiles} from './unusedFiles';

/**
 * Loads the cipher for the stored session on demand, so that the sign-in screen doesn't wait for it. Rejects with a
 * connection error if a browser can't load the cipher.
 */
export const loadCipher = () =>
  import('./sessionRecord').catch(() => {
    throw {success: false, message: 'CONNECTION_ERROR'};
  });

/** Thrown if the stored session is damaged or was encrypted with another pass phrase. */
class UnreadableRecord extends Error {}

/**
 * The encrypted session record that this browser window last read or wrote; `null` after signing out. If the stored
 * record differs while a user is signed in, another window has changed the session.
 */
let lastKnownRecord: string | null = null;

/** Whether the stored session still belongs to this window. Another window may have replaced it. */
const isOwnSessionStored = async () => (await keyValueStore.read(settings.storageKey)) === lastKnownRecord;

/** The value that replaces the stored session record when the server has ended the session. */
export const ENDED_SESSION = '';

/**
 * Calls `onChange` if the stored session differs from `lastKnownRecord`, usually because another window has changed it.
 * May call it several times for the same change. `encrypted` is the record of a new session, `ENDED_SESSION`, or `null`
 * after a sign-out. Returns a function that stops watching.
 */
export function onStoredSessionChange(onChange: (encrypted: string | null) => void): () => void {
  const checkRecord = async () => {
    // If the storage can't be read, the session is assumed to be unchanged.
    const encrypted = await keyValueStore.read(settings.storageKey).catch(() => lastKnownRecord);
    if (encrypted !== lastKnownRecord) onChange(encrypted);
  };
  void checkRecord();
  return keyValueStore.watch(checkRecord);
}

export async function decryptSession(encrypted: string) {
  const {decryptRecord} = await loadCipher();
  try {
    return decryptRecord<SessionRecord>(encrypted, settings.storagePassPhrase);
  } catch {
    throw new UnreadableRecord();
  }
}

/**
 * Takes over the session that another window has stored. Resolves to `false` if the stored session has changed again.
 */
export async function claimStoredSession(encrypted: string) {
  const isStored = (await keyValueStore.read(settings.storageKey)) === encrypted;
  if (isStored) lastKnownRecord = encrypted;
  return isStored;
}

const chatClient = (isAwaited: boolean) => (isAwaited ? apiChatAtStart : apiChatAfterStart);

/** Functions with which the session store uses the servers, encrypted storage, push messages and navigation. */
export const facilities: SessionFacilities = {
  deviceId,
  record: {
    async read() {
      const encrypted = await keyValueStore.read(settings.storageKey);
      lastKnownRecord = encrypted;
      return encrypted ? decryptSession(encrypted) : null;
    },
    async write(record) {
      const {encryptRecord} = await loadCipher();
      lastKnownRecord = encryptRecord(record, settings.storagePassPhrase);
      try {
        await keyValueStore.write(settings.storageKey, lastKnownRecord);
      } catch {
        // The new record can't be stored, for example for lack of space. Removes the previous one, as its session is
        // over. The user can continue, but has to sign in again after a restart.
        await keyValueStore.remove(settings.storageKey).catch(() => {});
        lastKnownRecord = await keyValueStore.read(settings.storageKey);
      }
    },
    async remove() {
      // Clears the answers in begun jobs first, as removing the session record from the device may fail.
      clearBegunForms();
      if (await isOwnSessionStored()) await keyValueStore.remove(settings.storageKey);
      lastKnownRecord = null;
      await removePersistedJobs();
    },
    async end() {
      if (await isOwnSessionStored()) await keyValueStore.write(settings.storageKey, ENDED_SESSION);
      lastKnownRecord = null;
    },
  },
  isSessionLost: (failure) => isSignedOut(failure) || failure instanceof UnreadableRecord,
  getProfile: (token, signal) => GET(GET_PROFILE, api, token, signal),
  getChatGroups: (cuscode, rank, token, isAwaited) =>
    POST(GET_CHAT_GROUP_CUSCODE, {cuscode, ranks: [rank]}, chatClient(isAwaited), token),
  getUnread: (cuscode, token, isAwaited) =>
    POST(GET_UNREAD_COUNT_ALL, {user_id: cuscode}, chatClient(isAwaited), token),
  signOut: (device_id, token) => POST(LOGOUT, {device_id}, apiAtSignOut, token),
  async report(step, failure) {
    try {
      await POST(LINE_MONITOR, {type: 'MONITOR', message: msg(failure)[step]});
    } catch {
      // Failed reports aren't repeated.
    }
  },
  subscribe: () => pushService.subscribe(),
  notifications: [() => pushService.removeListener(), pushMessaging.removeDelivered, pushMessaging.cancelScheduled],
  closeSockets: closeManagedSocket,
  prepareFirst(routeName) {
    // Only the home screen is rendered in advance, as it just loads data while it is hidden. Other screens might open
    // dialogs or navigate.
    if (routeName === 'MainDrawer' && navigationStore.navigation) navigationStore.navigation.prepare?.(routeName);
  },
  async openFirst(routeName) {
    await Promise.all([navigationStore.ready(), restorePersistedJobs()]);
    dispatch(routeName);
    void removeUnusedFiles();
    if (routeName === 'Login') void removeCachedImages();
  },
};
