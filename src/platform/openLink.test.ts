/*
 * Checks that repeated taps on a link open it once, while another link opens at once.
 */
import {Linking} from 'react-native';
import {openLink} from './openLink';

afterEach(() => jest.useRealTimers());

test('a double tap opens a URL only once', () => {
  jest.useFakeTimers();
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  for (const address of ['https://a', 'https://a', 'https://b']) void openLink(address);
  expect(openURL.mock.calls).toEqual([['https://a'], ['https://b']]);

  // 1000 ms exceed the 400 ms of a double tap, so the same URL opens again.
  jest.advanceTimersByTime(1000);
  void openLink('https://b');
  expect(openURL).toHaveBeenCalledTimes(3);
});
