import {requestLocationPermission} from '@/platform/location';
import {permissions} from '@/platform/permissions';
import {checkPermission, checkPermissionCamera, checkPermissionLocation, isSavingRefused} from './permissions';

jest.mock('@/core/clock', () => ({delay: async () => {}}));
jest.mock('@/platform/location', () => ({requestLocationPermission: jest.fn()}));
jest.mock('@/platform/permissions', () => ({permissions: {isHeld: jest.fn(), request: jest.fn()}}));
const isHeld = jest.mocked(permissions.isHeld);
const request = jest.mocked(permissions.request);

const device = (level: number | null, answers: Record<string, string> = {}) => {
  permissions.level = level;
  isHeld.mockReset().mockImplementation(async (name) => answers[name] === 'held');
  request.mockReset().mockImplementation(async (name) => answers[name] ?? 'granted');
};
const getRequestedNames = () => request.mock.calls.map(([name]) => name);

test.each([
  ['not Android', null, {}, true, []],
  ['Android 12, already granted', 32, {READ_EXTERNAL_STORAGE: 'held'}, true, ['WRITE_EXTERNAL_STORAGE']],
  [
    'Android 12, denied',
    32,
    {READ_EXTERNAL_STORAGE: 'denied'},
    false,
    ['WRITE_EXTERNAL_STORAGE', 'READ_EXTERNAL_STORAGE'],
  ],
  ['Android 13', 33, {READ_EXTERNAL_STORAGE: 'never_ask_again'}, true, []],
])(
  'the app can read files if the OS requires no permission or the user grants it (%s)',
  async (_, level, answers, allowed, questions) => {
    device(level, answers as Record<string, string>);
    expect(await checkPermission()).toBe(allowed);
    expect(getRequestedNames()).toEqual(questions);
  },
);

test.each([
  [32, 'granted', true, ['WRITE_EXTERNAL_STORAGE', 'CAMERA']],
  [33, 'denied', false, ['CAMERA']],
])('requests access to the camera on Android API level %p', async (level, answer, allowed, questions) => {
  device(level, {CAMERA: answer});
  expect(await checkPermissionCamera()).toBe(allowed);
  expect(getRequestedNames()).toEqual(questions);
});

test('warns the user if access to the location is denied', async () => {
  const warn = jest.fn();
  jest.mocked(requestLocationPermission).mockResolvedValue(false);
  expect(await checkPermissionLocation(warn)).toBe(false);
  expect(warn).toHaveBeenCalledWith({type: 'warn', header: 'กรุณาอนุญาตการเข้าถึง'});
});

test('resolves to undefined if a permission request fails', async () => {
  device(32);
  isHeld.mockRejectedValue(new Error('no activity'));
  expect(await checkPermission()).toBeUndefined();
});

test.each([
  [28, 'denied', false],
  [30, 'denied', true],
  [30, 'never_ask_again', false],
  [33, 'denied', false],
])(
  'on Android API level %p with the storage permission "%s", isSavingRefused returns %s',
  async (level, answer, refused) => {
    device(level, {WRITE_EXTERNAL_STORAGE: answer});
    expect(await isSavingRefused()).toBe(refused);
  },
);
