// biome-ignore lint/correctness/useReactNativePlatformComponents: only Android has the module under test
import {PermissionsAndroid} from 'react-native';
import {permissions} from './permissions';

test('of two quick taps both get the one answer of the user who is asked for a permission', async () => {
  let answer = (_: unknown) => {};
  const ask = jest
    .spyOn(PermissionsAndroid, 'request')
    .mockReturnValueOnce(new Promise((resolve) => (answer = resolve)) as never);
  const taps = [permissions.request('CAMERA'), permissions.request('CAMERA')];
  answer('granted');
  expect(await Promise.all(taps)).toEqual(['granted', 'granted']);
  expect(ask).toHaveBeenCalledTimes(1);
  ask.mockResolvedValueOnce('denied');
  expect(await permissions.request('CAMERA')).toBe('denied');
});
