import {rowsOf} from '@/constants/rows';
import type {FormField} from '@/core/types/form';
import {dropdown, editable, form, input, numberPad, numeric, radio, readOnly, required} from '@/forms/fields/fields';

// The motor price check: picking the car, then its use and cover.

export const form_auto = form(
  dropdown('3.2', 'year', undefined, 'data_years', 'เลือกปี', {labelKey: 'year', valueKey: 'id_year'}),
  dropdown('4.1', 'series', undefined, 'data_series', 'เลือกรุ่นรถยนต์', {labelKey: 'series', valueKey: 'id_series'}),
  dropdown('4.2', 'sub_series', undefined, 'data_sub_series', 'เลือกรายละเอียดรุ่นรถ', {
    labelKey: 'sub_series',
    valueKey: 'id_sub_series',
  }),
);

/** The car that was picked. */
export const form_confirm_auto = rowsOf<Record<'brand_text' | 'year_text' | 'serie_text' | 'subserie_text', unknown>>([
  {id: 1, ref: 'brand_text', label: 'ยี่ห้อรถยนต์'},
  {id: 2, ref: 'year_text', label: 'ปี'},
  {id: 3, ref: 'serie_text', label: 'รุ่นรถยนต์'},
  {id: 4, ref: 'subserie_text', label: 'รุ่นย่อยรถยนต์'},
]);

const camera = () =>
  radio(9, 'camera', 'กล้องหน้ารถ', [
    ['ไม่มีกล้อง', 'no'],
    ['มีกล้อง', 'yes'],
  ]);
const plateRegion = () => radio(10, 'carprovince', 'จังหวัดป้ายทะเบียน', [['กทม / ปริมลฑล', 'กรุงเทพมหานคร'], 'ต่างจังหวัด']);
const oldSumInsured = (id: number) =>
  input(id, 'assured_insurance_capital1_old', 'กรอกทุนประกันเดิม (ถ้ามีกรมเดิม)', {
    format: 'money',
    placeholder: 'กรอกทุนประกันเดิม',
    inputProp: numberPad,
    inputStyle: {textAlign: 'center'},
  });
const sumInsured = (label: string) => numeric(11, 'assured_insurance_capital1', label, {inputProp: {numPlus: 10_000}});
const insuranceClass = () => dropdown(12, 'type', 'ประเภทประกัน', 'data_type', 'เลือกประเภทประกัน');
const carCode = () => dropdown(13, 'idcar', 'รหัสรถ', 'data_idcar', 'เลือกรหัสรถ');
const equipment = (more?: FormField) => dropdown(14, 'addon', 'อุปกรณ์เพิ่มเติม', 'data_addon', 'เลือกอุปกรณ์เพิ่มเติม', more);
const salesChannel = (id: number) =>
  dropdown(id, 'chanel_buy', 'ช่องทางการขาย', 'data_channel', 'เลือกช่องทางการขาย', {inputProp: editable});
const agentCode = (id: number) => input(id, 'cuscode', 'รหัสนายหน้า', {inputProp: readOnly});

export const form_auto2 = form(
  camera(),
  plateRegion(),
  oldSumInsured(11),
  required(sumInsured('ทุนประกันใหม่ (เพิ่ม/ลด ตามที่ต้องการ)')),
  required(insuranceClass()),
  required(carCode()),
  equipment({inputProp: editable}),
  salesChannel(15),
  agentCode(16),
);

export const form_auto2_client = form(
  camera(),
  plateRegion(),
  oldSumInsured(15),
  sumInsured('ทุนประกัน (เพิ่ม/ลด ตามที่ต้องการ)'),
  insuranceClass(),
  carCode(),
  equipment(),
);

// Compulsory cover only.
export const form_prb = form(carCode(), salesChannel(14), agentCode(15));
export const form_prb_client = form(carCode());
