/*
 * Tests the renewal dashboard and the lists of expiring policies for the user and the team, with a
 * fixed clock and canned server responses. The dashboard first loads the choices for month and
 * year, then the figures of the chosen month. The lists load their policies once and filter them
 * on the device, so the tests often check the number of requests along with the visible names.
 * Deletions and reminders then check how the loaded rows change when the server accepts, refuses
 * or fails.
 */
import {openScreen} from '@test/openScreen';
import {shownOf} from '@test/shownOf';
import {fireEvent, screen} from '@testing-library/react-native';
import type {ComponentType} from 'react';
import type {OpenRecord} from '@/core/types/records';
import ReportNoti from './ReportNoti';
import SelfExp from './SelfExp';
import TeamExp from './TeamExp';

jest.mock('@/core/clock', () => ({
  ...jest.requireActual('@/core/clock'),
  // Months count from 0, so this is 9:00 on 14 May 2024. The dashboard's month, the default day of
  // the date filter and the expected names all depend on it.
  currentTime: () => new Date(2024, 4, 14, 9),
}));

const REPORT = '/report/get_dashboard_exp';
const YEAR = '/default/get_year';
const DELETE = '/report/delete_report_exp';
const SEARCH = 'ค้นหาตามใบเสนอราคา เลขทะเบียน หรือชื่อ';
const RETRY = 'ลองอีกครั้ง';

describe('renewal dashboard', () => {
  // One of eight is 12.5%, shown as 13%. The amounts are a string, a number and null, which the
  // screen has to format alike.
  const may = {
    total_all: 8,
    total_success: 1,
    total_wait: 7,
    amount_all: '98000.5',
    amount_success: 0,
    amount_wait: null,
  };
  const choices = {
    data_month: [{label: 'มกราคม', value: '01'}],
    data_year: [{label: '2567', value: '2567'}],
  };
  const open = (answers: OpenRecord = {}) =>
    openScreen(ReportNoti, {answers: {[YEAR]: choices, [REPORT]: may, ...answers}});
  // Reduces a request for figures to its month and any other request to its path, so one list
  // shows both their order and their number.
  const asked = (app: Awaited<ReturnType<typeof open>>) =>
    app.requests.map(({path, body}) => (path === REPORT ? body.date_filter : path));

  test('shows how many policies of this month have been renewed', async () => {
    const app = await open();
    // "0" is expected twice, as a text is returned once for each place it appears: the zero amount
    // and the null amount.
    expect(shownOf('May', '2567', '13%', '98,000.50', '0')).toEqual(['May', '2567', '13%', '98,000.50', '0', '0']);
    await app.press('ดูสัดส่วนรายการ');
    expect(shownOf('13%', '1')).toEqual(['1', '1']);
    await app.press(/รอต่อ/);
    // The year 2567 of the Buddhist era is sent as 2024, which is 543 less.
    expect(app.moves).toEqual([['route', 'SelfExp', {filter: 'ตัวเอง', date_filter: '2024-05', type: 'wait'}]]);
    expect(asked(app)).toEqual([YEAR, '2024-05']);
  });

  // Covers rounding down, figures sent as strings, and a division of zero by zero, which has to
  // give 0%.
  test.each([
    [{total_all: 3, total_success: 1}, '33%'],
    [{total_all: '4', total_success: '4'}, '100%'],
    [{total_all: 0, total_success: 0}, '0%'],
  ])('for the figures %j, shows %s as the share of renewed policies', async (figures, share) => {
    await open({[REPORT]: figures});
    expect(screen.getByText(share)).toBeTruthy();
  });

  test('hides the old figures if another month fails to load', async () => {
    const app = await open();
    app.answers[REPORT] = {success: false, message: 'ระบบปิดปรับปรุง'};
    await app.press('เลือกเดือน');
    await app.press('มกราคม');
    expect(shownOf('ระบบปิดปรับปรุง', 'มกราคม', '13%', '98,000.50')).toEqual(['ระบบปิดปรับปรุง', 'มกราคม']);
    app.answers[REPORT] = {...may, total_success: 2};
    await app.press('ลองอีกครั้ง');
    expect(screen.getByText('25%')).toBeTruthy();
    // The last request is the retry. It repeats the chosen month and doesn't load the choices
    // again.
    expect(asked(app)).toEqual([YEAR, '2024-05', '2024-01', '2024-01']);
  });

  test('offers a retry if the months fail to load', async () => {
    const app = await open({[YEAR]: 'NETWORK_ERROR'});
    // Without the choices, no figures are requested, and no misleading 0% is shown.
    expect([asked(app), shownOf('0%')]).toEqual([[YEAR], []]);
    app.answers[YEAR] = choices;
    await app.press('ลองอีกครั้ง');
    expect([asked(app), shownOf('13%')]).toEqual([[YEAR, YEAR, '2024-05'], ['13%']]);
  });
});

