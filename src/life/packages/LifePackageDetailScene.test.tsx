/*
 * Tests the package detail screen from the user's side: opens it with canned server answers, fills
 * in the form and checks the requests, messages, buttons and navigation that follow. The `open`
 * helper renders the screen and adds shortcuts for the form, and its `answers` object can be
 * changed later to make the next request fail or succeed. The session store is shared between
 * tests, so it's reset before each one.
 */
import {openScreen} from '@test/openScreen';
import {screen} from '@testing-library/react-native';
import type {LifePremiumRequest} from '@/core/records/life';
import {sessionStore} from '@/core/session/sessionStore';
import type {OpenRecord} from '@/core/types/records';
import {options} from '@/forms/fields/fields';
import LifePackageDetailScene from './LifePackageDetailScene';

const PREMIUM = '/life/get-premium-life';
const person = 'บุคคลทั่วไป';
/**
 * The years are of the Buddhist era, 543 ahead of the Gregorian calendar: 2533 is 1990 and 2560 is
 * 2017. The one title of another type is there to prove that it's not offered for a person.
 */
const lists = {
  data_title: [
    {label: 'นาง', value: 'นาง', type: person},
    {label: 'นางสาว', value: 'นางสาว', type: person},
    {label: 'นาย', value: 'นาย', type: person},
    {label: 'บริษัท', value: 'บริษัท', type: 'นิติบุคคล'},
  ],
  data_day: options('05'),
  data_month: options('09'),
  data_year: options('2533', '2560'),
};
const set = {
  set_package_name: 'Health Plus',
  set_type: 'สุขภาพ',
  min_age: 15,
  max_age: 65,
  total_premium: 1,
  main: {company: 'ก', logo_path: 'logo', name_package: 'หลัก', sum_insured: 300_000},
  additional: [{name_package: 'รักษา', short_description: 'ต่อปี', option: 1_000_000}],
  detail: ['ลดหย่อนภาษีได้'],
  remark: [],
  period: ['รายปี', 'ราย 3 เดือน'],
};
/**
 * The price depends on the sex, so a test can tell which answers were used: 10,000 + 2,000 =
 * 12,000 for a man, 8,000 + 2,000 = 10,000 otherwise.
 */
const priceOf = ({sex}: Pick<LifePremiumRequest, 'sex'>) => ({
  main: {name_package: 'หลัก', premium: sex === 'M' ? 10_000 : 8_000},
  additional: [{name_package: 'รักษา', premium: 2_000}],
  age: 36,
  total_premium_per_period: 3_000,
});

/**
 * `answers` is spread last and so overrides the default answers, while `item` replaces the whole
 * package.
 */
async function open(answers: OpenRecord = {}, item: OpenRecord = set) {
  const app = await openScreen(LifePackageDetailScene, {
    params: {item, header: 'ข้อมูลรายละเอียดชุดแพ็คเกจ'},
    answers: {'/default/work1': lists, [PREMIUM]: priceOf, ...answers},
  });
  const asked = () => app.requests.filter(({path}) => path === PREMIUM).map(({body}) => body);
  const choose = async (period = 'ราย 3 เดือน') => {
    await app.pick(/^วันเกิด/, '05');
    await app.pick(/^เดือนเกิด/, '09');
    await app.pick(/^ปีเกิด/, '2533');
    await app.pick(/^เพศ/, 'ชาย');
    await app.pick(/^งวดการชำระ/, period);
  };
  // The phone number is one digit short, which leaves the form incomplete until a test types all
  // ten.
  const nameInsured = async () => {
    await app.pick(/^คำนำหน้า/, 'นาง');
    await app.type('ชื่อ', 'มานี');
    await app.type('นามสกุล', 'มีนา');
    await app.type('เบอร์โทรศัพท์ 10 หลัก', '081234567');
  };
  return {...app, asked, choose, nameInsured};
}
/**
 * A missing accessibility state counts as enabled, but a missing button makes `getByRole` throw,
 * so `false` means that the button exists and is disabled.
 */
const isOpen = (name: string) => !screen.getByRole('button', {name}).props.accessibilityState?.disabled;

// Starts as a non-member with licence type A. These are the three fields that later tests change,
// so nothing leaks from one test to the next.
beforeEach(() => sessionStore.set({isMember: false, type_user: '', card_ins_type_life: 'A'}));

