/*
 * Tests the commission report through its screen, with canned server responses. `answers` holds a
 * response or a function for each path, and a test replaces entries while the screen is open to
 * make a later request fail or recover. The first tests cover the totals and the unpaid jobs,
 * which are requested in that order. The last group covers paid jobs, where a year must be chosen
 * before a week, and a week before any jobs are requested.
 */
import {openScreen} from '@test/openScreen';
import {shownOf} from '@test/shownOf';
import {fireEvent, screen} from '@testing-library/react-native';
import type {OpenRecord} from '@/core/types/records';
import ReportCom from './ReportCom';

const TOTALS = '/report/get_data_all';
const UNPAID = '/report/get_com_nopaid';
const YEARS = '/default/com_scene';
const WEEKS = '/report/get_week';
const PAID = '/report/get_com_paid';
const FAILURE = 'โหลดข้อมูลไม่สำเร็จ';
const REFUSAL = {success: false, message: 'ปิดปรับปรุง'};

/**
 * Numbers the jobs from 1, so `jobs(2, 'รถ')` gives the keys "รถ-1" and "รถ-2" and the names "รถ
 * 1" and "รถ 2".
 */
const jobs = (count: number, name = 'งาน') =>
  Array.from({length: count}, (_, at) => ({
    quo_num: `${name}-${at + 1}`,
    type_insure: 'ประกันรถ',
    name: `${name} ${at + 1}`,
  }));
const options = (...values: string[]) => values.map((value) => ({label: `ตัวเลือก ${value}`, value}));

/**
 * Returns the server's responses. The list of all types has `count` unpaid jobs, the list of motor insurance has two,
 * and the lists of other types are empty.
 */
const answers = (count = 1): OpenRecord => ({
  // The two amounts tell the types apart on the screen. `amount_paid` is null to check that a
  // missing amount is shown as 0.
  [TOTALS]: ({filter}: OpenRecord) => ({amount_com: filter === 'ประกันรถ' ? 1500 : 7250.5, amount_paid: null}),
  [UNPAID]({filter, offset}: OpenRecord) {
    // Serves pages of five, like the page size of the screen: of seven jobs, offset 0 gives five,
    // offset 5 gives two and offset 10 gives none.
    if (filter === 'ทั้งหมด') return {items: jobs(count).slice(offset, offset + 5)};
    return {items: filter === 'ประกันรถ' ? jobs(2, 'รถ') : null};
  },
  [YEARS]: {data_years: options('2026', '2025', '2024')},
  [WEEKS]: {data_weeks: options('7', '6')},
  // Builds the name and the amount from the request, so the screen reveals which week it shows:
  // week 7 of 2026 gives the job "2026/7 1" and the amount "7000".
  [PAID]: ({year, week}: OpenRecord) => ({
    items: jobs(1, `${year}/${week}`),
    amount_paid: `${week}000`,
    bill_com: 'a.png',
  }),
});
const open = (count?: number, item?: object) => openScreen(ReportCom, {answers: answers(count), params: {item}});

/** Selects an insurance type and waits for its jobs, which are requested after its totals have loaded. */
const chooseType = async (app: Awaited<ReturnType<typeof open>>, type: string) => {
  await app.press(type);
  await app.settle();
};

/**
 * Returns false both for a type that isn't selected and for one that isn't on the screen.
 */
const isChosen = (name: string) => screen.queryByRole('radio', {name, checked: true}) !== null;
const tab = () => screen.getByRole('tab', {selected: true}).props.accessibilityLabel;

test('requests the totals and the unpaid jobs only once', async () => {
  const app = await open();
  expect([shownOf('7,250.50 บาท'), screen.getAllByText('0 บาท').length]).toEqual([['7,250.50 บาท'], 2]);
  // Compares the whole list of requests, so a repeated request or a different order fails the
  // test.
  expect(app.requests).toEqual([
    {path: TOTALS, body: {filter: 'ทั้งหมด'}},
    {path: UNPAID, body: {filter: 'ทั้งหมด', offset: 0}},
  ]);
  await app.press('ดูข้อมูล');
  expect(app.moves).toEqual([['route', 'ComInfo', {item: jobs(1)[0], type: ''}]]);
});

// The offset grows by the page size, not by the number of jobs received: with seven jobs, the
// second page holds only two, yet the next offset is 10. With four jobs, the first page isn't full
// and no other is requested.
test.each([
  [4, [0]],
  [5, [0, 5]],
  [7, [0, 5, 10]],
])('with %i jobs, requests the pages at the offsets %j', async (count, offsets) => {
  const app = await open(count);
  // Scrolls more often than there are pages, so a request after the last expected one would be
  // noticed.
  for (let i = 0; i < 4; i++) await app.scrollToEnd('งาน 1');
  // Skips the first request, which is for the totals and has no offset.
  expect(app.requests.slice(1).map(({body}) => body.offset)).toEqual(offsets);
});

