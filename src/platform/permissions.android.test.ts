// biome-ignore lint/correctness/useReactNativePlatformComponents: this test only runs with Android's modules
import {Alert, PermissionsAndroid} from 'react-native';
import {permissions} from './permissions';

// Both requests start before the user answers, so the second has to share the answer to the first.
test('two quick taps ask for a permission only once', async () => {
  // Replaced as soon as the promise below is created, so that the test decides when the user
  // answers.
  let answer = (_: unknown) => {};
  const ask = jest
    .spyOn(PermissionsAndroid, 'request')
    .mockReturnValueOnce(new Promise((resolve) => (answer = resolve)) as never);
  const taps = [permissions.request('CAMERA'), permissions.request('CAMERA')];
  answer('granted');
  expect(await Promise.all(taps)).toEqual(['granted', 'granted']);
  expect(ask).toHaveBeenCalledTimes(1);
  // Once answered, a request isn't reused: the next one asks again and gets the new answer.
  ask.mockResolvedValueOnce('denied');
  expect(await permissions.request('CAMERA')).toBe('denied');
});

// A plain `denied` opens no dialog, as Android may still ask again. Only `never_ask_again` for
// reading files does.
test('offers to open the settings if the user has permanently denied access to stored files', async () => {
  const dialog = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const ask = jest.spyOn(PermissionsAndroid, 'request').mockResolvedValueOnce('denied');
  await permissions.request('READ_EXTERNAL_STORAGE');
  // Unlike the answer before, this one stays for both requests that follow.
  ask.mockResolvedValue('never_ask_again');
  // This permission is also requested for taking a photo, which works without it, so no dialog opens.
  await permissions.request('WRITE_EXTERNAL_STORAGE');
  expect(dialog).not.toHaveBeenCalled();
  expect(await permissions.request('READ_EXTERNAL_STORAGE')).toBe('never_ask_again');
  expect(dialog).toHaveBeenCalledTimes(1);
});
