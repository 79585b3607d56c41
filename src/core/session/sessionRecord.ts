import {cbc} from '@noble/ciphers/aes.js';
import {md5} from '@noble/hashes/legacy.js';
import {concatBytes, utf8ToBytes} from '@noble/hashes/utils.js';
import {randomBytes} from '@/platform/randomBytes';

const PREFIX = utf8ToBytes('Salted__');
const SALT_LENGTH = 8;
const KEY_LENGTH = 32;
const IV_LENGTH = 16;

/**
 * Encrypts a record, such as the stored session, in OpenSSL's salted format: "Salted__", the salt and the AES-256-CBC
 * ciphertext, in Base64. Every version of the app can read this format.
 */
export function encryptRecord(record: object, passPhrase: string): string {
  const salt = randomBytes(SALT_LENGTH);
  const text = cipher(passPhrase, salt).encrypt(utf8ToBytes(JSON.stringify(record)));
  return btoa(Array.from(concatBytes(PREFIX, salt, text), (byte) => String.fromCharCode(byte)).join(''));
}

/** Decrypts a record of the type `T`. Throws if it was encrypted with another pass phrase or has another format. */
export function decryptRecord<T>(encrypted: string, passPhrase: string): T {
  const bytes = Uint8Array.from(atob(encrypted), (letter) => letter.charCodeAt(0));
  const start = PREFIX.length + SALT_LENGTH;
  const text = cipher(passPhrase, bytes.subarray(PREFIX.length, start)).decrypt(bytes.subarray(start));
  return JSON.parse(new TextDecoder().decode(text));
}

function cipher(passPhrase: string, salt: Uint8Array) {
  const secret = concatBytes(utf8ToBytes(passPhrase), salt);
  let derived = new Uint8Array();
  for (let last = derived; derived.length < KEY_LENGTH + IV_LENGTH; derived = concatBytes(derived, last))
    last = md5(concatBytes(last, secret));
  return cbc(derived.subarray(0, KEY_LENGTH), derived.subarray(KEY_LENGTH, KEY_LENGTH + IV_LENGTH));
}