test('requests the premium once the date of birth, sex and pay period are selected', async () => {
  const {asked, choose, nameInsured, type, press, pick, moves, comeBack} = await open();
  expect(screen.getByText('กรุณาเลือกเพศ และ อายุ เพื่อคำนวนเบี้ย')).toBeTruthy();
  await nameInsured();
  await press(/^คำนำหน้า/);
  expect(screen.queryByText('บริษัท')).toBeNull();
  await press('นาง');
  await choose();
  // Five answers are picked but only one request is made, since the price isn't asked for until
  // the last of them is known.
  expect(asked()).toHaveLength(1);
  expect(asked()[0]).toMatchObject({birthDate: '1990-09-05', sex: 'M', pay_period: 'ราย 3 เดือน'});
  for (const text of ['10,000', '2,000', '12,000 บาท', '3,000 บาท']) expect(screen.getByText(text)).toBeTruthy();

  expect(isOpen('สรุปผล')).toBe(false);
  // Ten characters, but just nine digits.
  await type('เบอร์โทรศัพท์ 10 หลัก', '081234567x');
  expect(isOpen('สรุปผล')).toBe(false);
  await type('เบอร์โทรศัพท์ 10 หลัก', '0812345678');
  await press('สรุปผล');
  // Changes the sex after the first price, so the quotation must carry the new total of 8,000 +
  // 2,000, not 12,000.
  await pick(/^เพศ/, 'หญิง');
  await press('ออกใบเสนอราคา');
  expect(moves).toEqual([
    ['route', 'LifeSummaryScene', expect.objectContaining({header: 'สรุปผล'})],
    ['route', 'LifeDetailScene', expect.objectContaining({header: 'ออกใบเสนอราคา'})],
  ]);
  const [, , {item, typedCustomer}] = moves[1] as [string, string, OpenRecord];
  expect(item.DetailObj).toMatchObject({title: 'นาง', name: 'มานี', tel: '0812345678', total_premium: '10,000'});

  // A title that doesn't match the sex clears the date of birth and the sex.
  await pick(/^คำนำหน้า/, 'นางสาว');
  // This title fits the chosen female sex, so the answers stay.
  expect(isOpen('ออกใบเสนอราคา')).toBe(true);
  await pick(/^คำนำหน้า/, 'นาย');
  expect(isOpen('ออกใบเสนอราคา')).toBe(false);
  const known = () =>
    [/^ปีเกิด/, /^เพศ/].map((name) => screen.getByRole('button', {name}).props.accessibilityValue?.text);
  expect(known()).toEqual(['', '']);
  await choose();
  expect(isOpen('ออกใบเสนอราคา')).toBe(true);
  // Such a title also clears both if it was entered on the quotation screen.
  typedCustomer.current = {...typedCustomer.current, title: 'นาง'};
  comeBack();
  expect(known()).toEqual(['', '']);
});

// The server's own message is shown if there is one, an empty one is replaced by a request to
// enter the date of birth again, and a timeout has its own text.
test.each([
  [{success: false, result: null, message: 'อายุเกินกำหนด'}, 'อายุเกินกำหนด'],
  [{success: false, result: null, message: ''}, 'กรุณาระบุวันเดือนปีเกิดอีกครั้ง'],
  ['TIMEOUT_ERROR', 'ระบบตอบกลับช้าเกินไป กรุณาลองใหม่อีกครั้ง'],
])('disables the next step if the premium request fails with %j', async (answer, message) => {
  const {answers, choose, nameInsured, type, press, pick, messages, asked} = await open();
  await nameInsured();
  await type('เบอร์โทรศัพท์ 10 หลัก', '0812345678');
  await choose();
  expect(isOpen('ออกใบเสนอราคา')).toBe(true);

  // Replaced only now, so that a valid price is already there and the failure has to invalidate
  // it.
  answers[PREMIUM] = answer;
  await pick(/^ปีเกิด/, '2560');
  expect(messages).toEqual([message]);
  expect(isOpen('ออกใบเสนอราคา')).toBe(false);
  expect(screen.getByRole('button', {name: /^ปีเกิด/})).toHaveTextContent(/2560/);

  answers[PREMIUM] = priceOf;
  await press('ลองอีกครั้ง');
  expect(asked().at(-1)).toMatchObject({birthDate: '2017-09-05'});
  expect(isOpen('ออกใบเสนอราคา')).toBe(true);
});

