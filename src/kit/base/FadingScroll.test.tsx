/*
 * Feeds a list made-up layout and scroll events, as no real layout happens in tests, and checks
 * when the arrow of `FadingScroll` is rendered.
 */
import {swipe} from '@test/swipe';
import {fireEvent, render, screen} from '@testing-library/react-native';
import {FlatList, type ScrollViewProps} from 'react-native';
import {Text} from '@/platform/Text';
import {renderFadingScroll} from './FadingScroll';

const ROW = 50;

/**
 * Renders `rows` rows in a window `seen` high and returns a function that scrolls through the
 * given offsets. `room` is the height that padding adds to the content, and has to match the
 * style.
 */
function show(rows: number, seen: number, contentContainerStyle?: ScrollViewProps['contentContainerStyle'], room = 0) {
  render(
    <FlatList
      testID="list"
      data={Array.from({length: rows}, (_, row) => row)}
      renderItem={({item}) => <Text>{item}</Text>}
      renderScrollComponent={renderFadingScroll}
      contentContainerStyle={contentContainerStyle}
    />,
  );
  const list = screen.getByTestId('list');
  fireEvent(list, 'layout', {nativeEvent: {layout: {x: 0, y: 0, width: 300, height: seen}}});
  fireEvent(list, 'contentSizeChange', 300, rows * ROW + room);
  return (...places: number[]) => swipe(list, places, {shown: seen, whole: rows * ROW + room});
}
const tellsMore = () => screen.queryByTestId('more-below') !== null;

test('shows an arrow at the bottom edge of a list until the last row is visible', () => {
  // The content is 450 high and the window 350, so 100 is hidden at first, 50 after the first
  // swipe and nothing at offset 100.
  const scroll = show(9, 7 * ROW);
  expect(tellsMore()).toBe(true);
  scroll(ROW);
  expect(tellsMore()).toBe(true);
  scroll(2 * ROW - 10, 2 * ROW);
  expect(tellsMore()).toBe(false);
});

test('shows no arrow if only the bottom padding of a list is out of view', () => {
  // The content is 420 high, so 70 is hidden, but subtracting the padding of 70 leaves 0.
  show(7, 7 * ROW, {paddingBottom: 70}, 70);
  expect(tellsMore()).toBe(false);
});
