/*
 * Tests the list of instalment contracts through the requests it sends and the contract numbers it
 * shows. The insurance type and the cancelled tab are filtered by the server, the search text and
 * due date by the app, so the tests check both what is listed and that no needless request is
 * sent. Due dates are relative to today, which keeps the overdue cases valid on any day.
 */
import {openScreen} from '@test/openScreen';
import {shownOf} from '@test/shownOf';
import {act, fireEvent, screen} from '@testing-library/react-native';
import {HeadLineDate} from '@/components/headers/HeadLineDate';
import {addDays, dateText} from '@/core/lib/dates/dates';
import type {InstallmentListItem} from '@/core/records/installment';
import {color} from '@/core/theme/color';
import StatusInstallment from './StatusInstallment';

const LIST = '/installment/getInstallmentsAll';
const SEARCH = 'ค้นหาตามใบเสนอราคา เลขทะเบียน หรือชื่อ';
const EMPTY = 'ไม่มีรายการสถานะการผ่อน';
const day = (days: number) => dateText(addDays(new Date(), days));
/**
 * Turns a date such as 2024-05-01 into 01-05-2567, as the card shows it: day first, with 543 added
 * to the year.
 */
const thai = (days: number) => day(days).replace(/(\d+)-(\d+)-(\d+)/, (_, y, m, d) => `${d}-${m}-${Number(y) + 543}`);

/**
 * Due yesterday and so overdue. `count` is text and `numpay` a number, as the comparison of the
 * two must handle both.
 */
const car: InstallmentListItem = {
  quo_num: 'KV-1',
  flow: 'CAR',
  name: 'Somying',
  number_car: '1กข1234',
  next_date: day(-1),
  count_day: 0,
  numpay: 6,
  count: '2',
};
const home = {...car, quo_num: 'KV-2', flow: 'HOME', name: 'วิชัย', tel: '0812345678', number_car: '', next_date: day(0)};
/**
 * All 6 of 6 instalments are paid, so this contract must stay hidden.
 */
const paidUp = {...car, quo_num: 'KV-3', count: '6'};

const open = (params: object = {filter: 'ประกันรถ'}, list: unknown = [car, home, paidUp]) =>
  openScreen(StatusInstallment, {params, answers: {[LIST]: list}});
type App = Awaited<ReturnType<typeof open>>;
const bodies = ({requests}: App) => requests.map(({body}) => body);
const listed = () => shownOf('KV-1', 'KV-2', 'KV-3');
/**
 * Calls the handler of the date header directly. The list ignores the text argument; a missing
 * date removes the day filter.
 */
const chooseDay = (date?: Date) =>
  act(() => screen.UNSAFE_getByType(HeadLineDate).props.onChangeText?.(date ? '' : 'clear', date));

test('shows the due date of an overdue instalment in red', async () => {
  await open();
  expect(listed()).toEqual(['KV-1', 'KV-2']);
  expect(screen.getByText(thai(-1))).toHaveStyle({color: color.red_main});
  // An instalment due today isn't overdue yet.
  expect(screen.getByText(thai(0))).toHaveStyle({color: color.black});
  expect(shownOf('เกินกำหนด', '081-234-5678')).toEqual(['081-234-5678']);
});

test('selecting another insurance type sends a new request, but searching or selecting a day does not', async () => {
  const app = await open();
  expect(screen.getAllByRole('radio')).toHaveLength(12);
  await app.type(SEARCH, 'somying');
  expect([listed(), shownOf(EMPTY)]).toEqual([[], [EMPTY]]);
  await app.type(SEARCH, 'kv-2');
  expect(listed()).toEqual(['KV-2']);

  chooseDay(addDays(new Date(), -1));
  // Selecting a day empties the search field, and KV-1 is the contract due yesterday.
  expect([listed(), screen.getByLabelText(SEARCH).props.value]).toEqual([['KV-1'], '']);
  // Submitting the search field removes the day filter, so both unpaid contracts return.
  fireEvent(screen.getByLabelText(SEARCH), 'submitEditing');
  expect(listed()).toEqual(['KV-1', 'KV-2']);
  chooseDay(new Date());
  // Everything up to here was filtered in the app, so the request sent on opening is still the
  // only one.
  expect(bodies(app)).toEqual([{filter: 'ประกันรถ'}]);

  // KV-1 is now due in three days. The selected day, today, outlives the change of insurance type,
  // so KV-2 alone is listed until `chooseDay()` removes the filter.
  app.answers[LIST] = [home, {...home, quo_num: 'KV-1', next_date: day(3)}];
  await app.press('ความเสี่ยง');
  expect(bodies(app)[1]).toEqual({filter: 'ประกันความเสี่ยง'});
  expect(listed()).toEqual(['KV-2']);
  expect(screen.getByRole('radio', {name: 'ความเสี่ยง'})).toBeChecked();
  chooseDay();
  expect(listed()).toEqual(['KV-1', 'KV-2']);
});

test('shows cancelled contracts in a separate tab', async () => {
  const app = await open({filter: 'ค้างชำระ'});
  await app.press('โรคร้ายแรง');
  // Pressing the selected type again reloads the list with the same filter.
  await app.press('โรคร้ายแรง');
  await app.press('ยกเลิกแล้ว');
  // The cancelled tab mounts a new list, which starts again from the filter in the parameters.
  // `toEqual` ignores the undefined `status_filter` of the active tab.
  expect(bodies(app)).toEqual([
    {filter: 'ค้างชำระ'},
    {filter: 'ประกันโรคร้ายแรง'},
    {filter: 'ประกันโรคร้ายแรง'},
    {filter: 'ค้างชำระ', status_filter: 'ยกเลิกแล้ว'},
  ]);
});

test('hides the filters in the list of life insurance contracts', async () => {
  const app = await open({flow: 'LIFE', header: 'ชำระเบี้ยปีต่อ', filter: 'ประกันชีวิต'}, [home]);
  expect([screen.queryAllByRole('radio'), shownOf('ดูตามวันชำระ')]).toEqual([[], []]);
  await app.type(SEARCH, 'วิชัย');
  await app.press('ดูข้อมูล');
  expect(app.moves).toEqual([['route', 'DetailInstallment', {item: home, header: 'รายละเอียดสถาะนะงวด'}]]);
  // The search for "วิชัย" still applies after the return, so the added car contract isn't listed.
  app.answers[LIST] = [car, {...home, numandcurrent: '3/6 งวด'}];
  app.comeBack();
  await app.settle();
  // Coming back to the screen repeats the request, and the changed answer replaces the old rows.
  expect(bodies(app)).toEqual(Array(2).fill({filter: 'ประกันชีวิต'}));
  expect([listed(), shownOf('3/6 งวด')]).toEqual([['KV-2'], ['3/6 งวด']]);
});
