/** @jest-environment node */
import {execFileSync} from 'node:child_process';
import {openRecord, sealRecord} from './sessionRecord';

jest.mock('@/platform/randomBytes', () => ({
  randomBytes: (length: number) => crypto.getRandomValues(new Uint8Array(length)),
}));

const PASS = 'abcdefghijklmnopqrstuvwxyz012345';
const openssl = (way: '-e' | '-d', input: string) =>
  execFileSync('openssl', ['enc', way, '-aes-256-cbc', '-md', 'md5', '-base64', '-A', '-pass', `pass:${PASS}`], {
    input,
    stdio: ['pipe', 'pipe', 'ignore'],
  }).toString();

test('other programs of the same form read the record, and the app reads theirs', () => {
  const record = {access_token: 'โทเคน-1', token_noti: 'WEB'};
  expect(JSON.parse(openssl('-d', sealRecord(record, PASS)))).toEqual(record);
  expect(openRecord(openssl('-e', JSON.stringify(record)), PASS)).toEqual(record);
});

test('another pass phrase opens nothing', () => {
  const sealed = sealRecord({access_token: 'T'}, PASS);
  expect(() => openRecord(sealed, PASS.toUpperCase())).toThrow();
});
