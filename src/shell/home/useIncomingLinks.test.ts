/*
 * Mounts the hook twice, as when the home screen is mounted again, and checks that the launch link
 * opens once while later links still open.
 */
import {act, renderHook} from '@testing-library/react-native';
import {Linking} from 'react-native';
import {openOver} from '@/core/navigation/navigate';
import {useIncomingLinks} from './useIncomingLinks';

jest.mock('@/core/navigation/navigate');

test('opens the initial link only once', async () => {
  // Mirrors subscribing and removing, so that a listener left behind by the first mount would open
  // the second link twice.
  const listeners = new Set<(event: {url: string}) => void>();
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('kuvfield://chatRoom');
  jest.spyOn(Linking, 'addEventListener').mockImplementation((_, listener) => {
    listeners.add(listener);
    return {remove: () => listeners.delete(listener)} as never;
  });
  const first = renderHook(useIncomingLinks);
  // Lets the promises behind the launch link settle before the hook is unmounted.
  await act(async () => {});
  first.unmount();
  renderHook(useIncomingLinks);
  await act(async () => {});
  for (const listener of listeners) listener({url: 'kuvfield://carInsurance'});

  // One "ChatRoom" for two mounts, then one "CarIns" from the only listener left.
  expect(jest.mocked(openOver).mock.calls.map(([name]) => name)).toEqual(['ChatRoom', 'CarIns']);
});
