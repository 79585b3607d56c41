import {biometrics} from '@/platform/biometrics';
import {BIOMETRIC_REFUSED, biometricRecord} from './biometricRecord';
import {checkBiometrics} from './biometrics';

jest.mock('@/platform/biometrics', () => ({biometrics: {sensorAvailable: jest.fn(), keysExist: jest.fn()}}));
const device = {device_id: 'd1', cuscode: 'KV10001', biometric_key: 'abc'};
const list = (publicKey: string, cuscode = device.cuscode) =>
  JSON.stringify([{device_id: device.device_id, cuscode, publicKey}]);

test.each([
  ['no sensor', false, true, null, false],
  ['no decision by the user', true, false, null, true],
  ['a refusal', true, false, BIOMETRIC_REFUSED, false],
  ['a record without a list of keys, treated as a refusal', true, true, '{"a":1}', false],
  ['the same key as on the server', true, true, list('abc'), false],
  ['an outdated key', true, true, list('old'), true],
  ['a key that is missing on the phone', true, false, list('abc'), true],
  ["another user's key", true, true, list('abc', 'KV2'), true],
])(
  'offers biometric sign-in unless it is unavailable, refused or already set up (%s)',
  async (_, sensor, keys, stored, offered) => {
    jest.mocked(biometrics.sensorAvailable).mockResolvedValue(sensor);
    jest.mocked(biometrics.keysExist).mockResolvedValue(keys);
    jest.spyOn(biometricRecord, 'read').mockResolvedValue(stored);
    expect(await checkBiometrics([device])).toBe(offered);
  },
);
