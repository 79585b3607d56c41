/*
 * Renders the two card components and reads the options through their radio roles. The table
 * varies the payment and line of business given to `PaySelectCard`. The last test checks that
 * `CardType` follows the session store.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {runInAction} from 'mobx';
import {sessionStore} from '@/core/session/sessionStore';
import {CardType} from './CardType';
import {PaySelectCard} from './PaySelectCard';

/**
 * `checked` is read in render order, so one comparison covers the number of options and which is
 * selected.
 */
const checkedStates = () => screen.getAllByRole('radio').map((tile) => tile.props.accessibilityState?.checked);

test.each<[object, string | undefined, number]>([
  [{type_pay: 0}, undefined, 2],
  [{type_pay: 1, condition_install: '257502'}, undefined, 2],
  [{type_pay: '10', condition_install: '000002'}, undefined, 2],
  [{type_pay: 6, condition_install: '000004'}, undefined, 2],
  [{type_pay: 10, condition_install: '257502'}, undefined, 1],
  [{type_pay: 8, condition_install: '000002'}, undefined, 1],
  [{type_pay: 3}, 'HOME', 1],
  [{type_pay: 8}, 'HOME', 2],
  [{type_pay: 0}, 'HOME', 2],
  [{type_pay: 0, chanel: 'เข้าประกัน'}, undefined, 1],
])('for the payment %j and the line of business %s, offers %d options for charging the card', (state, flow, count) => {
  render(<PaySelectCard state={state} flow={flow} type="kuv" onChange={jest.fn()} />);
  // A count of 1 expects `[true]`, 2 expects `[true, false]`: the first option must be
  // preselected.
  expect(checkedStates()).toEqual([true, false].slice(0, count));
});

test('offers members no option to send a payment link to a customer', () => {
  const onChange = jest.fn();
  render(<CardType type="self" onChange={onChange} />);
  expect(checkedStates()).toEqual([true, false]);
  fireEvent.press(screen.getByText('ตัดบัตรเอง'));
  expect(onChange).toHaveBeenCalledWith('self');

  // The store changes after mounting, and `act` applies the resulting render before the next
  // assertion.
  act(() => runInAction(() => Object.assign(sessionStore, {isMember: true})));
  expect(checkedStates()).toEqual([true]);
});
