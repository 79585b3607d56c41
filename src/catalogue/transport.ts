/*
 * Builds the application forms for transport insurance: two for particular insurers and a default.
 * They start with the groups of `holder` and end with a delivery address section, which the
 * insurer forms take from `addresses` and the default form assembles itself. Helpers return new
 * arrays of groups, which are spread into a section in display order. A question and its follow-up
 * are separate groups, tied together because the condition of the second names the `ref` of the
 * first. The helpers for lorries compute group ids from an index, so the order and number of their
 * calls determine the numbering.
 */
import type {FormField, FormGroup} from '@/core/types/form';
import {editable, input, next, numberPad, phonePad, radio, readOnly, row} from '@/forms/fields/fields';
import {newAddressFields} from '@/forms/fields/newAddressFields';
import {policyAddressFields} from './blocks/delivery';
import {ask, choose, fullName, idCardOrTaxNumber, passport, phone, pick, renumbered, title} from './blocks/numbered';
import {yesNo} from './blocks/words';
import {always, change, filled, form, group, is, required, section} from './fields';

/**
 * The title of the first section in the three forms.
 */
const FIRST = 'กรุณากรอกข้อมูลเพิ่มเติม';
/**
 * Compares with the label of the radio option, since the options in `holder` are plain strings
 * without a separate value. Groups 1.3 and 1.4 combine it with the nationality, because that
 * answer alone doesn't tell whether the holder is a person: someone may choose a nationality first
 * and then switch to a company.
 */
const isPerson = is('type_holder', 'บุคคลทั่วไป');

/**
 * Groups 1.1 and 1.2 both contain the `type_holder` question, under ids 0 and 6. Each group is
 * shown for one of the two answers, so without its own copy the user couldn't switch back. It also
 * means that `type_holder` must hold one of the two labels before either group appears. The
 * nationality then selects the identity field: a foreign person gets groups 1.1 and 1.4, a Thai
 * person 1.1 and 1.3, and a company just 1.2, which includes its tax number. Keep the labels the
 * same in both radio fields and in the conditions.
 */
const holder = (): FormGroup[] => [
  group('1.1', isPerson, [
    radio(0, 'type_holder', 'ประเภทผู้ถือประกัน', ['บุคคลทั่วไป', 'นิติบุคคล']),
    title(1),
    fullName(),
    phone(3, 'เบอร์โทรศัพท์ 10 หลัก', next('id_card')),
    choose(5, 'region', 'สัญชาติ', ['ไทย', 'ต่างประเทศ']),
  ]),
  group('1.2', is('type_holder', 'นิติบุคคล'), [
    radio(6, 'type_holder', 'ประเภทผู้ถือประกัน', ['บุคคลทั่วไป', 'นิติบุคคล']),
    title(7),
    ask(8, 'name', 'ชื่อ', {placeholder: 'กรอกชื่อ'}),
    phone(9, 'เบอร์โทรศัพท์ 10 หลัก', next('id_card')),
    idCardOrTaxNumber(10, 'เลขประจำตัวผู้เสียภาษี', 'กรอกเลขประจำตัวผู้เสียภาษี'),
  ]),
  group('1.3', [isPerson, is('region', 'ไทย')], [idCardOrTaxNumber(11, 'เลขบัตรประชาชน 13 หลัก', 'กรอกเลขบัตรประชาชน')]),
  group(
    '1.4',
    [isPerson, is('region', 'ต่างประเทศ')],
    [passport(12, 'หมายเลขหนังสือเดินทาง 9 หลัก', 'กรอกหมายเลขหนังสือเดินทาง')],
  ),
];

/** Makes the province of a new delivery address selectable. `data` overrides the key of its options. */
const withSelectableProvince = (fields: FormField[], data?: string) =>
  fields.map((field) => ({
    ...field,
    ...(field.rowitems && {
      rowitems: field.rowitems.map(({inputProp, ...item}) =>
        item.ref === 'province_new' ? {...item, ...(data && {data})} : {...item, ...(inputProp && {inputProp})},
      ),
    }),
  }));