test('returns to the previous insurance type if the totals of the newly selected type fail to load', async () => {
  const app = await open();
  app.answers[TOTALS] = REFUSAL;
  await chooseType(app, 'ประกันรถ');
  // `shownOf` returns just those texts that are on the screen. The absence of "รถ 1" shows that
  // the jobs of the refused type weren't listed.
  expect([isChosen('ทั้งหมด'), shownOf('7,250.50 บาท', 'งาน 1', 'รถ 1', FAILURE)]).toEqual([
    true,
    ['7,250.50 บาท', 'งาน 1', FAILURE],
  ]);
  app.answers[TOTALS] = answers()[TOTALS];
  // The retry applies to the type that failed, not to the type the screen returned to.
  await app.press('ลองอีกครั้ง');
  await app.settle();
  expect([isChosen('ประกันรถ'), shownOf('1,500 บาท', 'งาน 1', 'รถ 1', FAILURE)]).toEqual([true, ['1,500 บาท', 'รถ 1']]);
  // The server sends null instead of a list for this type, which has to count as no jobs and not
  // as a failure.
  await chooseType(app, 'ตรอ');
  expect(shownOf('ไม่มีค่าคอมที่รอจ่าย')).toEqual(['ไม่มีค่าคอมที่รอจ่าย']);
});

test('shows an error instead of an empty list if the jobs fail to load', async () => {
  const app = await open();
  app.answers[UNPAID] = 'NETWORK_ERROR';
  await chooseType(app, 'ประกันรถ');
  // The totals did load here, so unlike after a failure of the totals, the new type stays
  // selected.
  expect(shownOf(FAILURE, 'ไม่มีค่าคอมที่รอจ่าย')).toEqual([FAILURE]);
  app.answers[UNPAID] = answers()[UNPAID];
  await app.press('ลองอีกครั้ง');
  expect([isChosen('ประกันรถ'), shownOf('รถ 1')]).toEqual([true, ['รถ 1']]);
});

test('resets a tab whenever the user selects it', async () => {
  const app = await open();
  await app.press('ประกันรถ');
  await app.press('จ่ายแล้ว');
  expect(shownOf('7,250.50 บาท')).toEqual(['7,250.50 บาท']);
  await app.pick(/^เลือกปี/, 'ตัวเลือก 2026');
  await app.pick(/^เลือกสัปดาห์/, 'ตัวเลือก 7');
  expect(shownOf('2026/7 1')).toEqual(['2026/7 1']);
  // This tab is already selected; pressing it again clears the chosen year and the listed jobs.
  await app.press('จ่ายแล้ว');
  expect(shownOf('2026/7 1', '2026')).toEqual([]);
  await app.press('รอจ่าย');
  expect([isChosen('ทั้งหมด'), shownOf('งาน 1')]).toEqual([true, ['งาน 1']]);
});

test('opens the requested tab once the totals have loaded', async () => {
  const app = await openScreen(ReportCom, {answers: {...answers(), [TOTALS]: REFUSAL}, params: {item: {active: 1}}});
  // With the totals refused, the screen stays on the first tab although the parameters ask for the
  // second.
  expect([tab(), shownOf(/0 บาท/)]).toEqual(['รอจ่าย', []]);
  app.answers[TOTALS] = answers()[TOTALS];
  await app.press('ลองอีกครั้ง');
  expect(tab()).toBe('จ่ายแล้ว');
});

