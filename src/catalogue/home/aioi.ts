/*
 * Builds two home insurance forms of one insurer, one for dwellings and one for small businesses.
 * Both pass their groups about the building to `homeSections`, continue with family members and
 * end with the delivery address. Numbered helpers create the repeated parts: the number goes into
 * the refs, so a member, the choice of beneficiary and the beneficiary's fields belong together
 * only if they get the same number. The first form asks whether to add a second member, while the
 * other derives the number of members from the chosen plan.
 */
import type {FormField, FormGroup} from '@/core/types/form';
import {editable, input, next, numberPad, phonePad, readOnly, row} from '@/forms/fields/fields';
import {ask, choose, count, must, omitLabelAndValueKeys, partialSumInsured, pick, rest} from '../blocks/numbered';
import {always, form, group, is, section} from '../fields';
import {deliveryAddressSection, homeSections, otherMaterial} from './blocks';

/**
 * The last field, `building_detail_high_floor_type`, is the one that the first group of
 * `materials` refers to, so this group has to come directly before that list. Fields within a row
 * take decimal ids below the id of the row, such as 6.1 and 6.2 in row 6.
 */
const building = group(3, always, [
  choose(5, 'building_detail_position', 'สถานะความเป็นเจ้าของ', ['เจ้าของ', 'ผู้เช่า']),
  row(6, [count('6.1', 'building_detail_floor', 'จำนวนชั้น'), count('6.2', 'building_detail_booth', 'จำนวนคูหา')]),
  pick(7, 'dwelling_type', 'ลักษณะบ้าน', 'data_house', 'เลือกลักษณะบ้าน', {inputProp: editable}),
  choose(8, 'building_type', 'ลักษณะสิ่งปลูกสร้าง', ['โดดเดี่ยว', 'ไม่โดดเดี่ยว']),
  count(9, 'building_detail_area', 'พื้นที่รวมของอาคาร ตรม.'),
  count(10, 'building_detail_other_building_front', 'ระยะห่างสื่งปลูกสร้างอื่นด้านหน้า ม.'),
  count(11, 'building_detail_other_building_back', 'ระยะห่างสื่งปลูกสร้างอื่นด้านหลัง ม.'),
  count(12, 'building_detail_other_building_left', 'ระยะห่างสื่งปลูกสร้างอื่นด้านซ้าย ม.'),
  count(13, 'building_detail_other_building_right', 'ระยะห่างสื่งปลูกสร้างอื่นด้านขวา ม.'),
  partialSumInsured(14, 'building_ins_sum_insured', 'จำนวนเงินเอาประกันภัยของสิ่งปลูกสร้าง', must),
  rest(15, 'property_inside_ins_sum_insured', 'จำนวนเงินเอาประกันภัยของทรัพย์สินภายใน'),
  input(16, 'property_inside_ins_detail', 'รายละเอียดของทรัพย์สินภายในที่เอาประกันภัย'),
  omitLabelAndValueKeys(
    pick(17, 'building_detail_high_floor_type', 'วัสดุพื้นที่ชั้นบน', 'data_building_detail_high_floor_type'),
  ),
]);

/**
 * Dropdowns and detail groups alternate: 5 asks for the wall and 6 for its details, then 7 and 8
 * do the same for the roof frame, 9 and 10 for the roof. Group 4 has its dropdown in `building`.
 * The ref passed to `otherMaterial` must be that of the dropdown it belongs to.
 */
