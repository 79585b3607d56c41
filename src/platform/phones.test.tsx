/*
 * Checks the phone modules for documents, PDFs, fonts, signatures, push messages, the position and
 * reloading against mocked native modules. Several tests hold back a mock's promise, check the
 * state in between, and then settle it by hand or by advancing fake timers. The mocks are shared
 * by the whole file and keep their call counts and lasting return values, so a test that counts
 * calls has to clear a mock that earlier tests used.
 */
import {getToken} from '@react-native-firebase/messaging';
import {act, fireEvent, render, renderHook, screen} from '@testing-library/react-native';
import {Asset} from 'expo-asset';
import {getDocumentAsync} from 'expo-document-picker';
import * as Location from 'expo-location';
import * as Notifications from 'expo-notifications';
import {createRef} from 'react';
import {RefreshControl as PlatformRefreshControl, View} from 'react-native';
import Pdf from 'react-native-pdf';
import {delay} from '@/core/clock';
import {chooseDocument} from './documents';
import {useAppFonts} from './fonts';
import {readPosition} from './location';
import {OverlayWindow} from './OverlayWindow';
import {PdfView} from './PdfView';
import type {PdfViewHandle} from './pdfTypes';
import {writePng} from './pngFile';
import {pushMessaging} from './pushMessaging';
import {RefreshControl} from './RefreshControl';

jest.mock('expo-document-picker', () => ({getDocumentAsync: jest.fn()}));
jest.mock('react-native-pdf', () => ({__esModule: true, default: () => null}));
jest.mock('react-native-view-shot', () => ({captureRef: async () => '/picture.jpg'}));
jest.mock('expo-location', () => ({
  Accuracy: {},
  enableNetworkProviderAsync: jest.fn(async () => {}),
  getLastKnownPositionAsync: jest.fn(async () => null),
  getCurrentPositionAsync: jest.fn(),
}));
// Permission is denied by default, which the first push token test relies on.
jest.mock('expo-notifications', () => ({
  requestPermissionsAsync: jest.fn(async () => ({granted: false})),
  setNotificationHandler: jest.fn(),
  scheduleNotificationAsync: jest.fn(),
  AndroidNotificationPriority: {},
}));
// `getToken` doesn't reject in these tests, so `requestToken` never gets as far as `getAPNSToken`,
// which this mock leaves out.
jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: jest.fn(),
  getToken: jest.fn(async () => 'TOKEN'),
  onMessage: jest.fn(),
}));
/**
 * Jest moves `jest.mock` calls above other code, and only lets their factories use outer variables
 * whose names start with `mock`.
 */
const mockWrite = jest.fn();
jest.mock('expo-file-system', () => {
  // Has to be a regular function, as arrow functions can't be called with `new`.
  const Place = function (this: object, _folder: unknown, name: string) {
    Object.assign(this, {uri: `file:///${name}`, create() {}, write: mockWrite});
  };
  return {Directory: Place, File: Place, Paths: {}};
});

test('hides dialogs while a system sheet is open', async () => {
  let close = (_: unknown) => {};
  // The sheet stays open until the test calls `close`.
  jest.mocked(getDocumentAsync).mockReturnValue(new Promise((resolve) => (close = resolve)) as never);
  // React calls a ref again when its element is unmounted or mounted anew. The single call
  // expected at the end thus proves that the content stayed mounted while it was hidden.
  const drawn = jest.fn();
  render(
    <OverlayWindow isHiddenWithScreen={false} onBack={() => {}}>
      <View testID="content" ref={drawn} />
    </OverlayWindow>,
  );
  const isShown = () => screen.queryByTestId('content') !== null;
  expect(isShown()).toBe(true);
  let picked: unknown;
  // `void` keeps `act` synchronous. Otherwise, it would wait for a promise that is still pending.
  act(() => void chooseDocument('application/pdf').then((document) => (picked = document)));
  expect(isShown()).toBe(false);
  await act(async () => close({assets: null}));
  expect([isShown(), picked]).toEqual([true, null]);
  expect(drawn).toHaveBeenCalledTimes(1);
});

test('two quick taps open only one system sheet', async () => {
  let choose = (_: unknown) => {};
  // Discards the call counted in the previous test.
  jest.mocked(getDocumentAsync).mockClear();
  jest.mocked(getDocumentAsync).mockReturnValue(new Promise((resolve) => (choose = resolve)) as never);
  // Both calls start before either can finish, so the second one finds the sheet open and resolves
  // to `null` without waiting for the first.
  const taps = [chooseDocument('application/pdf'), chooseDocument('application/pdf')];
  expect(await taps[1]).toBeNull();
  choose({assets: [{uri: 'file:///1.pdf', name: '1.pdf'}]});
  expect(await taps[0]).toHaveProperty('name', '1.pdf');
  expect(getDocumentAsync).toHaveBeenCalledTimes(1);

  // A failed sheet must not block later ones. The last call gets the promise that `choose` has
  // already resolved, which makes three calls: the first tap, the failure and this one.
  jest.mocked(getDocumentAsync).mockRejectedValueOnce(new Error('no room'));
  await expect(chooseDocument('application/pdf')).rejects.toThrow();
  await chooseDocument('application/pdf');
  expect(getDocumentAsync).toHaveBeenCalledTimes(3);
});

