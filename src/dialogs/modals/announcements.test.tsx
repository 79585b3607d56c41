/*
 * Tests the dialogs that announce something to the user: welcome, refused consent, instalments and
 * app updates. `show` renders a dialog and returns a function that opens it and lets time pass, so
 * a test can open the same instance repeatedly. Timers are faked around every test, and `pass`
 * moves them forward.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {createRef, type ReactElement, type Ref} from 'react';
import {dispatch} from '@/core/navigation/navigate';
import {sessionStore} from '@/core/session/sessionStore';
import type {ModalHandle} from '@/dialogs/frame/useDialog';
import {ModalPolicy} from './account/ModalPolicy';
import {ModalUpdate} from './account/ModalUpdate';
import {ModalWelcome} from './account/ModalWelcome';
import {ModalwarningIns} from './payment/ModalwarningIns';

jest.mock('@/core/navigation/navigate', () => ({dispatch: jest.fn()}));

/**
 * The async variant also lets pending promises settle between timers, which the plain one doesn't
 * do.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const press = (name: string) => fireEvent.press(screen.getByRole('button', {name}));

/** Renders a dialog, and returns a function that opens it through its `ref`. */
function show<Values extends unknown[]>(draw: (ref: Ref<ModalHandle<Values>>) => ReactElement) {
  const ref = createRef<ModalHandle<Values>>();
  render(draw(ref));
  // `Partial` allows a dialog to be opened with fewer values than its handle declares. The 500 ms
  // give the opening time to finish before the test looks at the screen.
  return async (...values: Partial<Values>) => {
    act(() => ref.current?.openModal(...values));
    await pass(500);
  };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('marks the welcome dialog as seen before the next dialog opens', async () => {
  sessionStore.set({user_status: 0});
  const seen: number[] = [];
  // Records the status at the moment of the callback. A result of `[1]` proves that the dialog
  // updated the session first, whereas the opposite order would give `[0]`.
  const open = show((ref) => <ModalWelcome ref={ref} onModalHide={() => seen.push(sessionStore.user_status)} />);
  await open();
  press('ปิด');
  expect(seen).toEqual([1]);
});

test.each([
  ['an agent', {}, true],
  ['a general user', {type_user: 'client'}, false],
  ['tele-sales staff', {isKVX: true}, false],
])(
  'the welcome dialog mentions the contact button only to users who have it in their home menu (%s)',
  async (_, user, hasButton) => {
    sessionStore.set(user);
    await show((ref) => <ModalWelcome ref={ref} />)();
    // The session store is shared by all rows, so the user's type is reset before the assertion.
    // Even if the assertion fails, the next row starts clean.
    sessionStore.set({type_user: '', isKVX: false});
    expect(screen.queryByText(/"ติดต่อเจ้าหน้าที่"/) !== null).toBe(hasButton);
  },
);

test('the warning about refused consent calls `onPress` only if the user confirms it', async () => {
  const onPress = jest.fn();
  const open = show((ref) => <ModalPolicy ref={ref} onPress={onPress} />);
  await open();
  press('ยกเลิก');
  // Waits until the dialog has closed, so that a delayed call of `onPress` would be noticed too.
  await pass(500);
  expect(onPress).not.toHaveBeenCalled();
  await open();
  press('ยืนยัน');
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('shows the number of due and overdue instalments', async () => {
  const onModalHide = jest.fn();
  const open = show((ref: Ref<ModalHandle<[number, number, number]>>) => (
    <ModalwarningIns ref={ref} onModalHide={onModalHide} />
  ));
  // The values run from long overdue to nearly due, and the dialog lists them the other way round:
  // 4 are due soon, 3 are up to 7 days late and 2 are later than that.
  await open(2, 3, 4);
  expect(screen.getAllByText(/จำนวน/).map(({props}) => props.children)).toEqual([
    'ใกล้ถึงกำหนด 1-5 วัน: จำนวน 4 รายการ',
    'เกินกำหนดชำระ 1-7 วัน: จำนวน 3 รายการ',
    'เกินกำหนดชำระเกิน 7 วัน: จำนวน 2 รายการ',
  ]);
  press('รายการผ่อน');
  expect(onModalHide).toHaveBeenCalledTimes(1);
  expect(dispatch).toHaveBeenCalledWith('StatusInstallment', {filter: 'ค้างชำระ'}, true);
});

test('keeps the previous release notes if a new version has none', async () => {
  const open = show((ref: Ref<ModalHandle<[readonly string[]]>>) => <ModalUpdate ref={ref} />);
  // Nothing has been stored yet, so the heading of the list must be absent. The later `[]` follows
  // a real list and must keep it.
  await open([]);
  expect(screen.queryByText('รายการอัพเดท')).toBeNull();
  await open(['เร็วขึ้น']);
  await open([]);
  expect(screen.getByText('- เร็วขึ้น')).toBeOnTheScreen();
});
