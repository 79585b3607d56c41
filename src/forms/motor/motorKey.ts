/*
 * Builds the four parts of a manual quotation and the commission calculator from shared field
 * functions. The calculator uses the same functions for insurer, car code, class of cover and
 * premiums, so a changed key or option list there affects both. Full premiums are typed by the
 * user, while the net premium and the total with compulsory cover are read-only and must be filled
 * in by code. Ids repeat between the forms; answers are told apart by their keys.
 */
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
  editable,
  form,
  input,
  next,
  numberPad,
  radio,
  readOnly,
  required,
  requiredForm,
  row,
} from '@/forms/fields/fields';

// Forms for a manually entered motor quotation: customer, car, insurance, premium and cover. Also the form of the
// commission calculator.

type Id = number | string;

/** Returns the settings of a field whose options have other keys than `label` and `value`. */
const optionKeys = (labelKey: string, valueKey = labelKey) => ({labelKey, valueKey});

/**
 * `optionKeys` with one argument uses `company_name` both as the text shown and as the value, so
 * the answer is the insurer's name and not an id.
 */
const companyField = (id: Id) =>
  required(
    dropdown(id, 'company', 'บริษัทประกัน', 'data_companies', 'เลือกบริษัทประกัน', {
      ...optionKeys('company_name'),
      inputProp: editable,
    }),
  );
const insuranceClassField = (id: Id) =>
  required(dropdown(id, 'type_company', 'ประเภทประกันภัย', 'data_type_company', 'เลือกประเภทประกันภัย'));
/**
 * The id may be a number or a text because these functions serve single fields, such as 7, as well
 * as fields in a row, such as '11.1'.
 */
const carCodeField = (id: Id) => required(dropdown(id, 'id_car', 'รหัสรถ', 'data_no_car', 'เลือกรหัสรถ'));

/**
 * `inputProp` has to be passed each time, so every caller decides whether the amount can be typed.
 * Marking the field as required is also left to the caller.
 */
const moneyField = (id: Id, ref: string, label: string, placeholder: string, inputProp: FormField['inputProp']) =>
  input(id, ref, label, {format: 'money', placeholder, inputProp});
/**
 * A field takes a single `inputProp`, so the two settings are merged; if both had the same key,
 * `editable` would win.
 */
const fullPremiumField = (id: Id) =>
  required(moneyField(id, 'amount_inc', 'ราคาเบี้ยเต็ม', 'กรอกราคาเบี้ยเต็ม', {...numberPad, ...editable}));
/**
 * This amount follows from the full premium: `offerQuotationBody` derives the same key from
 * `amount_inc` for an insurer's offer.
 */
const netPremiumField = (id: Id) => moneyField(id, 'amount_before_vat', 'ราคาเบี้ยสุทธิ', 'กรอกราคาเบี้ยสุทธิ', readOnly);
/**
 * Creates the field for the premium of compulsory cover. `coverForm` makes it read-only if the quotation has no
 * compulsory cover.
 */
const compulsoryPremiumField = (id: Id, settings?: FormField) =>
  required(dropdown(id, 'amount_prb', 'ราคา พรบ', 'data_price_prb', 'เลือกราคา พรบ', {inputProp: {}, ...settings}));

/**
 * The name row is given `tel` and the phone field `id_card`, in each case the key of the field
 * below. Adjust them if the order changes. The ID number comes last and therefore has 'done' as
 * its return key.
 */
export const form_key_1 = form(
  holderTypeField(0),
  requiredTitleField(1, 'title', {inputProp: editable}),
  requiredNameRow(2, 'tel'),
  required(phoneNumberField(3, 'tel', next('id_card'))),
  requiredIdNumberField(4, 'id_card', {label: 'เลขบัตรประชาชน 13 หลัก', inputProp: {returnKeyType: 'done'}}),
);

/**
 * Brand, year, series and sub-series show one property of an option and store another: a brand
 * shows `brand` but stores `no`. The province stores the text it shows.
 */
export const form_key_2 = requiredForm(
  row(3, [
    dropdown('3.1', 'brand', 'ยี่ห้อรถยนต์', 'data_brands', 'เลือกยี่ห้อรถยนต์', {
      ...optionKeys('brand', 'no'),
      ...next('year'),
    }),
    dropdown('3.2', 'year', 'ปีที่ผลิต', 'data_years', 'เลือกปี', {...optionKeys('year', 'id_year'), inputProp: editable}),
  ]),
  row(4, [
    dropdown('4.1', 'series', 'รุ่นรถยนต์', 'data_series', 'เลือกรุ่นรถยนต์', {
      ...optionKeys('series', 'id_series'),
      addon: true,
      inputProp: editable,
    }),
    dropdown('4.2', 'sub_series', 'รายละเอียดรุ่นรถ', 'data_sub_series', 'เลือกรายละเอียดรุ่นรถ', {
      ...optionKeys('sub_series', 'id_sub_series'),
      addon: true,
      inputProp: editable,
    }),
  ]),
  row(6, [
    input('6.1', 'number_car', 'เลขทะเบียนรถ', {format: 'idcar', placeholder: 'กรอกเลขทะเบียน'}),
    dropdown('6.2', 'carprovince', 'จังหวัดป้ายทะเบียน', 'data_province_car', 'เลือกจังหวัดป้ายทะเบียน', optionKeys('province')),
  ]),
  carCodeField(7),
  radio(8, 'detail_car', 'การต่อเติม', ['ไม่มี', 'มีการต่อเติม']),
  radio(10, 'camera', 'กล้องหน้ารถ', [
    ['ไม่มีกล้อง', 'no'],
    ['มีกล้อง', 'yes'],
  ]),
);

