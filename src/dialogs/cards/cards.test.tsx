/*
 * Checks which texts the job and detail cards show, mostly by flattening a rendered card with
 * `textsOf` into one string in which each text ends with "|". An empty value therefore shows up as
 * "||", and a row that is left out leaves no trace at all. Tables of cases feed one record after
 * another to the same card. Tests for links and colours use the rendered screen instead, since the
 * flattened string can't show either.
 */
import {textsOf} from '@test/textsOf';
import {fireEvent, render, screen} from '@testing-library/react-native';
import {AccorCustomer} from './jobs/AccorCustomer';
import {AccorCustomerNonMotor} from './jobs/AccorCustomerNonMotor';
import {AccorHeadList, AccorHeadNon} from './jobs/AccorHeadList';
import {AccorHome, AccorPA} from './jobs/AccorHome';
import {AccorInsurance} from './jobs/AccorInsurance';
import {AccorCar} from './motor/AccorCar';
import {AccorCode2} from './motor/AccorCode2';

/**
 * The smallest motor job used here. The tests spread their own fields over a copy, so a field set
 * by a case wins over the one in `plan`.
 */
const plan = {quo_num: 'KV1', name: 'สมหญิง', seriesplan: 'ARUNA', yearplan: '2026', brandplan: 'SIAMA'};

// Covers the optional parts of the card. Without `sub_seriesplan`, the text after the brand is
// empty even though `plan` has a series and a year, hence "SIAMA||". With `confirm_kpi`, the price
// in `data` (14,500) comes before the price to pay (13,973.21). A price of 0 leaves only the unit.
test.each([
  [{sub_seriesplan: '1.5 S'}, ['SIAMA|ARUNA / 2026 / 1.5 S|']],
  [{}, ['SIAMA||']],
  [{confirm_kpi: true, data: {amount_inc_prb: 14_500}, amount_inc_prb: 13_973.21}, ['14,500|  13,973.21 บาท|']],
  [{amount_inc_prb: 0}, ['เบี้ยประกัน| บาท|']],
])('the customer card of a motor job with %j contains %j', (more, parts) => {
  const text = textsOf(<AccorCustomer item={{...plan, ...more}} />);
  for (const part of parts) expect(text).toContain(part);
});

// The numeric 0, the text "0.00" and `null` all mean that there is no sum insured, so the row
// disappears. "300,000.00" loses its decimals and gets the unit, while a text such as "ตามจริง" is
// shown without a unit.
test.each([
  [0, '645.21 บาท|'],
  ['0.00', '645.21 บาท|'],
  [null, '645.21 บาท|'],
  ['300,000.00', '645.21 บาท|ทุนประกัน|300,000 บาท|'],
  ['ตามจริง', '645.21 บาท|ทุนประกัน|ตามจริง|'],
])('with the sum insured %j, the customer card ends with "%s"', (sum, end) => {
  const item = {...plan, amount_inc_prb: 645.21, assured_insurance_capital1: sum};
  // Takes everything after the premium's label and compares it exactly, so an unexpected row after
  // the premium makes the case fail.
  expect(textsOf(<AccorCustomer item={item} />).split('เบี้ยประกัน|')[1]).toBe(end);
});

test('offers the coverage link only if the quotation has coverage details', () => {
  const onPress = jest.fn();
  render(<AccorCustomer item={plan} onPress={onPress} />);
  expect(screen.queryByRole('link')).toBeNull();
  // An empty `oldDetail` is enough to bring up the link: its presence counts, not its content.
  screen.rerender(<AccorCustomer item={{...plan, oldDetail: {}}} onPress={onPress} />);
  fireEvent.press(screen.getByRole('link', {name: 'ดูความคุ้มครอง'}));
  // Expects a call without arguments, so the press event must not be passed on to `onPress`.
  expect(onPress).toHaveBeenCalledWith();
});

