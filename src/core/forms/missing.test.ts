import type {FormField, ValueMap} from '@/core/types/form';
import {findMissingAnswer} from './missing';

const field = (ref: string, label: string, more: FormField = {}): FormField => ({
  type: 'INPUT',
  ref,
  label,
  isRequire: true,
  ...more,
});
const phone = field('tel', 'เบอร์โทรศัพท์บ้าน/มือถือ ที่ติดต่อได้', {format: 'phone_number', maxLength: 10});
const idCard = field('id_card', 'เลขบัตรประชาชน 13 หลัก', {format: 'id_card', maxLength: 13});
const taxNumber = {...idCard, label: 'เลขประจำตัวผู้เสียภาษี'};
const age = field('age', 'อายุ', {minLength: 1, maxLength: 2});
const sum = field('sum', 'ทุนประกัน', {minLength: 0});
const zipcode = field('zipcode', 'รหัสไปรษณีย์', {maxLength: 5});
const district = field('district', 'แขวง/ตำบล', {type: 'DROPDOWN', data: 'districts'});
const smokes = field('smokes', 'สูบบุหรี่หรือไม่', {type: 'RADIO'});

const POSTCODE = 'กรุณากรอกรหัสไปรษณีย์ให้ถูกต้องก่อน';

test.each<[FormField, ValueMap, string]>([
  [field('name', 'ชื่อ'), {}, 'กรุณากรอกข้อมูล: ชื่อ'],
  [field('name', 'ชื่อ'), {name: '  '}, 'กรุณากรอกข้อมูล: ชื่อ'],
  [field('name', 'ชื่อ', {isRequire: false, rule: {require: true}}), {}, 'กรุณากรอกข้อมูล: ชื่อ'],
  [field('name', 'ชื่อ', {isRequire: false}), {}, ''],
  [phone, {tel: '02-123-4567'}, 'กรอกเบอร์โทร 10 หลัก: เบอร์โทรศัพท์บ้าน/มือถือ ที่ติดต่อได้'],
  [phone, {tel: '081-234-5678'}, ''],
  [idCard, {id_card: '1-2345-67890-12'}, 'กรอกเลขบัตรประชาชน 13 หลัก'],
  [{...idCard, maxLength: undefined, rule: {length: 13}}, {id_card: '12345'}, 'กรอกเลขบัตรประชาชน 13 หลัก'],
  [field('name', 'ชื่อ', {rule: {length: 50}}), {name: 'มานี'}, ''],
  [taxNumber, {id_card: '12345678901234'}, 'กรอกเลขประจำตัวผู้เสียภาษี 13 หลัก'],
  [age, {age: '7'}, ''],
  [age, {}, 'กรุณากรอกข้อมูล: อายุ'],
  [sum, {}, ''],
  [zipcode, {zipcode: '1011'}, POSTCODE],
  [{...zipcode, maxLength: undefined}, {zipcode: '1011'}, POSTCODE],
  [district, {districts: []}, `${POSTCODE}: แขวง/ตำบล`],
  [district, {districts: [{label: 'บางนา'}]}, 'กรุณาเลือก: แขวง/ตำบล'],
  [smokes, {smokes: null}, 'กรุณาเลือก: สูบบุหรี่หรือไม่'],
  [smokes, {smokes: false}, ''],
  [
    {...smokes, label: 'ท่านมีหรือเคยมีความผิดปกติของระบบทางเดินอาหาร เช่น แผลในกระเพาะอาหาร มะเร็งลำไส้หรือไม่'},
    {},
    'กรุณาเลือก: ท่านมีหรือเคยมีความผิดปกติของระบบทางเดินอาหาร …',
  ],
  [field('card', 'บัตรประชาชน *', {type: 'FILE'}), {}, 'กรุณาแนบเอกสาร: บัตรประชาชน'],
])('for the field %j and the answers %j, the warning is "%s"', (asked, answers, told) => {
  const row = {type: 'ROW', rowitems: [field('first', 'แรก'), asked]};
  const missing = findMissingAnswer([row], {first: 'ก', ...answers});
  const {header, desc} = missing?.why ?? {};
  expect([header, desc].filter(Boolean).join(': ')).toBe(told);
  expect(missing?.entry).toBe(told ? row : undefined);
});