/**
 * Both insurer dropdowns use `data_companies` but have separate keys, so compulsory cover can come
 * from another insurer; only the main one is marked as required. In row 11 the mark is on the
 * class of cover alone, in row 12 it is on the whole row.
 */
export const form_key_3 = form(
  companyField(10),
  dropdown(20, 'company_prb', 'บริษัทประกัน พรบ', 'data_companies', 'เลือกบริษัทประกัน', optionKeys('company_name')),
  required(dropdown(21, 'type_work', 'ประเภทงาน', 'data_type_work', 'เลือกประเภทงาน')),
  row(11, [
    insuranceClassField('11.1'),
    dropdown('11.2', 'history', 'ประวัติการเคลม', 'data_history', 'เลือกประวัติการเคลม'),
  ]),
  required(
    row(12, [
      dropdown('12.1', 'label_prb', 'เลือก พรบ.', 'data_choose_prb', 'เลือก พรบ.'),
      dropdown('12.2', 'cuscode', 'รหัสนายหน้า', 'data_choose_cuscode', 'กรอกรหัสนายหน้า', {inputProp: readOnly}),
    ]),
  ),
);

/** Creates a field for an amount of cover or the deductible. The user selects an amount or types another one. */
const coverAmountField = (id: Id, ref: string, label: string, placeholder = `เลือก${label}`) =>
  dropdown(id, ref, label, `data_${ref}s`, placeholder, {format: 'money', addon: true});

/**
 * `coverAmountField` derives the name of the option list from the key: `deductible` reads
 * `data_deductibles`, and `respon1` reads `data_respon1s`. Renaming a key therefore also changes
 * the list that is needed. Without a placeholder argument, the label preceded by the Thai word for
 * "select" is used.
 */
export const form_key_4 = form(
  row(13, [fullPremiumField('13.1'), netPremiumField('13.2')]),
  row(14, [
    compulsoryPremiumField('14.1', {format: 'money'}),
    moneyField('14.2', 'amount_inc_prb', 'เบี้ยเต็ม รวม พรบ', 'กรอกเบี้ยสุทธิ รวม พรบ', readOnly),
  ]),
  row(15, [
    required(moneyField('15.1', 'assured_insurance_capital1', 'ทุนประกัน', 'กรอกทุนประกัน', numberPad)),
    coverAmountField('15.2', 'deductible', 'ค่าเสียหายส่วนแรก'),
  ]),
  coverAmountField(16, 'respon1', 'ความเสียหายต่อชีวิต ร่างกาย หรืออนามัย (คน)'),
  coverAmountField(17, 'respon2', 'ความเสียหายต่อชีวิต ร่างกาย หรืออนามัย (ครั้ง)'),
  coverAmountField(18, 'respon3', 'ความเสียหายต่อทรัพย์สิน'),
  row(19, [
    coverAmountField('19.1', 'respon4', 'รย.01 ก.ผู้ขับขี่ 1 คน', 'เลือก รย.01 ก.ผู้ขับขี่ 1 คน'),
    coverAmountField('19.2', 'respon5', 'รย.01 ก.ผู้โดยสาร 6 คน', 'เลือก รย.01 ก.ผู้ขับขี่ 6 คน'),
  ]),
  row(20, [
    coverAmountField('20.1', 'respon6', 'รย.02 ค่ารักษาพยาบาล', 'เลือก รย.02 ค่ารักษาพยาบาล'),
    coverAmountField('20.2', 'respon7', 'รย.03 การประกันผู้ขับขี่', 'เลือก รย.03 การประกันตัวผู้ขับขี่'),
  ]),
);

/**
 * `type_work` offers two fixed choices here, while `form_key_3` takes the options for the same key
 * from `data_type_work`. The compulsory premium gets no extra settings, so it has no money format
 * as in `form_key_4`.
 */
export const form_calcom = form(
  companyField(0),
  carCodeField(1),
  required(radio(2, 'type_work', 'ประเภทงาน', ['งานใหม่', 'งานโอนโค้ด'])),
  row(3, [insuranceClassField('3.1'), compulsoryPremiumField('3.2')]),
  row(4, [fullPremiumField('4.1'), netPremiumField('4.2')]),
);