const materials = [
  otherMaterial(
    4,
    'building_detail_high_floor_type',
    ask(0, 'building_detail_high_floor_type_detail', 'รายละเอียดวัสดุพื้นชั้นบน'),
  ),
  group(5, always, [
    omitLabelAndValueKeys(
      pick(0, 'building_detail_wall', 'วัสดุฝาผนังด้านนอก', 'data_building_detail_wall', 'เลือกวัสดุฝาผนังด้านนอก'),
    ),
  ]),
  otherMaterial(
    6,
    'building_detail_wall',
    ask(0, 'building_detail_wall_detail', 'รายละเอียดวัสดุฝาผนังด้านนอก', {placeholder: 'เลือกรายละเอียดวัสดุฝาผนังด้านนอก'}),
  ),
  group(7, always, [
    omitLabelAndValueKeys(
      pick(0, 'building_detail_roof_frame', 'โครงหลังคา', 'data_building_detail_roof_frame', 'เลือกโครงหลังคา'),
    ),
  ]),
  otherMaterial(8, 'building_detail_roof_frame', ask(4, 'building_detail_roof_frame_detail', 'วัสดุโครงหลังคา')),
  group(9, always, [
    omitLabelAndValueKeys(pick(1, 'building_detail_roof', 'หลังคา', 'data_building_detail_roof', 'เลือกหลังคา')),
  ]),
  otherMaterial(10, 'building_detail_roof', ask(4, 'building_detail_roof_detail', 'วัสดุหลังคา')),
];

/** Returns the fields for a family member covered by the policy. */
const member = (number: number, more?: FormField): FormField[] => [
  ask(0, `family_name${number}`, 'ชื่อ', more),
  ask(1, `family_lastname${number}`, 'นามสกุล', more),
  row(2, [
    pick('2.1', `p_birth_day${number}`, 'วันเกิด', 'data_day', 'เลือกวันเกิด', more),
    pick('2.2', `p_birth_month${number}`, 'เดือนเกิด', 'data_month', 'เลือกเดือนเกิด', more),
    pick('2.2', `p_birth_year${number}`, 'ปีเกิด', 'data_year', 'เลือกปีเกิด', more),
  ]),
  ask(3, `family_id_card${number}`, 'เลขบัตรประชาชน 13 หลัก', {
    placeholder: 'กรอกเลขบัตรประชาชน',
    format: 'id_card',
    maxLength: 13,
    inputProp: {...phonePad, ...more?.inputProp},
  }),
  choose(4, `benefit_type${number}`, 'ผู้รับผลประโยชน์', [
    ['ระบุชื่อ', 'name'],
    ['ทายาทตามกฎหมาย', 'statutory'],
  ]),
];
/**
 * Depends on the choice at the end of `member` with the same number: with 2, 'name' in
 * `benefit_type2` reveals `benefit_full_name2` and `benefit_personal2`, and 'statutory' hides
 * them. `member` doesn't pass `more` to that choice, so it stays open to the user even for the
 * first member, whose other fields are read-only.
 */
const beneficiary = (number: number) =>
  group(1, is(`benefit_type${number}`, 'name'), [
    ask(4, `benefit_full_name${number}`, 'ชื่อผู้รับผลประโยชน์'),
    pick(5, `benefit_personal${number}`, 'ความเกี่ยวข้อง', 'data_role', 'เลือกความเกี่ยวข้อง'),
  ]);

/**
 * Returns the groups about the first family member. The read-only answers are copied from the policyholder, unless that
 * is a company.
 */
const firstMember = () => [group(0, always, member(1, {inputProp: readOnly}), 'สมาชิกคนที่ 1'), beneficiary(1)];
/**
 * Passes no extra keys to `member`, so unlike the first member's, these fields aren't made
 * read-only.
 */
const nextMember = (number: number) => [group(0, always, member(number), `สมาชิกคนที่ ${number}`), beneficiary(number)];

/**
 * Label and value use the same key, so the answer is stored as the company's name and not as an
 * id.
 */
const insurer = (id: number | string, ref: string) =>
  pick(id, ref, 'บริษัทประกัน', 'data_companies', 'เลือกบริษัทประกัน', {
    labelKey: 'company_name',
    valueKey: 'company_name',
    inputProp: editable,
  });
/**
 * Has the parameters that `questions` expects of `detail`: the group id, then the number of the
 * question. With 3 and 2 it returns row 3 with the fields 3.1 `before_ins_company2` and 3.2
 * `before_ins_sum_insured2`. `editable` follows the spread so that it wins over a value in
 * `numberPad`.
 */
