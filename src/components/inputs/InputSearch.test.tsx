import {fireEvent, render, screen} from '@testing-library/react-native';
import {Keyboard} from 'react-native';
import {InputSearch} from './InputSearch';

test('the search button closes the keyboard, which would cover the results', () => {
  const closeKeyboard = jest.spyOn(Keyboard, 'dismiss');
  render(<InputSearch onSubmitEditing={jest.fn()} />);
  fireEvent.changeText(screen.getByLabelText('ค้นหา'), 'กท 1');
  expect(closeKeyboard).not.toHaveBeenCalled();
  fireEvent.press(screen.getByLabelText('เริ่มค้นหา'));
  expect(closeKeyboard).toHaveBeenCalled();
});

test('a single press clears the search box and ends the search', () => {
  const onSubmitEditing = jest.fn();
  const onClearSearch = jest.fn();
  render(<InputSearch onSubmitEditing={onSubmitEditing} onClearSearch={onClearSearch} />);
  const box = screen.getByLabelText('ค้นหา');
  fireEvent.changeText(box, 'กท 1');
  expect(onSubmitEditing).not.toHaveBeenCalled();
  fireEvent.press(screen.getByLabelText('เริ่มค้นหา'));
  fireEvent.changeText(box, 'กท 12');
  fireEvent.press(screen.getByLabelText('ล้างคำค้นหา'));
  expect([onSubmitEditing.mock.calls, onClearSearch.mock.calls]).toEqual([[['กท 1']], [[]]]);
  expect(screen.getByLabelText('ค้นหา').props.value).toBe('');
});
