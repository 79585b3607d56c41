import {CHECK_USER_IN_DEVICE} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import {sessionStore} from '@/core/session/sessionStore';
import {biometrics} from '@/platform/biometrics';

export interface RememberedUser {
  cuscode: string;
  name: string;
  profile_img?: string;
}

/** The user who signs in by fingerprint or face on this device, when the server still knows them. `onAsk` tells that it is asked. */
export async function findRememberedUser(onAsk: () => void): Promise<RememberedUser | null> {
  const [hasKeys, hasSensor] = await Promise.all([biometrics.keysExist(), biometrics.sensorAvailable()]);
  if (!hasKeys || !hasSensor) return null;
  onAsk();
  const answer = await POST(CHECK_USER_IN_DEVICE, {device_id: sessionStore.device_id});
  return answer.success && answer.result?.cuscode ? answer.result : null;
}

/** Asks for the fingerprint or face and gives what stands in for the user's own password. */
export async function confirmUser(): Promise<string | null> {
  const isConfirmed = await biometrics.prompt('ยืนยันการเข้าสู่ระบบ');
  return isConfirmed ? (process.env.EXPO_PUBLIC_BIOMETRIC_PASSWORD ?? '') : null;
}
