import {mockApiResponses} from '@test/mockApiResponses';
import {move, openTree} from '@test/openTree';
import {act, fireEvent, screen} from '@testing-library/react-native';
import {goBack, openOver, route} from '@/core/navigation/navigate';
import {clearShared} from '@/core/net/getShared';
import {sessionStore} from '@/core/session/sessionStore';
import type {OpenRecord} from '@/core/types/records';
import {screens} from '@/screens';
import {options} from './fields';

jest.mock('@/platform/pushMessaging', () => ({pushMessaging: {}}));

const LISTS = '/default/work1';
const titlesFor = (type: string, ...titles: string[]) => options(...titles).map((title) => ({...title, type}));
const lists = {
  data_title: [...titlesFor('บุคคลทั่วไป', 'นาย', 'นาง'), ...titlesFor('นิติบุคคล', 'บริษัท', 'มูลนิธิ')],
  data_day: options('05'),
  data_month: options('09'),
  data_year: options('2533'),
};

const settle = () => act(() => jest.advanceTimersByTimeAsync(1500));
/** Presses buttons on the topmost screen. */
const press = async (...names: (string | RegExp)[]) => {
  for (const name of names) {
    fireEvent.press(screen.getAllByRole(/^(button|radio|checkbox)$/, {name}).at(-1)!);
    await settle();
  }
};
const type = (texts: Record<string, string>) => {
  for (const [label, text] of Object.entries(texts))
    fireEvent.changeText(screen.getAllByLabelText(label).at(-1)!, text);
};
const text = (label: string) => screen.getAllByLabelText(label).at(-1)!.props.value;
const choice = (name: RegExp) => screen.getAllByRole('button', {name}).at(-1)!.props.accessibilityValue.text;
const go = async (step: () => void) => {
  move(step);
  await settle();
};

async function open(names: string[], answers: OpenRecord) {
  const loaded = await Promise.all(names.map(async (name) => [name, (await screens[name]()).default]));
  await openTree(Object.fromEntries(loaded));
  jest.useFakeTimers();
  const known: OpenRecord = {[LISTS]: lists, ...answers};
  return {known, requests: mockApiResponses(known)};
}

beforeEach(() => sessionStore.set({cuscode: 'KV1', isMember: false, type_user: ''}));

describe('motor comparison', () => {
  const prices = {uuid: 'U', items: [{company_name: 'ก', data: {amount_inc: 9000, coverage_id: 'C', no: '1'}}]};
  const answers = {
    '/car/get_brands_all': [{no: 1, brand: 'SIAMA'}],
    '/car/get_year_by_id_brand': [{id_year: 'y', year: '2024'}],
    '/car/get_series_by_id_year': [{id_series: 's', series: 'ARUNA'}],
    '/car/get_subseries_by_id_subseries': ['1.5 S', '1.8 G'].map((name) => ({id_subseries: name, sub_series: name})),
    '/car/find_nocar': '110',
    '/car/find_detail_car': [{}, {price: 300_000, typecar: 'เก๋ง'}],
    '/default/auto_scene': {
      type: options('ชั้น 1 ซ่อมอู่', 'ชั้น 2+ ซ่อมอู่'),
      idcar: [{label: '110 รถเก๋ง', value: '110'}],
      addon: options('ไม่มี'),
      noAdd: options('ไม่มี'),
    },
    '/pricelist/get_price_auto': prices,
    '/pricelist/get_price_prb': prices,
  };
  const pickCar = () => press('SIAMA', 'เลือกปี', '2024', 'เลือกรุ่นรถยนต์', 'ARUNA', 'เลือกรายละเอียดรุ่นรถ', '1.5 S');
  const compare = (cover: string) => press('ประเภทประกัน', cover, 'เช็คเบี้ย');
  const openForm = async (flow = 'AUTO') => {
    const served = await open(['AutoScene', 'CompareAuto'], answers);
    await go(() => route('AutoScene', {flow}));
    await pickCar();
    return served;
  };
  const company = {ชื่อบริษัท: 'สยามขนส่ง', 'เบอร์โทรศัพท์ 10 หลัก': '0812345678', 'เลขทะเบียนรถ เช่น กก999': 'กก999'};

  test('reuses the typed customer data when the user compares prices for the same car again', async () => {
    const {known, requests} = await openForm();
    await compare('ชั้น 1 ซ่อมอู่');
    await press('นิติบุคคล', 'คำนำหน้าชื่อ', 'บริษัท', 'ซื้อประกัน+พรบ', /^ก 9,000/);
    type({...company, ส่วนลดเพิ่มเติม: '100'});
    await go(goBack);
    await compare('ชั้น 2+ ซ่อมอู่');
    expect(requests.at(-1)?.body.type).toBe('2+');
    expect([choice(/^คำนำหน้าชื่อ/), text('ชื่อบริษัท'), text('เลขทะเบียนรถ เช่น กก999')]).toEqual([
      'บริษัท',
      'สยามขนส่ง',
      'กก999',
    ]);
    expect(screen.getByRole('radio', {name: 'ซื้อประกัน+พรบ'})).toBeChecked();
    expect([text('ส่วนลดเพิ่มเติม'), screen.queryAllByRole('checkbox', {checked: true})]).toEqual(['', []]);
    await press('คำนำหน้าชื่อ', 'มูลนิธิ');

    known[LISTS] = {data_title: lists.data_title.slice(0, 3)};
    clearShared();
    await go(goBack);
    await press('เช็คเบี้ย');
    expect([choice(/^คำนำหน้าชื่อ/), text('ชื่อบริษัท')]).toEqual(['', 'สยามขนส่ง']);
  });

  test.each([
    ['another car', () => press('เลือกรายละเอียดรุ่นรถ', '1.8 G', 'เช็คเบี้ย')],
    [
      'a newly opened form',
      async () => {
        await go(goBack);
        await go(() => route('AutoScene', {flow: 'PRB'}));
        await pickCar();
        await press('เช็คเบี้ย');
      },
    ],
    ['a comparison that opens from a notification', () => go(() => openOver('CompareAuto', {flow: 'PRB', item: {}}))],
  ])('does not reuse the typed customer data for %s', async (_, compareNext) => {
    await openForm('PRB');
    await press('เช็คเบี้ย');
    type({ชื่อ: 'มานี', นามสกุล: 'มีนา'});
    await go(goBack);
    await press('เช็คเบี้ย');
    expect(text('ชื่อ')).toBe('มานี');
    await go(goBack);
    await compareNext();
    expect([text('ชื่อ'), text('นามสกุล')]).toEqual(['', '']);
  });
});

