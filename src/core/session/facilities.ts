import {settings} from '@/core/config';
import {dispatch} from '@/core/navigation/navigate';
import {navigationStore} from '@/core/navigation/navigationStore';
import {GET_CHAT_GROUP_CUSCODE, GET_PROFILE, GET_UNREAD_COUNT_ALL, LINE_MONITOR, LOGOUT} from '@/core/net/endpoints';
import {closeHeldSocket} from '@/core/net/heldSocket';
import {api, apiAtSignOut, apiChatAfterStart, apiChatAtStart, GET, isSignedOut, POST} from '@/core/net/request';
import {pushService} from '@/core/push/pushService';
import {deviceId} from '@/platform/deviceId';
import {keyValueStore} from '@/platform/keyValueStore';
import {pushMessaging} from '@/platform/pushMessaging';
import {clearBegunForms} from './begunJob';
import {msg} from './monitorReport';
import {removePersistedJobs, restorePersistedJobs} from './persistedJobs';
import type {SessionFacilities} from './sessionStore';
import {removeUnusedFiles} from './unusedFiles';

/**
 * Without a session nobody needs the cipher, and the sign-in screen doesn't wait for it. A browser that can't load it is
 * told like any broken line.
 */
export const loadCipher = () =>
  import('./sessionRecord').catch(() => {
    throw {success: false, message: 'CONNECTION_ERROR'};
  });

/** The stored record was damaged, or written under another pass phrase. */
class UnreadableRecord extends Error {}

/** The stored record as this window of a browser last read or wrote it. In others a user may sign in or out, too. */
let lastKnownRecord: string | null = null;

/** Another window may hold another session by now. */
const isOwnSessionStored = async () => (await keyValueStore.read(settings.storageKey)) === lastKnownRecord;

/** Stands in place of a session that has ended without a sign-out. */
export const ENDED_SESSION = '';

/**
 * Gives, at once and as long as it isn't stopped, what another window has made of the stored session: a new one, `ENDED`,
 * or nothing after a sign-out.
 */
export function onStoredSessionChange(onChange: (encrypted: string | null) => void): () => void {
  const checkRecord = async () => {
    // A store that can't be read tells of no other session.
    const encrypted = await keyValueStore.read(settings.storageKey).catch(() => lastKnownRecord);
    if (encrypted !== lastKnownRecord) onChange(encrypted);
  };
  void checkRecord();
  return keyValueStore.watch(checkRecord);
}

export async function decryptSession(encrypted: string) {
  const {decryptRecord} = await loadCipher();
  try {
    return decryptRecord(encrypted, settings.storagePassPhrase);
  } catch {
    throw new UnreadableRecord();
  }
}

/** The session of another window is that of this one from now on, if it is still the stored one. */
export async function adoptStoredSession(encrypted: string) {
  const isStored = (await keyValueStore.read(settings.storageKey)) === encrypted;
  if (isStored) lastKnownRecord = encrypted;
  return isStored;
}

const chatClient = (isAwaited: boolean) => (isAwaited ? apiChatAtStart : apiChatAfterStart);

/** The running app's own: its servers, its encrypted store, its push messages and its navigator. */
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
        // The device has no free storage. The user goes on, and the next start asks for the sign-in. What a full device
        // doesn't let go either is the session before, and over.
        await keyValueStore.remove(settings.storageKey).catch(() => {});
        lastKnownRecord = await keyValueStore.read(settings.storageKey);
      }
    },
    async remove() {
      // Whatever can't be removed from the device.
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
      // A report is a single attempt.
    }
  },
  subscribe: () => pushService.subscribe(),
  notifications: [() => pushService.removeListener(), pushMessaging.removeDelivered, pushMessaging.cancelScheduled],
  closeSockets: closeHeldSocket,
  prepareFirst(routeName) {
    // The home screen does nothing before it is seen; the others may.
    if (routeName === 'MainDrawer' && navigationStore.navigation) navigationStore.navigation.prepare?.(routeName);
  },
  async openFirst(routeName) {
    await Promise.all([navigationStore.ready(), restorePersistedJobs()]);
    dispatch(routeName);
    void removeUnusedFiles();
  },
};
