/*
 * Tests the date field together with its real calendar, on a fake clock and with a fake server.
 * `openDays` renders the field, opens the calendar and reads which days of May 2024 are enabled;
 * the tests then compare these days, the reported answers and the number of requests.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import type {ComponentProps} from 'react';
import {KuvProvider} from '../theme/KuvProvider';
import {DateV2} from './DateV2';

/**
 * This server accepts every day, as its result contains neither a status nor a reason.
 */
const fnc = {POST: jest.fn(async () => ({success: true, result: {}, message: ''})), CHECK_HOLIDAY: '/holiday'};

// Today is Monday 6 May 2024, 15:30 local time, so every expected first day is counted from the
// 6th.
beforeEach(() => jest.useFakeTimers({now: new Date(2024, 4, 6, 15, 30)}));
afterEach(() => jest.useRealTimers());

/** Opens the field's calendar. Returns the selectable days of May 2024 and the reported answers. */
async function openDays(props: Partial<ComponentProps<typeof DateV2>>, server: object = fnc) {
  const onChangeText = jest.fn();
  render(
    <KuvProvider theme={{fnc: server}}>
      <DateV2 refs="date" label="วันที่" onChangeText={onChangeText} {...props} />
    </KuvProvider>,
  );
  // The calendar is loaded lazily on the first press, so timers and promises must both advance
  // before its days can be read.
  fireEvent.press(screen.getByLabelText('วันที่'));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  const days = Array.from({length: 31}, (_, index) => index + 1).filter(
    (day) => !screen.getByLabelText(`${day} พฤษภาคม 2024`).props.accessibilityState.disabled,
  );
  // `mock.calls` is the live array, so answers reported after this return also appear in
  // `reported`.
  return {days, reported: onChangeText.mock.calls};
}

/**
 * Named limits instead of dates. With today on the 6th, the first one makes the 9th the earliest
 * start.
 */
const journey = {firstDate: 'travelStart', lastDate: 'travelEnd24month'};

test('reports the first allowed date if the user confirms the calendar without selecting a day', async () => {
  const {reported} = await openDays({firstDate: '2024-05-10', lastDate: '2024-05-12'});
  fireEvent.press(screen.getByText('ตกลง'));
  expect(reported).toEqual([['date', new Date(2024, 4, 10), undefined]]);
});

test("shows why cover can't start today", async () => {
  const over = {type: 'over18', time: '18:00'};
  const POST = jest.fn(async () => ({success: true, result: {text_holiday: over}, message: ''}));
  await openDays({lastDate: '2024-05-31'}, {...fnc, POST});
  const told = () => screen.queryAllByText(/เนื่องจากเกินเวลา 18:00 น./).length;
  expect(told()).toBe(1);
  // The field stays mounted while the calendar closes, so the refusal fetched on the 6th is still
  // in its state on the 7th.
  fireEvent.press(screen.getByText('ยกเลิก'));
  jest.setSystemTime(new Date(2024, 4, 7, 9));
  fireEvent.press(screen.getByLabelText('วันที่'));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  // The single cancel button proves that the calendar is open again, so the reason is missing
  // because the day has changed.
  expect([told(), screen.queryAllByText('ยกเลิก').length]).toEqual([0, 1]);
});

test.each([
  ['only today if there are no limits', {value: '2024-05-02'}, 6, 6],
  ['the first and the last allowed date', {firstDate: '2024-05-10', lastDate: '2024-05-12'}, 10, 12],
  ['no start of a journey earlier than in three days', {refs: 'start_date', ...journey}, 9, 31],
  ['no end of a journey before its start', {refs: 'end_date', ...journey, state: {start_date: '2024-05-20'}}, 20, 31],
  [
    'no start of cover before the day after start_date',
    {refs: 'date_warranty', lastDate: '2024-05-30', state: {start_date: '2024-05-20'}},
    21,
    30,
  ],
])('the calendar of a date field offers %s', async (_, props, first, last) => {
  const {days, reported} = await openDays(props);
  // The empty `reported` checks that merely opening the calendar doesn't change the answer.
  expect([days[0], days.at(-1), reported]).toEqual([first, last, []]);
});

test.each([
  ['date_warranty', [], 2],
  ['start_date', [12], 0],
  ['end_date', [12], 0],
  ['id_expire_date', [12], 0],
])(
  'rejects a Sunday only for the start of cover (the field %s reports the days %j)',
  async (refs, chosen, questions) => {
    // 12 May 2024 is a Sunday. For `date_warranty`, the server is asked twice, once about today on
    // mounting and once about the tapped day, and each refusal is displayed. The other fields
    // never ask, so they report the 12th.
    const POST = jest.fn(async () => ({success: true, result: {text_holiday: {type: 'sunday'}}, message: ''}));
    const {reported} = await openDays({refs, firstDate: '2024-05-08', lastDate: '2024-05-31'}, {...fnc, POST});
    await act(async () => fireEvent.press(screen.getByLabelText('12 พฤษภาคม 2024')));
    expect(screen.queryAllByText(/เนื่องจากเป็นวันอาทิตย์/)).toHaveLength(questions);
    fireEvent.press(screen.getByText('ตกลง'));
    expect(reported).toEqual(chosen.map((day) => [refs, new Date(2024, 4, day), undefined]));
    expect(POST).toHaveBeenCalledTimes(questions);
  },
);
