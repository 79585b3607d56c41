import {getRandomBytes} from 'expo-crypto';

/** Random bytes fit for keys and salts. */
export const randomBytes = (length: number): Uint8Array => getRandomBytes(length);
