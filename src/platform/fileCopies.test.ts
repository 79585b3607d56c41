/*
 * Tests `fileCopies` on a fake disk: `mockFolders` maps a folder's path to the names in it, and
 * the mocked `ls` and `unlink` read and change that map. Each test assigns the map before its
 * first call. A subfolder needs both a name in its parent's list and a key of its own, because
 * `list` finds it by name and then lists it.
 */
import {Platform} from 'react-native';
import {fileCopies} from './fileCopies';

/** The files on the phone, by folder. */
let mockFolders: Record<string, string[]>;

jest.mock('react-native-blob-util', () => ({
  __esModule: true,
  default: {
    fs: {
      dirs: {CacheDir: '/app/Library/Caches', DocumentDir: '/app/Documents', SDCardDir: '/card/files'},
      ls: async (path: string) => {
        // `list` builds the temporary folder's path with `..`, so `/card/files/../cache` has to
        // become `/card/cache` to match a key.
        const names = mockFolders[require('node:path').normalize(path)];
        if (!names) throw new Error(`No such file '${path}'`);
        return names;
      },
      unlink: async (path: string) => delete mockFolders[path],
    },
  },
}));

const cache = '/app/Library/Caches';
const shared = {
  [cache]: [
    'ImagePicker',
    'png',
    'WebView',
    'ExponentAsset-1.ttf',
    '1_image_marker.jpg',
    '2.pdf',
    '3.pdf.tmp',
    'http.db',
  ],
  [`${cache}/ImagePicker`]: ['4.heic'],
  [`${cache}/png`]: ['5'],
  [`${cache}/WebView`]: ['6.png'],
  '/app/Documents': ['kuv_7.pdf', 'copies', 'store'],
  '/app/Documents/copies': ['11.jpg'],
  '/app/tmp': ['ReactNative', 'kuv-Inbox', 'download.tmp'],
  '/app/tmp/ReactNative': ['8.jpg'],
  '/app/tmp/kuv-Inbox': ['สัญญา.pdf'],
  '/card/cache': ['ReactNative-snapshot-image9.jpg'],
  '/card/files': ['10.jpg'],
};
/**
 * `5` has no extension and is found only through its folder `png`, while `6.png` is left out
 * because `list` doesn't enter `WebView`.
 */
const onBoth = ['1_image_marker.jpg', '2.pdf', '3.pdf.tmp', '4.heic', '5', 'kuv_7.pdf', '11.jpg'];

test.each([
  ['android', [...onBoth, 'ReactNative-snapshot-image9.jpg']],
  ['ios', [...onBoth, '8.jpg', 'สัญญา.pdf']],
] as const)('on %s, lists only the images and documents that the app has copied or created', async (os, names) => {
  jest.replaceProperty(Platform, 'OS', os);
  mockFolders = shared;
  const found = await fileCopies.list();
  expect(found.map((path) => path.slice(path.lastIndexOf('/') + 1)).sort()).toEqual([...names].sort());
});

test('returns an empty list if the folders do not exist', async () => {
  mockFolders = {};
  expect(await fileCopies.list()).toEqual([]);
});

test('removes the images that React Native has cached on Android', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  mockFolders = {[cache]: ['image_cache', '2.pdf'], [`${cache}/image_cache`]: ['1.cnt']};
  await fileCopies.removeCachedImages();
  // The mocked `unlink` deletes only the key, so the folder's name stays in its parent's list.
  expect(mockFolders).toEqual({[cache]: ['image_cache', '2.pdf']});
});
