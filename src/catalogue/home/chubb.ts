/*
 * Defines two application forms that carry the same insurer name but ask different questions about
 * the property. Each passes its groups to `homeSections`, which puts them behind the address in
 * section '2', and then adds the delivery and earlier-insurance sections. Answers such as
 * `dwelling_type` and `before_ins` decide which follow-up groups appear, so their stored values
 * must match the strings in the conditions.
 */
import {dropdown, editable, input, row} from '@/forms/fields/fields';
import {ask, choose, count, must, partialSumInsured, pick, rest} from '../blocks/numbered';
import {always, form, group, is} from '../fields';
import {beforeSection, beneficiaryByOwnership, deliveryAddressSection, homeSections} from './blocks';

/**
 * Serves as the optional fourth argument of `group`, the headline, in both forms.
 */
const PROPERTY = 'รายละเอียดทรัพย์สินที่เอาประกันภัย';

/**
 * The number of units is asked when `dwelling_type` equals 'ตึกแถว', so that text has to stay the
 * same as the value from `data_house`. The groups from `beneficiaryByOwnership` need
 * `building_detail_position` with exactly the answers 'เจ้าของ' and 'ผู้เช่า'. Both store
 * `benefit_full_name`, and since one answer cannot match both conditions, they do not compete for
 * it.
 */
export const FORM_HOME_CHUBB = form(
  'ชับบ์สามัคคีประกันภัย',
  ...homeSections([
    group(3, always, [
      choose(0, 'building_type', 'ลักษณะสิ่งปลูกสร้าง', ['คอนกรีต', 'ครึ่งตึกครึ่งไม้']),
      choose(1, 'building_detail_position', 'สถานะความเป็นเจ้าของ', ['เจ้าของ', 'ผู้เช่า']),
      partialSumInsured(2, 'building_ins_sum_insured', 'จำนวนเงินเอาประกันภัยของสิ่งปลูกสร้าง', must),
      rest(3, 'property_inside_ins_sum_insured', 'จำนวนเงินเอาประกันภัยของทรัพย์สินภายใน'),
    ]),
    group(
      1,
      always,
      [
        choose(1, 'property_inside_ins', 'มีทรัพย์สินภายในที่เอาประกันหรือไม่', ['มี', 'ไม่มี']),
        pick(2, 'dwelling_type', 'ลักษณะบ้าน', 'data_house', 'เลือกลักษณะบ้าน', {inputProp: editable}),
      ],
      PROPERTY,
    ),
    group(2, is('dwelling_type', 'ตึกแถว'), [count(0, 'rolled_detail', 'จำนวนคูหา')]),
    group(3, always, [
      ask(2, 'building_detail_area', 'พื้นที่ใช้ซอยรวม/ตรม.'),
      row(3, [
        count('3.1', 'building_detail_width', 'ความกว้างของอาคาร'),
        count('3.2', 'building_detail_length', 'ความยาวของอาคาร'),
      ]),
      count(4, 'building_detail_floor', 'จำนวนชั้น'),
    ]),
    ...beneficiaryByOwnership(4, 5),
  ]),
  beforeSection(),
  deliveryAddressSection('5'),
);

/**
 * A condition applies to a whole group, which is why each yes/no question is followed by a
 * separate group: `before_ins` opens group 5 and `before_damaged_building` opens group 7. The wall
 * choice 'ก่ออิฐ+ไม้' is stored with an underscore instead of the plus sign, so a condition on it
 * would have to use the underscore. The beneficiary is asked within the accident group here, so
 * ownership has no effect on it.
 */
export const FORM_HOME_DEV = form(
  'ชับบ์สามัคคีประกันภัย',
  ...homeSections([
    group(
      3,
      always,
      [
        choose(1, 'building_detail_position', 'สถานะผู้เอาประกันภัย', ['เจ้าของ', 'ผู้เช่า']),
        count(2, 'building_detail_floor', 'จำนวนชั้น'),
        choose(3, 'building_detail_wall', 'วัสดุฝาผนังด้านนอก', ['ก่ออิฐ', 'ไม้', ['ก่ออิฐ+ไม้', 'ก่ออิฐ_ไม้']]),
        choose(4, 'building_detail_high_floor_type', 'วัสดุพื้นที่ชั้นบน', ['คอนกรีต', 'ไม้']),
        choose(5, 'building_detail_roof_frame', 'โครงหลังคา', ['ไม้', 'เหล็ก', 'คอนกรีต']),
        choose(6, 'building_detail_roof', 'หลังคา', ['กระเบื้อง', 'สังกะสี', 'คอนกรีต']),
        row(7, [
          count('2.1', 'building_detail_width', 'ความกว้างของอาคาร'),
          count('2.2', 'building_detail_length', 'ความยาวของอาคาร'),
        ]),
        partialSumInsured(8, 'building_ins_sum_insured', 'จำนวนเงินเอาประกันภัยของสิ่งปลูกสร้าง', must),
        rest(9, 'property_inside_ins_sum_insured', 'จำนวนเงินเอาประกันภัยของทรัพย์สินภายใน'),
      ],
      PROPERTY,
    ),
    group(
      4,
      always,
      [
        ask(0, 'occupation', 'อาชีพของผู้เอาประกันภัย'),
        ask(1, 'position', 'ตำแหน่งในอาชีพ'),
        choose(2, 'ride_bike', 'ท่านขับขี่ / โดยสารจักรยานยนต์หรือไม่ ', [
          ['ไม่', 'no'],
          ['บางครั้ง', 'occasionally'],
          ['เป็นประจำ', 'regularly'],
        ]),
        input(3, 'benefit_full_name', 'ชื่อ-นามสกุล ผูู้รับประโยชน์'),
        dropdown(4, 'benefit_relative', 'ความสัมพันธ์ ผูู้รับประโยชน์', 'data_role', 'เลือกประเภท'),
        choose(5, 'before_ins', 'เคยทำประกันภัยไว้กับบริษัทอื่นหรือไม่ ', [
          ['เคย', 'yes'],
          ['ไม่เคย', 'no'],
        ]),
      ],
      'รายละเอียดประกันอุบัติเหตุส่วนบุคคล',
    ),
    group(5, is('before_ins', 'yes'), [ask(0, 'before_company', 'ชื่อบริษัทที่ทำประกันไว้ก่อน')]),
    group(6, always, [
      choose(1, 'before_damaged_building', 'เคยเกิดความเสียหายต่อสิ่งปลูกสร้างหรือไม่ ', [
        ['เคย', 'yes'],
        ['ไม่เคย', 'no'],
      ]),
    ]),
    group(7, is('before_damaged_building', 'yes'), [ask(0, 'before_damaged_building_cause', 'กรุณากรอกสาเหตุ')]),
  ]),
  deliveryAddressSection('3'),
  beforeSection(),
);
