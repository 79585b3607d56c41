import BlobUtil from 'react-native-blob-util';
import Share from 'react-native-share';
import {shareFile} from './shareFile';

jest.mock('react-native-blob-util', () => ({
  __esModule: true,
  default: {fs: {dirs: {CacheDir: '/cache'}, cp: jest.fn(), writeFile: jest.fn()}},
}));
jest.mock('react-native-share', () => ({__esModule: true, default: {open: jest.fn()}}));

const outer = 'file:///storage/1/Android/data/kuv/cache/a.jpg';
const named = '/cache/KUV-142530.pdf';

beforeEach(() => jest.useFakeTimers({now: new Date(2027, 0, 2, 14, 25, 30)}));
afterEach(() => jest.useRealTimers());

test.each([
  ['/cache/a.jpg', 'file:///cache/a.jpg', []],
  [outer, 'file:///cache/a.jpg', [outer, '/cache/a.jpg']],
  ['data:application/pdf;base64,UERG', `file://${named}`, [named, 'UERG', 'base64']],
])('shares the file %s as %s', async (path, url, written) => {
  const {cp, writeFile} = BlobUtil.fs;
  for (const write of [cp, writeFile]) jest.mocked(write).mockClear();
  await shareFile({path, type: '', message: ''});
  expect(Share.open).toHaveBeenLastCalledWith(expect.objectContaining({url}));
  expect([cp, writeFile].flatMap((write) => jest.mocked(write).mock.calls.flat())).toEqual(written);
});

test('does not overwrite a file while the share sheet is open', async () => {
  const {writeFile} = BlobUtil.fs;
  jest.mocked(writeFile).mockClear();
  let close = () => {};
  jest.mocked(Share.open).mockReturnValueOnce(new Promise((resolve) => (close = () => resolve({} as never))));
  const share = (content: string) => shareFile({path: `data:application/pdf;base64,${content}`, type: '', message: ''});
  const first = share('UERG');
  await share('RlBE');
  close();
  await first;
  expect(jest.mocked(writeFile).mock.calls).toEqual([[named, 'UERG', 'base64']]);
});
