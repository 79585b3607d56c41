/*
 * Tests three dialogs that are opened through their refs: who recruited the user, the commission
 * with its timed fireworks, and the choice of a sign-up link. Each test renders one dialog and
 * reads the result from the screen or from a callback.
 */
import {shownOf} from '@test/shownOf';
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {createRef} from 'react';
import {ModalSharedLink, type ModalSharedLinkHandle} from '@/dialogs/modals/ModalSharedLink';
import {ModalCommission, type ModalCommissionHandle} from '@/dialogs/modals/sales/ModalCommission';
import {ModalInvite, type ModalInviteHandle} from '@/dialogs/modals/sales/ModalInvite';

// Replaces the animation with an element named `Fireworks`, which the commission test can look up
// by that type.
jest.mock('@/platform/AnimationPlayer', () => ({
  AnimationPlayer: () => jest.requireActual('react').createElement('Fireworks'),
}));

test('shows who recruited the user', () => {
  const ref = createRef<ModalInviteHandle>();
  render(<ModalInvite ref={ref} />);
  const referrer = {name: 'มานะ ตั้งใจ', cuscode: 'KV10000', rank_type: 3, n_rank: 'gold', tel: '0830000099'};
  act(() => ref.current?.openModal(referrer));
  expect(screen.getByText('ระดับ 3 (gold)')).toBeOnTheScreen();
  expect(screen.getByText('083-000-0099')).toBeOnTheScreen();

  // Without a rank name, the brackets have to disappear as well: "ระดับ 3 (gold)" becomes "ระดับ
  // 3".
  act(() => ref.current?.openModal({name: 'มานะ ตั้งใจ', cuscode: 'KV10000', rank_type: 3, n_rank: null, tel: null}));
  expect(screen.getByText('ระดับ 3')).toBeOnTheScreen();

  // Opening without values must not leave the earlier referrer on the screen.
  act(() => ref.current?.openModal());
  expect(screen.getByText('ไม่มีผู้แนะนำ')).toBeOnTheScreen();
  expect(screen.queryByText('มานะ ตั้งใจ')).toBeNull();
});

test('shows fireworks for 2.5 seconds after the commission dialog opens', () => {
  jest.useFakeTimers();
  const ref = createRef<ModalCommissionHandle>();
  render(<ModalCommission ref={ref} />);
  const areOn = () => screen.UNSAFE_queryAllByType('Fireworks' as never).length > 0;
  const pass = (time: number) => act(() => jest.advanceTimersByTime(time));
  // The cast lets the test open the dialog with a single text, although the handle's type expects
  // two.
  const open = (...texts: string[]) => act(() => ref.current?.openModal(...(texts as [string, string])));

  open('120,000', '5,000');
  pass(1500);
  fireEvent.press(screen.getByText('x ปิด'));
  // The second opening comes 1.5 seconds after the first. At 3 seconds, a timer left over from the
  // first would have fired at 2.5, yet the fireworks must still be on. They end at 4 seconds,
  // which is 2.5 after the second opening.
  open('126,000', '6,000');
  pass(1500);
  expect([shownOf('126,000'), areOn()]).toEqual([['126,000'], true]);
  pass(1000);
  expect(areOn()).toBe(false);

  // With the second text missing, neither the amount nor the fireworks may appear.
  open('130,000');
  expect([shownOf('130,000'), areOn()]).toEqual([[], false]);
});

test('shares the sign-up link that the user selects', () => {
  const ref = createRef<ModalSharedLinkHandle<object>>();
  const onShared = jest.fn();
  const user = {cuscode: 'KV1', shared: 'shared'};
  render(<ModalSharedLink ref={ref} onShared={onShared} />);
  act(() => ref.current?.openModal(user));
  fireEvent.press(screen.getByText('ส่งลิ้งค์เพื่อสมัครเลย'));
  fireEvent.press(screen.getByText('แนะนำบริษัทและสมัครเลย'));
  // The callback gets the same user that was passed to `openModal`, along with the kind of link.
  // The dialog isn't opened again between the two presses.
  expect(onShared.mock.calls).toEqual([
    [user, 'register'],
    [user, 'member'],
  ]);
});
