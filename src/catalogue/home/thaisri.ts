/*
 * Defines one application form that asks about the building and its materials but not about sums
 * insured. Each material question is followed by an `otherMaterial` group, which appears when the
 * answer is 'อื่นๆ' and stores the description under a ref of its own. `homeSections` adds the
 * policyholder and the address in front.
 */
import {editable, row} from '@/forms/fields/fields';
import {ask, choose, count, pick} from '../blocks/numbered';
import {always, form, group} from '../fields';
import {beforeSection, deliveryAddressSection, homeSections, otherMaterial} from './blocks';

/**
 * For wall, roof frame and roof the choices come from named data lists, so the follow-ups depend
 * on those lists using 'อื่นๆ' as the value; for the upper floor the choice is written here. The
 * first argument of `otherMaterial` is the group id, the second the ref whose answer is tested.
 */
export const FORM_HOME_TMW = form(
  'ไทยศรีประกันภัย',
  ...homeSections([
    group(
      2,
      always,
      [
        pick(1, 'dwelling_type', 'ลักษณะบ้าน', 'data_house', 'เลือกลักษณะบ้าน', {inputProp: editable}),
        row(2, [
          count('2.1', 'building_detail_floor', 'จำนวนชั้น'),
          count('2.2', 'building_detail_area', 'พื้นที่รวมของอาคาร'),
        ]),
        choose(3, 'building_detail_position', 'ในฐานะ', ['เจ้าของ', 'ผู้เช่า']),
        count(4, 'building_detail_booth', 'จำนวนห้อง/คูหา/หลัง'),
        pick(5, 'building_detail_wall', 'วัสดุฝาผนังด้านนอก', 'data_building_detail_wall', 'เลือกวัสดุฝาผนังด้านนอก'),
      ],
      'รายละเอียดทรัพย์สินที่เอาประกันภัย',
    ),
    otherMaterial(2, 'building_detail_wall', ask(5, 'building_detail_wall_detail', 'วัสดุฝาผนังด้านนอก')),
    group(3, always, [
      pick(0, 'building_detail_roof_frame', 'โครงหลังคา', 'data_building_detail_roof_frame', 'เลือกโครงหลังคา'),
    ]),
    otherMaterial(4, 'building_detail_roof_frame', ask(4, 'building_detail_roof_frame_detail', 'วัสดุโครงหลังคา')),
    group(5, always, [pick(0, 'building_detail_roof', 'หลังคา', 'data_building_detail_roof', 'เลือกหลังคา')]),
    otherMaterial(6, 'building_detail_roof', ask(4, 'building_detail_roof_detail', 'วัสดุหลังคา')),
    group(7, always, [choose(0, 'building_detail_high_floor_type', 'วัสดุพื้นที่ชั้นบน', ['ไม้', 'คอนกรีต', 'อื่นๆ'])]),
    otherMaterial(
      8,
      'building_detail_high_floor_type',
      ask(0, 'building_detail_high_floor_type_other', 'รายละเอียดของพื้้นที่ชั้นบนอื่นๆ'),
    ),
  ]),
  deliveryAddressSection('3'),
  beforeSection(),
);
