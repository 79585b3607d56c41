import type {OpenRecord} from '@/core/types/records';
import {toApplication} from './applicationRecord';
import {inherit} from './beneficiaries';

const person = {...inherit, title: 'นาย', name: 'ก', lastname: 'ข'};
const answers: OpenRecord = {
  quo_num: 'KV1',
  birthDate: '1990-05-17',
  birth_day: '17',
  birth_month: '05',
  birth_year: '2533',
  sex: 'หญิง',
  age: '36',
  idcard_type: 'บัตรประชาชน',
  exp_day: '01',
  exp_month: '02',
  exp_year: '2575',
  us_status: 'ไม่มี',
  us_greencard: 'ไม่เป็น',
  us_tax_payer: 'ไม่มี',
  us_tax: 'ไม่มี',
  is_have_payer: 'true',
  payer_sex: 'ชาย',
  payer_name: 'ค',
  payer_tel: '0812345678',
  payer_birth_day: '09',
  payer_birth_month: '10',
  payer_birth_year: '2520',
  payer_exp_day: '03',
  payer_exp_month: '04',
  payer_exp_year: '2576',
  is_have_beneficiary: '1',
  beneficiary: [person, inherit, inherit, inherit],
  person_index: 1,
  inherit_moo: '',
  sameAddress: true,
  payer_sameAddress: true,
  career_choice: false,
  payer_carreer_choice: false,
  isAdult: true,
  data_title: [{label: 'นาย'}],
  data_district: {'': []},
  // Of a section that is hidden by now, and of none.
  current_road: 'สุขุมวิท',
  questionList: ['Q1'],
  questionList_payer: [],
  type_status: 'auto',
  tax_purpose: null,
  dividend_method: 'ขอรับเป็นเช็ค',
};

test('everything travels that the form does not keep for itself, dates and codes in the shape of the server', () => {
  expect(toApplication(answers)).toEqual({
    quo_num: 'KV1',
    birthDate: '1990-05-17',
    sex: 'F',
    age: '36',
    idcard_type: 'บัตรประชาชน',
    exp_idcard: '01-02-2575',
    FATCA: {no1: 'ไม่มี', no2: 'ไม่เป็น', no3: 'ไม่มี', no3_US_TIN: '', no4: 'ไม่มี'},
    payer_sex: 'M',
    payer_name: 'ค',
    payer_tel: '0812345678',
    payer_birthDate: '1977-10-09',
    payer_exp_idcard: '03-04-2576',
    beneficiary: [expect.objectContaining({name: 'ก', percent: '-'})],
    current_road: 'สุขุมวิท',
    questionList: ['Q1'],
    questionList_payer: [],
    type_status: 'auto',
    tax_purpose: null,
    dividend_method: 'ขอรับเป็นเช็ค',
  });
});

test('what an answer has ruled out is not told as if it held', () => {
  const without = toApplication({
    ...answers,
    idcard_type: 'สูติบัตร',
    is_have_payer: 'false',
    is_have_beneficiary: '0',
    us_tin: '12',
  });
  expect(without).not.toHaveProperty('exp_idcard');
  expect(Object.keys(without).filter((key) => key.startsWith('payer_'))).toEqual(['payer_name', 'payer_tel']);
  expect(without.beneficiary).toEqual([]);
  expect(without.FATCA).toMatchObject({no3_US_TIN: '12'});
});
