/*
 * Tests the sign-in screen against slow responses, repeated taps, refused passwords and failed
 * fingerprint or face prompts. Device modules are mocked, and `openScreen` answers requests by
 * path. Tests that depend on timing use `late` to hold back a response or the push token, look at
 * the screen while it waits, and then release it with `send` followed by `settle`.
 */
import {screen} from '@testing-library/react-native';
import {authenticateAsync} from 'expo-local-authentication';
import {pushMessaging} from '@/platform/pushMessaging';
import {openScreen} from '../../../tools/test/openScreen';
import {Login} from './Login';

// Login starts a timer that preloads the drawer, so the stub keeps these tests from loading its
// screens.
jest.mock('../root/drawerScreens', () => ({preloadDrawer: () => {}}));
jest.mock('@/platform/pushMessaging', () => ({pushMessaging: {token: jest.fn(), prepareToken: jest.fn()}}));
// The sign-in by fingerprint or face needs stored keys as well as a usable sensor. This mock and
// the next one describe a device that has both.
jest.mock('expo-secure-store', () => ({getItemAsync: async () => 'key'}));
jest.mock('expo-local-authentication', () => ({
  hasHardwareAsync: async () => true,
  isEnrolledAsync: async () => true,
  authenticateAsync: jest.fn(),
}));

const REMEMBERED = '/auth/check_user_device';
const REGISTER = '/default/status_register';

/** Creates a response that arrives when the test calls `send`. */
function late(result: unknown) {
  // The promise runs its callback at once, so this placeholder is already replaced when `late`
  // returns.
  let send = () => {};
  const answer = new Promise((resolve) => {
    send = () => resolve(result);
  });
  // `answer` returns the same promise on every call, so a single `send` settles earlier and later
  // requests alike.
  return {answer: () => answer, send: () => send()};
}

test('keeps the typed text when slow responses arrive', async () => {
  const remembered = late({cuscode: 'KV10001', name: 'สมชาย'});
  const register = late(true);
  const {settle, type} = await openScreen(Login, {
    answers: {[REMEMBERED]: remembered.answer, [REGISTER]: register.answer},
  });
  // The screen stays empty while the registration status loads, so there is no sign-in button yet.
  expect(screen.queryByText('เข้าสู่ระบบ')).toBeNull();
  // Lets the time run until Login stops waiting. Its limit is 3000 milliseconds, after which the
  // form has to be usable although neither response has arrived.
  await settle(2500);
  expect(screen.queryByText('กรุณารอสักครู่')).toBeNull();
  await type('รหัสผู้ใช้งาน', 'KV2');
  // Both responses arrive after the typing. The registration status must still add its link, but
  // the remembered user must not replace the form or the typed "KV2".
  for (const {send} of [remembered, register]) send();
  await settle();
  expect(screen.getByText('ลงทะเบียน')).toBeOnTheScreen();
  expect(screen.getByLabelText('รหัสผู้ใช้งาน')).toHaveDisplayValue('KV2');
});

test('ignores taps on the sign-in button while waiting for the push token', async () => {
  const token = late('TOKEN');
  jest.mocked(pushMessaging.token).mockImplementation(token.answer as never);
  // Drops calls recorded by earlier tests, so that the count below covers this screen alone.
  jest.mocked(pushMessaging.prepareToken).mockClear();
  const {type, press, requests, settle} = await openScreen(Login, {answers: {[REMEMBERED]: {}, [REGISTER]: false}});
  expect(pushMessaging.prepareToken).toHaveBeenCalledTimes(1);
  await type('รหัสผู้ใช้งาน', 'KV10001');
  await type('รหัสผ่าน', 'x');
  await press('เข้าสู่ระบบ');
  expect(screen.getByRole('button', {busy: true})).toBeOnTheScreen();
  // The second tap happens while the sign-in still waits for the token.
  await press('เข้าสู่ระบบ');
  token.send();
  await settle();
  const sent = requests.filter(({path}) => path === '/auth/login');
  // Comparing with a list of one element checks two things: that the second tap sent nothing, and
  // that the request waited for the token.
  expect(sent).toEqual([expect.objectContaining({body: expect.objectContaining({token_noti: 'TOKEN'})})]);
});

test('shows no spinner between a refused sign-in and its warning', async () => {
  const token = late('TOKEN');
  jest.mocked(pushMessaging.token).mockImplementation(token.answer as never);
  const {type, press, settle} = await openScreen(Login, {
    answers: {
      [REMEMBERED]: {},
      [REGISTER]: false,
      '/auth/login': {success: false, result: {}, message: 'รหัสผ่านไม่ถูกต้อง'},
    },
  });
  await type('รหัสผู้ใช้งาน', 'KV10001');
  await type('รหัสผ่าน', 'x');
  await press('เข้าสู่ระบบ');
  token.send();
  // Stops between the refusal and the warning. At this moment neither the busy button nor the
  // warning may be visible, and the next `settle` brings up the warning.
  await settle(400);
  // The invisible character prevents a line break within the word.
  const warning = 'รหัส\u2060ผ่านไม่ถูกต้อง';
  expect(screen.queryByText(warning)).toBeNull();
  expect(screen.queryByRole('button', {busy: true})).toBeNull();
  await settle();
  expect(screen.getByText(warning)).toBeOnTheScreen();
});

describe('sign-in by fingerprint or face', () => {
  const tryWith = async (error: string) => {
    const {press, messages} = await openScreen(Login, {
      answers: {[REMEMBERED]: {cuscode: 'KV10001', name: 'สมชาย'}, [REGISTER]: false},
    });
    // Set just before the tap, so that the prompt opened by this tap uses up the one-time result.
    jest.mocked(authenticateAsync).mockResolvedValueOnce({success: false, error} as never);
    await press('เข้าสู่ระบบ');
    return messages;
  };

  // For these errors the prompt resolves to `null`. Login then does nothing, so the card stays and
  // no message appears.
  test.each(['user_cancel', 'system_cancel', 'authentication_failed', 'timeout', 'unable_to_process'])(
    'can be repeated after the error "%s"',
    async (error) => {
      expect(await tryWith(error)).toEqual([]);
      expect(screen.getByText('สมชาย')).toBeOnTheScreen();
    },
  );

  // These errors make the prompt throw. Login then forgets the remembered user, which swaps the
  // card for the form, and copies the `cuscode` into it.
  test.each(['user_fallback', 'lockout', 'not_available', 'unknown: -1004, Caller moved to background.'])(
    'is replaced by the form, with the username filled in, after the error "%s"',
    async (error) => {
      expect(await tryWith(error)).toEqual(['ใช้ลายนิ้วมือ/ใบหน้าไม่ได้ กรุณาเข้าสู่ระบบด้วยรหัสผ่าน']);
      expect(screen.getByLabelText('รหัสผู้ใช้งาน').props.value).toBe('KV10001');
      expect(screen.getByLabelText('รหัสผ่าน').props.value).toBe('');
    },
  );
});