const policy = (quo_num: string, more: {name: string; [key: string]: unknown}) => ({
  quo_num,
  type_insure: 'ประกันรถ',
  status: 'wait',
  ...more,
});
/**
 * Two policies have days left and two are overdue. KV-2 and KV-4 expire on the same day but differ
 * in the text of `date_diff`, so the tabs can't be told from the date alone. The null plate and
 * the undefined type check that incomplete rows are handled.
 */
const policies = [
  policy('KV-AB1', {name: 'Somying', idcar: '1กข11', date_diff: 'เหลือ 5 วัน', date_exp: '2024-05-19'}),
  policy('KV-2', {name: 'วิชัย', idcar: 'ab99', date_diff: 'เหลือ 0 วัน', date_exp: '2024-05-14'}),
  policy('KV-3', {name: 'มาลี', idcar: null, date_diff: 'ขาดต่อ 2 วัน', date_exp: '2024-05-12', filter: 'มาลี'}),
  policy('KV-4', {name: 'บุษบา', type_insure: undefined, date_diff: 'ขาดต่อ 0 วัน', date_exp: '2024-05-14'}),
];
const openList = (List: ComponentType, type = 'wait', answers: OpenRecord = {}) =>
  openScreen(List, {
    params: {filter: 'ตัวเอง', date_filter: '2024-05', type},
    answers: {[REPORT]: policies, [DELETE]: {}, ...answers},
  });
const shown = () => shownOf(...policies.map(({name}) => name));
const [somying, wichai, mali, busaba] = policies.map(({name}) => name);
const isChosen = (name: string) => screen.getByRole('tab', {name}).props.accessibilityState.selected;

test('filters the policies due for renewal by tab, search text or day', async () => {
  const app = await openList(SelfExp);
  expect(shown()).toEqual([somying, wichai]);
  // Numbers and plates match regardless of case, so "ab" finds KV-AB1 and the plate "ab99". Names
  // are case-sensitive, and "มาลี" isn't found because that policy is in the other tab.
  for (const [text, found] of [
    ['ab', [somying, wichai]],
    ['somying', []],
    ['Somying', [somying]],
    ['มาลี', []],
    ['', [somying, wichai]],
  ] as const) {
    await app.type(SEARCH, text);
    expect(shown()).toEqual(found);
  }

  await app.type(SEARCH, 'Somying');
  await app.press('เกินกำหนด');
  // Changing the tab clears the search; otherwise "Somying" would leave the overdue tab empty.
  expect([shown(), screen.getByLabelText(SEARCH).props.value]).toEqual([[mali, busaba], '']);

  fireEvent.press(screen.getByText('ดูตามวันที่'));
  await app.press('ตกลง');
  // Confirming without a choice takes today, 14 May. The day filter ignores the tabs, so it finds
  // one policy from each, and no tab is selected.
  expect([shown(), isChosen('เกินกำหนด')]).toEqual([[wichai, busaba], false]);
  fireEvent.press(screen.getByText('2024-05-14'));
  await app.press('ยกเลิก');
  await app.press('ล้างวันที่');
  // Cancelling the picker keeps the day, and clearing the day brings back the tab that was
  // selected before.
  expect([shown(), isChosen('เกินกำหนด')]).toEqual([[mali, busaba], true]);
  expect(app.requests).toHaveLength(1);
});

test.each(['all', 'success'])('the renewal list of the type "%s" has no tabs', async (type) => {
  const app = await openList(SelfExp, type);
  expect([shown(), screen.queryByRole('tab')]).toEqual([[somying, wichai, mali, busaba], null]);
  expect(app.requests).toEqual([{path: REPORT, body: {filter: 'ตัวเอง', date_filter: '2024-05', type}}]);
});

