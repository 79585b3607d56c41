import {frozen} from '@/core/frozen';
import {phoneNumberField, postcodeRows, requiredNameRow} from '@/forms/fields/entries';
import {form, input, next, phonePad, radio, required, row} from '@/forms/fields/fields';
import {naturalPerson} from '@/forms/fields/holder';
import {keys} from '@/forms/fields/requiredKeys';
import {anotherAddress} from '@/jobs/address/deliveryAddress';

// Job forms. The rules for those with separate address fields are in `jobs/address/`.

export {form_work_1_pa_idcard, form_work_1_pa_no_id_2, form_work_1_pa_passport} from './forms';

export const form_work_1_pa_no_id_key = form(
  requiredNameRow(0, 'tel'),
  required(phoneNumberField(1, 'tel', next('id_card'))),
  required(radio(2, 'p_region', 'สัญชาติ', ['ไทย', 'ต่างประเทศ'])),
);

const street = (suffix = '') => [
  row(`house${suffix}`, [
    required(input(`house_no${suffix}`, `house_no${suffix}`, 'เลขที่')),
    input(`moo_no${suffix}`, `moo_no${suffix}`, 'หมู่ที่'),
  ]),
  row(`street${suffix}`, [
    input(`soi${suffix}`, `soi${suffix}`, 'ซอย'),
    input(`road${suffix}`, `road${suffix}`, 'ถนน'),
  ]),
  input(`mooban${suffix}`, `mooban${suffix}`, 'หมู่บ้าน', {placeholder: 'ถนน'}),
];
const places = (suffix = '') =>
  postcodeRows(
    [`zipcode${suffix}`, `province${suffix}`],
    ['1.1', '1.2', '2.1', '2.2'],
    {inputProp: {...phonePad, maxLength: 5}},
    suffix,
  );

export const form_work_2 = form(
  ...street(),
  ...places().map(required),
  required(radio('sendtype', 'sendtype', 'เลือกที่อยู่จัดส่ง', ['ที่อยู่ตามกรมธรรม์', ['ที่อยู่อื่น', anotherAddress]])),
);

export const form_address_1 = form(
  input('name_new', 'name_new', 'ชื่อผู้รับ'),
  input('tel_new', 'tel_new', 'เบอร์โทรผู้รับ', {format: 'phone_number', maxLength: 10}),
  ...street('_new'),
  ...places('_new'),
);

export const checkStateWork1Non = keys(
  'house_no',
  'province',
  'amphoe',
  'district',
  'zipcode',
  'career',
  'sendtype',
  'name',
  'lastname',
  'title',
  'birth_day',
  'birth_month',
  'birth_year',
  'tel',
  'id_card',
  'chanel_main',
);

const emptyLists = [
  'data_companies',
  'data_career',
  'data_career_main',
  'data_provinces',
  'data_amphoes',
  'data_districts',
  'data_day',
  'data_month',
  'data_year',
  'data_title',
  'data_carreer',
  'data_title_default',
  'default_more_detail',
  'default_question',
  'default_question_tax',
  'default_question_event',
  'form_benefit1_1',
  'form_benefit2_1',
];

/** Initial values for the job forms in this file. */
export const default_state = frozen({
  sendtype: 'ที่อยู่ตามกรมธรรม์',
  quetions1: 'ไม่เคยทำประกัน',
  p_region: 'ไทย',
  p_region_0: 'ไทย',
  type_holder: naturalPerson,
  different_form: false,
  disabled: true,
  person_index: 0,
  ...Object.fromEntries([0, 1, 2, 3, 4].map((person) => [`ratio_personal_${person}`, 0])),
  profile: {},
  ...Object.fromEntries(emptyLists.map((key) => [key, []])),
});
