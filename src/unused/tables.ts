/*
 * Constant tables for filter chips, tabs, price options and the rows of detail cards. `chips`
 * builds the filter lists from short label tuples, and `rowsOf` takes rows whose `ref` names a
 * field of the record. The tables are built once on import and shared by all importers.
 */
import {boldBigRed} from '@/constants/emphasis';
import {arr_code_detail} from '@/constants/jobs/detailCards';
import {rowsOf} from '@/constants/rows';
import {frozen} from '@/core/frozen';
import type {PolicyFacts} from '@/core/records/policy';
import type {IconName} from '@/core/theme/icons';
import type {OpenRecord} from '@/core/types/records';
import type {FilterChip, TabRoute} from '@/core/types/tables';

/**
 * The id is the position in the list and the value repeats the label: '37' in `filter_com_pos`
 * becomes `{id: 2, label: '37', value: '37', active: 0}` with an undefined icon. Inserting a label
 * therefore shifts the ids after it.
 */
const chips = (...labels: readonly (readonly [label: string, icon?: IconName])[]) =>
  frozen(labels.map(([label, icon], id): FilterChip => ({id, label, value: label, icon, active: 0})));

export const filter_sale = chips(['3เดือน'], ['วันนี้'], ['สัปดาห์นี้'], ['เดือนนี้'], ['ปีนี้']);
export const filter_com_pos = chips(['ทั้งหมด'], ['36'], ['37'], ['38'], ['26']);
/**
 * The order matters: `ModalLifeCompanyFilter` uses the selected position to decide how many
 * insurers to show.
 */
export const filter_life_main = chips(
  ['สะสมทรัพย์', 'endowment'],
  ['ตลอดชีพ', 'wholeLife'],
  ['บำนาญ', 'annuities'],
  ['ชั่วระยะ', 'term'],
);

export const form_detail_miscell = rowsOf<PolicyFacts>([
  {ref: 'type_ins', label: 'ประเภทประกัน'},
  {ref: 'assured_insurance_capital1', label: 'ทุนประกัน'},
]);

export const tab_exp = frozen<readonly TabRoute[]>([
  {key: 'self', title: 'ตัวเอง'},
  {key: 'team', title: 'ลูกทีมติดตัว'},
]);

/**
 * The prices are strings so that they keep both decimals. As a number, 2493.10 would be displayed
 * as 2493.1.
 */
export const data_price_prb = frozen(
  ['645.21', '978.28', '1182.35', '2041.56', '2493.10'].map((price) => ({label: price, value: price})),
);

export const acc_car_2 = rowsOf<OpenRecord>([
  {ref: 'brand', label: 'ยี่ห้อ'},
  {ref: 'series', label: 'รุ่น'},
  {ref: 'subseries', label: 'รุ่นย่อย'},
  {ref: 'year', label: 'ปี'},
]);

/**
 * The shared rows of `arr_code_detail` follow these four.
 */
export const arr_code = rowsOf<OpenRecord>([
  {ref: 'company', label: 'บริษัทประกันภัย'},
  {ref: 'number_car', label: 'เลขทะเบียน', format: 'idcar'},
  {ref: 'price_inc', label: 'ราคาเบี้ยประกัน', format: 'money'},
  {ref: 'tunprakan', label: 'ทุนประกัน', format: 'money', valueStyle: boldBigRed},
  ...arr_code_detail,
]);

export const acc_life_detail = rowsOf<OpenRecord>([
  {ref: 'income', label: 'รายได้สูงสุดต่อปี', format: 'money', subfix: 'บาท/ปี'},
  {ref: 'age', label: 'อายุ/เพศ', subfix: 'ปี', decolator: '/', ref_2: 'gender'},
  {ref: 'career', label: 'อาชีพ'},
  {ref: 'question1', label: 'สูบบุหรี่', focus: true},
]);

/** Placeholder rows for the cards that link to a reward game and to the prize history. */
export const reward_list = rowsOf<OpenRecord>(
  [['quo_num'], ['name'], ['tel', 'phone_number'], ...Array.from({length: 10}, () => ['number_car', 'idcar'])].map(
    ([ref, format]) => ({ref, label: '20/06/20', format}),
  ),
);
