/*
 * Follows a user through three files in the card, as a quotation and as ordinary insurer files.
 * The native parts are mocked: PDFs become text that names their source and page, and the pager
 * becomes a button. This lets the test read which files are rendered, which indexes are reported
 * and which request a save sends.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {Pressable} from 'react-native';
import {POST} from '@/core/net/request';
import {CardInsurerFiles} from './CardInsurerFiles';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useRoute: () => ({name: 'DetailCode'}),
}));
jest.mock('@/platform/downloadFile', () => ({downloadFile: jest.fn(async () => 'file:///a.png')}));
jest.mock('@/platform/shareFile', () => ({}));
jest.mock('@/platform/PdfView', () => ({
  // The page suffix tells a PDF limited to one page from a fully rendered one.
  PdfView: ({source, page}: {source: string; page?: number}) => {
    const {Text} = jest.requireActual('react-native');
    return <Text>{`PDF ${source}${page ? ` page ${page}` : ''}`}</Text>;
  },
}));
jest.mock('@/core/net/request', () => ({POST: jest.fn(async () => ({success: false}))}));
const mockPress = Pressable;
// Turns the pages with a button instead of a swipe. The tests of `Pager` cover swiping.
jest.mock('@/components/pickers/Pager', () => ({
  // Renders the current page and the next one, since the card decides by itself how much of a
  // neighbouring file to draw.
  Pager: ({count, page, onChange, renderPage}: Parameters<typeof import('@/components/pickers/Pager').Pager>[0]) => {
    const Press = mockPress;
    return (
      <>
        {renderPage(page)}
        {page + 1 < count && renderPage(page + 1)}
        <Press role="button" aria-label="หน้าถัดไป" onPress={() => onChange(page + 1)} />
      </>
    );
  },
}));

/**
 * The upper-case extension checks that a PDF is recognised regardless of case.
 */
const files = ['https://a.b/1.PDF', 'https://a.b/2.jpg', 'https://a.b/3.pdf'];
const press = (name: string) => fireEvent.press(screen.getByRole('button', {name}));

test.each([
  ['NEW', [1, 2]],
  ['CODE', [1, 2]],
  [undefined, []],
])('with the prop flow set to %s, turning the pages passes the file indexes %j to getIndex', (flow, reported) => {
  const getIndex = jest.fn();
  render(<CardInsurerFiles files={files} flow={flow} getIndex={getIndex} />);
  // The card renders the pager only once it knows a width above 0, and no layout happens in tests.
  // The event is fired on a dot and handled by the surrounding view.
  fireEvent(screen.getByLabelText('ไฟล์ที่ 1 จาก 3'), 'layout', {nativeEvent: {layout: {width: 300}}});
  expect(screen.getByText('PDF https://a.b/1.PDF')).toBeTruthy();
  press('หน้าถัดไป');
  // The third file isn't in view yet, so only its first page is rendered.
  expect(screen.getAllByText(/^PDF/).map(({props}) => props.children)).toEqual(['PDF https://a.b/3.pdf page 1']);
  press('หน้าถัดไป');
  // The text must match in full, so "page 1" is gone: the file now in view is no longer limited to
  // its first page.
  expect(screen.getByText('PDF https://a.b/3.pdf')).toBeTruthy();
  expect(getIndex.mock.calls.flat()).toEqual(reported);

  expect(screen.queryByText('ไฟล์ที่ประกันแนบมา') === null).toBe(!!flow);
  // Quotations have no save button, so the rest applies only without a flow.
  if (flow) return;
  // A request that never settles keeps the first save running, so the second press must not send
  // another. The one request has to name the file in view, index 2.
  jest.mocked(POST).mockReturnValue(new Promise(() => {}));
  for (let times = 0; times < 2; times++) press('บันทึกรูป');
  expect(jest.mocked(POST).mock.calls).toEqual([['/pdf/convert_img', {url: files[2]}]]);
});
