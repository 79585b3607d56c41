import {Platform} from 'react-native';
import BlobUtil from 'react-native-blob-util';
import Share from 'react-native-share';
import {shareFile} from './shareFile';

jest.mock('react-native-blob-util', () => ({
  __esModule: true,
  default: {fs: {dirs: {CacheDir: '/cache'}, cp: jest.fn(), writeFile: jest.fn()}},
}));
jest.mock('react-native-share', () => ({__esModule: true, default: {open: jest.fn()}}));

const outer = 'file:///storage/1/Android/data/kuv/cache/a.jpg';

test.each([
  ['android', '/cache/a.jpg', 'file:///cache/a.jpg', []],
  ['android', outer, 'file:///cache/a.jpg', [outer, '/cache/a.jpg']],
  ['android', 'data:application/pdf;base64,UERG', 'data:application/pdf;base64,UERG', []],
  ['ios', 'data:application/pdf;base64,UERG', 'file:///cache/KUV.pdf', ['/cache/KUV.pdf', 'UERG', 'base64']],
] as const)('on %s, shares the file %s as %s', async (os, path, url, written) => {
  jest.replaceProperty(Platform, 'OS', os);
  const {cp, writeFile} = BlobUtil.fs;
  for (const write of [cp, writeFile]) jest.mocked(write).mockClear();
  await shareFile({path, type: '', message: ''});
  expect(Share.open).toHaveBeenLastCalledWith(expect.objectContaining({url, filename: 'KUV'}));
  expect([cp, writeFile].flatMap((write) => jest.mocked(write).mock.calls.flat())).toEqual(written);
});
