import {keyValueStore} from '@/platform/keyValueStore';

/** The value that is stored if the user has declined to sign in by fingerprint or face, or has turned it off. */
export const BIOMETRIC_REFUSED = "DON'T NEED BIOMETRIC";

/** A public key that the server has accepted for a user's sign-in by fingerprint or face on this device. */
export interface BiometricKeyRecord {
  device_id: string;
  cuscode: string;
  publicKey: string;
}

type Owner = {device_id: string; cuscode: string | null};

const getStorageKey = ({device_id, cuscode}: Owner) => `BiometricKey#${device_id}-${cuscode}`;

/**
 * The stored record of whether a user signs in by fingerprint or face on this device: a JSON array of
 * `BiometricKeyRecord`s if they do, `BIOMETRIC_REFUSED` if they don't, and nothing if the app still has to ask them.
 */
export const biometricRecord = {
  read: (owner: Owner) => keyValueStore.read(getStorageKey(owner)),

  refuse: (owner: Owner) => keyValueStore.write(getStorageKey(owner), BIOMETRIC_REFUSED),

  remove: (owner: Owner) => keyValueStore.remove(getStorageKey(owner)),

  async add({device_id, cuscode, publicKey}: BiometricKeyRecord) {
    const key = getStorageKey({device_id, cuscode});
    const stored = await keyValueStore.read(key);
    const entries: BiometricKeyRecord[] = stored && stored !== BIOMETRIC_REFUSED ? JSON.parse(stored) : [];
    await keyValueStore.write(key, JSON.stringify([...entries, {device_id, cuscode, publicKey}]));
  },
};
