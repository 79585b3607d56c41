/*
 * Checks when cover can start, along with week numbers, month names and parcel tracking. The
 * current time is passed in where a result depends on it. The holiday list comes from the session
 * store, and the server's reply from a mocked `POST`.
 */
import {openEMS} from '@/core/lib/jobs/parcels';
import {POST} from '@/core/net/request';
import {sessionStore} from '@/core/session/sessionStore';
import {calOverWarrantyCovid, calOverWarrantyNew, footerWarranty} from './coverDates';
import {dateText, is2day} from './dates';
import {checkHoliday} from './holidayCheck';
import {getMonthInThailand} from './monthNames';
import {calWeekNum, weekOfYear} from './weeks';

jest.mock('@/core/net/request');

/**
 * The functions read local hours and weekdays, so the cut-off cases need a test environment that
 * runs at UTC+7.
 */
const at = (time: string) => new Date(`${time}+07:00`);

// 4 May 2024 is a Saturday, so after 18:00 the first day skips Sunday. At midnight on 30 December
// 2022, `now` equals `newYear.after`, and the strict comparison still allows that day.
test.each([
  ['2024-05-03T17:59', undefined, '2024-05-03'],
  ['2024-05-03T18:00', 'over18', '2024-05-04'],
  ['2024-05-04T17:59', undefined, '2024-05-04'],
  ['2024-05-04T18:00', 'over18', '2024-05-06'],
  ['2024-05-05T08:00', 'sunday', '2024-05-06'],
  ['2024-05-06T08:00', 'holiday', '2024-05-06'],
  ['2022-12-24T15:59', undefined, '2022-12-24'],
  ['2022-12-24T16:00', 'over16', '2022-12-26'],
  ['2022-12-30T00:00', undefined, '2022-12-30'],
  ['2022-12-31T09:00', undefined, '2023-01-03'],
])(
  'at %s, the reason why cover cannot start today is %j; ignoring holidays, it can start on %s',
  (time, code, first) => {
    sessionStore.set({holiday: ['2024-05-06']});
    expect(footerWarranty(undefined, at(time))).toBe(code);
    expect(dateText(calOverWarrantyNew(at(time)))).toBe(first);
  },
);

test('cover can start on any weekday if the session has no list of holidays', () => {
  // Replaces the list set by the rows above, in which 6 May is a holiday.
  sessionStore.set({holiday: undefined});
  expect(footerWarranty('2024-05-06', at('2024-05-06T08:00'))).toBeUndefined();
});

test('travel cover can start today only before 17:00', () => {
  expect(calOverWarrantyCovid(undefined, at('2024-05-03T16:59'))).toBe(false);
  expect(calOverWarrantyCovid('03-05-2024', at('2024-05-03T17:00'))).toBe(true);
  expect(calOverWarrantyCovid('04-05-2024', at('2024-05-03T17:00'))).toBe(false);
});

// A reason only counts if the response is successful and its `type` isn't empty.
test.each([
  [{success: true, result: {text_holiday: {type: 'holiday'}}}, '* ไม่สามารถเลือกวันที่ (01-05-2024)'],
  // A reason that this version of the app doesn't know
  [{success: true, result: {text_holiday: {type: 'flood'}}}, '* ไม่สามารถเลือกวันที่ (01-05-2024)'],
  [{success: true, result: {text_holiday: {type: ''}}}, undefined],
  [{success: true, result: {}}, undefined],
  [{success: false, result: {text_holiday: {type: 'holiday'}}}, undefined],
])('after the response %j to the holiday check, returns the warning %j', async (response, header) => {
  jest.mocked(POST).mockResolvedValue({message: '', ...response});
  expect((await checkHoliday('2024-05-01'))?.header).toBe(header);
  expect(POST).toHaveBeenLastCalledWith('/default/check_holiday', {full_day: '2024-05-01'});
});

test.each([
  ['2024-05-03 14:59:59', '2024-05-03T17:00', 'OpenAfter18'],
  ['2024-05-03 14:59:59', '2024-05-03T18:00', 'OpenNow'],
  ['2024-05-03 15:00:00', '2024-05-03T17:00', 'OpenNow'],
  ['2024-05-03 15:00:01', '2024-05-03T20:00', 'OpenTomorrow18'],
  ['2024-05-02 16:00:00', '2024-05-03T09:00', 'OpenNow'],
])('for a tracking number sent at %s, the tracking state at %s is %s', (sent, now, expected) =>
  expect(openEMS(sent, at(now))).toBe(expected),
);

// A week belongs to the year of its Saturday: for 29 December 2024 that is 4 January 2025, so the
// week is 1.
test.each([
  ['2024-01-01', 1],
  ['2024-01-07', 2],
  ['2024-12-28', 52],
  ['2024-12-29', 1],
  ['2026-01-03', 1],
])('%s is in week %i', (day, week) => expect(weekOfYear(at(`${day}T12:00`))).toBe(week));

// 7 May 2024 is a Tuesday in week 19, so 13:00 changes the result from 19 - 2 to 19 - 1. On 2
// January, 1 - 2 = -1 isn't positive, so 53 is added, which gives 52.
test.each([
  ['2024-05-07T12:59', 17],
  ['2024-05-07T13:00', 18],
  ['2024-05-13T23:00', 18],
  ['2024-01-02T12:59', 52],
  ['2024-01-02T13:00', 53],
  ['2024-01-08T15:00', 53],
  ['2024-01-09T13:00', 1],
])('at %s, the commissions of week %i are being paid', (time, week) => expect(calWeekNum(at(time)).week).toBe(week));

test('is2day returns true for the day before yesterday, but not for yesterday', () => {
  const now = at('2024-05-03T08:00');
  expect([is2day('2024-05-01', now), is2day('2024-05-02', now)]).toEqual([true, false]);
});

// 1.5 is within the range but matches no entry, hence the empty string. '3' fails the check for a
// number.
test('returns the Thai name of a month', () => {
  expect([0, 11, 12, -1, '3', 1.5].map(getMonthInThailand)).toEqual([
    'มกราคม',
    'ธันวาคม',
    undefined,
    undefined,
    undefined,
    '',
  ]);
});
