/*
 * Checks that re-rendering with the same message object doesn't show it again, while a new object
 * does.
 */
import {renderHook} from '@testing-library/react-native';
import {useShowTappedBroadcast} from './useShowTappedBroadcast';

test('shows each broadcast only once', () => {
  const show = jest.fn();
  const first = {item: {title: 'ก', body: '1'}, header: ''};
  // Equal in content to `first` but a separate object, so it stands for a second push message with
  // the same text and must be shown too.
  const second = {item: {title: 'ก', body: '1'}, header: ''};
  const home = ({params, notice}: {params: object; notice: object}) => useShowTappedBroadcast(params, notice, show);
  const {rerender} = renderHook(home, {initialProps: {params: {}, notice: {}}});
  expect(show).not.toHaveBeenCalled();
  rerender({params: first, notice: {}});
  rerender({params: first, notice: {title: 'ข'}});
  expect(show.mock.calls).toEqual([[first.item]]);
  rerender({params: second, notice: {title: 'ข'}});
  expect(show).toHaveBeenCalledTimes(2);
});
