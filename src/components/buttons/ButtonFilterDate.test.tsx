import {fireEvent, render, screen} from '@testing-library/react-native';
import {ButtonFilterDate} from './ButtonFilterDate';

test('the date filter asks for a day, and its sign clears it without asking', async () => {
  const onPress = jest.fn();
  render(<ButtonFilterDate refs="filter_date" titleDate="ดูตามวันที่" onPress={onPress} />);
  fireEvent.press(screen.getByLabelText('ล้างวันที่'));
  expect(onPress.mock.calls).toEqual([['clear']]);
  expect(screen.queryByText('ตกลง')).toBeNull();

  fireEvent.press(screen.getByText('ดูตามวันที่'));
  fireEvent.press(screen.getByText('ยกเลิก'));
  expect(onPress).toHaveBeenCalledTimes(1);

  fireEvent.press(screen.getByText('ดูตามวันที่'));
  fireEvent.press(screen.getByText('ตกลง'));
  expect(onPress.mock.calls[1]).toEqual(['filter_date', expect.any(Date)]);

  screen.rerender(<ButtonFilterDate value="2026-03-14" titleDate="ดูตามวันที่" />);
  expect(screen.queryByText('ดูตามวันที่')).toBeNull();
});
