/*
 * Tests two dialogs by opening them through their refs, as a parent would, and checking what is on
 * the screen. One test covers date formatting from the session store, the other how the status
 * changes the content between two openings.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {createRef} from 'react';
import {sessionStore} from '@/core/session/sessionStore';
import {ModalAgent, type ModalAgentHandle} from './ModalAgent';
import {ModalVerifyIdentify, type ModalVerifyIdentifyHandle} from './ModalVerifyIdentify';

test('shows the registration date on the committee member card, with the year in the Buddhist era', () => {
  // The store must be filled before the render. The year 2020 is expected as 2563, and the time is
  // expected to be dropped.
  sessionStore.set({user_registered: '2020-01-15 10:30:00'});
  const ref = createRef<ModalAgentHandle>();
  render(<ModalAgent ref={ref} />);
  act(() => ref.current?.openModal());
  expect(screen.getByText('วันที่เป็นสมาชิก ตั้งแต่ 15 มกราคม 2563')).toBeOnTheScreen();
});

test('offers the identity check only if the status is "wait-check"', () => {
  // Installed before rendering, so that the 500 ms steps below control the timers the dialog
  // starts.
  jest.useFakeTimers();
  const ref = createRef<ModalVerifyIdentifyHandle>();
  const route = jest.fn();
  // `Partial` makes the argument optional, so `open()` calls `openModal` without a status.
  const open = (...status: Partial<[string]>) =>
    act(() => {
      ref.current?.openModal(...status);
      jest.advanceTimersByTime(500);
    });
  render(<ModalVerifyIdentify ref={ref} route={route} />);
  open('wait-check');
  fireEvent.press(screen.getByRole('button', {name: 'ทำรายการต่อ'}));
  expect(route).toHaveBeenCalledTimes(1);
  act(() => jest.advanceTimersByTime(500));
  // Reopens the same instance without a status, which proves that pressing the button cleared
  // "wait-check".
  open();
  expect(screen.queryByRole('button', {name: 'ทำรายการต่อ'})).toBeNull();
  expect(screen.getByRole('button', {name: 'ปิดหน้าต่าง'})).toBeOnTheScreen();
});
