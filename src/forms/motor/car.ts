/*
 * Builds the car selection and two pairs of cover forms, one form of each pair for clients. Small
 * functions create the fields that several forms share, so a change to a key or option list
 * reaches all of them, while ids, labels and required marks are set per form. The client forms
 * leave out the sales channel and the agent code.
 */
import {rowsOf} from '@/constants/rows';
import type {FormField} from '@/core/types/form';
import {dropdown, editable, form, input, numberPad, numeric, radio, readOnly, required} from '@/forms/fields/fields';

// Forms with which the user selects a car, and then enters its use and cover for a price comparison.

export const form_auto = form(
  dropdown('3.2', 'year', undefined, 'data_years', 'เลือกปี', {labelKey: 'year', valueKey: 'id_year'}),
  dropdown('4.1', 'series', undefined, 'data_series', 'เลือกรุ่นรถยนต์', {labelKey: 'series', valueKey: 'id_series'}),
  dropdown('4.2', 'sub_series', undefined, 'data_sub_series', 'เลือกรายละเอียดรุ่นรถ', {
    labelKey: 'sub_series',
    valueKey: 'id_sub_series',
  }),
);

/** Rows that show the selected car. */
export const form_confirm_auto = rowsOf<Record<'brand_text' | 'year_text' | 'serie_text' | 'subserie_text', unknown>>([
  {id: 1, ref: 'brand_text', label: 'ยี่ห้อรถยนต์'},
  {id: 2, ref: 'year_text', label: 'ปี'},
  {id: 3, ref: 'serie_text', label: 'รุ่นรถยนต์'},
  {id: 4, ref: 'subserie_text', label: 'รุ่นย่อยรถยนต์'},
]);

const cameraField = () =>
  radio(9, 'camera', 'กล้องหน้ารถ', [
    ['ไม่มีกล้อง', 'no'],
    ['มีกล้อง', 'yes'],
  ]);
/**
 * The first choice shows Bangkok with its surroundings but stores only the name of Bangkok, so
 * code that reads `carprovince` must compare with the stored text.
 */
const plateRegionField = () =>
  radio(10, 'carprovince', 'จังหวัดป้ายทะเบียน', [['กทม / ปริมลฑล', 'กรุงเทพมหานคร'], 'ต่างจังหวัด']);
/**
 * The suffix `_old` keeps the previous sum insured apart from the new one, which `sumInsuredField`
 * stores.
 */
const oldSumInsuredField = (id: number) =>
  input(id, 'assured_insurance_capital1_old', 'กรอกทุนประกันเดิม (ถ้ามีกรมเดิม)', {
    format: 'money',
    placeholder: 'กรอกทุนประกันเดิม',
    inputProp: numberPad,
    inputStyle: {textAlign: 'center'},
  });
/**
 * The label is a parameter because only `form_auto2` speaks of a new sum.
 */
const sumInsuredField = (label: string) =>
  numeric(11, 'assured_insurance_capital1', label, {inputProp: {numPlus: 10_000}});
const insuranceClassField = () => dropdown(12, 'type', 'ประเภทประกัน', 'data_type', 'เลือกประเภทประกัน');
/**
 * The key here is `idcar`, whereas the manual quotation stores its car code as `id_car`. The
 * format that is also called `idcar` belongs to licence plates.
 */
const carCodeField = () => dropdown(13, 'idcar', 'รหัสรถ', 'data_idcar', 'เลือกรหัสรถ');
const equipmentField = (settings?: FormField) =>
  dropdown(14, 'addon', 'อุปกรณ์เพิ่มเติม', 'data_addon', 'เลือกอุปกรณ์เพิ่มเติม', settings);
const salesChannelField = (id: number) =>
  dropdown(id, 'chanel_buy', 'ช่องทางการขาย', 'data_channel', 'เลือกช่องทางการขาย', {inputProp: editable});
/**
 * The field is read-only, so its value has to be set by code.
 */
const agentCodeField = (id: number) => input(id, 'cuscode', 'รหัสนายหน้า', {inputProp: readOnly});

export const form_auto2 = form(
  cameraField(),
  plateRegionField(),
  oldSumInsuredField(11),
  required(sumInsuredField('ทุนประกันใหม่ (เพิ่ม/ลด ตามที่ต้องการ)')),
  required(insuranceClassField()),
  required(carCodeField()),
  equipmentField({inputProp: editable}),
  salesChannelField(15),
  agentCodeField(16),
);

/**
 * Nothing is marked as required here, unlike in `form_auto2`.
 */
export const form_auto2_client = form(
  cameraField(),
  plateRegionField(),
  oldSumInsuredField(15),
  sumInsuredField('ทุนประกัน (เพิ่ม/ลด ตามที่ต้องการ)'),
  insuranceClassField(),
  carCodeField(),
  equipmentField(),
);

// Compulsory cover only.
export const form_prb = form(carCodeField(), salesChannelField(14), agentCodeField(15));
export const form_prb_client = form(carCodeField());
