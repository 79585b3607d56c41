/*
 * Defines two application forms for one insurer, both built by `homeSections`, which places the
 * groups given here after the address groups in section '2'. Questions and their follow-ups are
 * linked by ref: a follow-up sits in its own group, whose condition compares an earlier answer
 * with a fixed string. The helpers at the top hold the groups that both forms share, and take an
 * id where the forms number them differently. Group ids repeat within section '2', since the
 * address groups already use 0 to 2, so an id alone does not identify a group there.
 */
import {editable, input, next, phonePad, readOnly, row} from '@/forms/fields/fields';
import {ask, choose, count, must, partialSumInsured, pick, rest} from '../blocks/numbered';
import {always, form, group, is} from '../fields';
import {beforeSection, deliveryAddressSection, homeSections, otherMaterial} from './blocks';

/**
 * The condition inside `otherMaterial` compares the answer with 'อื่นๆ', so the floor question in
 * both forms must keep exactly that choice. The description has its own ref and leaves the
 * selected answer untouched.
 */
const otherFloor = (id: number) =>
  otherMaterial(
    id,
    'building_detail_high_floor_type',
    ask(0, 'building_detail_high_floor_type_other', 'รายละเอียดของพื้้นที่ชั้นบนอื่นๆ'),
  );

/**
 * The pairs give a label and the stored answer. A form that uses this group must test `before_ins`
 * against 'yes', not against the Thai label, to open the group about the earlier insurer.
 */
const roofAndInsurance = (id: number) =>
  group(id, always, [
    choose(0, 'building_detail_roof_frame', 'โครงหลังคา', ['ไม้', 'เหล็ก', 'คอนกรีต']),
    choose(1, 'building_detail_roof', 'หลังคา', ['กระเบื้อง', 'สังกะสี', 'คอนกรีต']),
    choose(2, 'before_ins', 'ทำประกันภัยไว้กับบริษัทอื่นหรือไม่ ', [
      ['ใช่', 'yes'],
      ['ไม่ใช่', 'no'],
    ]),
  ]);

/**
 * Both forms contain this same object, which works because it has id 6 in each; a change here
 * affects both. It is shown whether the user is owner or tenant, unlike the groups from
 * `beneficiaryByOwnership`.
 */
const beneficiary = group(
  6,
  always,
  [
    row(16, [
      ask('16.1', 'benefit_name', 'ชื่อ', {placeholder: 'กรอกชื่อ', ...next('benefit_lastname')}),
      ask('16.2', 'benefit_lastname', 'นามสกุล', {placeholder: 'กรอกนามสกุล'}),
    ]),
    pick(17, 'benefit_personal', 'ความเกี่ยวข้อง', 'data_role', 'เลือกความเกี่ยวข้อง'),
  ],
  'ชื่อผู้รับผลประโยชน์',
);

/**
 * `before_ins` opens group 5, while `beforeSection` asks a separate question stored as
 * `quetions1`, which has no influence on that group. Of the sums insured, the building's is the
 * one that gets `must`.
 */
export const FORM_HOME_BKI = form(
  'กรุงเทพประกันภัย',
  ...homeSections([
    group(3, always, [
      partialSumInsured(1, 'building_ins_sum_insured', 'จำนวนเงินเอาประกันภัยของสิ่งปลูกสร้าง', must),
      partialSumInsured(2, 'property_inside_ins_sum_insured', 'จำนวนเงินเอาประกันภัยของทรัพย์สินภายใน'),
      rest(3, 'other_ins_sum_insured', 'จำนวนเงินเอาประกันภัยของสิ่งอื่นๆ'),
      input(4, 'other_ins_detail', 'รายละเอียดของสิ่งอื่นๆ เอาประกันภัย'),
    ]),
    group(1, always, [
      choose(1, 'building_detail_position', 'สถานะความเป็นเจ้าของ', ['เจ้าของ', 'ผู้เช่า']),
      pick(2, 'building_type', 'ลักษณะอาคาร', 'data_house', 'เลือกลักษณะอาคาร', {inputProp: editable}),
      row(3, [count('2.1', 'building_detail_floor', 'จำนวนชั้น'), count('2.2', 'building_detail_booth', 'จำนวนคูหา')]),
      count(4, 'building_detail_area', 'พื้นที่รวมของอาคาร'),
      choose(5, 'building_detail_high_floor_type', 'วัสดุพื้นที่ชั้นบน', ['ไม้', 'คอนกรีต', 'อื่นๆ']),
    ]),
    otherFloor(3),
    roofAndInsurance(4),
    group(5, is('before_ins', 'yes'), [
      ask(0, 'before_company', 'ชื่อบริษัทที่ทำประกันไว้ก่อน'),
      ask(1, 'before_ins_sum_insured', 'จำนวนเงินเอาประกันภัยกับบริษัทนั้นๆ', {format: 'money', inputProp: phonePad}),
    ]),
    beneficiary,
  ]),
  beforeSection(),
  deliveryAddressSection('5'),
);

