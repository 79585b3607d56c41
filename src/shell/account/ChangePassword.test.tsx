/*
 * Tests what happens after a password change that succeeded, was refused or got no response.
 * `change` opens the screen, submits a new password once and returns the app, with one canned
 * answer for the change and one for the sign-in that may follow.
 */
import {openScreen} from '@test/openScreen';
import {screen} from '@testing-library/react-native';
import {ChangePassword} from './ChangePassword';

const CHANGE = '/auth/change_password';
const LOGIN = '/auth/login';
const LOGOUT = '/auth/logout';
const toSignIn = [['dispatch', 'Login', {}]];

async function change(changed: unknown, signedIn: unknown) {
  const answers = {[CHANGE]: changed, [LOGIN]: signedIn, [LOGOUT]: {}};
  const app = await openScreen(ChangePassword, {params: {email: 'KV1', otp: '123456'}, answers});
  await app.type('กรอกรหัสผ่านใหม่', 'ใหม่1');
  // Both fields get the same text, as the button is disabled while the passwords differ.
  await app.type('กรอกรหัสผ่านใหม่ อีกครั้ง', 'ใหม่1');
  await app.press('ยืนยัน');
  return app;
}

test('tries to sign in with the new password if the response to the password change is lost', async () => {
  const {requests, moves} = await change('NETWORK_ERROR', {access_token: 'T'});
  expect(requests.map(({path}) => path)).toEqual([CHANGE, LOGIN, LOGOUT]);
  expect(requests[1].body).toMatchObject({email: 'KV1', password: 'ใหม่1'});
  expect(moves).toEqual(toSignIn);
});

// The last column is the number of hints that the new password may already work. A refusal leaves
// no such doubt, so it gets the button without the hint.
test.each([
  ['a lost response', 'NETWORK_ERROR', 'NETWORK_ERROR', 1],
  ['a refusal', {success: false, message: 'กรุณายืนยันรหัส OTP ก่อน'}, {success: false, message: 'รหัสผ่านไม่ถูกต้อง'}, 0],
])('offers a button to the sign-in screen after %s', async (_, changed, signedIn, hints) => {
  const {press, moves} = await change(changed, signedIn);
  expect(screen.queryAllByText(/อาจใช้ได้แล้ว/)).toHaveLength(hints);
  await press('ไปหน้าเข้าสู่ระบบ');
  expect(moves).toEqual(toSignIn);
});

test('tries to sign in with the new password at most twice if the password change keeps failing', async () => {
  const {press, requests} = await change('SERVER_ERROR', {success: false, message: 'รหัสผ่านไม่ถูกต้อง'});
  for (let i = 0; i < 3; i++) await press('ยืนยัน');
  const times = (wanted: string) => requests.filter(({path}) => path === wanted).length;
  // `change` presses the button once and the loop three times, which makes four changes, but just
  // two of them are followed by a sign-in.
  expect([times(CHANGE), times(LOGIN)]).toEqual([4, 2]);
});
