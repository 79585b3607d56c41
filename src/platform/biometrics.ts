import {p256} from '@noble/curves/nist.js';
import {bytesToHex} from '@noble/hashes/utils.js';
import * as Sensor from 'expo-local-authentication';
import * as SecureStore from 'expo-secure-store';
import {randomBytes} from './randomBytes';

const KEY = 'biometric_key';

/** How a prompt ends that the user has seen, and may open again. */
const SEEN = ['user_cancel', 'system_cancel', 'app_cancel', 'user_fallback', 'authentication_failed', 'timeout'];
/** The sensor is locked, say, or the user has forbidden it. */
const UNUSABLE = {message: 'ใช้ลายนิ้วมือ/ใบหน้าไม่ได้ กรุณาเข้าสู่ระบบด้วยรหัสผ่าน'};

/** The fingerprint or face sensor, and the key pair that stands for this device's biometric sign-in. */
export const biometrics = {
  /** True when there is a sensor and the user has set it up. */
  sensorAvailable: async () => (await Sensor.hasHardwareAsync()) && (await Sensor.isEnrolledAsync()),

  keysExist: async () => (await SecureStore.getItemAsync(KEY)) !== null,

  /** Makes a new key pair in place of an earlier one and gives the public key. */
  async createKeys(): Promise<string> {
    const {secretKey, publicKey} = p256.keygen(randomBytes(p256.lengths.seed ?? 48));
    await SecureStore.setItemAsync(KEY, bytesToHex(secretKey), {
      keychainAccessible: SecureStore.WHEN_UNLOCKED_THIS_DEVICE_ONLY,
    });
    return bytesToHex(publicKey);
  },

  deleteKeys: () => SecureStore.deleteItemAsync(KEY),

  /** Asks for the fingerprint or face. False when it was cancelled or not recognised; fails when it can't be asked for. */
  async prompt(message: string): Promise<boolean> {
    const answer = await Sensor.authenticateAsync({
      promptMessage: message,
      cancelLabel: 'ยกเลิก',
      disableDeviceFallback: true,
    });
    if (!answer.success && !SEEN.includes(answer.error)) throw UNUSABLE;
    return answer.success;
  },
};
