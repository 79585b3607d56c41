/*
 * Checks how a document's URL reaches the online viewer, and how the frame reacts to the events of
 * its web view. The web view is a stub that draws nothing, so the tests read the props that
 * `PdfFrame` passes to it and call the handlers themselves.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {Platform} from 'react-native';
import {WebView} from 'react-native-webview';
import {documentViewerUrl} from './documentViewerUrl';
import {openLink} from './openLink';
import {PdfFrame} from './PdfFrame';

jest.mock('react-native-webview', () => ({WebView: () => null}));
jest.mock('./openLink', () => ({openLink: jest.fn()}));
jest.mock('@/core/config', () => ({settings: {documentViewer: 'https://viewer/show?embedded=true&url='}}));

// The second and third URL contain characters that a query string would alter if they weren't
// encoded: `+` is read back as a space, `&` or `#` ends the value, and `%25` turns into `%`.
test.each([
  'https://a/b/plan.pdf?no=1',
  'https://a/ประกันรถ ชั้น 2+ & 3+.pdf',
  'https://a/%E0%B8%81%20100%25 #1.pdf?key=a%2Bb&no=2',
])('passes the URL %s to the document viewer without changing it', (address) => {
  expect(new URL(documentViewerUrl(address)).searchParams.get('url')).toBe(address);
});

test('does not encode a URL without special characters', () => {
  const plain = 'https://a/b/plan-1.pdf?no=1';
  expect(documentViewerUrl(plain)).toBe(`https://viewer/show?embedded=true&url=${plain}`);
});

test.each([
  ['ios', 'https://a/2+.pdf', false],
  ['android', 'https://viewer/show?embedded=true&url=https://a/2%2B.pdf', true],
] as const)(
  'on %s, a retry after an error opens %s with javaScriptEnabled set to %s',
  (system, address, hasScripts) => {
    jest.replaceProperty(Platform, 'OS', system);
    render(<PdfFrame source="https://a/2+.pdf" />);
    act(() => screen.UNSAFE_getByType(WebView).props.onHttpError?.({} as never));
    // The error message replaces the web view, so the lookup after the retry finds a newly mounted
    // one.
    expect(screen.UNSAFE_queryByType(WebView)).toBeNull();
    fireEvent.press(screen.getByRole('button', {name: 'ลองอีกครั้ง'}));
    const {source, javaScriptEnabled} = screen.UNSAFE_getByType(WebView).props;
    expect([source, javaScriptEnabled]).toEqual([{uri: address}, hasScripts]);
  },
);

test('opens the links of a document outside the app', () => {
  render(<PdfFrame source="https://a/1.pdf" />);
  const {onLoad, onShouldStartLoadWithRequest: mayOpen} = screen.UNSAFE_getByType(WebView).props;
  // Until `onLoad` runs, the frame may open even a different address, for example after a
  // redirect.
  expect([mayOpen?.({url: 'https://b/1.pdf'} as never), jest.mocked(openLink).mock.calls]).toEqual([true, []]);
  onLoad?.({} as never);
  expect([mayOpen?.({url: 'https://c'} as never), jest.mocked(openLink).mock.calls]).toEqual([false, [['https://c']]]);
});
