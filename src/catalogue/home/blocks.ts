import type {FormField, FormGroup, FormSection} from '@/core/types/form';
import {dropdown, editable, input, next, readOnly, row} from '@/forms/fields/fields';
import {newAddressFields} from '@/forms/fields/newAddressFields';
import {ask, birth, choose, fullName, idCardOrTaxNumber, passport, phone, pick, title} from '../blocks/numbered';
import {always, group, is, section} from '../fields';

const isPerson = is('type_holder', 'บุคคลทั่วไป');

/** Returns the section about the policyholder: a person or a company. */
const holder = (): FormSection =>
  section('1', 'กรุณากรอกข้อมูลเพิ่มเติม', [
    group(0, always, [choose(0, 'type_holder', 'ประเภทผู้ถือประกัน', ['บุคคลทั่วไป', 'นิติบุคคล'])]),
    group(1, isPerson, [
      title(1),
      fullName(),
      phone(3, 'เบอร์โทรศัพท์บ้าน/มือถือ ที่ติดต่อได้'),
      ask(4, 'email', 'อีเมล', {format: 'email'}),
      birth(5, ['8.1', '8.2', '8.3']),
      choose(6, 'region', 'สัญชาติ', ['ไทย', 'ต่างประเทศ']),
    ]),
    group(
      '1.2',
      [isPerson, is('region', 'ไทย')],
      [
        idCardOrTaxNumber(1, 'เลขบัตรประชาชน 13 หลัก', 'กรอกเลขบัตรประชาชน'),
        input(2, 'id_card_at', 'สถานที่ออกบัตร', {placeholder: 'กรอกสถานที่ออกบัตร', inputProp: {returnKeyType: 'done'}}),
      ],
    ),
    group(
      '1.3',
      [isPerson, is('region', 'ต่างประเทศ')],
      [
        passport(1, 'หมายเลขหนังสือเดินทาง 9 หลัก', 'กรอกหมายเลขหนังสือเดินทาง'),
        pick(2, 'nationality', 'สัญชาติ', 'data_nationality', 'เลือกสัญชาติ'),
      ],
    ),
    group(2, is('type_holder', 'นิติบุคคล'), [
      title(1),
      ask(2, 'name', 'ชื่อบริษัท', {placeholder: 'กรอกชื่อ', ...next('tel')}),
      phone(4, 'เบอร์โทรศัพท์บ้าน/มือถือ ที่ติดต่อได้'),
      idCardOrTaxNumber(5, 'เลขประจำตัวผู้เสียภาษี'),
    ]),
  ]);

const street = () => [
  row(0, [ask('0.1', 'house_no', 'บ้้านเลขที่', next('mooban')), input('0.2', 'mooban', 'หมู่บ้าน/อาคาร', next('floor_no'))]),
  row(1, [
    input('1.1', 'floor_no', 'ชั้นที่', {maxLength: 3, ...next('room_no')}),
    input('1.2', 'room_no', 'เลขที่ห้อง', next('moo_no')),
  ]),
  row(2, [
    input('2.1', 'moo_no', 'หมู่ที่', next('soi')),
    input('2.2', 'soi', 'ตรอก/ซอย', next('road')),
    input('2.3', 'road', 'ถนน', next('zipcode')),
  ]),
];

/**
 * Returns the groups for the address of the insured home. If the postcode is known from the quotation (`old_address`),
 * the user can only enter the street address.
 */
const location = (house: FormField[]): FormGroup[] => [
  group(0, always, house),
  group(1, is('old_address', true), [
    row(3, [
      ask('3.1', 'zipcode', 'รหัสไปรษณีย์', {maxLength: 5, inputProp: readOnly}),
      pick('3.2', 'district', 'แขวง/ตำบล', undefined, 'เลือกแขวง/ตำบล', {inputProp: readOnly}),
    ]),
    row(4, [
      pick('4.1', 'amphoe', 'เขต/อำเภอ', undefined, undefined, {inputProp: readOnly}),
      pick('4.2', 'province', 'จังหวัด', undefined, undefined, {inputProp: readOnly}),
    ]),
  ]),
  group(2, is('old_address', false), [
    row(3, [
      ask('3.1', 'zipcode', 'รหัสไปรษณีย์', {maxLength: 5}),
      pick('3.2', 'district', 'แขวง/ตำบล', 'data_sub_district', 'เลือกแขวง/ตำบล'),
    ]),
    row(4, [
      pick('4.1', 'amphoe', 'เขต/อำเภอ', 'data_district', 'เลือกเขต/อำเภอ'),
      pick('4.2', 'province', 'จังหวัด', undefined, undefined, {inputProp: readOnly}),
    ]),
  ]),
];

/** Returns the section for the delivery address of the policy. */
export const deliveryAddressSection = (id: string, headline = 'ที่อยู่จัดส่ง') =>
  section(id, headline, [
    group('1', always, [choose(5, 'sendtype', 'เลือกที่อยู่จัดส่ง', ['ที่อยู่ตามที่ตั้งเอาประกัน', ['ที่อยู่อื่น', 'ที่อยู่ใหม่']])]),
    group('2', is('sendtype', 'ที่อยู่ใหม่'), newAddressFields()),
  ]);

/** Returns the question of whether the property was insured before. */
export const homeInsuredBeforeField = (id?: number): FormField =>
  choose(id, 'quetions1', 'สถานที่ตั้งนี้เคยทำประกันมาก่อนหรือไม่', ['ไม่เคยทำประกัน', 'เคยทำประกันแล้ว']);
export const beforeSection = () => section('4', 'คำถามเพิ่มเติม', [group('1', always, [homeInsuredBeforeField()])]);

/** Returns the sections about policyholder and insured home. `property` contains the insurer's own questions. */
export const homeSections = (property: FormGroup[], house: FormField[] = street()): FormSection[] => [
  holder(),
  section('2', 'ข้อมูลสถานที่ตั้งเอาประกัน', [...location(house), ...property]),
];

const BENEFICIARY = 'ชื่อผู้รับผลประโยชน์';
/** Returns the groups for the beneficiary. Tenants enter a name, owners select a bank. */
export const beneficiaryByOwnership = (tenant: number, owner: number): FormGroup[] => [
  group(tenant, is('building_detail_position', 'ผู้เช่า'), [input(0, 'benefit_full_name', BENEFICIARY)], BENEFICIARY),
  group(
    owner,
    is('building_detail_position', 'เจ้าของ'),
    [dropdown(0, 'benefit_full_name', BENEFICIARY, 'data_bank', `เลือก${BENEFICIARY}`, {inputProp: editable})],
    BENEFICIARY,
  ),
];

/** Returns the group in which the user describes a building material after selecting "other". */
export const otherMaterial = (id: number, ref: string, detail: FormField) => group(id, is(ref, 'อื่นๆ'), [detail]);
