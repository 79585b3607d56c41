/*
 * Runs the kit's calendar against a fake clock and a fake holiday check. `open` renders it with a
 * `POST` whose promises stay pending, and each test settles them by hand, in whatever order it
 * needs. Taps go through `press`, which finds buttons by their Thai accessible names, and `wait`
 * moves the clock past timed messages and the closing of the calendar. The results are read from
 * the `onConfirm` and `onCancel` mocks.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import type {OpenRecord, ResponseEnvelope} from '@/core/types/records';
import {KuvProvider} from '../theme/KuvProvider';
import {CalendarModal, type CalendarModalProps} from './CalendarModal';

// Today is Wednesday 10 January 2024, 09:00 local time. The expected month titles, initial day and
// dates all depend on it.
beforeEach(() => jest.useFakeTimers({now: new Date(2024, 0, 10, 9)}));
afterEach(() => jest.useRealTimers());

/** Opens a calendar. The tests answer its holiday checks through `questions`. */
function open(props: Partial<CalendarModalProps> = {}) {
  // Grows by one entry per request, in the order sent, so `questions[1]` belongs to the second day
  // that was checked.
  const questions: {
    full_day: string;
    answer: (result: OpenRecord, success?: boolean) => Promise<void>;
    drop: () => Promise<void>;
  }[] = [];
  // Nothing resolves on its own. A test can therefore confirm while a check is pending, or answer
  // a later request first.
  const POST = (_: string, body: object) =>
    new Promise<ResponseEnvelope>((resolve, reject) =>
      questions.push({
        ...(body as {full_day: string}),
        // The async `act` lets the promise callbacks and the resulting render finish before the
        // test continues.
        answer: (result, success = true) => act(async () => resolve({success, message: '', result})),
        drop: () => act(async () => reject({success: false, message: 'NETWORK_ERROR'})),
      }),
    );
  const onConfirm = jest.fn();
  const onCancel = jest.fn();
  render(
    <KuvProvider theme={{fnc: {POST, CHECK_HOLIDAY: '/check'}}}>
      <CalendarModal isVisible mode="single" language="th" onConfirm={onConfirm} onCancel={onCancel} {...props} />
    </KuvProvider>,
  );
  return {questions, onConfirm, onCancel};
}

/**
 * `getByRole` throws unless exactly one button matches, so a press also proves that the button is
 * on the screen once.
 */
const press = (name: string) => fireEvent.press(screen.getByRole('button', {name}));
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
/**
 * The server's answer for an ordinary day: status '0' and an empty `type`.
 */
const allowed = {status_holiday: '0', text_holiday: {type: ''}};

test('selects the day that the user tapped last', async () => {
  const {questions, onConfirm} = open();
  press('15 มกราคม 2024');
  // A second tap on the same day sends no further request.
  for (const day of Array(2).fill('16 มกราคม 2024')) press(day);
  expect(questions.map(({full_day}) => full_day)).toEqual(['2024-01-15', '2024-01-16']);

  // Both checks are still pending here, so confirming must not report a day yet.
  press('ตกลง');
  expect(onConfirm).not.toHaveBeenCalled();

  // The answers arrive in reverse order. The late answer for the 15th must not replace the 16th.
  await questions[1].answer(allowed);
  await questions[0].answer(allowed);
  press('ตกลง');
  expect(onConfirm).toHaveBeenCalledWith(new Date(2024, 0, 16));
});

test("doesn't select a day that the server rejects", async () => {
  const {questions, onConfirm} = open();
  const reason = '* ไม่สามารถเลือกวันที่ (14-01-2024)';
  press('15 มกราคม 2024');
  await questions[0].answer(allowed);
  // 14 January 2024 is a Sunday.
  press('14 มกราคม 2024');
  await questions[1].answer({text_holiday: {type: 'sunday'}});
  // The reason is still shown after 2900 ms and gone after 3100 ms.
  wait(2900);
  expect(screen.getByText(reason)).toBeOnTheScreen();
  wait(200);
  expect(screen.queryByText(reason)).toBeNull();

  press('16 มกราคม 2024');
  // Status '1' is enough for a rejection, even without a `type`.
  await questions[2].answer({status_holiday: '1', text_holiday: {}});
  expect(screen.getByText(reason.replace('14', '16'))).toBeOnTheScreen();
  press('17 มกราคม 2024');
  // A failed request also rejects the day, and adds a message about the connection.
  await questions[3].drop();
  expect(screen.getByText(reason.replace('14', '17'))).toBeOnTheScreen();
  expect(screen.getByText(/^เชื่อมต่อระบบ/)).toBeOnTheScreen();
  // Three rejections later, the 15th is still selected, as it was the last day accepted.
  press('ตกลง');
  expect(onConfirm).toHaveBeenCalledWith(new Date(2024, 0, 15));
});

