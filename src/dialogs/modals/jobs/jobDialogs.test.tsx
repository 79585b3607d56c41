import {openScreen} from '@test/openScreen';
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {createRef} from 'react';
import {dispatch} from '@/core/navigation/navigate';
import {sessionStore} from '@/core/session/sessionStore';
import {TRANSITION_MS} from '@/kit/base/usePresence';
import {ModalConfirmIns, type ModalConfirmInsHandle} from './ModalConfirmIns';
import {ModalPromotion, type ModalPromotionHandle} from './ModalPromotion';
import {ModalSuccess, type ModalSuccessHandle} from './ModalSuccess';

jest.mock('@/core/navigation/navigate', () => ({dispatch: jest.fn()}));
jest.mock('@/platform/shareFile', () => ({shareFile: jest.fn()}));

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
/** Advances the timers second by second, as each render schedules the next second of the countdown. */
const seconds = async (count: number) => {
  for (let second = 0; second < count; second++) await pass(1000);
};
const button = (name: string) => screen.getByRole('button', {name});
const JOB = ['AUTO', 'FollowScene', 'ติดตามงาน', 'KV1'] as const;
const toFollow = ['FollowScene', {flow: 'ประกันรถ'}, true];

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(dispatch).mockClear();
});
afterEach(() => {
  sessionStore.set({isTele: false, isKVX: false, isMember: false});
  jest.useRealTimers();
});

describe('ModalSuccess', () => {
  const open = async (...values: Parameters<ModalSuccessHandle['openModal']>) => {
    const ref = createRef<ModalSuccessHandle>();
    render(<ModalSuccess ref={ref} />);
    const again = async () => {
      act(() => ref.current?.openModal(...values));
      await pass(500);
    };
    await again();
    return again;
  };

  test('opens the job list after counting down from 5 to 0', async () => {
    await open(false, ...JOB);
    expect(screen.getByText('แจ้งงานสำเร็จ\nเลขใบเสนอราคา KV1')).toBeOnTheScreen();
    expect(button('ติดตามงาน (5)')).toBeOnTheScreen();
    await seconds(5);
    expect(button('ติดตามงาน (0)')).toBeOnTheScreen();
    await pass(900);
    expect(dispatch).not.toHaveBeenCalled();
    await pass(100);
    expect(jest.mocked(dispatch).mock.calls).toEqual([toFollow]);
  });

  test('reopening the dialog restarts the countdown', async () => {
    const again = await open(true, ...JOB);
    await seconds(3);
    fireEvent.press(button('ติดตามงาน (2)'));
    await seconds(10);
    expect(jest.mocked(dispatch).mock.calls).toEqual([toFollow]);

    await again();
    expect(button('ติดตามงาน (5)')).toBeOnTheScreen();
    fireEvent.press(button('ลุ้นของรางวัล'));
    await seconds(10);
    expect(jest.mocked(dispatch).mock.calls.slice(1)).toEqual([['Game', {quo_num: 'KV1'}, true]]);
  });

  test('stops the countdown when another screen covers the dialog', async () => {
    const ref = createRef<ModalSuccessHandle>();
    const page = await openScreen(() => <ModalSuccess ref={ref} />);
    act(() => ref.current?.openModal(false, ...JOB));
    await seconds(3);
    await page.cover();
    await seconds(10);
    page.comeBack();
    await seconds(10);
    expect(dispatch).not.toHaveBeenCalled();
    await page.press('ติดตามงาน');
    expect(jest.mocked(dispatch).mock.calls).toEqual([toFollow]);
  });

  test('does not offer the reward games to tele-sales staff', async () => {
    sessionStore.set({isTele: true});
    await open(true, ...JOB);
    expect(screen.queryByText(/สิทธิ์/)).toBeNull();
    expect(screen.queryByRole('button', {name: 'ลุ้นของรางวัล'})).toBeNull();
  });

  test('shows the staff contact for a life insurance application', async () => {
    const contacts = [{contacts: {line: 'https://example.com', line_name: '@life'}}];
    await open(false, 'LIFE', 'FollowScene', 'ติดตามงาน', 'KV1', contacts);
    expect(screen.getByText('@life')).toBeOnTheScreen();
    await seconds(10);
    expect(dispatch).not.toHaveBeenCalled();
    fireEvent.press(button('ติดตามงาน'));
    expect(dispatch).toHaveBeenCalledWith('FollowScene', {flow: 'ประกันชีวิต'}, true);
  });

  test('opens the list of price checks after the user has submitted one', async () => {
    await open(false, 'NEW', 'Code', 'โอนโค้ด/งานใหม่', 'OR1');
    expect(screen.getByText('ส่งเช็คเบี้ยสำเร็จ\nเลขใบเสนอราคา OR1')).toBeOnTheScreen();
    fireEvent.press(button('โอนโค้ด/งานใหม่ (5)'));
    expect(dispatch).toHaveBeenCalledWith('Code', {flow: 'NEW'}, true);
  });

  test.each([
    ['an agent', {}, 'ติดตามงาน', 'โอนโค้ด/งานใหม่'],
    ['a member', {isMember: true}, 'ติดตามงาน', 'เช็คเบี้ยบริษัทเดิม/เช็คเบี้ยบริษัทใหม่'],
    ['tele-sales staff', {isKVX: true}, 'ติดตามสถานะงาน', 'โอนโค้ด/งานใหม่'],
  ])('calls the lists of jobs and price checks by their names in the menu of %s', async (_, user, jobs, checks) => {
    sessionStore.set(user);
    await open(false, ...JOB);
    expect(screen.getByText(`สามารถดูข้อมูลได้จากเมนู "${jobs}"`)).toBeOnTheScreen();
    await open(false, 'CODE', 'Code', 'โอนโค้ด/งานใหม่', 'OR1');
    expect(screen.getByText(`สามารถดูข้อมูลได้จากเมนู "${checks}"`)).toBeOnTheScreen();
  });
});