const insurerAndSum = (id: number, number: number) =>
  row(id, [
    insurer(`${id}.1`, `before_ins_company${number}`),
    ask(`${id}.2`, `before_ins_sum_insured${number}`, 'จำนวนเงินเอาประกัน', {
      placeholder: 'จำนวนเงินเอาประกัน',
      format: 'money',
      inputProp: {...numberPad, editable: true},
    }),
  ]);

/** Returns questions, each with the field for explaining the answer "yes". `start` is the id of the first group. */
const questions = (
  start: number,
  ref: string,
  [no, yes]: readonly [string, string],
  labels: readonly string[],
  detail: (id: number, n: number) => FormField,
): FormGroup[] =>
  labels.flatMap((label, index) => {
    // Each question takes two ids, one for itself and one for its follow-up. With `start` 10, the
    // third question gets 14 and its follow-up 15. Five questions use up ten ids, so a sixth in
    // the list starting at 0 would collide with the list starting at 10.
    const id = start + 2 * index;
    // A single question keeps the plain ref, while several are numbered from 1, such as
    // `ins_before1`. Adding a second label to a list of one therefore also renames the first
    // answer's key.
    const key = labels.length > 1 ? `${ref}${index + 1}` : ref;
    // The follow-up tests the stored 'yes', not the Thai label, so the wording of the answers can
    // differ between lists. `detail` gets the same number as the key, which keeps the refs of
    // question and explanation in step.
    return [
      group(id, always, [
        choose(id, key, label, [
          [no, 'no'],
          [yes, 'yes'],
        ]),
      ]),
      group(id + 1, is(key, 'yes'), [detail(id + 1, index + 1)]),
    ];
  });

/**
 * The second member is written out instead of using `nextMember`, because the fields must wait for
 * 'yes' in `family2`; the headline sits on that question, so it shows before the answer. The lists
 * of questions start at 0, 10 and 20 to keep their ids apart. The last one has a single question,
 * so its callback ignores the number and uses the fixed ref `damaged_detail`.
 */
export const FORM_HOME_ABI = form(
  'ไอโออิ กรุงเทพประกันภัย',
  ...homeSections([building, ...materials]),
  section('3', 'สมาชิกในครอบครัว', [
    ...firstMember(),
    group(
      1,
      always,
      [
        choose(4, 'family2', 'ต้องการเพิ่มสมาชิกคนที่ 2 หรือไม่', [
          ['ใช่', 'yes'],
          ['ไม่', 'no'],
        ]),
      ],
      'สมาชิกคนที่ 2',
    ),
    group(0, is('family2', 'yes'), member(2)),
    beneficiary(2),
  ]),
  section('4', 'คำถามเพิ่มเติม', [
    ...questions(
      0,
      'ins_before',
      ['ไม่มี', 'มี'],
      [
        'ท่านมีประกันความเสี่ยงภัยมาก่อนหรือไม่',
        'ท่านมีประกันเงินสดมาก่อนหรือไม่',
        'ท่านมีประกันกระจกมาก่อนหรือไม่',
        'ท่านมีประกันรับผิดชอบต่อบุคคลภายนอกมาก่อนหรือไม่',
        'ท่านมีประกันอุบัติเหตุมาก่อนหรือไม่',
      ],
      insurerAndSum,
    ),
    ...questions(
      10,
      'ins_rejected',
      ['ไม่เคย', 'เคย'],
      [
        'ท่านเคยถูกปฏิเสธการขอเอาประกันความเสี่ยงภัย หรือไม่?',
        'ท่านเคยถูกปฏิเสธการขอเอาประกันภัยเงินสด หรือไม่?',
        'ท่านเคยถูกปฏิเสธการขอเอาประกันภัยกระจกหรือไม่?',
        'ท่านเคยถูกปฏิเสธการขอเอาประกันภัยความรับผิดชอบต่อบุคคลภายนอก หรือไม่?',
        'ท่านเคยถูกปฏิเสธการขอเอาประกันภัยอุบัติเหตุ หรือไม่?',
      ],
      (id, n) => insurer(id, `rejected_ins_company${n}`),
    ),
    ...questions(20, 'place_damaged', ['ไม่เคย', 'เคย'], ['สถานที่ที่เอาประกันภัยเคยได้รับความเสียหายหรือไม่ หรือไม่?'], (id) =>
      ask(id, 'damaged_detail', 'ระบุรายละเอียด'),
    ),
  ]),
  deliveryAddressSection('5'),
);

