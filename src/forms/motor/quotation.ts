import {sessionStore} from '@/core/session/sessionStore';
import {isCustomer} from '@/core/session/who';
import {holderTypeField, phoneNumberField, requiredNameRow, requiredTitleField} from '@/forms/fields/entries';
import {dropdown, editable, form, input, next, numberPad, radio, required, requiredForm} from '@/forms/fields/fields';

// Forms that the user fills in before a quotation is issued: customer, compulsory cover, instalments and discount.

const buyerFields = () => [
  holderTypeField(0),
  requiredTitleField(1, 'title', {inputProp: editable}),
  requiredNameRow(2, 'tel'),
  required(phoneNumberField(3, 'tel', next('number_car'))),
  required(input(4, 'number_car', 'เลขทะเบียนรถ เช่น กก999', {format: 'idcar'})),
];

/** Creates the field for selecting whether the customer also buys compulsory cover. */
const compulsoryCoverField = (id: number) =>
  radio(id, 'prb', '', [
    ['ซื้อประกัน+พรบ', 'yes'],
    ['ซื้อประกันอย่างเดียว', 'no'],
  ]);

export const form_campaign = form(...buyerFields(), compulsoryCoverField(5));
export const form_auto_prb = form(...buyerFields());
export const form_only_prb = form(compulsoryCoverField(5));
export const form_campaign_nonmotor = requiredForm(input(1, 'name', 'ชื่อ', {placeholder: 'กรอกชื่อ'}));

/**
 * The field for selecting whether the quotation shows instalments. If it does, `instalmentFields` adds fields for their
 * number (`data_ins_auto`) and their condition.
 */
export const form_ins_btn = form(
  radio(0, 'show_ins', 'เลือกแสดงงวดผ่อน', [
    ['ไม่แสดง', 'no'],
    ['แสดง', 'yes'],
  ]),
);
export const data_ins_auto = form(
  dropdown(1, 'type_pay', 'รูปแบบการจ่าย / งวด', 'data_install', 'เลือกงวดผ่อน', {format: 'instalments'}),
);
export const form_ins_discount = form(
  input(0, 'discount', 'ส่วนลดเพิ่มเติม', {
    format: 'money',
    inputProp: numberPad,
    inputStyle: {textAlign: 'center'},
  }),
);
/** Returns the discount field. Customers don't have one, as discounts are paid from the seller's commission. */
export const discountFieldsUnlessCustomer = () => (isCustomer(sessionStore) ? [] : form_ins_discount);

export const btn_prb_detail_code = form(
  required(
    dropdown(11, 'type_ins', 'ประเภทประกันภัย', 'data_type_company', 'เลือกประเภทประกันภัย', {
      containerStyle: {marginTop: 0, marginBottom: 10},
    }),
  ),
  {...compulsoryCoverField(1), containerStyle: {marginTop: 0}},
);
/** Returns the fields for the cover. Only includes the class of cover if the user can select it. */
export const coverFields = (canSelectClass: boolean) =>
  btn_prb_detail_code.filter(({ref}) => canSelectClass || ref !== 'type_ins');
