import {getRandomBytes} from 'expo-crypto';

/** Returns random bytes that are suitable for keys and salts. */
export const randomBytes = (length: number): Uint8Array => getRandomBytes(length);