/**
 * The calls for the new address work from the inside out: `required` adjusts the fields,
 * `withSelectableProvince` drops the `inputProp` of the province, and `renumbered` assigns the
 * ids. No `data` is passed here, so the province keeps its own options key. The ids go by
 * position, so the list needs one entry for each field that `newAddressFields` returns, in the
 * same order. A plain entry such as 19 is for a single field. An array is for a row: `[21, '21.1',
 * '21.2']` numbers the row 21 and its two items 21.1 and 21.2. Adding or moving an address field
 * means changing this list too.
 */
const addresses = () =>
  section('3', 'ที่อยู่หน้ากรมธรรม์', [
    group('3.1', always, policyAddressFields()),
    group(
      '3.2',
      is('sendtype', 'ที่อยู่ใหม่'),
      renumbered(
        withSelectableProvince(required(newAddressFields(), 'moo_no_new', 'soi_new', 'road_new', 'mooban_new')),
        [19, 20, [21, '21.1', '21.2'], [22, '22.1', '22.2'], 23, [24, '24.2', '24.2'], [25, '26.1', '26.1']],
      ),
    ),
  ]);

/** Returns the question about a type of lorry, and the field for the number of lorries. */
const lorry = (index: number, ref: string, label: string): FormGroup[] => [
  group(`1.${8 + 2 * index}`, always, [choose(22 + 2 * index, ref, label, yesNo)]),
  group(`1.${9 + 2 * index}`, is(ref, 'yes'), [
    ask(23 + 2 * index, `${ref}_detail`, 'จำนวนกี่คัน', {
      placeholder: 'จำนวนกี่คัน',
      inputProp: {keyboardType: 'numeric'},
    }),
  ]),
];

/**
 * Each `lorry` call takes two group numbers and two field ids. Index 0 gives groups 1.8 and 1.9
 * with fields 22 and 23, and index 5 gives 1.18 and 1.19 with fields 32 and 33. The next free
 * group is therefore 1.20, so a seventh lorry needs the group after it to be renumbered. Groups
 * 1.6 and 1.7 share the refs `departure` and `destination`, which works because `trans_type` can
 * match just one of them. In the amount fields, `editable: true` comes after `numberPad` so that
 * it takes precedence.
 */
