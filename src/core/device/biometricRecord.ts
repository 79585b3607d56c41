import {keyValueStore} from '@/platform/keyValueStore';

/** Stored in place of the keys when the user declined sign-in by fingerprint or face, or turned it off. */
export const BIOMETRIC_REFUSED = "DON'T NEED BIOMETRIC";

/** A public key of this device that the server accepted for the user. */
export interface BiometricKeyRecord {
  device_id: string;
  cuscode: string;
  publicKey: string;
}

type Owner = {device_id: string; cuscode: string | null};

const getStorageKey = ({device_id, cuscode}: Owner) => `BiometricKey#${device_id}-${cuscode}`;

/**
 * What a user decided on this device about signing in by fingerprint or face: a JSON list of keys, the mark of a
 * refusal, or nothing as long as they haven't been asked.
 */
export const biometricRecord = {
  read: (owner: Owner) => keyValueStore.read(getStorageKey(owner)),

  refuse: (owner: Owner) => keyValueStore.write(getStorageKey(owner), BIOMETRIC_REFUSED),

  remove: (owner: Owner) => keyValueStore.remove(getStorageKey(owner)),

  async add({device_id, cuscode, publicKey}: BiometricKeyRecord) {
    const key = getStorageKey({device_id, cuscode});
    const stored = await keyValueStore.read(key);
    const entries = stored && stored !== BIOMETRIC_REFUSED ? JSON.parse(stored) : [];
    await keyValueStore.write(key, JSON.stringify([...entries, {device_id, cuscode, publicKey}]));
  },
};
