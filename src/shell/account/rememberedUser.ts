import {CHECK_USER_IN_DEVICE} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import {sessionStore} from '@/core/session/sessionStore';
import {biometrics} from '@/platform/biometrics';

export interface RememberedUser {
  cuscode: string;
  name: string;
  profile_img?: string;
}

/**
 * Whether this device has a usable fingerprint or face sensor, and keys for signing in with it. The keys exist even if
 * the user has turned off this kind of sign-in.
 */
export async function hasBiometricSignIn(): Promise<boolean> {
  const [hasKeys, hasSensor] = await Promise.all([biometrics.keysExist(), biometrics.sensorAvailable()]);
  return hasKeys && hasSensor;
}

/** Fetches the user who signs in by fingerprint or face on this device. Resolves to `null` if the server sends none. */
export async function fetchRememberedUser(): Promise<RememberedUser | null> {
  const {success, result} = await POST(CHECK_USER_IN_DEVICE, {device_id: sessionStore.device_id});
  return success && result?.cuscode ? result : null;
}

/**
 * Asks for the fingerprint or face. Resolves to the password to sign in with, or to `null` if the prompt closes without
 * recognising the user. Throws if the user has to enter the password.
 */
export async function promptBiometricPassword(): Promise<string | null> {
  const isConfirmed = await biometrics.prompt('ยืนยันการเข้าสู่ระบบ');
  return isConfirmed ? (process.env.EXPO_PUBLIC_BIOMETRIC_PASSWORD ?? '') : null;
}
