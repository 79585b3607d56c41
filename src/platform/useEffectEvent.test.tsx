/*
 * Checks that a function from `useEffectEvent` sees the newest properties inside an `observer`
 * component without making the effect run again.
 */
import {render} from '@testing-library/react-native';
import {observer} from 'mobx-react-lite';
import {useEffect} from 'react';
import {useEffectEvent} from './useEffectEvent';

test('what an effect of an observer calls knows the newest properties', () => {
  const told = jest.fn();
  const Job = observer(({state, number}: {state: string; number: string}) => {
    const tell = useEffectEvent((state: string) => told(number, state));
    useEffect(() => tell(state), [state]);
    return null;
  });
  const {rerender} = render(<Job state="paid" number="Q1" />);
  // `state` is unchanged, so the effect doesn't run, and `Q2` is first told together with
  // `issued`.
  rerender(<Job state="paid" number="Q2" />);
  rerender(<Job state="issued" number="Q2" />);
  expect(told.mock.calls).toEqual([
    ['Q1', 'paid'],
    ['Q2', 'issued'],
  ]);
});
