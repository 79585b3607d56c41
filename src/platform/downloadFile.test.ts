/*
 * Runs `downloadFile` and `fetchFile` against a fake transfer and a fake clock. Each test calls
 * `transfer` before it starts a download, as this sets what `BlobUtil.config` returns. The test
 * then reports bytes and advances the clock, until it finishes the transfer or the transfer is
 * cancelled.
 */
import {Platform} from 'react-native';
import BlobUtil from 'react-native-blob-util';
import {downloadFile, fetchFile} from './downloadFile';

jest.mock('react-native-blob-util', () => ({
  __esModule: true,
  default: {fs: {dirs: {DocumentDir: '/documents'}}, config: jest.fn()},
}));

/** Mocks a download whose progress is controlled by the test. */
function transfer() {
  let finish = (_status: number) => {};
  let receive = (_bytes: number) => {};
  let fail = () => {};
  const task = new Promise((resolve, reject) => {
    finish = (status) => resolve({info: () => ({status}), path: () => '/documents/1.pdf'});
    fail = () => reject(new Error('cancelled'));
  });
  const progress = (report: typeof receive) => {
    receive = report;
  };
  const fetch = () => Object.assign(task, {progress, cancel: fail});
  jest.mocked(BlobUtil.config).mockReturnValue({fetch} as unknown as ReturnType<typeof BlobUtil.config>);
  // Looks up `receive` at call time, as the placeholder is only replaced once the download has
  // registered its `progress` callback.
  return {finish: (status = 200) => finish(status), receive: (bytes: number) => receive(bytes)};
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});
const pass = (seconds: number) => jest.advanceTimersByTime(seconds * 1000);

test('continues a slow download as long as data arrives', async () => {
  const {finish, receive} = transfer();
  const file = downloadFile('https://a/1.pdf', '1.pdf');
  // Waits 177 seconds in total, but never a full minute without new bytes.
  for (const bytes of [1, 2, 3]) {
    pass(59);
    receive(bytes);
  }
  finish();
  expect(await file).toBe('/documents/1.pdf');
});

test.each([
  ['downloadFile', () => downloadFile('https://a/1.pdf', '1.pdf')],
  ['fetchFile', () => fetchFile('https://a/1.pdf', {path: '/documents/1.pdf'})],
])('%s continues a download that reports 0 bytes until the end', async (_, start) => {
  const {finish, receive} = transfer();
  const file = start();
  // After 100 seconds the count is still 0, so it can't show whether data arrives.
  for (const seconds of [50, 50]) {
    pass(seconds);
    receive(0);
  }
  finish();
  expect(await file).toBe('/documents/1.pdf');
});

test('on Android, cancels a download after a minute without data', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const {receive} = transfer();
  const file = downloadFile('https://a/1.pdf', '1.pdf');
  receive(1);
  pass(30);
  // The count is still 1, so this report brings no new data, and the minute runs from the first
  // report: 30 + 30 seconds.
  receive(1);
  pass(30);
  await expect(file).rejects.toThrow('cancelled');
});

test('rejects if the server responds with an error status', async () => {
  const {finish} = transfer();
  const file = downloadFile('https://a/1.pdf', '1.pdf');
  finish(404);
  await expect(file).rejects.toThrow('404');
});