describe('commissions paid in a week', () => {
  const openPaid = async (more: OpenRecord = {}) => {
    const app = await openScreen(ReportCom, {answers: {...answers(), ...more}, params: {item: {active: 1}}});
    // Lists only the requests for paid jobs, as "year/week", leaving out those for totals, years
    // and weeks.
    const asked = () => app.requests.filter(({path}) => path === PAID).map(({body}) => `${body.year}/${body.week}`);
    return {...app, asked};
  };

  test('shows the jobs, amount and receipt of the selected week', async () => {
    const app = await openPaid();
    expect(shownOf(/^เลือกปีและสัปดาห์/, 'ไม่มีค่าคอมที่จ่ายแล้ว')).toEqual([/^เลือกปีและสัปดาห์/]);
    await app.pick(/^เลือกปี/, 'ตัวเลือก 2026');
    await app.pick(/^เลือกสัปดาห์/, 'ตัวเลือก 7');
    expect(shownOf('ค่าคอมที่ได้รับใน Week 7', '7,000', '2026/7 1')).toEqual(['ค่าคอมที่ได้รับใน Week 7', '7,000', '2026/7 1']);
    await app.press('ใบเสร็จรับเงิน');
    expect(screen.getByLabelText('หลักฐานจ่ายค่าคอม').props.source).toEqual({uri: 'a.png'});

    await app.pick(/^เลือกปี/, 'ตัวเลือก 2025');
    // Choosing another year empties the week picker but keeps the old jobs. Their heading now
    // names the year 2026, as it no longer matches the picker.
    expect(shownOf('ค่าคอมที่ได้รับใน Week 7 ปี 2026', '2026/7 1', '7')).toEqual(['ค่าคอมที่ได้รับใน Week 7 ปี 2026', '2026/7 1']);
    fireEvent(screen.getByText('2026/7 1'), 'refresh');
    await app.settle();
    // A refresh while no week is chosen must not request paid jobs, neither for the old week nor
    // for an incomplete choice.
    expect(app.asked()).toEqual(['2026/7']);
    app.answers[PAID] = {items: null};
    await app.pick(/^เลือกสัปดาห์/, 'ตัวเลือก 6');
    expect(shownOf('ไม่มีค่าคอมที่จ่ายแล้ว', /^ค่าคอมที่ได้รับใน/, '2026/7 1')).toEqual(['ไม่มีค่าคอมที่จ่ายแล้ว']);
  });

  test('returns to the previous week if another week fails to load', async () => {
    const app = await openPaid();
    await app.pick(/^เลือกปี/, 'ตัวเลือก 2026');
    await app.pick(/^เลือกสัปดาห์/, 'ตัวเลือก 7');
    app.answers[PAID] = REFUSAL;
    await app.pick(/^เลือกสัปดาห์/, 'ตัวเลือก 6');
    // The picker goes back to week 7 together with the jobs and the amount, so the selection
    // always matches what is listed.
    expect(shownOf('7', '2026/7 1', '7,000', FAILURE)).toEqual(['7', '2026/7 1', '7,000', FAILURE]);
    app.answers[PAID] = answers()[PAID];
    await app.press('ลองอีกครั้ง');
    expect(shownOf('6', '2026/6 1', FAILURE)).toEqual(['6', '2026/6 1']);

    app.answers[WEEKS] = 'NETWORK_ERROR';
    await app.pick(/^เลือกปี/, 'ตัวเลือก 2025');
    // The year is undone as well if its weeks can't be loaded: the pickers return to 2026 and week
    // 6.
    expect(shownOf('2026', '6', FAILURE)).toEqual(['2026', '6', FAILURE]);
    // The next successful request hides the error.
    await app.pick(/^เลือกสัปดาห์/, 'ตัวเลือก 7');
    expect(shownOf('2026/7 1', FAILURE)).toEqual(['2026/7 1']);
  });

  test('explains why a picker has no options', async () => {
    // The years are refused and every year has an empty list of weeks, so both pickers start
    // without options, for different reasons.
    const app = await openPaid({[YEARS]: REFUSAL, [WEEKS]: {data_weeks: []}});
    expect(shownOf(FAILURE)).toEqual([FAILURE]);
    await app.press(/^เลือกปี/);
    app.answers[YEARS] = answers()[YEARS];
    await app.press('ลองอีกครั้ง');
    await app.press(/^เลือกสัปดาห์/);
    await app.pick(/^เลือกปี/, 'ตัวเลือก 2024');
    expect(shownOf('ไม่มีค่าคอมที่จ่ายแล้ว')).toEqual(['ไม่มีค่าคอมที่จ่ายแล้ว']);
    await app.press(/^เลือกสัปดาห์/);
    // The messages follow the three presses: the years were refused, no year was chosen yet, and
    // the chosen year has no weeks.
    expect(app.messages).toEqual(['ปิดปรับปรุง', 'กรุณาเลือกปีก่อน', 'ปีนี้ยังไม่มีสัปดาห์ที่จ่ายค่าคอม']);
    app.answers[WEEKS] = answers()[WEEKS];
    // Refreshing the empty list requests the weeks again, so week 7 can be picked without choosing
    // the year anew.
    fireEvent(screen.getByText('ไม่มีค่าคอมที่จ่ายแล้ว'), 'refresh');
    await app.settle();
    await app.pick(/^เลือกสัปดาห์/, 'ตัวเลือก 7');
    expect(shownOf('2024/7 1')).toEqual(['2024/7 1']);
  });
});