export const FORM_TRANS_NSI = form(
  'นำสินประกันภัย',
  section('1', FIRST, [
    ...holder(),
    group('1.5', always, [
      ask(0, 'groupproduct', 'กลุ่มสินค้า', {placeholder: 'กลุ่มสินค้า', inputProp: readOnly}),
      choose(1, 'trans_type', 'เส้นทางขนส่ง', ['ในประเทศ', 'ข้ามเขตแดน']),
    ]),
    group('1.6', is('trans_type', 'ในประเทศ'), [
      pick(14, 'departure', 'ต้นทาง', 'data_location', 'เลือกต้นทาง'),
      pick(15, 'destination', 'ปลายทาง', 'data_location', 'เลือกปลายทาง'),
    ]),
    group('1.7', is('trans_type', 'ข้ามเขตแดน'), [
      pick(14, 'departure', 'ต้นทาง', 'data_location', 'เลือกต้นทาง', {inputProp: readOnly}),
      pick(15, 'destination', 'ปลายทาง', 'data_location', 'เลือกปลายทาง'),
      pick(16, 'distance', 'ระยะข้ามเขตแดน(กม.)', 'data_distance', 'ระยะข้ามเขตแดน', {inputProp: editable}),
    ]),
    ...lorry(0, 'truck_4_wheel', 'รถบรรทุก 4 ล้อมีคอก'),
    ...lorry(1, 'truck_6_wheel', 'รถบรรทุก 6 ล้อมีคอก'),
    ...lorry(2, 'truck_10_wheel', 'รถบรรทุก 10 ล้อ'),
    ...lorry(3, 'truck_tank', 'บรรทุกแท้งค์'),
    ...lorry(4, 'truck_tractor', 'รถหัวลาก/ลากจูง'),
    ...lorry(5, 'truck_total', 'รถพ่วง'),
    group('1.20', always, [
      row(7, [
        ask('7.1', 'number_car_trans', 'เลขทะเบียนรถ เช่น กก999', {placeholder: 'ทะเบียนรถ', format: 'idcar'}),
        ask('7.2', 'tank_no', 'เลขตัวถัง', {placeholder: 'เลขตัวถัง'}),
      ]),
      ask(8, 'machine_no', 'เลขเครื่อง', {placeholder: 'เลขเครื่อง'}),
      ask(21, 'total_ins_sum_insured', 'จำนวนเงินจำกัดความรับผิดรวม', {
        placeholder: 'จำนวนเงินจำกัดความรับผิดรวม',
        format: 'money',
        inputProp: {...numberPad, editable: true},
      }),
      row(16, [
        ask('16.1', 'goods_ins_sum_insured', 'เงินรับผิดชอบสินค้า', {
          placeholder: 'เงินรับผิดชอบสินค้า',
          format: 'money',
          inputProp: {...numberPad, editable: true},
        }),
        ask('16.2', 'container_ins_sum_insured', 'เงินรับผิดชอบคอนเทนเนอร์', {
          placeholder: 'เงินรับผิดชอบคอนเทนเนอร์',
          format: 'money',
          inputProp: {...numberPad, editable: true},
        }),
      ]),
      ask(17, 'vehicle_ins_sum_insured', 'ความรับผิดต่อหนึ่งยานพาหนะ', {
        placeholder: 'ความรับผิดต่อหนึ่งยานพาหนะ',
        format: 'money',
        inputProp: {...numberPad, editable: true},
      }),
      ask(18, 'packing_detail', 'ลักษณะการบรรจุสินค้า', {placeholder: 'ลักษณะการบรรจุสินค้า'}),
    ]),
  ]),
  section('2', 'คำถามเพิ่มเติม', [
    group('2.1', always, [
      choose(19, 'question_before', 'ท่านทำประกันภัยอุบัติเหตุ ไว้กับบริษัทอื่น หรือไม่?', [
        ['เคย', 'yes'],
        ['ไม่เคย', 'no'],
      ]),
    ]),
    group('2.2', is('question_before', 'yes'), [
      row(20, [
        pick('20.1', 'before_ins_company', 'บริษัทประกัน', 'data_companies', 'เลือกบริษัทประกัน', {
          labelKey: 'company_name',
          valueKey: 'company_name',
          inputProp: editable,
        }),
        ask('20.2', 'before_ins_sum_insured', 'จำนวนเงินเอาประกัน', {
          placeholder: 'จำนวนเงินเอาประกัน',
          format: 'money',
          inputProp: {...numberPad, editable: true},
        }),
      ]),
    ]),
  ]),
  addresses(),
);

/** The form for insurers without their own transport insurance form. */
export const FORM_DEFAULT_TRANS = form(
  'default',
  section('1', FIRST, holder()),
  section('3', 'ที่อยู่หน้ากรมธรรม์', [
    group(
      '1',
      always,
      renumbered(change(policyAddressFields(), 'province', {data: 'data_provinces'}), [
        [0, '0.1', '0.2'],
        [4, '4.1', '4.2'],
        [1, '1.1', '1.2', '1.3'],
        [2, '2.1', '2.2'],
        [3, '3.1', '3.2'],
        5,
      ]),
    ),
    group('2', is('sendtype', 'ที่อยู่ใหม่'), withSelectableProvince(newAddressFields(), 'data_provinces')),
  ]),
);

