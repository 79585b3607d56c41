/*
 * Checks the rules behind the COVID application form: commission figures, birth years, the
 * conditions for saving and ordering, dependent answers and cover dates. The tests share one plan
 * and one set of answers, and table rows override just what their case is about. Address cases use
 * a small postal table in which two provinces share a district name.
 */
import {postalTable} from '@test/postalTable';
import type {CovidPlan} from '@/core/records/covid';
import type {ValueMap} from '@/core/types/form';
import type {CovidAnswers} from './covidAnswers';
import {
  allowedBirthYearsForPlan,
  applicationBody,
  canOrder,
  canSave,
  coverDates,
  covidFormPatch,
  initialCovidAnswers,
  isOutsideAges,
  planWithCommission,
} from './covidForm';

const plan: CovidPlan = {
  typecovid: 'ประกันโควิด',
  company: 'ภูผาประกันภัย',
  name_package: 'เจอ จ่าย จบ',
  amount: 400,
  amount_before_vat: '372.34',
  per_com: 15,
  age: '2-4',
};
/**
 * Enough to save but not to order, because both images are empty. `personal_lastname` is blank
 * too, so the cases that can be saved also show that it isn't required.
 */
const answers: CovidAnswers = {
  ...initialCovidAnswers({}),
  title: 'นาย',
  name: 'สมชาย',
  lastname: 'ใจดี',
  idcard: '1100200300405',
  email: 'a@b.co',
  sex: 'M',
  career: 'ค้าขาย',
  telplan: '0812345678',
  tel: '0812345678',
  birth_day: '05',
  birth_month: '09',
  birth_year: '2533',
  personal: 'บิดา',
  title_2: 'นาย',
  personal_name: 'สมบูรณ์',
  personal_lastname: '',
  address: '99/1-2',
  zipcode: '10400',
  amphoe: 'ราชเทวี',
  district: 'พญาไท',
  province: 'กรุงเทพมหานคร',
  choice1: 'no',
  choice2: 'yes',
  choice3: 'no',
  typeworkcovid: 'งานใหม่',
  show_price: '',
  pay_type: 'โอนเงิน',
  img_covid_idcard: '',
  img_covid_bill: '',
  isPay: '',
};
const transfer = {typeworkcovid: 'งานโอนย้ายrarezัe', show_price: '120'};

test.each([
  ['a new policy', {show_price: '120'}, 15, ['55.85', '1.68', '54.17', '']],
  ['a plan without commission', {}, 0, ['', '', '', '']],
  ['a transferred policy', transfer, 15, ['0', '0', '0', '120']],
])('calculates a commission only for new policies of plans that pay one (%s)', (_, more, per_com, sums) => {
  // For the new policy, 15% of 372.34 is 55.85, 3% tax on that is 1.68, and 54.17 remains. A
  // commission of zero becomes empty text, whereas a transfer gets "0".
  const body = applicationBody({...answers, ...more}, planWithCommission({...plan, per_com}, 0.03));
  expect([body.combefore, body.tax, body.comtax, body.show_price]).toEqual(sums);
  // `amount` is the premium before VAT, converted from text to a number. The Buddhist year 2533
  // becomes 1990 by subtracting 543.
  expect(body).toMatchObject({beanet_price: 400, amount: 372.34, date_birthday: '1990-09-05'});
});

test('limits the birth years to the age range of the plan', () => {
  const years = [2569, 2568, 2567, 2566, 2565, 2564].map((value) => ({label: String(value), value: String(value)}));
  // Indexes are ages, so "2-4" slices from index 2 up to but excluding 4, which leaves out 2565.
  expect(allowedBirthYearsForPlan(plan, years).map(({value}) => value)).toEqual(['2567', '2566']);
  // Unlike the list above, this check accepts the highest age: 2565 is inside the range. An empty
  // year counts as 0 and is never outside.
  expect(['2568', '2567', '2565', '2564', ''].map((year) => isOutsideAges(plan, years, year))).toEqual([
    true,
    false,
    false,
    true,
    false,
  ]);
});

const picture = {uri: 'file:///1.png'};
// The booleans are the expected results of `canSave` and `canOrder`. With a Thai QR code, `isPay`
// takes the place of the slip, so two images alone aren't enough.
test.each<[string, ValueMap, boolean, boolean]>([
  ['all answers but no images', {}, true, false],
  ['a phone number that is too short', {tel: '081234567'}, false, false],
  ['a transferred policy without its refund', {...transfer, show_price: ''}, false, false],
  ['a transferred policy', transfer, true, false],
  ['both images', {img_covid_idcard: picture, img_covid_bill: picture}, true, true],
  ['an unpaid Thai QR code', {pay_type: 'QRCode', img_covid_idcard: picture, img_covid_bill: picture}, true, false],
  ['a paid Thai QR code', {pay_type: 'QRCode', img_covid_idcard: picture, isPay: 'Paid!'}, true, true],
])(
  'requires all answers to save an application, and also the images and the payment to order it (%s)',
  (_, more, saved, ordered) => {
    const given = {...answers, ...more};
    expect([canSave(given), canOrder(given)]).toEqual([saved, ordered]);
  },
);

const table = postalTable(
  ['กรุงเทพมหานคร', 'ราชเทวี', 'ทุ่งพญาไท', '10400'],
  ['นครราชสีมา', 'เฉลิมพระเกียรติ', 'ช้างทอง', '30000'],
  ['สุรินทร์', 'เฉลิมพระเกียรติ', 'ท่าช้าง', '32000'],
);
const option = {value: 'นครราชสีมา เฉลิมพระเกียรติ'};
// The postcode case starts from an empty one, since re-entering 10400 would count as the same
// answer and change nothing else. A cover from 29 February ends on 28 February.
test.each<[string, unknown, ValueMap, object]>([
  ['personal', 'มารดา', {}, {personal: 'มารดา', personal_name: ''}],
  ['date_warranty', new Date(2028, 1, 29), {}, {date_warranty: '2028-02-29', date_exp: '2029-02-28'}],
  ['typeworkcovid', 'งานใหม่', transfer, {img_covid_bill: '', pay_type: 'โอนเงิน'}],
  ['zipcode', '10400', {zipcode: ''}, {province: 'กรุงเทพมหานคร', amphoe: 'ราชเทวี', district: 'ทุ่งพญาไท'}],
  ['amphoe', 'เฉลิมพระเกียรติ', {zipcode: '30000'}, {province: 'นครราชสีมา', district: 'ช้างทอง'}],
])('updates the dependent answers when the form field %s changes to %j', (ref, value, before, after) => {
  expect(covidFormPatch({ref, value, field: {ref}, option}, {...answers, ...before}, table)).toMatchObject(after);
});

test('fills in no province if the district name exists in several provinces', () => {
  // The same change as in the last case above, but without a postcode to tell the two provinces
  // apart.
  const change = {ref: 'amphoe', value: 'เฉลิมพระเกียรติ', field: {}, option};
  expect(covidFormPatch(change, {...answers, zipcode: ''}, table)).not.toHaveProperty('province');
});

test('starts the cover on the next day if it is 17:00 or later', () => {
  expect(coverDates(new Date('2026-03-05T16:59'))).toEqual({date_warranty: '2026-03-05', date_exp: '2027-03-05'});
  expect(coverDates(new Date('2026-03-05T17:00'))).toEqual({date_warranty: '2026-03-06', date_exp: '2027-03-06'});
});