test('submits the job only after the user has ticked the consent box', async () => {
  const ref = createRef<ModalConfirmInsHandle>();
  const calls: string[] = [];
  render(<ModalConfirmIns ref={ref} openLoading={() => calls.push('loading')} onPress={() => calls.push('send')} />);
  const open = () => act(() => ref.current?.openModal({fullname: 'สมหญิง ใจดี', type_pay: 6}));
  open();
  await pass(TRANSITION_MS);
  expect(screen.getByText('6 เดือน')).toBeOnTheScreen();
  // Closes the dialog without consent.
  fireEvent.press(button('ย้อนกลับ'));
  await pass(TRANSITION_MS);
  expect([calls, screen.queryByRole('checkbox')]).toEqual([[], null]);

  open();
  await pass(TRANSITION_MS);
  fireEvent.press(screen.getByRole('checkbox'));
  expect(calls).toEqual([]);
  await pass(TRANSITION_MS);
  expect(calls).toEqual(['loading', 'send']);

  open();
  expect(screen.getByRole('checkbox')).not.toBeChecked();
});

describe('ModalPromotion', () => {
  const handOff = {
    luckyPoint: true,
    flow: 'AUTO',
    route: 'FollowScene' as const,
    route_name: 'ติดตามงาน',
    quo_num: 'KV1',
  };
  const open = async (more = {}) => {
    const ref = createRef<ModalPromotionHandle>();
    const onSuccess = jest.fn();
    render(<ModalPromotion ref={ref} onSuccess={onSuccess} />);
    act(() => ref.current?.openModal({Coupon_image: 'https://example.com/a.png', ...more}, handOff));
    await pass(500);
    return onSuccess;
  };

  test('the user can save a coupon once it has loaded', async () => {
    const onSuccess = await open();
    expect(button('บันทึกภาพ')).toBeDisabled();
    fireEvent(screen.getByLabelText('คูปอง'), 'load');
    expect(button('บันทึกภาพ')).toBeEnabled();
    expect(button('แชร์ให้ลูกค้า')).toBeEnabled();
    fireEvent.press(button('ยืนยันแจ้งงาน'));
    await pass(499);
    expect(onSuccess).not.toHaveBeenCalled();
    await pass(1);
    expect(onSuccess.mock.calls).toEqual([[handOff]]);
  });

  test('offers another try only for an image that failed to load, not for a missing one', async () => {
    await open();
    fireEvent(screen.getByLabelText('คูปอง'), 'error');
    expect(button('ลองอีกครั้ง')).toBeOnTheScreen();
    screen.unmount();
    await open({Coupon_image: ''});
    expect(screen.getByText('ไม่มีรูปภาพ')).toBeOnTheScreen();
    expect(screen.queryByRole('button', {name: 'ลองอีกครั้ง'})).toBeNull();
    expect(button('บันทึกภาพ')).toBeDisabled();
  });

  test('a member can save or close a reopened coupon, but not share it', async () => {
    sessionStore.set({isMember: true});
    await open({detail: true});
    for (const name of ['แชร์ให้ลูกค้า', 'ยืนยันแจ้งงาน']) expect(screen.queryByRole('button', {name})).toBeNull();
    expect(button('บันทึกภาพ')).toBeOnTheScreen();
    const [outside] = screen.getAllByRole('button', {name: 'ปิด'});
    fireEvent.press(outside);
    await pass(TRANSITION_MS);
    expect(screen.queryByText('บันทึกภาพ')).toBeNull();
  });
});
