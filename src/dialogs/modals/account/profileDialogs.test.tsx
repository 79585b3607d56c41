import {act, render, screen} from '@testing-library/react-native';
import {createRef} from 'react';
import {sessionStore} from '@/core/session/sessionStore';
import {ModalInvite, type ModalInviteHandle} from '@/dialogs/modals/sales/ModalInvite';
import {ModalAgent, type ModalAgentHandle} from './ModalAgent';

test('the referrer card shows whom the latest opening gave, or that there is nobody', () => {
  const ref = createRef<ModalInviteHandle>();
  render(<ModalInvite ref={ref} />);
  const referrer = {name: 'มานะ ตั้งใจ', cuscode: 'KV10000', rank_type: 3, n_rank: 'gold', tel: '0830000099'};
  act(() => ref.current?.openModal(referrer));
  expect(screen.getByText('ระดับ 3 (gold)')).toBeOnTheScreen();
  expect(screen.getByText('083-000-0099')).toBeOnTheScreen();

  act(() => ref.current?.openModal());
  expect(screen.getByText('ไม่มีผู้แนะนำ')).toBeOnTheScreen();
  expect(screen.queryByText('มานะ ตั้งใจ')).toBeNull();
});

test("the committee card tells the member's first day in the Buddhist era", () => {
  sessionStore.set({user_registered: '2020-01-15 10:30:00'});
  const ref = createRef<ModalAgentHandle>();
  render(<ModalAgent ref={ref} />);
  act(() => ref.current?.openModal());
  expect(screen.getByText('วันที่เป็นสมาชิก ตั้งแต่ 15 มกราคม 2563')).toBeOnTheScreen();
});
