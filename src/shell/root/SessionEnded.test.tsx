import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {biometricRecord} from '@/core/device/biometricRecord';
import {sessionStore} from '@/core/session/sessionStore';
import {biometrics} from '@/platform/biometrics';
import {SessionEnded} from './SessionEnded';

jest.mock('@/platform/biometrics', () => ({biometrics: {deleteKeys: jest.fn(async () => {})}}));
jest.mock('./drawerScreens', () => ({
  loadSignInDialog: async () => require('@/dialogs/modals/account/ModalForceLogin').ModalForceLogin,
}));

test.each([
  ['expired', 'keeps', 0],
  ['unlisted', 'deletes', 1],
] as const)('if the session ended as "%s", the device %s the fingerprint sign-in keys', async (why, _, removals) => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  const remove = jest.spyOn(biometricRecord, 'remove');
  const leave = jest.spyOn(sessionStore, 'backlistDevice').mockResolvedValue();
  sessionStore.set({access_token: 'T', ended: null});
  render(<SessionEnded />);
  const settle = () => act(() => jest.advanceTimersByTimeAsync(500));

  act(() => {
    for (let times = 0; times < 2; times++) sessionStore.markSessionEnded('T', why);
  });
  await settle();
  fireEvent.press(screen.getByRole('button', {name: 'เข้าสู่ระบบอีกครั้ง'}));
  await settle();
  expect(leave).toHaveBeenCalledTimes(1);
  expect(biometrics.deleteKeys).toHaveBeenCalledTimes(removals);
  expect(remove).toHaveBeenCalledTimes(removals);
});
