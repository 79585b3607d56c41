/*
 * Checks that a sheet dismisses the keyboard when it changes from hidden to visible, and not when
 * it is merely rendered while hidden.
 */
import {render} from '@testing-library/react-native';
import {Keyboard} from 'react-native';
import {SheetFrame} from './SheetFrame';

test('opening a sheet closes the keyboard of the field behind it', () => {
  const closeKeyboard = jest.spyOn(Keyboard, 'dismiss');
  const page = render(<SheetFrame visible={false} />);
  expect(closeKeyboard).not.toHaveBeenCalled();
  page.rerender(<SheetFrame visible />);
  expect(closeKeyboard).toHaveBeenCalledTimes(1);
});
