/*
 * Defines one application form whose property questions sit mostly in a single long group. Two
 * answers control what follows: `co_insurance` opens the questions about the other insurer, and
 * `building_detail_position` selects the beneficiary group for tenants or owners. `homeSections`
 * puts all of these behind the address groups, and the delivery and earlier-insurance sections
 * come last.
 */
import {input, phonePad, row} from '@/forms/fields/fields';
import {ask, choose, count, must, partialSumInsured, rest} from '../blocks/numbered';
import {always, form, group, is} from '../fields';
import {beforeSection, beneficiaryByOwnership, deliveryAddressSection, homeSections} from './blocks';

/**
 * Wall, floor, roof and post materials are free text, so no `otherMaterial` groups are needed.
 * Five sums insured follow, four through `partialSumInsured` and the last through `rest`; a new
 * amount belongs before `rest`. Changing the stored 'yes' of `co_insurance` without changing the
 * condition of group 5 would keep that group hidden.
 */
export const FORM_HOME_MSIG = form(
  'เอ็มเอสไอจีประกันภัย',
  ...homeSections([
    group(
      3,
      always,
      [
        choose(0, 'building_type', 'ลักษณะสิ่งปลูกสร้าง', ['โดดเดี่ยว', 'ไม่โดดเดี่ยว']),
        input(1, 'building_detail_floor', 'จำนวนชั้น', {inputProp: phonePad}),
        input(2, 'building_detail_wall', 'วัสดุฝาผนัง'),
        input(3, 'building_detail_high_floor_type', 'วัสดุพื้นชั้นบน'),
        input(4, 'building_detail_roof_frame', 'วัสดุโครงหลังคา'),
        input(5, 'building_detail_roof', 'วัสดุหลังคา'),
        input(6, 'building_detail_post', 'วัสดุคาน / เสา'),
        count(8, 'building_detail_booth', 'จำนวนคูหา'),
        row(9, [
          count('9.1', 'building_detail_width', 'ความกว้างของอาคาร'),
          count('9.2', 'building_detail_length', 'ความยาวของอาคาร'),
        ]),
        ask(10, 'building_detail_usage', 'สถานที่ใช้เป็น'),
        choose(11, 'building_detail_position', 'สถานะความเป็นเจ้าของ', ['เจ้าของ', 'ผู้เช่า']),
        partialSumInsured(12, 'building_ins_sum_insured', 'จำนวนเงินเอาประกันภัยของสิ่งปลูกสร้าง', must),
        partialSumInsured(13, 'property_inside_ins_sum_insured', 'จำนวนเงินเอาประกันภัยของทรัพย์สินภายใน'),
        partialSumInsured(14, 'machinery_ins_sum_insured', 'จำนวนเงินเอาประกันภัยของเครื่องจักร'),
        input(15, 'stocks_ins_detail', 'รายละเอียดของสต๊อกสินค้า'),
        partialSumInsured(16, 'stocks_ins_sum_insured', 'จำนวนเงินเอาประกันภัยของสต๊อกสินค้า'),
        input(17, 'other_ins_detail', 'รายละเอียดของทรัพย์สินเอาประกันภัยอื่นๆ'),
        rest(18, 'other_ins_sum_insured', 'จำนวนเงินเอาประกันภัยของทรัพย์สินเอาประกันภัยอื่นๆ'),
      ],
      'รายละเอียดทรัพย์สินที่เอาประกันภัย',
    ),
    group(
      4,
      always,
      [
        choose(0, 'co_insurance', 'มีการประกันภัยร่วมหรือไม่', [
          ['มี', 'yes'],
          ['ไม่มี', 'no'],
        ]),
      ],
      'ประกันร่วม',
    ),
    group(5, is('co_insurance', 'yes'), [
      ask(0, 'co_insurance_company', 'ชื่อบริษัทที่ทำประกันร่วม'),
      ask(1, 'co_insurance_sum_insured', 'จำนวนเงินเอาประกันภัยกับบริษัทนั้นๆ', {format: 'money', inputProp: phonePad}),
    ]),
    ...beneficiaryByOwnership(6, 7),
  ]),
  deliveryAddressSection('3'),
  beforeSection(),
);