/**
 * Group 4 asks for the earlier cover item by item, with each ref formed by putting `before_` in
 * front of the current one: `machinery_ins_sum_insured` becomes
 * `before_machinery_ins_sum_insured`. Here `rest` belongs to the stocks, so it has to move if
 * another amount is added as the last one.
 */
export const FORM_HOME_BKI_SME = form(
  'กรุงเทพประกันภัย',
  ...homeSections([
    group(3, always, [
      partialSumInsured(2, 'building_ins_sum_insured', 'จำนวนเงินเอาประกันภัยของสิ่งปลูกสร้าง', must),
      partialSumInsured(3, 'property_inside_ins_sum_insured', 'จำนวนเงินเอาประกันภัยของทรัพย์สินภายใน'),
      partialSumInsured(4, 'machinery_ins_sum_insured', 'จำนวนเงินเอาประกันภัยของเครื่องจักร'),
      input(5, 'stocks_ins_detail', 'รายละเอียดของสต๊อกสินค้า'),
      rest(6, 'stocks_ins_sum_insured', 'จำนวนเงินเอาประกันภัยของสต๊อกสินค้า'),
    ]),
    group(1, always, [
      ask(0, 'type', 'การประกอบการ', {inputProp: readOnly}),
      choose(1, 'building_detail_position', 'สถานะความเป็นเจ้าของ', ['เจ้าของ', 'ผู้เช่า']),
      row(2, [count('2.1', 'building_detail_floor', 'จำนวนชั้น'), count('2.2', 'building_detail_booth', 'จำนวนคูหา')]),
      count(3, 'building_detail_area', 'พื้นที่รวมของอาคาร'),
      pick(4, 'building_type', 'ลักษณะอาคาร', 'data_house', 'เลือกลักษณะอาคาร', {inputProp: editable}),
      choose(5, 'building_detail_high_floor_type', 'วัสดุพื้นที่ชั้นบน', ['ไม้', 'คอนกรีต', 'อื่นๆ']),
    ]),
    otherFloor(2),
    roofAndInsurance(3),
    group(4, is('before_ins', 'yes'), [
      ask(0, 'before_company', 'ชื่อบริษัทที่ทำประกันไว้ก่อน'),
      ask(2, 'before_building_ins_sum_insured', 'จำนวนเงินเอาประกันภัยของสิ่งปลูกสร้าง', {
        format: 'money',
        inputProp: phonePad,
      }),
      input(3, 'before_property_inside_ins_sum_insured', 'จำนวนเงินเอาประกันภัยของทรัพย์สินภายใน', {
        format: 'money',
        inputProp: phonePad,
      }),
      input(4, 'before_machinery_ins_sum_insured', 'จำนวนเงินเอาประกันภัยของเครื่องจักร', {
        format: 'money',
        inputProp: phonePad,
      }),
      input(5, 'before_stocks_ins_detail', 'รายละเอียดของสต๊อกสินค้า'),
      input(6, 'before_stocks_ins_sum_insured', 'จำนวนเงินเอาประกันภัยของสต๊อกสินค้า', {
        format: 'money',
        inputProp: phonePad,
      }),
    ]),
    beneficiary,
  ]),
  deliveryAddressSection('5'),
);
