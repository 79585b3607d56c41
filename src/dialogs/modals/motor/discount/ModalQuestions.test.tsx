/*
 * Plays a user through the question dialog and checks the conversion of mileage input on its own.
 * `start` renders one dialog and returns the helpers that open it and page to its end, plus
 * `finished`, which gains a record each time `onFinish` runs. The first test runs three rounds on
 * that same instance, so an answer left over from one round would show up in the record of the
 * next. Fake timers let the helpers step 300 ms past opening and finishing.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {createRef} from 'react';
import {form_kpi_questions, form_thanachart_questions, type KpiQuestion} from '@/forms/motor/driverQuestions';
import {parseMileage} from './kpiAnswers';
import {ModalQuestions, type ModalQuestionsHandle} from './ModalQuestions';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const press = (name: string) => fireEvent.press(screen.getByRole('button', {name}));
const pick = (name: string) => fireEvent.press(screen.getByRole('radio', {name}));
const tickChild = () => fireEvent.press(screen.getByRole('checkbox', {name: 'ลูกค้ามีบุตรแล้วหรือไม่'}));

function start() {
  const ref = createRef<ModalQuestionsHandle>();
  const finished: Record<string, string | null>[] = [];
  // Reduces the questions to `ref` and `answer` pairs. A skipped question leaves no key, so a
  // round without answers is recorded as `{}`.
  const onFinish = (answered: KpiQuestion[]) =>
    void finished.push(Object.fromEntries(answered.map(({ref, answer}) => [ref, answer])));
  render(<ModalQuestions ref={ref} data={form_kpi_questions} onFinish={onFinish} />);
  const open = (questions?: readonly KpiQuestion[]) => {
    act(() => ref.current?.openModal({}, questions));
    act(() => jest.advanceTimersByTime(300));
  };
  const skipToEnd = () => {
    while (!screen.queryByRole('button', {name: 'คำนวณส่วนลด'}))
      fireEvent.press(screen.getByRole('button', {name: /^(ข้าม|ถัดไป)$/}));
    press('คำนวณส่วนลด');
    act(() => jest.advanceTimersByTime(300));
  };
  return {open, skipToEnd, finished};
}

test('reopening the dialog clears its answers', () => {
  const {open, skipToEnd, finished} = start();
  open();
  pick('หญิง / สมรส');
  tickChild();
  press('ถัดไป');
  pick('1-3 ปี');
  // The second press on the same option clears the answer, which is why the button then reads
  // 'ข้าม' instead of 'ถัดไป'.
  pick('1-3 ปี');
  press('ข้าม');
  press('กลับ');
  press('กลับ');
  expect(screen.getByRole('checkbox')).toBeChecked();
  tickChild();
  tickChild();
  press('ถัดไป');
  pick('มากกว่า 10 ปี');
  skipToEnd();

  open();
  expect(screen.getByRole('radio', {name: 'หญิง / สมรส'})).not.toBeChecked();
  skipToEnd();
  open(form_thanachart_questions);
  pick('ชาย / สมรส');
  pick('ชาย / โสด');
  expect(screen.queryByRole('checkbox')).toBeNull();
  skipToEnd();

  expect(finished).toEqual([{kpiQ1: 'หญิง / สมรสมีบุตร', kpiQ2: '> 10'}, {}, {kpiQ1: 'ชาย / โสด'}]);
  // The dialog must write answers to its own copies, as these lists are shared by whoever imports
  // them.
  expect([...form_kpi_questions, ...form_thanachart_questions].every(({answer}) => answer === null)).toBe(true);
});

// In the second row, a 5 typed after '1,234' leaves the comma misplaced, and the digits are
// regrouped as '12,345'. A negative number becomes '0' after a known mileage, but '' after
// 'ไม่ระบุ'.
test.each([
  ['12345', '500', '12,345'],
  ['1,2345', '1,234', '12,345'],
  ['12,345 กม.', '500', '12,345'],
  ['', '500', 'ไม่ระบุ'],
  [-500, '0', '0'],
  [500, 'ไม่ระบุ', '500'],
  [-500, 'ไม่ระบุ', ''],
])('the mileage field shows the input %j (previous value: %j) as %j', (reported, before, answer) =>
  expect(parseMileage(reported, before)).toBe(answer),
);