// A missing or generic type doesn't rule out a PDF, even if the name has no extension. The Word
// file is refused because its type names another format.
test.each([
  ['a.pdf', 'application/pdf', true],
  ['A.PDF', 'application/x-pdf', true],
  ['สัญญา', null, true],
  ['สัญญา', 'application/octet-stream', true],
  ['a.docx', 'application/vnd.openxmlformats-officedocument.wordprocessingml.document', false],
])('picks only PDFs: %s, reported as %s', async (name, mimeType, isPdf) => {
  const onChosen = jest.fn();
  jest.mocked(getDocumentAsync).mockResolvedValueOnce({assets: [{uri: 'file:///a', name, mimeType}]} as never);
  const document = await chooseDocument('application/pdf', onChosen);
  // For the Word file, this expects `false` itself, which differs from the `null` of a cancelled
  // choice.
  expect(document).toEqual(isPdf && expect.objectContaining({name, type: 'application/pdf'}));
  expect(onChosen).toHaveBeenCalledTimes(isPdf ? 1 : 0);
});

test('starts the app without its fonts if there is no space to store them', async () => {
  let arrive = () => {};
  // The first download stays pending until `arrive` makes it fail, whereas later ones fail at
  // once.
  jest
    .spyOn(Asset.prototype, 'downloadAsync')
    .mockRejectedValue(new Error('no room'))
    .mockReturnValueOnce(new Promise((_, reject) => (arrive = () => reject(new Error('no room')))));
  const {result} = renderHook(useAppFonts);
  await act(async () => {});
  // The pending download still holds back the app, even if others have already failed.
  expect(result.current).toBe(false);
  await act(async () => arrive());
  expect(result.current).toBe(true);
});

test('displays and captures all pages of a document', async () => {
  const document = createRef<PdfViewHandle>();
  render(<PdfView ref={document} source="https://a/1.pdf" />);
  const viewers = () => screen.UNSAFE_getAllByType(Pdf).map(({props}) => props);
  // Reports a length of three pages to the viewers that exist when it is called. Viewers that are
  // added as a result only load with the next call.
  const load = () => {
    for (const {onLoadComplete} of viewers()) act(() => onLoadComplete(3, '', {width: 210, height: 297}));
  };
  load();
  // The document's length is known by now, but the viewers of the added pages haven't loaded yet,
  // so a capture would be incomplete.
  await expect(document.current?.capture(1)).rejects.toThrow();
  load();
  expect(await document.current?.capture(1)).toBe('/picture.jpg');
  expect(viewers().map(({page}) => page)).toEqual([1, 2, 3]);
});

test('displays the remaining pages of a document when the `page` prop is removed', () => {
  const {rerender} = render(<PdfView source="https://a/1.pdf" page={1} />);
  const viewers = () => screen.UNSAFE_getAllByType(Pdf).map(({props}) => props);
  act(() => viewers()[0].onLoadComplete(2, '', {width: 210, height: 297}));
  expect(viewers().map(({page}) => page)).toEqual([1]);
  rerender(<PdfView source="https://a/1.pdf" />);
  // The second page appears without another `onLoadComplete`, so the length reported earlier must
  // have been kept.
  expect(viewers().map(({page}) => page)).toEqual([1, 2]);
});

test('retrying after an error downloads the document once, instead of using the cached one', () => {
  render(<PdfView source="https://a/1.pdf" />);
  const viewers = () => screen.UNSAFE_queryAllByType(Pdf).map(({props}) => props);
  const load = () => act(() => viewers()[0].onLoadComplete(2, '', {width: 210, height: 297}));
  const getCaching = () => viewers().map(({source}) => source.cache);
  load();
  // An error in one viewer replaces all of them with the retry button. `viewers` therefore uses
  // `queryAll`, as `getAll` throws if nothing is found.
  act(() => viewers()[1].onError());
  expect(viewers()).toEqual([]);
  fireEvent.press(screen.getByRole('button', {name: 'ลองอีกครั้ง'}));
  // The first viewer bypasses the cache to download the document again. The viewer added after it
  // has loaded uses the cache, so that there is only one new download.
  expect(getCaching()).toEqual([false]);
  load();
  expect(getCaching()).toEqual([false, true]);
});

