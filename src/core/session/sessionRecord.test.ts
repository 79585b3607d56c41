/** @jest-environment node */
import {createDecipheriv, createHash} from 'node:crypto';
import {decryptRecord, encryptRecord} from './sessionRecord';

jest.mock('@/platform/randomBytes', () => ({
  randomBytes: (length: number) => crypto.getRandomValues(new Uint8Array(length)),
}));

const PASS = 'abcdefghijklmnopqrstuvwxyz012345';
const record = {access_token: 'โทเคน-1', token_noti: 'WEB'};
/** The same record, encrypted by `openssl enc -aes-256-cbc -md md5 -base64 -A -pass pass:…`. */
const opensslRecord =
  'U2FsdGVkX19he9ii7MsrcqwDQ2n8KWnaGGlql8qimo8GLNyPTBKqKeVOKE3yb+aRdS3dhsxRcC+VEN7/Mpl2TE2Kh30bUGvS32JFXx9YUBw=';

/** Decrypts a record with Node's own ciphers. */
function decryptWithNode(encrypted: string) {
  const bytes = Buffer.from(encrypted, 'base64');
  expect(bytes.subarray(0, 8).toString()).toBe('Salted__');
  const digest = (last: Buffer | string) =>
    createHash('md5').update(last).update(PASS).update(bytes.subarray(8, 16)).digest();
  const first = digest('');
  const second = digest(first);
  const cipher = createDecipheriv('aes-256-cbc', Buffer.concat([first, second]), digest(second));
  return cipher.update(bytes.subarray(16), undefined, 'utf8') + cipher.final('utf8');
}

test('encrypts and decrypts records in the same format as OpenSSL', () => {
  // The second record is as long as the answers for many jobs.
  for (const own of [record, {text: 'ก'.repeat(100_000)}])
    expect(JSON.parse(decryptWithNode(encryptRecord(own, PASS)))).toEqual(own);
  expect(JSON.parse(decryptWithNode(opensslRecord))).toEqual(record);
  expect(decryptRecord(opensslRecord, PASS)).toEqual(record);
});

test('throws if the pass phrase is wrong', () => {
  const encrypted = encryptRecord({access_token: 'T'}, PASS);
  expect(() => decryptRecord(encrypted, PASS.toUpperCase())).toThrow();
});