/** Returns the question about a type of lorry, and the fields for load, number of lorries and sum insured per lorry. */
const insuredLorry = (index: number, ref: string, label: string, sumLabel = label): FormGroup[] => [
  group(`1.${10 + 3 * index}`, always, [choose(24, ref, label, yesNo)]),
  group(`1.${11 + 3 * index}`, is(ref, 'yes'), [
    row(25, [
      ask(undefined, `${ref}_load_weight`, 'น้ำหนักบรรทุก (กก.)', {
        placeholder: 'น้ำหนักบรรทุก (กก.)',
        inputProp: phonePad,
      }),
      pick(25, `${ref}_detail`, 'จำนวนกี่คัน', 'data_truck_total', 'เลือกจำนวนกี่คัน'),
    ]),
  ]),
  group(`1.${12 + 3 * index}`, filled(`${ref}_detail`), [
    ask(1, `${ref}_per_vehicle`, `${sumLabel} ทุนประกันภัยต่อคัน`, {
      placeholder: 'ทุนประกันภัยต่อคัน',
      format: 'money',
      inputProp: {keyboardType: 'numeric'},
    }),
  ]),
];

/**
 * Each `insuredLorry` call adds a chain of three groups, linked by refs derived from its `ref`.
 * For `truck_6`, the answer "yes" shows `truck_6_load_weight` and `truck_6_detail`, and filling in
 * the latter shows `truck_6_per_vehicle`. Renaming a `ref` therefore renames its follow-up answers
 * too. The last three calls omit `sumLabel`, so the question's label is reused for the sum
 * insured. In section 2, the questions about present and earlier insurance have similar
 * follow-ups, kept apart by the prefixes `present_` and `before_`. Insurers are stored by
 * `company_name`, which serves as both label and value.
 */