test('rejects if there is no space to store a signature', async () => {
  // `writePng` has to await the write. Otherwise, it would return the URI of a file that was never
  // stored.
  mockWrite.mockRejectedValueOnce(new Error('no room'));
  await expect(writePng('sign.png', 'AAAA')).rejects.toThrow('no room');
});

test('returns a push token even if the user denies notifications', async () => {
  // `token` doesn't cancel its five-second delay when it resolves. With fake timers, that delay
  // doesn't go on in real time after the test.
  jest.useFakeTimers();
  expect(await pushMessaging.token()).toBe('TOKEN');
  expect(Notifications.requestPermissionsAsync).toHaveBeenCalled();

  pushMessaging.onForeground(() => {});
  const [[handler]] = jest.mocked(Notifications.setNotificationHandler).mock.calls;
  const shows = async (trigger: unknown) =>
    (await handler?.handleNotification({request: {trigger}} as never))?.shouldShowBanner;
  // A trigger of type `push` marks a message from the push service, which the OS must not display
  // in the foreground. A notification from `show` can have the trigger `null` and is displayed.
  expect([await shows({type: 'push'}), await shows(null)]).toEqual([false, true]);
  jest.useRealTimers();
});

test('creates a push token before the sign-in without asking for permission', async () => {
  // Clears the calls of the previous test, which did ask for permission, but keeps the
  // implementations, so `getToken` still resolves.
  jest.clearAllMocks();
  await pushMessaging.prepareToken();
  expect(getToken).toHaveBeenCalledTimes(1);
  expect(Notifications.requestPermissionsAsync).not.toHaveBeenCalled();
});

test('stops waiting for a push token after five seconds', async () => {
  jest.useFakeTimers();
  let allow = () => {};
  jest
    .mocked(Notifications.requestPermissionsAsync)
    .mockReturnValueOnce(new Promise((resolve) => (allow = () => resolve({} as never))));
  jest.mocked(getToken).mockReturnValueOnce(new Promise(() => {}));
  const ended = jest.fn();
  pushMessaging.token().catch(ended);
  // The user may take any time to answer the permission request. The five seconds only start after
  // `allow`, so a minute passes here without a rejection.
  await jest.advanceTimersByTimeAsync(60_000);
  allow();
  await jest.advanceTimersByTimeAsync(4999);
  expect(ended).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(ended).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

test('rejects if the position is not determined within 15 seconds', async () => {
  jest.useFakeTimers();
  jest.mocked(Location.getCurrentPositionAsync).mockReturnValue(new Promise(() => {}));
  const ended = jest.fn();
  readPosition().catch(ended);
  await jest.advanceTimersByTimeAsync(14_999);
  expect(ended).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(ended).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

// Turning on location services takes the user 20 seconds and finding the position another 14. The
// result after 34 seconds shows that the limit of 15 seconds excludes the time for the answer.
test.each([
  ['agrees', async () => {}],
  ['refuses', () => Promise.reject(new Error('refused'))],
])('has 15 seconds for the position after the user %s to turn on location services', async (_, answer) => {
  jest.useFakeTimers();
  const ask = () => delay(20_000).then(answer);
  jest.mocked(Location.enableNetworkProviderAsync).mockImplementationOnce(ask);
  // Unless `mayShowUserSettingsDialog` is `false`, this asks the user a second time. The call
  // would then take 20 + 14 = 34 seconds and exceed the limit.
  jest.mocked(Location.getCurrentPositionAsync).mockImplementation(async ({mayShowUserSettingsDialog = true} = {}) => {
    if (mayShowUserSettingsDialog) await ask();
    await delay(14_000);
    return {coords: {latitude: 13.75}} as never;
  });
  // Turns a rejection into a value at once, so that it isn't reported as unhandled while the
  // timers advance.
  const position = readPosition().catch(() => 'unknown');
  await jest.advanceTimersByTimeAsync(34_000);
  expect(await position).toEqual({latitude: 13.75});
  jest.useRealTimers();
});

// The indicator depends on the history: `refreshing` only counts after it has been `false` once,
// which marks the end of the first load.
test('shows the refresh indicator for reloads, but not for the first load', () => {
  const {rerender} = render(<RefreshControl refreshing />);
  const isShown = () => screen.UNSAFE_getByType(PlatformRefreshControl).props.refreshing;
  expect(isShown()).toBe(false);
  rerender(<RefreshControl refreshing={false} />);
  expect(isShown()).toBe(false);
  rerender(<RefreshControl refreshing />);
  expect(isShown()).toBe(true);
});
