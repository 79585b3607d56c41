import {p256} from '@noble/curves/nist.js';
import {bytesToHex} from '@noble/hashes/utils.js';
import * as Sensor from 'expo-local-authentication';
import * as SecureStore from 'expo-secure-store';
import {randomBytes} from './randomBytes';

const KEY = 'biometric_key';

/** Errors after which the user can simply try again, such as a cancelled prompt or an unreadable fingerprint. */
const RETRYABLE_ERRORS = [
  'user_cancel',
  'system_cancel',
  'app_cancel',
  'authentication_failed',
  'timeout',
  'unable_to_process',
];
/**
 * Thrown if the sensor can't be used, for example because it is locked or the user has denied access. Also thrown if the
 * user presses "Enter Password", which iPhones offer after a failed attempt.
 */
const UNUSABLE = {message: 'ใช้ลายนิ้วมือ/ใบหน้าไม่ได้ กรุณาเข้าสู่ระบบด้วยรหัสผ่าน'};

/** Functions for biometric sign-in, which uses the fingerprint or face sensor and a key pair on this device. */
export const biometrics = {
  /** Whether the device has a sensor and the user has set it up. */
  sensorAvailable: async () => (await Sensor.hasHardwareAsync()) && (await Sensor.isEnrolledAsync()),

  keysExist: async () => (await SecureStore.getItemAsync(KEY)) !== null,

  /** Creates a key pair, which replaces the previous one. Returns the public key. */
  async createKeys(): Promise<string> {
    const {secretKey, publicKey} = p256.keygen(randomBytes(p256.lengths.seed ?? 48));
    await SecureStore.setItemAsync(KEY, bytesToHex(secretKey), {
      keychainAccessible: SecureStore.WHEN_UNLOCKED_THIS_DEVICE_ONLY,
    });
    return bytesToHex(publicKey);
  },

  deleteKeys: () => SecureStore.deleteItemAsync(KEY),

  /**
   * Asks for the fingerprint or face. Resolves to `false` if the prompt closes without recognising the user. Throws if
   * the user has to enter a password instead.
   */
  async prompt(message: string): Promise<boolean> {
    const answer = await Sensor.authenticateAsync({
      promptMessage: message,
      cancelLabel: 'ยกเลิก',
      disableDeviceFallback: true,
    });
    if (!answer.success && !RETRYABLE_ERRORS.includes(answer.error)) throw UNUSABLE;
    return answer.success;
  },
};