test.each([
  ["user's", 'is unreachable', SelfExp, 'NETWORK_ERROR'],
  ["user's", 'refuses the request', SelfExp, {success: false, message: ''}],
  ["team's", 'refuses the request', TeamExp, {success: false, message: ''}],
])('the %s renewal list keeps its rows when the server %s', async (_, __, List, failure) => {
  const app = await openList(List);
  const refresh = async () => {
    fireEvent(screen.getByText(somying), 'refresh');
    await app.settle();
  };
  app.answers[REPORT] = failure;
  await refresh();
  // Both rows stay beside the offer to retry, whether the server can't be reached or refuses.
  expect([shownOf(RETRY), shown()]).toEqual([[RETRY], [somying, wichai]]);
  app.answers[REPORT] = [policies[1]];
  await refresh();
  expect([shownOf(RETRY), shown()]).toEqual([[], [wichai]]);
});

test('removes a deleted policy from the list', async () => {
  // `setTimeout` passes its third argument to `done`, so the failure arrives after 1.5 seconds,
  // which leaves time to see the waiting message.
  const failLate = () => new Promise((done) => setTimeout(done, 1500, 'NETWORK_ERROR'));
  const app = await openList(SelfExp, 'all', {[DELETE]: failLate});
  const remove = async (name: string) => {
    // The delete button is pressed after the swipe event, as a user would reach it.
    fireEvent(screen.getByText(name), 'swipeableWillOpen');
    await app.press(/^ลบ /);
  };
  await remove(somying);
  expect(screen.getByText('กรุณารอสักครู่')).toBeTruthy();
  await app.settle();
  expect(screen.queryByText('กรุณารอสักครู่')).toBeNull();
  expect([app.messages, shown()]).toEqual([[expect.any(String)], [somying, wichai, mali, busaba]]);

  // Forgets the failed deletion, so the check at the end covers only the two that follow.
  app.requests.length = 0;
  Object.assign(app.answers, {[DELETE]: {success: false, message: 'ต่ออายุแล้ว'}, [REPORT]: policies.slice(0, 3)});
  await remove(somying);
  // A refusal reloads the list: the fourth policy is gone because the server no longer sends it,
  // while the refused one stays.
  expect([app.messages[1], shown()]).toEqual(['ต่ออายุแล้ว', [somying, wichai, mali]]);

  Object.assign(app.answers, {[DELETE]: {}, [REPORT]: 'NETWORK_ERROR'});
  // The list is filtered by a day, and stays filtered after the deletion.
  fireEvent.press(screen.getByText('ดูตามวันที่'));
  await app.press('ตกลง');
  await remove(wichai);
  // The deletion succeeds but the reload fails, so the row has to be removed from the loaded rows.
  // No policy is left for that day, and no further message is shown.
  expect([app.messages.length, shown()]).toEqual([2, []]);
  app.answers[REPORT] = policies;
  await app.press(RETRY);
  // The reloaded list replaces the local removal, so the policy reappears because this canned
  // response still contains it.
  expect(shown()).toEqual([wichai, busaba]);
  const deletion = (number: string) => `${DELETE}?quo_num=${number}`;
  expect(app.requests.filter(({path}) => path !== REPORT).map(({path}) => path)).toEqual([
    deletion('KV-AB1'),
    deletion('KV-2'),
  ]);
});

test('lets the user send a customer only one renewal reminder a day', async () => {
  const app = await openList(SelfExp, 'wait', {
    [REPORT]: [{...policies[0], sms_status: 1, sms_today: 1}],
    '/report/sms_exp': {},
  });
  await app.press('ดูรายละเอียด');
  await app.press('ส่ง sms');
  // Switching tabs removes the row and brings it back, so the sent reminder must be remembered in
  // the list's rows and not just in the row's own state.
  await app.press('เกินกำหนด');
  await app.press('ยังไม่เกินกำหนด');
  await app.press('ดูรายละเอียด');
  await app.press('ส่ง sms');
  expect(app.messages).toEqual(['ส่ง SMS แจ้งต่ออายุเรียบร้อยแล้ว', 'ส่งได้เพียงวันละ 1 ครั้งเท่านั้น']);
});

test("opens the renewal of a policy from the team's list", async () => {
  const app = await openList(TeamExp, 'all');
  await app.press('เกินกำหนด');
  // Of the overdue policies, only KV-4 offers this button, as the move below confirms.
  expect(screen.getAllByRole('button', {name: 'ดูข้อมูล'})).toHaveLength(1);
  await app.press('ดูข้อมูล');
  expect(app.moves).toEqual([['route', 'DetailExp', {item: policies[3]}]]);
});
