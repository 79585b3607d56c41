import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {DeviceEventEmitter} from 'react-native';
import {ModalFrame} from '@/kit/base/ModalFrame';
import {restartWhenRefolded} from '@/platform/restart';
import {withSystemSheet} from '@/platform/systemSheet';
import {Root} from './Root';
import {container, rootNavigator, setTreeMoves} from './rootNavigator';

jest.mock('react-native/Libraries/Utilities/BackHandler', () =>
  jest.requireActual('react-native/Libraries/Utilities/BackHandler.android'),
);
jest.mock('@/platform/restart');
jest.mock('./Splaz', () => ({Splaz: () => null}));
jest.mock('../account/Login', () => ({Login: () => null}));
jest.mock('./drawerScreens', () => ({drawerScreens: {MainDrawer: () => null, TeamDrawer: () => null}}));

test("a phone's back key goes back once and by the app's own way, also after the app was drawn anew", async () => {
  const getBackActions = jest.fn(() => undefined);
  setTreeMoves({
    getOpenActions: () => undefined,
    getBackActions,
    getReturnActions: jest.fn(),
    createDrawerEntry: jest.fn(),
  });
  render(<Root />).unmount();
  render(<Root />);
  act(() => {
    rootNavigator.push('Login', {});
    rootNavigator.push('MainDrawer', {});
  });
  act(() => void DeviceEventEmitter.emit('hardwareBackPress'));
  expect(getBackActions).toHaveBeenCalledTimes(1);
  expect(container.getCurrentRoute()?.name).toBe('Login');
});

const [[{isBusy}]] = jest.mocked(restartWhenRefolded).mock.calls;

test('what is signed or typed in a dialog would be lost, too', () => {
  render(<Root />);
  const dialog = render(<ModalFrame visible />);
  expect(isBusy()).toBe(true);
  dialog.unmount();
  expect(isBusy()).toBe(false);
});

test('a sheet of the system that never tells of its end is over when the user touches the app again', async () => {
  render(<Root />);
  expect(isBusy()).toBe(false);
  const touch = () => fireEvent(screen.root, 'touchStart');
  const isFree = async () => (await withSystemSheet(async () => true)) ?? false;
  void withSystemSheet(() => new Promise(() => {}));
  // The second of two quick taps, while the sheet comes.
  touch();
  expect(await isFree()).toBe(false);
  // The photo that is taken there would be lost.
  expect(isBusy()).toBe(true);
  act(() => jest.advanceTimersByTime(3001));
  touch();
  expect(await isFree()).toBe(true);
});
