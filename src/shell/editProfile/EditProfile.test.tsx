/*
 * Renders the whole edit screen with a fake `GET`, sensor and biometric record, and checks what
 * the user sees once loading has ended. The first test covers the row for sign-in by fingerprint
 * or face, which depends on both the sensor and the stored record. The second covers the retry
 * notice.
 */
import {act, render, screen} from '@testing-library/react-native';
import {BIOMETRIC_REFUSED, biometricRecord} from '@/core/device/biometricRecord';
import {GET_PROVINCE} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import {sessionStore} from '@/core/session/sessionStore';
import {biometrics} from '@/platform/biometrics';
import EditProfile from './EditProfile';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // The real hook throws outside a navigator, and these tests render the screen without one.
  useRoute: () => ({name: 'EditProfile'}),
}));
jest.mock('@/core/net/request', () => ({...jest.requireActual('@/core/net/request'), GET: jest.fn()}));

const SWITCH = /ลายนิ้วมือ\/ใบหน้า/;

test.each([
  ['is shown as allowed if the user has switched it on', true, '[{}]', 'อนุญาตแล้ว'],
  ['is shown as not allowed if the user has switched it off', true, BIOMETRIC_REFUSED, 'ไม่อนุญาต'],
  ['is hidden if the app has never offered to use fingerprints', true, null, null],
  ['is hidden on a device without a sensor', false, '[{}]', null],
])('the setting for sign-in by fingerprint %s', async (_, hasSensor, stored, state) => {
  jest.spyOn(biometrics, 'sensorAvailable').mockResolvedValue(hasSensor);
  jest.spyOn(biometricRecord, 'read').mockResolvedValue(stored);
  jest.mocked(GET).mockImplementation((async (path: string) => ({
    success: true,
    result: path === GET_PROVINCE ? {provinces: [], bank: []} : {},
  })) as typeof GET);
  // `pdpa` is the opposite of the expected state, so the terms row shows the other label. A query
  // that hit the wrong row would fail.
  sessionStore.set({cuscode: 'KV1', pdpa: state !== 'อนุญาตแล้ว'});
  render(<EditProfile />);
  // Lets the mocked promises settle, as the biometric setting is read only after the profile has
  // loaded.
  await act(async () => {});

  const row = screen.queryByRole('button', {name: SWITCH});
  if (state) expect(row).toHaveTextContent(new RegExp(`${state}$`));
  else expect(row).toBeNull();
});

test('lets the user retry if the profile is empty', async () => {
  // Both flags say success, so the load fails only when the missing `result` is read while filling
  // in the form.
  jest.mocked(GET).mockResolvedValue({success: true, message: '', result: undefined} as never);
  render(<EditProfile />);
  await act(async () => {});
  expect(screen.getByText('ลองอีกครั้ง')).toBeTruthy();
});
