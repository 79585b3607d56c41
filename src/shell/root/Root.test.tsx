import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {DeviceEventEmitter, Dimensions} from 'react-native';
import {ModalFrame} from '@/kit/base/ModalFrame';
import {restartWhenResized} from '@/platform/restart';
import {openUnlessSystemSheetIsOpen} from '@/platform/systemSheet';
import {Root} from './Root';
import {container, rootNavigator, setTreeMoves} from './rootNavigator';
import {paramsWithOpening} from './stackMoves';

jest.mock('react-native/Libraries/Utilities/BackHandler', () =>
  jest.requireActual('react-native/Libraries/Utilities/BackHandler.android'),
);
jest.mock('@/platform/restart');
jest.mock('./Splaz', () => ({Splaz: () => null}));
jest.mock('../account/Login', () => ({Login: () => null}));
jest.mock('./drawerScreens', () => ({drawerScreens: {MainDrawer: () => null, TeamDrawer: () => null}}));

test("a phone's back key calls `goBack` only once", async () => {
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

const [[{isBusy}]] = jest.mocked(restartWhenResized).mock.calls;

test("doesn't restart the app while a dialog is open", () => {
  render(<Root />);
  const dialog = render(<ModalFrame visible />);
  expect(isBusy()).toBe(true);
  dialog.unmount();
  expect(isBusy()).toBe(false);
});

const notification = {name: 'Noti', params: paramsWithOpening({}, 'over')};

test.each([
  ['a new quotation', [{name: 'Quotation'}], [true, true]],
  ['a new quotation below a notification', [{name: 'LifeQuotationScene'}, notification], [true, true]],
  ['a payment', [{name: 'Payment'}], [true, false]],
  ['the payment of a quotation', [{name: 'LifeQuotationScene'}, {name: 'PaymentLifeScene'}], [true, false]],
  ['the home screen', [{name: 'Home'}], [false, false]],
])('when the window becomes wider or narrower, %s stays open: %j', (_, routes, expected) => {
  render(<Root />);
  jest.spyOn(container, 'getRootState').mockReturnValue({routes} as never);
  const window = Dimensions.get('window');
  const isBusyAt = (width: number) => {
    Dimensions.set({window: {...window, width}});
    return isBusy();
  };
  expect([isBusyAt(window.width * 1.5), isBusyAt(window.width / 2)]).toEqual(expected);
  Dimensions.set({window});
  jest.restoreAllMocks();
});

test('treats a stuck system sheet as closed when the user touches the app again', async () => {
  render(<Root />);
  expect(isBusy()).toBe(false);
  const touch = () => fireEvent(screen.root, 'touchStart');
  const isFree = async () => (await openUnlessSystemSheetIsOpen(async () => true)) ?? false;
  void openUnlessSystemSheetIsOpen(() => new Promise(() => {}));
  // This touch is ignored, as it may be the second of two quick taps, before the sheet has opened.
  touch();
  expect(await isFree()).toBe(false);
  // A restart would lose the photo that is being taken in the sheet.
  expect(isBusy()).toBe(true);
  act(() => jest.advanceTimersByTime(3001));
  touch();
  expect(await isFree()).toBe(true);
});