/**
 * Materials are short fixed choices here, so one group suffices and no detail groups follow.
 * Several refs, such as `building_detail_roof` and `building_ins_sum_insured`, are the same as in
 * the form for dwellings, though the options differ. The size is asked as width and length instead
 * of a total area.
 */
const premises = group(3, always, [
  choose(4, 'building_detail_position', 'สถานะความเป็นเจ้าของ', ['เจ้าของ', 'ผู้เช่า']),
  ask(5, 'type', 'การประกอบการ'),
  choose(6, 'building_detail_high_floor_type', 'วัสดุพื้นที่ชั้นบน', ['คอนกรีต', 'ไม้']),
  choose(7, 'building_detail_roof_frame', 'โครงหลังคา', ['ไม้', 'เหล็ก', 'คอนกรีต']),
  choose(8, 'building_detail_roof', 'หลังคา', ['กระเบื้อง', 'ดาดฟ้า']),
  row(9, [count('9.1', 'building_detail_floor', 'จำนวนชั้น'), count('9.2', 'building_detail_booth', 'จำนวนคูหา')]),
  row(10, [
    count('10.1', 'building_detail_width', 'ความกว้างของอาคาร'),
    count('10.2', 'building_detail_length', 'ความยาวของอาคาร'),
  ]),
  partialSumInsured(11, 'building_ins_sum_insured', 'จำนวนเงินเอาประกันภัยของสิ่งปลูกสร้าง', must),
  partialSumInsured(12, 'property_inside_ins_sum_insured', 'จำนวนเงินเอาประกันภัยของทรัพย์สินภายใน'),
  partialSumInsured(13, 'machinery_ins_sum_insured', 'จำนวนเงินเอาประกันภัยของเครื่องจักร'),
  partialSumInsured(14, 'stocks_ins_sum_insured', 'จำนวนเงินเอาประกันภัยของสต๊อกสินค้า'),
  input(15, 'stocks_ins_detail', 'รายละเอียดของสต๊อกสินค้า'),
  rest(16, 'other_ins_sum_insured', 'จำนวนเงินเอาประกันภัยของสิ่งอื่นๆ'),
]);

/** Returns the section for the family members that a plan covers. It is only visible for this plan. */
const family = (id: string, plan: string, ...members: FormGroup[]) =>
  section(id, 'สมาชิกในครอบครัว', members, {section_condition: [is('coverage_id', plan)]});

/**
 * The address rows chain their fields with `next`, from `house_no` through `moo_no`, `soi` and
 * `road` to `zipcode`, which lies outside these rows. The family sections repeat refs such as
 * `family_name1`, which works because `coverage_id` matches one plan at a time: 'abisme1-2' shows
 * the section with two members and hides those with one and three. `family` can set this condition
 * because `section` spreads its last argument over the default `always`.
 */
export const FORM_HOME_ABI_SME = form(
  'ไอโออิ กรุงเทพประกันภัย',
  ...homeSections(
    [premises],
    [
      row(0, [ask('0.1', 'house_no', 'บ้้านเลขที่', next('moo_no')), input('0.1', 'moo_no', 'หมู่ที่', next('soi'))]),
      row(1, [input('1.2', 'soi', 'ตรอก/ซอย', next('road')), input('1.3', 'road', 'ถนน', next('zipcode'))]),
    ],
  ),
  family('3', 'abisme1-1', ...firstMember()),
  family('4', 'abisme1-2', ...firstMember(), ...nextMember(2)),
  family('5', 'abisme1-3', ...firstMember(), ...nextMember(2), ...nextMember(3)),
  deliveryAddressSection('5'),
);
