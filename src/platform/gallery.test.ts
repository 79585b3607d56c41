/*
 * Tests both versions of `saveToGallery` with the gallery, dialogs and file helpers mocked, so
 * results are judged by which mocks were called. The phone version is driven by the permission
 * answer, the browser version by the user agent, `standalone` and the options. `browserLimits`
 * isn't mocked, so it decides from the faked `navigator`.
 */
import {requestPermissionsAsync, saveToLibraryAsync} from 'expo-media-library/legacy';
import {Alert, Linking} from 'react-native';
import {ensureDownloaded, openShareSheet} from './browserFiles';
import {saveToGallery} from './gallery';
import {saveToGallery as saveInBrowser} from './gallery.web';

// An empty module is enough, as `File` is only used on Android, inside a `try` block that ignores
// errors.
jest.mock('expo-file-system', () => ({}));
jest.mock('./browserFiles', () => ({
  heldFileName() {},
  ensureDownloaded: jest.fn(),
  openShareSheet: jest.fn(),
  async readFile() {},
}));
jest.mock('expo-media-library/legacy', () => ({requestPermissionsAsync: jest.fn(), saveToLibraryAsync: jest.fn()}));

test('offers to open the settings if the user has permanently denied access to the gallery', async () => {
  const dialog = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const settings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
  const saveWith = (granted: boolean, canAskAgain: boolean) => {
    jest.mocked(requestPermissionsAsync).mockResolvedValueOnce({granted, canAskAgain} as never);
    return saveToGallery('/1.jpg');
  };
  await saveWith(true, true);
  expect(saveToLibraryAsync).toHaveBeenCalledWith('file:///1.jpg');
  await expect(saveWith(false, true)).rejects.toThrow();
  expect(dialog).not.toHaveBeenCalled();

  await expect(saveWith(false, false)).rejects.toThrow();
  const [[, , buttons]] = dialog.mock.calls;
  expect(settings).not.toHaveBeenCalled();
  buttons?.find(({text}) => text === 'เปิดการตั้งค่า')?.onPress?.();
  expect(settings).toHaveBeenCalledTimes(1);
  // Still 1 from the granted call, as neither refusal may reach the library.
  expect(saveToLibraryAsync).toHaveBeenCalledTimes(1);
});

test.each([
  [true, 1, 0],
  [false, 0, 1],
])(
  "in an iPhone's browser, opens the share sheet only while the screen has focus (%s)",
  async (isInView, sheets, files) => {
    jest.spyOn(navigator, 'userAgent', 'get').mockReturnValue('iPhone');
    // `true` means that the user has chosen a target in the sheet, so `saveToGallery` returns
    // before it reaches `ensureDownloaded`.
    jest.mocked(openShareSheet).mockClear().mockResolvedValue(true);
    await saveInBrowser('blob:1', {waitForFocus: async () => isInView});
    expect([openShareSheet, ensureDownloaded].map((save) => jest.mocked(save).mock.calls.length)).toEqual([
      sheets,
      files,
    ]);
  },
);

test.each([
  ['iPhone', 1],
  ['Macintosh', 0],
])('as an installed web app, shares photos on iPhones, but downloads them on Macs (%s)', async (device, sheets) => {
  Object.assign(navigator, {standalone: true});
  jest.spyOn(navigator, 'userAgent', 'get').mockReturnValue(device);
  jest.mocked(openShareSheet).mockClear().mockResolvedValue(true);
  // With `keepsFile`, being an iPhone isn't enough for the share sheet: only `isLimitedBrowser`
  // can still choose it.
  await saveInBrowser('blob:1', {keepsFile: true});
  expect(openShareSheet).toHaveBeenCalledTimes(sheets);
});