test("confirms the initial day only if the user hasn't tapped another day", async () => {
  const {questions, onConfirm, onCancel} = open();
  press('14 มกราคม 2024');
  await questions[0].answer({text_holiday: {type: 'sunday'}});
  // The rejected tap leaves nothing selected, so the confirm button cancels instead of reporting
  // 10 January.
  press('ตกลง');
  expect([onConfirm.mock.calls.length, onCancel.mock.calls.length]).toEqual([0, 1]);

  // A calendar that stays mounted selects the initial day again after it has closed.
  wait(300);
  press('ตกลง');
  expect(onConfirm.mock.calls).toEqual([[new Date(2024, 0, 10)]]);
});

test('selects the tapped day if the holiday check returns `success: false`', async () => {
  // The limit has a time of day. Midnight on the 10th is before 14:00, so that day can't be tapped
  // and sends no request.
  const {questions, onConfirm} = open({minDate: new Date(2024, 0, 10, 14)});
  press('10 มกราคม 2024');
  expect(questions).toHaveLength(0);
  // 1 February is tapped from the January page, which also shows the first days of the next month.
  press('1 กุมภาพันธ์ 2024');
  await questions[0].answer({status_holiday: true}, false);
  press('ตกลง');
  expect(onConfirm).toHaveBeenCalledWith(new Date(2024, 1, 1));
});

test('returns to the last confirmed day when the user cancels', async () => {
  const {questions, onConfirm, onCancel} = open();
  press('15 มกราคม 2024');
  await questions[0].answer(allowed);
  press('ตกลง');
  // This selection is accepted but never confirmed, so cancelling must discard it along with the
  // change of month.
  press('3 กุมภาพันธ์ 2024');
  await questions[1].answer(allowed);
  press('เดือนถัดไป');
  press('ยกเลิก');
  expect(onCancel).toHaveBeenCalledTimes(1);

  wait(300);
  expect(screen.getByText('มกราคม 2024')).toBeOnTheScreen();
  press('ตกลง');
  expect(onConfirm).toHaveBeenLastCalledWith(new Date(2024, 0, 15));
});

test('a double tap on an arrow moves the calendar by only one month', () => {
  // Starting on the 31st also covers the shorter month: 31 January plus one month, taken
  // literally, would overflow into March.
  open({initialDate: new Date(2024, 0, 31)});
  press('เดือนถัดไป');
  press('เดือนถัดไป');
  expect(screen.getByText('กุมภาพันธ์ 2024')).toBeOnTheScreen();

  press('กุมภาพันธ์ 2024');
  press('ปีก่อนหน้า');
  // Several buttons can have this name; the last one is pressed.
  fireEvent.press(screen.getAllByRole('button', {name: 'ปิด'}).at(-1)!);
  expect(screen.getByText('กุมภาพันธ์ 2023')).toBeOnTheScreen();
});

test('in range mode, a tap on an earlier day starts a new range', async () => {
  const {questions, onConfirm, onCancel} = open({mode: 'range'});
  // Without a selected day, confirming a range counts as cancelling.
  press('ตกลง');
  expect(onCancel).toHaveBeenCalledTimes(1);

  for (const [index, day] of [20, 12, 15].entries()) {
    press(`${day} มกราคม 2024`);
    await questions[index].answer(allowed);
    press('ตกลง');
  }
  // A single day is reported as both start and end. The 12th is before the 20th and starts again,
  // then the 15th completes the range from 12 to 15.
  expect(onConfirm.mock.calls.map((days) => days.map((day: Date) => day.getDate()))).toEqual([
    [20, 20],
    [12, 12],
    [12, 15],
  ]);
});