// The limit applies to the main premium plus the rider: 3,999 + 2,000 = 5,999 is refused, 4,000 +
// 2,000 = 6,000 is accepted. Yearly payment has no such limit.
test.each([
  ['ราย 3 เดือน', 3_999, true],
  ['ราย 3 เดือน', 4_000, false],
  ['รายปี', 3_999, false],
])(
  'rejects instalments for a total premium below 6,000 baht (%s, %i baht plus a rider of 2,000)',
  async (period, premium, isRefused) => {
    const price = {...priceOf({sex: 'M'}), main: {name_package: 'หลัก', premium}};
    const {nameInsured, type, choose, messages, pick} = await open({[PREMIUM]: price});
    await nameInsured();
    await type('เบอร์โทรศัพท์ 10 หลัก', '0812345678');
    await choose(period);
    expect(messages).toEqual(isRefused ? ['เบี้ยผ่อนได้ตั้งแต่ 6,000 บาทขึ้นไป'] : []);
    expect(isOpen('ออกใบเสนอราคา')).toBe(!isRefused);
    await pick(/^งวดการชำระ/, 'รายปี');
    expect(isOpen('ออกใบเสนอราคา')).toBe(true);
  },
);

// The rows test the two conditions separately: a member who has the licence, and a non-member
// without it.
test.each([
  [true, 'A'],
  [false, 'N'],
])(
  "a user who can't issue quotations is asked to confirm the plan instead (member: %s, licence: %s)",
  async (isMember, card_ins_type_life) => {
    sessionStore.set({isMember, card_ins_type_life});
    const {choose, nameInsured, type, press, moves} = await open();
    // A member gets to the next step without entering the insured's name and phone number.
    if (!isMember) {
      await nameInsured();
      await type('เบอร์โทรศัพท์ 10 หลัก', '0812345678');
    }
    await press(/^งวดการชำระ/);
    expect(screen.queryByText('ราย 3 เดือน') === null).toBe(isMember);
    await press('รายปี');
    await choose('รายปี');
    expect(screen.queryByText('ประกันในแพ็คเกจ') !== null).toBe(isMember);
    await press('ดำเนินการต่อ');
    expect(moves).toEqual([['route', 'LifeDetailScene', expect.objectContaining({header: 'ยืนยันข้อมูล'})]]);
  },
);

test('general users can select only yearly payment', async () => {
  sessionStore.set({type_user: 'client'});
  const {press} = await open();
  await press(/^งวดการชำระ/);
  expect(screen.getByText('รายปี')).toBeTruthy();
  expect(screen.queryByText('ราย 3 เดือน')).toBeNull();
});

test('offers a retry if the option lists fail to load', async () => {
  const {answers, press, pick, messages} = await open({'/default/work1': 'TIMEOUT_ERROR'});
  const late = 'ระบบตอบกลับช้าเกินไป กรุณาลองใหม่อีกครั้ง';
  expect(screen.getByText(late)).toBeTruthy();
  // Without its options the field reports the load error instead of opening.
  await press(/^วันเกิด/);
  expect(messages).toEqual([late]);
  answers['/default/work1'] = lists;
  await press('ลองอีกครั้ง');
  expect(screen.queryByText(late)).toBeNull();
  await pick(/^วันเกิด/, '05');
  expect(screen.getByRole('button', {name: /^วันเกิด/})).toHaveTextContent(/05/);
});

test('refers the user to the staff if a package has no pay periods', async () => {
  const {answers, press, messages} = await open({}, {...set, period: undefined});
  await press(/^งวดการชำระ/);
  expect(messages).toEqual(['แพ็กเกจนี้ยังไม่มีงวดการชำระ กรุณาติดต่อเจ้าหน้าที่คูฟ']);
  const life = [{contacts: {tel: '021', name: 'คุณวิภา', line: 'https://a.b', line_name: '@life'}}];
  answers['/news/get_all'] = {mycontact: {life}};
  await press('ติดต่อเจ้าหน้าที่คูฟ');
  expect(screen.getByText('ติดต่อเจ้าหน้าที่ประกันชีวิต')).toBeTruthy();
  expect(screen.getByText('@life')).toBeTruthy();
});