export const FORM_TRANS_BKI = form(
  'กรุงเทพประกันภัย',
  section('1', FIRST, [
    ...holder(),
    group('1.5', always, [
      row(2, [
        ask('2.1', 'contract_name', 'ชื่อ บุคคลที่ติดต่อ', {placeholder: 'กรอกชื่อ', ...next('contract_lastname')}),
        ask('2.2', 'contract_lastname', 'นามสกุล บุคคลที่ติดต่อ', {placeholder: 'กรอกนามสกุล', ...next('tel')}),
      ]),
      ask(0, 'business_period', 'ดำเนินธุรกิจด้านนี้มานานเท่าใด', {placeholder: 'ดำเนินธุรกิจด้านนี้มานานเท่าใด'}),
    ]),
    ...insuredLorry(0, 'truck_6', 'รถบรรทุก 6 ล้อกระบะ', 'บรรทุก 6 ล้อ'),
    ...insuredLorry(1, 'truck_6_container', 'รถบรรทุก 6 ล้อ ตู้', 'บรรทุก 6 ล้อ ตู้'),
    ...insuredLorry(2, 'truck_10', 'รถบรรทุก 10 ล้อ กระบะ', 'บรรทุก 10 ล้อ'),
    ...insuredLorry(3, 'truck_10_container', 'รถบรรทุก 10 ล้อ ตู้', 'บรรทุก 10 ล้อ ตู้'),
    ...insuredLorry(4, 'truck_10_cool', 'รถบรรทุก 10 ล้อ ห้องเย็น', 'บรรทุก 10 ล้อ ห้องเย็น'),
    ...insuredLorry(5, 'truck_tractor', 'Trailer พร้อมหางลาก'),
    ...insuredLorry(6, 'truck_tractor_cool', 'Trailer พร้อมหางลากห้องเย็น'),
    ...insuredLorry(7, 'truck_total', 'รถพ่วง'),
    group('1.20', always, [
      choose(1, 'applicant_type', 'ในการรับจ้างขนส่งมีหนังสือสัญญาว่าจ้างระบุถึงความรับผิดชอบหรือไม่', [
        ['มี', 'yes'],
        ['ไม่มี', 'no'],
      ]),
    ]),
    group('1.21', always, [
      ask(1, 'product_detail', 'สินค้า', {placeholder: 'สินค้า'}),
      input(2, 'invoice', 'มีใบกำกับสินค้าในการขนส่งแต่ละเที่ยวหรือไม่', {placeholder: 'สินค้า'}),
      input(3, 'transportation_documents', 'หรือมีการออกเอกสารประกอบการขนส่งอย่างไร', {placeholder: 'สินค้า'}),
      pick(4, 'departure', 'ต้นทาง', 'data_location', 'เลือกต้นทาง'),
      pick(5, 'destination', 'ปลายทาง', 'data_location', 'เลือกปลายทาง'),
      ask(6, 'route_stop', 'ในหนึ่งเที่ยวมีการแวะรายทางหรือไม่', {placeholder: 'ในหนึ่งเที่ยวมีการแวะรายทางหรือไม่'}),
      ask(7, 'old_damage', 'ลักษณะของความเสียหายที่เคยพบ', {placeholder: 'ลักษณะของความเสียหายที่เคยพบ'}),
      ask(8, 'emergency_action', 'ในกรณีที่เกิดอุบัติเหตุ พนักงานประจำรถมีวิธีปฏิบัตอย่างไร', {
        placeholder: 'ในกรณีที่เกิดอุบัติเหตุ พนักงานประจำรถมีวิธีปฏิบัตอย่างไร',
      }),
    ]),
  ]),
  section('2', 'คำถามเพิ่มเติม', [
    group('2.1', always, [
      choose(19, 'question_present', 'ปัจจุบันทำประกันตัวรถหรือไม่?', [
        ['เคย', 'yes'],
        ['ไม่เคย', 'no'],
      ]),
    ]),
    group('2.2', is('question_present', 'yes'), [
      row(20, [
        pick('20.1', 'present_ins_company', 'บริษัทประกัน', 'data_companies', 'เลือกบริษัทประกัน', {
          labelKey: 'company_name',
          valueKey: 'company_name',
          inputProp: editable,
        }),
        ask('20.2', 'present_ins_sum_insured', 'ประเภทความคุ้มครอง', {placeholder: 'จำนวนเงินเอาประกัน'}),
      ]),
      ask('20.3', 'history_ins_sum_insured', 'ประวัติการเรียกร้องค่าสินไหม', {
        placeholder: 'จำนวนเงินเอาประกัน',
        format: 'money',
        inputProp: {...numberPad, editable: true},
      }),
    ]),
    group('2.1', always, [
      choose(19, 'question_before', 'เคยมีประกันขนส่งสินค้าหรือไม่?', [
        ['เคย', 'yes'],
        ['ไม่เคย', 'no'],
      ]),
    ]),
    group('2.2', is('question_before', 'yes'), [
      row(20, [
        pick('20.1', 'before_ins_company', 'บริษัทประกัน', 'data_companies', 'เลือกบริษัทประกัน', {
          labelKey: 'company_name',
          valueKey: 'company_name',
          inputProp: editable,
        }),
        ask('20.2', 'before_ins_sum_insured', 'ประเภทความคุ้มครอง', {placeholder: 'จำนวนเงินเอาประกัน'}),
      ]),
    ]),
    group('2.1', always, [
      input(3, 'two_year_total', 'จำนวนครั้งที่เกิดความเสียหายความสูญเสียใน 2 ปีที่ผ่า่นมา', {inputProp: {keyboardType: 'numeric'}}),
      input(4, 'two_year_moeny', 'จำนวนเงินความเสียหายต่อครั้งที่เกิดความเสียหายความสูญเสียใน 2 ปีที่ผ่า่นมา', {
        inputProp: {keyboardType: 'numeric'},
      }),
      input(5, 'two_year_reason', 'สาเหตุของความเสียหายที่เกิดความเสียหายความสูญเสียใน 2 ปีที่ผ่า่นมา'),
    ]),
  ]),
  addresses(),
);
