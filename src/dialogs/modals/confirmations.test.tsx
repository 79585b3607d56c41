import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {createRef} from 'react';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {ModalViewImage, type ModalViewImageHandle} from './ModalViewImage';
import {ModalwarningSubMit, type ModalwarningSubMitHandle} from './ModalwarningSubMit';

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const button = (name: string) => screen.getByRole('button', {name});

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('pressing the confirm button twice sends the file only once', async () => {
  const ref = createRef<ModalwarningSubMitHandle>();
  const onSubmit = jest.fn();
  const onCancel = jest.fn();
  render(<ModalwarningSubMit ref={ref} renderFlow="sendFile" disableClose onSubmit={onSubmit} onCancel={onCancel} />);

  act(() => ref.current?.openModal({name: 'a.pdf'}));
  expect(screen.getByText('ต้องการส่งไฟล์ a.pdf หรือไม่')).toBeOnTheScreen();
  const confirm = button('ยืนยัน');
  fireEvent.press(confirm);
  fireEvent.press(confirm);
  await pass(499);
  expect(onSubmit).not.toHaveBeenCalled();
  await pass(1);
  expect(onSubmit.mock.calls).toEqual([[{name: 'a.pdf'}]]);

  // A completed record can't be confirmed again.
  act(() => ref.current?.openModal({name: 'a.pdf', status: 'สำเร็จ'}));
  expect(button('ยืนยัน')).toBeDisabled();
  fireEvent.press(button('ปิด'));
  expect(onCancel).toHaveBeenCalledTimes(1);
});

test('keeps an image open after a failed upload', async () => {
  const ref = createRef<ModalViewImageHandle>();
  const onUpdate = jest.fn().mockResolvedValueOnce(false).mockResolvedValue(true);
  const metrics = {frame: {x: 0, y: 0, width: 375, height: 812}, insets: {top: 0, right: 0, bottom: 0, left: 0}};
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <ModalViewImage ref={ref} onUpdate={onUpdate} />
    </SafeAreaProvider>,
  );

  act(() => ref.current?.openModal({uri: 'file:///a.jpg', flow: 'addImage'}));
  fireEvent.press(button('ส่งรูปภาพ'));
  await pass(2000);
  fireEvent.press(button('ส่งรูปภาพ'));
  fireEvent.press(button('ส่งรูปภาพ'));
  expect(onUpdate).toHaveBeenCalledTimes(2);
  await pass(1000);
  expect(screen.queryByRole('button', {name: 'ส่งรูปภาพ'})).toBeNull();
});