// Each flow has rows of its own. PA shows its three benefits even if they are missing, as "ไม่มี"
// or "ไม่คุ้มครอง", whereas an area of 0 or a sum insured of "0.00" drops the row. For HEALTH, the
// insurance type decides between the age and the sum insured: without a type, the age of 35 isn't
// shown.
test.each([
  ['PA', undefined, {med: 'no'}, 'ประกันอุบัติเหตุส่วนบุคคล |A|ค่ารักษาพยาบาล|ไม่คุ้มครอง|ชดเชยรายวัน|ไม่มี|ค่าปลงศพ|ไม่มี|'],
  ['HOME', 'ประกันบ้าน', {area: 0, type: 'บ้านเดี่ยว'}, 'ประกันอัคคีภัยบ้านอยู่อาศัย |A|ประเภท|บ้านเดี่ยว|'],
  ['HEALTH', undefined, {age: 35, assured_insurance_capital1: '500,000'}, 'ประกันสุขภาพ |A|ทุนประกัน|500,000|'],
  ['HEALTH', undefined, {assured_insurance_capital1: '0.00'}, 'ประกันสุขภาพ |A|'],
  ['HEALTH', 'ประกันสุขภาพ', {age: 35}, 'ประกันสุขภาพ |A|อายุ|35|'],
  ['TRAVEL', undefined, {traveler_type: 'ครอบครัว'}, 'ประกันการเดินทาง |A|ประเภทผู้เดินทาง|ครอบครัว|'],
  ['MISCELL', undefined, {type_ins: 'ประกันปืน'}, 'ประกันเบ็ดเตล็ด |(ประกันปืน)|A|'],
])('the customer card of a %s job with the insurance type %s and %j ends with "%s"', (flow, type, more, end) => {
  const item = {quo_num: 'KV1', name: 'สมหญิง', company: 'A', ...more};
  const text = textsOf(<AccorCustomerNonMotor item={item} flow={flow} type_insure={type} />);
  expect(text.split('สมหญิง|')[1]).toBe(end);
});

/**
 * The two addresses differ, so that the cases can tell which one the card chose. With this
 * `sendtype`, the delivery row shows `addressnew`.
 */
const address = {address: 'ก', addressnew: 'ข', sendtype: 'ที่อยู่ใหม่'};
const AT_LOCATION = 'ที่อยู่ตามสถานที่ตั้ง';
// The `$` in each pattern proves that no row follows. With `address` 1, the card adds the two
// address rows; with 0, it ends after the licence plate or the phone number. For life insurance
// and for delivery to the location, the delivery row shows the text of `sendtype` itself and not
// an address. The plate 1กข1234 is written as 1กข-1234.
test.each([
  [{...address, number_car: '1กข1234'}, 1, /ทะเบียนรถ\|1กข-1234\|ที่อยู่หน้ากรมธรรม์\|ก\|ที่อยู่จัดส่ง\|ข\|$/],
  [{...address, type_insure: 'ประกันบ้าน'}, 1, /เบอร์โทรศัพท์\|\|ที่อยู่หน้ากรมธรรม์\|ก\|ที่อยู่จัดส่ง\|ข\|$/],
  [{...address, type_insure: 'ประกันชีวิต'}, 1, /ที่อยู่จัดส่ง\|ที่อยู่ใหม่\|$/],
  [{...address, sendtype: AT_LOCATION}, 1, /ที่อยู่จัดส่ง\|ที่อยู่ตามสถานที่ตั้ง\|$/],
  [{...address}, 0, /ทะเบียนรถ\|\|$/],
  [{...address, type_insure: 'ประกันบ้าน'}, 0, /เบอร์โทรศัพท์\|\|$/],
] as const)('renders the customer card of the job %j (address=%d) with text matching %s', (item, addresses, end) => {
  expect(textsOf(<AccorHeadList item={item} address={addresses} />)).toMatch(end);
});

