import {fireEvent, render, screen} from '@testing-library/react-native';
import {useState} from 'react';
import {Keyboard, Text} from 'react-native';
import {InputSearch} from './InputSearch';

const box = () => screen.getByLabelText('ค้นหา');

test('the search button closes the keyboard, which would cover the results', () => {
  const closeKeyboard = jest.spyOn(Keyboard, 'dismiss');
  render(<InputSearch onSubmitEditing={jest.fn()} />);
  fireEvent.changeText(box(), 'กท 1');
  expect(closeKeyboard).not.toHaveBeenCalled();
  fireEvent.press(screen.getByLabelText('เริ่มค้นหา'));
  expect(closeKeyboard).toHaveBeenCalled();
});

test('a single press clears the search box and ends the search', () => {
  const onSubmitEditing = jest.fn();
  const onClearSearch = jest.fn();
  render(<InputSearch onSubmitEditing={onSubmitEditing} onClearSearch={onClearSearch} />);
  fireEvent.changeText(box(), 'กท 1');
  expect(onSubmitEditing).not.toHaveBeenCalled();
  fireEvent.press(screen.getByLabelText('เริ่มค้นหา'));
  fireEvent.changeText(box(), 'กท 12');
  fireEvent.press(screen.getByLabelText('ล้างคำค้นหา'));
  expect([onSubmitEditing.mock.calls, onClearSearch.mock.calls]).toEqual([[['กท 1']], [[]]]);
  expect(box().props.value).toBe('');
});

const renderedList = jest.fn();

const List = ({keyword}: {keyword: string}) => {
  if (keyword) renderedList(keyword, box().props.value);
  return null;
};

/** A list with a search bar. Clearing the search starts a request that stays pending. */
const SearchedList = () => {
  const [keyword, setKeyword] = useState('');
  const [isLoading, setLoading] = useState(false);
  const reload = () => {
    setLoading(true);
    return new Promise<void>(() => {});
  };
  return (
    <>
      <InputSearch onChangeText={setKeyword} onClearSearch={reload} />
      {isLoading ? <Text>กำลังโหลด</Text> : <List keyword={keyword} />}
    </>
  );
};

test('shows a typed letter before the list renders its results', () => {
  render(<SearchedList />);
  fireEvent.changeText(box(), 'ก');
  expect(renderedList.mock.calls).toEqual([['ก', 'ก']]);
});

test('shows at once that a list is loading after the search was cleared', () => {
  render(<SearchedList />);
  fireEvent.changeText(box(), 'ก');
  fireEvent.press(screen.getByLabelText('ล้างคำค้นหา'));
  expect(screen.getByText('กำลังโหลด')).toBeOnTheScreen();
});
