/*
 * Walks the date filter through picking and clearing a day, checking what reaches `onPress`. The
 * parent owns the day, so the test sets it by rerendering with `value`.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {ButtonFilterDate} from './ButtonFilterDate';

test('the date filter reports "clear" when the user removes the day', () => {
  const onPress = jest.fn();
  const filter = {refs: 'filter_date', titleDate: 'ดูตามวันที่', onPress};
  render(<ButtonFilterDate {...filter} />);
  expect(screen.queryByLabelText('ล้างวันที่')).toBeNull();
  // Cancelling comes first and must report nothing, which is why one call is expected after both
  // rounds.
  for (const answer of ['ยกเลิก', 'ตกลง']) {
    fireEvent.press(screen.getByText('ดูตามวันที่'));
    fireEvent.press(screen.getByText(answer));
  }
  expect(onPress.mock.calls).toEqual([['filter_date', expect.any(Date)]]);

  screen.rerender(<ButtonFilterDate {...filter} value="2026-03-14" />);
  expect(screen.queryByText('ดูตามวันที่')).toBeNull();
  fireEvent.press(screen.getByLabelText('ล้างวันที่'));
  expect(onPress.mock.calls[1]).toEqual(['clear']);
  expect(screen.queryByText('ตกลง')).toBeNull();
});
