/*
 * Checks that a memoised field skips renders when its props have equal content, yet calls the
 * newest handler when pressed.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import type {FormField} from '@/core/types/form';
import {Text} from '@/platform/Text';
import {memoField} from './memoField';

interface Props {
  item: FormField;
  value?: string;
  style?: {margin: number};
  onPress?: () => void;
}

/**
 * Counts the renders of the inner component. `after` resets it, so it returns the renders caused
 * by one update.
 */
let drawn = 0;
const Field = memoField(({item, onPress}: Props) => {
  drawn++;
  return <Text onPress={onPress}>{item.label}</Text>;
});

test('re-renders a field for new data but not for new handlers', () => {
  const item: FormField = {ref: 'a', label: 'ชื่อ'};
  const pressed: number[] = [];
  let draws = 0;
  const {rerender} = render(<Field item={item} value="1" style={{margin: 1}} onPress={() => pressed.push(0)} />);
  // Passes a copied item, a new style and a new handler, numbered by `draw`, on every call.
  const after = (props: Partial<Props>) => {
    drawn = 0;
    const draw = ++draws;
    rerender(<Field item={{...item}} value="1" style={{margin: 1}} onPress={() => pressed.push(draw)} {...props} />);
    return drawn;
  };

  expect([after({}), after({})]).toEqual([0, 0]);
  fireEvent.press(screen.getByText('ชื่อ'));
  // The second update caused no render, but its handler is the one that runs, not the initial one
  // that pushes 0.
  expect(pressed).toEqual([2]);

  expect(after({value: '2'})).toBe(1);
  // Going back to "1" renders again, as props are compared with the previous ones, not the first.
  expect(after({value: '1'})).toBe(1);
  expect(after({style: {margin: 2}})).toBe(1);
  expect(after({item: {...item, inputProp: {editable: false}}})).toBe(1);
});