// Compares the whole text of each card, so the order of the rows counts too. Birth dates appear in
// the Buddhist era: 1987 + 543 = 2530. A flow without rows, such as DISEASE here, gives an empty
// string. The title uses the case's index because a React element would be unreadable there.
test.each([
  [<AccorHeadNon key="" item={{flow: 'HEALTH', quo_num: 'KV1', age: 35}} />, 'เลขที่ใบเสนอราคา|KV1|ชื่อ - นามสกุล||อายุ|35|'],
  [<AccorHeadNon key="" item={{flow: 'PA'}} />, 'เลขที่ใบเสนอราคา||ชื่อ - นามสกุล||'],
  [
    <AccorInsurance key="" item={{company: 'A', type: '2+', deductible: 0, show_price_ins: 5940}} />,
    'บริษัทประกัน|A|ประเภทประกันภัย|ชั้น 2+|ราคาเบี้ยประกัน|5,940|',
  ],
  [
    <AccorInsurance key="" item={{type_insure: 'ประกันอุบัติเหตุกลุ่ม', med: 'yes'}} />,
    'ค่ารักษาพยาบาล|คุ้มครอง|ค่าชดเชยรายวันขณะรักษาตัว|ไม่มี|ค่าปลงศพและค่าใช้จ่ายงานศพ|ไม่มี|',
  ],
  [<AccorHome key="" item={{tunprakun: 500_000}} flow="TRANS" />, 'ทุนประกัน|500,000|'],
  [
    <AccorHome key="" item={{tunprakun: 500_000, birthdate: '1987-12-01'}} flow="HEALTH" />,
    'วันเกิด|01-12-2530|อายุ||คุ้มครองสูงสุด|500,000|',
  ],
  [
    <AccorHome key="" item={{province: 'น่าน', amphoe: 'เวียงสา', district: 'ขึ่ง', type: 'บ้าน'}} flow="HOME" />,
    'จังหวัด|น่าน|เขต/อำเภอ|เวียงสา|แขวง/ตำบล|ขึ่ง|ระยะเวลาคุ้มครอง||ลักษณะสิ่งปลูกสร้าง||ประเภท|บ้าน|',
  ],
  [
    <AccorHome key="" item={{traveler_type: 'ครอบครัว', destination: 'ญี่ปุ่น', duration: 6}} flow="TRAVEL" />,
    'ประเภทผู้เดินทาง|ครอบครัว|ต้นทาง||ปลายทาง|ญี่ปุ่น|วันที่เดินทาง||วันที่เดินทางกลับ||จำนวนวันที่เดินทาง|6|',
  ],
  [<AccorHome key="" item={{}} flow="DISEASE" />, ''],
  [
    <AccorPA key="" item={{birthdate: '1987-12-01', personal: '2 คน', med: 'yes', hap: 'yes'}} />,
    'วันเกิด|01-12-2530|จำนวนผู้รับความคุ้มครอง|2 คน|ค่ารักษาพยาบาล|คุ้มครอง|ชดเชยรายวัน|มี|ค่าปลงศพ|ไม่มี|อาชีพ||',
  ],
])('each detail card shows the rows for its line of business (case %#)', (card, text) => {
  expect(textsOf(card)).toBe(text);
});

test('the card of a price check shows "-" for a missing name or licence plate', () => {
  // `type_ins` is shown in place of the plain `type`, and the sum insured of "0.00" leaves no row.
  const text = textsOf(<AccorCode2 item={{company: 'A', type: '1', type_ins: 'ชั้น 1 ซ่อมห้าง', tunprakan: '0.00'}} />);
  expect(text).toBe('ชื่อ - นามสกุล|-|เลขทะเบียน|-|ข้อมูลรถยนต์|||ข้อมูลประกัน|A|ชั้น 1 ซ่อมห้าง|ดูความคุ้มครอง|');
});

test("highlights the licence plate on the card with the car's data", () => {
  render(<AccorCar item={{number_car: '1กข1234', camera: 'no'}} />);
  expect(screen.getByText('1กข1234')).toHaveStyle({color: '#FFA115'});
  // The second check makes sure that the colour belongs to the plate alone and isn't the style of
  // every value.
  expect(screen.getByText('ไม่มี')).not.toHaveStyle({color: '#FFA115'});
});
