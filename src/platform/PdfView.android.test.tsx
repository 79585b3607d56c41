/*
 * Runs the Android `PdfView` with stubs for the native drawing module, downloads, the file system
 * and screenshots. Each test has to send a layout event after rendering, as the view draws nothing
 * while its width is 0. The path under which a document is saved is then passed on to `mockDraw`,
 * and `mockStatus` sets the HTTP status that a download reports.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {createRef} from 'react';
import {PdfView} from './PdfView';
import type {PdfViewHandle} from './pdfTypes';

const mockDraw = jest.fn(async (path: string, number: number, width: number, _isAlone: boolean) => ({
  uri: `file://${path}-${number}-${width}.jpg`,
  shape: 0.7,
  count: 3,
}));
jest.mock('expo', () => ({
  // Looks up `mockDraw` only when a page is drawn, as `PdfView` requests the native module while
  // it is being imported, before `mockDraw` has a value.
  requireNativeModule: () => ({draw: (...args: Parameters<typeof mockDraw>) => mockDraw(...args)}),
}));
jest.mock('react-native-view-shot', () => ({captureRef: async () => '/captured.jpg'}));
const mockWrite = jest.fn(async (_path: string, _content: string, _encoding: string) => {});
let mockStatus = 200;
jest.mock('react-native-blob-util', () => ({
  __esModule: true,
  default: {
    fs: {dirs: {CacheDir: '/cache'}, writeFile: (...args: Parameters<typeof mockWrite>) => mockWrite(...args)},
    config: ({path}: {path: string}) => ({
      fetch: () => {
        const response = Promise.resolve({info: () => ({status: mockStatus}), path: () => path});
        return Object.assign(response, {progress() {}, cancel() {}});
      },
    }),
  },
}));
beforeEach(() => jest.clearAllMocks());

const layOut = (width = 300) => act(async () => fireEvent(screen.root, 'layout', {nativeEvent: {layout: {width}}}));
const pages = () => screen.queryAllByLabelText(/^เอกสารหน้า/);

test('displays all pages of a document, and captures them when their images have loaded', async () => {
  const document = createRef<PdfViewHandle>();
  const onPages = jest.fn();
  render(<PdfView ref={document} source="https://a/1.pdf" onPages={onPages} />);
  await layOut();
  expect(onPages).toHaveBeenLastCalledWith(3);
  expect(pages()).toHaveLength(3);
  // The pages are drawn, but no image has reported `load` yet, so a capture could miss them.
  await expect(document.current?.capture(1)).rejects.toThrow();
  for (const page of pages()) fireEvent(page, 'load');
  expect(await document.current?.capture(1)).toBe('/captured.jpg');
});

test('reuses the saved document to draw another page or a larger image', async () => {
  const source = 'data:application/pdf;base64,AAAA';
  const {rerender} = render(<PdfView source={source} page={1} />);
  await layOut(300);
  await act(async () => rerender(<PdfView source={source} page={2} />));
  await layOut(600);
  expect(mockWrite.mock.calls).toEqual([[expect.stringMatching(/^\/cache\/.+\.pdf$/), 'AAAA', 'base64']]);
  // Drawing widths are in physical pixels and depend on the screen's density, so the first call
  // supplies the reference: a layout width of 300 gives `width`, and 600 gives twice that.
  const [[path, , width]] = mockDraw.mock.calls;
  expect(mockDraw.mock.calls).toEqual([
    [mockWrite.mock.calls[0][0], 1, width, true],
    [path, 2, width, true],
    [path, 2, 2 * width, true],
  ]);
  expect(pages()).toHaveLength(1);
});

test('stops drawing when the document is closed', async () => {
  let finish = () => {};
  // With a count of 3, two more pages would be drawn after this one if the view were still
  // mounted.
  mockDraw.mockReturnValueOnce(new Promise((resolve) => (finish = () => resolve({uri: '', shape: 1, count: 3}))));
  const {unmount} = render(<PdfView source="https://a/1.pdf" />);
  await layOut();
  unmount();
  await act(async () => finish());
  expect(mockDraw).toHaveBeenCalledTimes(1);
});

test('downloads a document again when the user taps retry after an error', async () => {
  mockStatus = 404;
  render(<PdfView source="https://a/1.pdf" />);
  await layOut();
  expect(pages()).toEqual([]);
  // Has to change before the press, which starts the new download. The view keeps its measured
  // width, so no second layout event is needed.
  mockStatus = 200;
  await act(async () => fireEvent.press(screen.getByRole('button', {name: 'ลองอีกครั้ง'})));
  expect(pages()).toHaveLength(3);
});
