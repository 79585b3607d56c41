import {act, render, screen} from '@testing-library/react-native';
import {ActivityIndicator} from 'react-native';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {TRANSITION_MS} from '@/kit/base/usePresence';
import {Spinner} from '@/platform/Spinner';
import {LoadingCard} from './LoadingCard';

test('hides other spinners while the loading card is visible', () => {
  jest.useFakeTimers();
  const page = (isCovered: boolean) => (
    <>
      <ButtonMain title="บันทึก" isLoading />
      <Spinner />
      <LoadingCard visible={isCovered} title="กรุณารอสักครู่" />
    </>
  );
  const turning = () =>
    screen.UNSAFE_getAllByType(ActivityIndicator).filter(({props}) => props.animating !== false).length;

  const {rerender} = render(page(false));
  expect([turning(), screen.queryByText('บันทึก')]).toEqual([2, null]);
  rerender(page(true));
  expect(turning()).toBe(1);
  expect(screen.getByText('บันทึก')).toBeOnTheScreen();
  rerender(page(false));
  expect(turning()).toBe(1);
  act(() => void jest.advanceTimersByTime(TRANSITION_MS));
  expect([turning(), screen.queryByText('บันทึก')]).toEqual([2, null]);
});
