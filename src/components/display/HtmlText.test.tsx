/*
 * Renders short HTML samples and checks which texts and links remain.
 */
import {render} from '@testing-library/react-native';
import {Linking} from 'react-native';
import {HtmlText} from './HtmlText';

test('renders neither scripts nor event handlers from HTML', () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  const {getByText, queryByText, getAllByRole} = render(
    <HtmlText
      html={`<h2>ประกาศ</h2><script>alert(1)</script><p onclick="x()">ข้อ <b>หนึ่ง</b></p><ol><li>ก</li><li>ข</li></ol>
        <ol start="3"><li>ค</li></ol>
        <a href="javascript:alert(1)">ร้าย</a> <a href="https://kuv.test/">ดี</a>`}
    />,
  );
  getByText('ประกาศ');
  getByText('หนึ่ง');
  // The first list has no `start` and counts from 1, so its second item gets 2. The other list
  // starts at 3.
  getByText('2. ข');
  getByText('3. ค');
  expect(queryByText(/alert/)).toBeNull();
  // Only the https address gets the link role. The `javascript:` anchor is rendered as plain text
  // without a tap handler.
  expect(getAllByRole('link')).toHaveLength(1);
  open.mockRestore();
});

test.each([
  ['a list item that contains a paragraph', '<ul><li><p>ก</p></li></ul>', '• ก'],
  ['a paragraph that contains an HTML comment', '<p>ก <!-- x -->ข</p>', 'ก ข'],
  ['bold text that contains a style element', '<b><style>p {color: red}</style>ก</b>', 'ก'],
])('renders only the visible text of %s', (_, html, text) => {
  // A string matches the whole text of an element, so leftover comment or style content would fail
  // the test.
  const {getByText} = render(<HtmlText html={html} />);
  getByText(text);
});
