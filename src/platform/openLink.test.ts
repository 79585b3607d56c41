import {Linking} from 'react-native';
import {openLink} from './openLink';

test('a double tap opens an address once', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const opened = async (address: string, time: number) => {
    jest.useFakeTimers({now: time});
    open.mockClear();
    await openLink(address);
    return open.mock.calls.length;
  };
  expect(await opened('https://a/1.pdf', 10_000)).toBe(1);
  expect(await opened('https://a/1.pdf', 10_200)).toBe(0);
  expect(await opened('https://a/2.pdf', 10_300)).toBe(1);
  expect(await opened('https://a/2.pdf', 11_000)).toBe(1);
  expect(await opened('https://a/2.pdf', 5000)).toBe(1);
});