test('reuses the data of the insured person when the user opens another life insurance package', async () => {
  const PREMIUM = '/life/get-premium-life';
  const set = (set_package_name: string, ...period: string[]) => ({
    set_package_name,
    main: {company: 'รุ่งอรุณ', name_package: 'ตลอดชีพ', sum_insured: 300_000},
    total_premium: 9000,
    period,
  });
  const packageLists = ['LifeCompanyListScene', 'LifeBestSellerScene', 'LifePackageRankScene'];
  const {requests} = await open([...packageLists, 'LifePackageDetailScene', 'LifeSummaryScene', 'LifeDetailScene'], {
    '/life/get-life-company': [],
    '/life/get-best-seller-packages-set': [set('สุขภาพดี', 'รายปี', 'รายเดือน')],
    '/life/get-packages-set': [set('ออมยาว', 'รายเดือน'), set('ออมสั้น', 'รายปี')],
    [PREMIUM]: {main: {name_package: 'ตลอดชีพ', premium: 9000}, age: 36, total_premium_per_period: 750},
    '/life/detail_summary': {age: 36, main: {name_package: 'ตลอดชีพ'}, table: [{age: 36, premium: 9000}]},
  });
  const asked = () => requests.filter(({path}) => path === PREMIUM).map(({body}) => body);
  const person = {birthDate: '1990-09-05', sex: 'F', pay_period: 'รายเดือน'};
  const openLists = () => go(() => route('LifeCompanyListScene', {flow: 'LIFE'}));

  await openLists();
  await press(/^แพ็กเกจขายดี/, /^สุขภาพดี/, /^คำนำหน้าชื่อ/, 'นาง');
  type({ชื่อ: 'มานี', นามสกุล: 'มีนา', 'เบอร์โทรศัพท์ 10 หลัก': '0812345678'});
  await press(/^วันเกิด/, '05', /^เดือนเกิด/, '09', /^ปีเกิด/, '2533', /^เพศ/, 'หญิง', /^งวดการชำระ/, 'รายเดือน');

  // Corrections on the quotation screen also apply to the package screen, and vice versa.
  await press('สรุปผล', 'ออกใบเสนอราคา');
  type({ชื่อ: 'มาลี', 'เบอร์โทรศัพท์ 10 หลัก': '0899999999'});
  await go(goBack);
  await press('ออกใบเสนอราคา');
  expect(text('ชื่อ')).toBe('มาลี');
  await go(goBack);
  await go(goBack);
  expect(text('ชื่อ')).toBe('มาลี');
  type({'เบอร์โทรศัพท์ 10 หลัก': '0812345678'});
  await press('ออกใบเสนอราคา');
  expect([text('ชื่อ'), text('เบอร์โทรศัพท์ 10 หลัก')]).toEqual(['มาลี', '081-234-5678']);
  await go(goBack);
  await go(goBack);
  await go(goBack);
  await press(/^บำนาญ/, /^ออมยาว/);
  expect([choice(/^คำนำหน้าชื่อ/), text('ชื่อ'), text('เบอร์โทรศัพท์ 10 หลัก')]).toEqual(['นาง', 'มาลี', '081-234-5678']);
  expect(asked()).toMatchObject([person, {...person, set_package_name: 'ออมยาว'}]);
  expect(screen.getByRole('button', {name: 'ออกใบเสนอราคา'})).toBeEnabled();

  await go(goBack);
  await press(/^ออมสั้น/);
  expect([choice(/^ปีเกิด/), choice(/^งวดการชำระ/)]).toEqual(['2533', '']);
  expect(asked()).toHaveLength(2);

  for (let left = 0; left < 3; left++) await go(goBack);
  await openLists();
  await press(/^แพ็กเกจขายดี/, /^สุขภาพดี/);
  expect([text('ชื่อ'), choice(/^ปีเกิด/)]).toEqual(['', '']);
});
