/*
 * Form definitions for transport insurance jobs, put together from shared field helpers when the
 * module is loaded. A field's id gives its place in a form, and its `ref` names the answer. Some
 * questions are followed by an empty field that holds only an id, and a separate "event" form has
 * the field with that id. The ids of such a pair of forms must therefore stay in step.
 */
import {frozen} from '@/core/frozen';
import type {FormField} from '@/core/types/form';
import {
  holderTypeField,
  phoneNumberField,
  requiredIdNumberField,
  requiredNameRow,
  requiredTitleField,
} from '@/forms/fields/entries';
import {
  dropdown,
  form,
  input,
  next,
  numberPad,
  phonePad,
  radio,
  readOnly,
  required,
  requiredForm,
  row,
} from '@/forms/fields/fields';
import {form_work_1_idcard, form_work_1_idcard_company} from '@/forms/jobs/job';

// Earlier forms for submitting transport insurance jobs. The app now loads such forms from the server.

type Id = FormField['id'];
/**
 * A function, so that `form_work_1_trans` and `form_work_1_trans_fullname` each get a row from
 * their own call.
 */
const fullName = () => requiredNameRow(2, 'tel');

export const form_work_1_trans = form(
  holderTypeField(0),
  requiredTitleField(1),
  fullName(),
  required(phoneNumberField(3, 'tel', next('id_card'))),
  requiredIdNumberField(4, 'id_card', {maxLength: 13, inputProp: phonePad}),
);
export const form_work_1_trans_fullname = frozen(fullName());
/**
 * Has the same id 2 and the same next field, `tel`, as the row from `fullName`, so it fits in the
 * same place when the holder is a company.
 */
export const form_work_1_trans_company = frozen(
  required(input(2, 'name', 'ชื่อบริษัท', {placeholder: 'กรอกชื่อ', ...next('tel')})),
);
/**
 * Takes just the first field of the imported form, as a single field and not as a list.
 */
export const [form_work_1_trans_idcard] = form_work_1_idcard;
export const [form_work_1_trans_idcard_company] = form_work_1_idcard_company;

// The route.

const locationForm = (ref: string, label: string, options?: FormField) =>
  requiredForm(dropdown(1, ref, label, 'data_location', `เลือก${label}`, options));

export const form_work_1_trans_2 = requiredForm(radio(0, 'trans_type', 'เส้นทางขนส่ง', ['ในประเทศ', 'ข้ามเขตแดน']));
export const form_work_1_trans_2_distance = requiredForm(
  dropdown(3, 'distance', 'ระยะข้ามเขตแดน(กม.)', 'data_distance', 'ระยะข้ามเขตแดน'),
);
/**
 * Differs from `form_work_1_trans_2_thai` only in being read-only. `locationForm` gives its field
 * id 1 in each case, so a departure and a destination are told apart by their `ref`.
 */
export const form_work_1_trans_2_international = locationForm('departure', 'ต้นทาง', {inputProp: readOnly});
export const form_work_1_trans_2_thai = locationForm('departure', 'ต้นทาง');
export const form_work_1_trans_2_destination = locationForm('destination', 'ปลายทาง');

// Forms of the insurers `viriya` and `nsi` for goods, vehicles and sums insured.

const yesNo = [
  ['ใช่', 'yes'],
  ['ไม่ใช่', 'no'],
] as const;
/**
 * A vehicle's position in its list determines its ids: the question gets `2 * index` and the count
 * `2 * index + 1`. In `viriya`, 'truck_6_wheel_stall' has index 2, so its question has id 4 and
 * its count has id 5 and the ref 'truck_6_wheel_stall_detail'. Both forms of an insurer must be
 * built from the same list, or a count would land under the wrong question.
 */
type Vehicle = readonly [ref: string, label: string];

/**
 * Returns a yes/no question for each type of vehicle, and an empty field after it. If the answer is "yes",
 * `questinEvent` replaces the empty field with the field of the same id from `vehicleCountFields`.
 */
const vehicleQuestions = (vehicles: readonly Vehicle[]) =>
  vehicles.flatMap(([ref, label], index) => [
    required(radio(2 * index, ref, label, yesNo, {moreDetail: 1})),
    {id: 2 * index + 1},
  ]);
const vehicleCountFields = (vehicles: readonly Vehicle[]) =>
  requiredForm(
    ...vehicles.map(([ref], index) => input(2 * index + 1, `${ref}_detail`, 'จำนวนกี่คัน', {inputProp: numberPad})),
  );

const money = (id: Id, ref: string, label: string) => input(id, ref, label, {format: 'money', inputProp: numberPad});
/**
 * The id is a parameter because the same field has different places: this one is 3 in
 * `form_viriya_1` and 0 in `form_nsi_1`.
 */
const product = (id: Id) => input(id, 'groupproduct', 'กลุ่มสินค้า', {inputProp: readOnly});
const perVehicle = (id: Id) => money(id, 'vehicle_ins_sum_insured', 'ความรับผิดต่อหนึ่งยานพาหนะ');
/**
 * The parts of a row take their ids from the row, so `plateAndTank(12)` contains '12.1' and
 * '12.2'.
 */
