import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {createRef} from 'react';
import {Text} from '@/platform/Text';
import {DialogFrame} from './DialogFrame';
import type {DialogName} from './dialogSettings';
import {lazyDialog} from './lazyDialog';
import {type ModalHandle, useDialog} from './useDialog';

interface NoticeProps {
  name: DialogName;
  ref: React.Ref<ModalHandle<[text: string]>>;
  onHidden?: () => void;
}

function Notice({name, ref, onHidden}: NoticeProps) {
  const dialog = useDialog(name, ref);
  return (
    <DialogFrame dialog={dialog} onHidden={onHidden}>
      <Text>{`ข้อความ ${dialog.values[0] ?? ''}`}</Text>
    </DialogFrame>
  );
}

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each<[DialogName, {outside: boolean; back: boolean}]>([
  ['ModalAlert', {outside: true, back: true}],
  ['ModalB2C', {outside: true, back: true}],
  ['ModalContactStaff', {outside: true, back: false}],
  ['ModalForceLogin', {outside: false, back: false}],
  ['ModalFormAgent', {outside: false, back: false}],
  ['ModalUpdate', {outside: false, back: false}],
  ['ModalwarningIns', {outside: false, back: false}],
  ['ModalConfirmIns', {outside: true, back: true}],
  ['ModalSuccess', {outside: false, back: false}],
])('a press outside %s or on the back button closes the dialog only if allowed: %j', async (name, {outside, back}) => {
  const ref = createRef<ModalHandle<[string]>>();
  const onHidden = jest.fn();
  render(<Notice name={name} ref={ref} onHidden={onHidden} />);
  const open = async () => {
    act(() => ref.current?.openModal('1'));
    await pass(500);
    expect(screen.getByText('ข้อความ 1')).toBeOnTheScreen();
  };

  await open();
  fireEvent(screen.getByText('ข้อความ 1'), 'accessibilityEscape');
  await pass(500);
  expect(screen.queryByText('ข้อความ 1') === null).toBe(back);
  expect(onHidden).toHaveBeenCalledTimes(back ? 1 : 0);

  await open();
  const backdrop = screen.queryByRole('button', {name: 'ปิด'});
  expect(backdrop !== null).toBe(outside);
  if (backdrop) fireEvent.press(backdrop);
  await pass(500);
  expect(screen.queryByText('ข้อความ 1') === null).toBe(outside);
});

test('a dialog that is opened twice during its delay shows the values of the second call', async () => {
  const ref = createRef<ModalHandle<[string]>>();
  render(<Notice name="ModalPolicy" ref={ref} />);
  act(() => {
    ref.current?.openModal('แรก');
    ref.current?.openModal('หลัง');
  });
  await pass(199);
  expect(screen.queryByText(/ข้อความ/)).toBeNull();
  await pass(1);
  expect(screen.getByText('ข้อความ หลัง')).toBeOnTheScreen();
});

test('a lazily loaded dialog receives the calls made while it was loading', async () => {
  const load = jest.fn(async () => Notice).mockRejectedValueOnce(new Error('offline'));
  const Later = lazyDialog(load);
  const ref = createRef<ModalHandle<[string]>>();
  render(<Later name="ModalAlert" ref={ref} />);
  expect(load).not.toHaveBeenCalled();

  act(() => ref.current?.openModal('หาย'));
  await pass(0);
  expect(screen.queryByText(/ข้อความ/)).toBeNull();

  act(() => ref.current?.openModal('มา'));
  await pass(0);
  expect(screen.getByText('ข้อความ มา')).toBeOnTheScreen();
  act(() => ref.current?.openModal('ใหม่'));
  expect(screen.getByText('ข้อความ ใหม่')).toBeOnTheScreen();
});
