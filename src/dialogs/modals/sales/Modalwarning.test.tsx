import {shownOf} from '@test/shownOf';
import {act, render} from '@testing-library/react-native';
import {createRef} from 'react';
import {Modalwarning, type ModalwarningHandle} from './Modalwarning';

test('closes a warning automatically', async () => {
  jest.useFakeTimers();
  const warning = createRef<ModalwarningHandle>();
  const onModalHide = jest.fn();
  render(<Modalwarning ref={warning} onModalHide={onModalHide} />);
  const open = (text: string, period: number) => act(() => warning.current?.openModal(text, period));
  // Advances in small steps, as changes made by a timer are only rendered at the end of a step.
  const pass = async (ms: number) => {
    for (let passed = 0; passed < ms; passed += 10) await act(() => jest.advanceTimersByTimeAsync(10));
  };
  const FADE = 300;

  for (const round of [1, 2]) {
    open('กลับ', 650);
    await pass(1000);
    // Opening the same warning again doesn't keep it open for longer.
    open('กลับ', 650);
    await pass(280);
    expect(onModalHide).toHaveBeenCalledTimes(round - 1);
    await pass(40 + FADE);
    expect([shownOf('กลับ'), onModalHide.mock.calls.length]).toEqual([[], round]);
  }

  open('กลับ', 650);
  open('ไม่พอ', 2000);
  await pass(3900);
  expect(shownOf('ไม่พอ')).toEqual(['ไม่พอ']);
  await pass(200 + FADE);
  expect(shownOf('ไม่พอ')).toEqual([]);
});