const plateAndTank = (id: Id) =>
  row(id, [
    input(`${id}.1`, 'number_car_trans', 'เลขทะเบียนรถ', {format: 'idcar'}),
    input(`${id}.2`, 'tank_no', 'เลขตัวถัง'),
  ]);
const machine = (id: Id) => input(id, 'machine_no', 'เลขเครื่อง');

export const form_viriya_1 = requiredForm(
  input(0, 'email', 'อีเมล'),
  radio(1, 'applicant_type', 'ผู้ขอเอาประกัน', ['ผู้รับขนส่ง', 'เจ้าของสินค้า']),
  input(2, 'goods_insurance_detail', 'รายละเอียดสินค้า'),
  product(3),
);
/**
 * Uses `form` and marks single fields with `required`, because the row for the trailer stays
 * optional.
 */
export const form_viriya_2 = form(
  required(plateAndTank(0)),
  required(machine(1)),
  row(2, [input('2.1', 'tractor_no', 'เลขทะเบียนหางลาก'), input('2.2', 'tractor_tank_no', 'เลขตัวถังหางลาก')]),
);
const viriya: readonly Vehicle[] = [
  ['truck_4_wheel_stall', 'รถบรรทุก 4 ล้อมีคอก'],
  ['truck_4_wheel_contain', 'รถบรรทุก 4 ล้อตู้ทึบ'],
  ['truck_6_wheel_stall', 'รถบรรทุก 6 ล้อมีคอก'],
  ['truck_6_wheel_contain', 'รถบรรทุก 6 ล้อตู้ทึบ'],
  ['truck_10_wheel', 'รถบรรทุก 10 ล้อ'],
  ['truck_total', 'รถพ่วง'],
  ['truck_tractor', 'รถหัวลาก/ลากจูง'],
  ['truck_other', 'รถอื่นๆ'],
];
/**
 * The eight vehicles use the ids 0 to 15, so the last question gets 16. It has no `moreDetail` and
 * needs no empty field after it.
 */
export const form_viriya_car = form(
  ...vehicleQuestions(viriya),
  required(radio(2 * viriya.length, 'flatbed', 'รถพื้นเรียบ', yesNo)),
);
export const form_viriya_car_event = vehicleCountFields(viriya);
export const form_viriya_3 = form(required(perVehicle(0)), input(1, 'other', 'อื่นๆ'));

export const form_nsi_1 = requiredForm(product(0));
export const form_nsi_2 = requiredForm(
  money(0, 'total_ins_sum_insured', 'จำนวนเงินจำกัดความรับผิดรวม'),
  row(1, [
    money('1.1', 'goods_ins_sum_insured', 'เงินรับผิดชอบสินค้า'),
    money('1.2', 'container_ins_sum_insured', 'เงินรับผิดชอบคอนเทนเนอร์'),
  ]),
  perVehicle(2),
  input(3, 'packing_detail', 'ลักษณะการบรรจุสินค้า'),
);
/**
 * Some refs also occur in `viriya`, but at other positions: the question for 'truck_10_wheel' has
 * id 4 here and 8 there. The event forms of the two insurers are therefore not interchangeable.
 */
const nsi: readonly Vehicle[] = [
  ['truck_4_wheel', 'รถบรรทุก 4 ล้อมีคอก'],
  ['truck_6_wheel', 'รถบรรทุก 6 ล้อมีคอก'],
  ['truck_10_wheel', 'รถบรรทุก 10 ล้อ'],
  ['truck_tank', 'บรรทุกแท้งค์'],
  ['truck_tractor', 'รถหัวลาก/ลากจูง'],
  ['truck_total', 'รถพ่วง'],
];
/**
 * Six vehicles use the ids 0 to 11, so the plate row gets 12 and the engine number 13. Both move
 * along when a vehicle is added.
 */
export const form_nsi_car = form(
  ...vehicleQuestions(nsi),
  required(plateAndTank(2 * nsi.length)),
  required(machine(2 * nsi.length + 1)),
);
export const form_nsi_car_event = vehicleCountFields(nsi);
/**
 * The same pairing as for the vehicles, written by hand: the empty field 1 is the place for row 1
 * of `form_nsi_question_evvent`.
 */
export const form_nsi_question = form(
  required(
    radio(
      0,
      'question_before',
      'ท่านทำประกันภัยอุบัติเหตุ ไว้กับบริษัทอื่น หรือไม่?',
      [
        ['เคย', 'yes'],
        ['ไม่เคย', 'no'],
      ],
      {moreDetail: 1},
    ),
  ),
  {id: 1},
);
/**
 * `labelKey` and `valueKey` are the same, so the answer is the insurer's name as it is displayed.
 */
export const form_nsi_question_evvent = requiredForm(
  row(1, [
    dropdown('1.1', 'before_ins_company', 'บริษัทประกัน', 'data_companies', 'เลือกบริษัทประกัน', {
      labelKey: 'company_name',
      valueKey: 'company_name',
    }),
    money('1.2', 'before_ins_sum_insured', 'จำนวนเงินเอาประกัน'),
  ]),
);
