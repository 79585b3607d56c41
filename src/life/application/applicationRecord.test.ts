/*
 * Checks how `toApplication` turns the answers of the form into the record for the server. The
 * first test compares the whole record, so a form-only key that slips through makes it fail. The
 * other tests change one or a few of the shared answers and look at what disappears.
 */
import {toApplication} from './applicationRecord';
import {inherit} from './beneficiaries';

/**
 * The only one of the four beneficiaries with a full name, and so the only one that is sent.
 */
const person = {...inherit, title: 'นาย', name: 'ก', lastname: 'ข'};
/**
 * `person_index` selects an empty beneficiary, so `person` has to come from the `beneficiary` list
 * and not from the form fields.
 */
const answers = {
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
  // `marital_status` hides `couple_name`, but both are sent.
  marital_status: 'โสด',
  couple_name: 'ง',
  questionList: ['Q1'],
  questionList_payer: [],
  type_status: 'auto',
  tax_purpose: null,
  dividend_method: 'ขอรับเป็นเช็ค',
};

test('sends dates and codes in the format of the server', () => {
  // Birth dates change era while expiry dates don't: the payer's birth year 2520 becomes 2520 −
  // 543 = 1977, but the expiry year stays 2576.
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
    marital_status: 'โสด',
    couple_name: 'ง',
    questionList: ['Q1'],
    questionList_payer: [],
    type_status: 'auto',
    tax_purpose: null,
    dividend_method: 'ขอรับเป็นเช็ค',
  });
});

test('omits the beneficiaries if the user has selected "no beneficiary"', () => {
  // The expiry date and `person` are still among the answers, so this shows that the ID card type
  // and the "0" decide, not whether there is data.
  const without = toApplication({...answers, idcard_type: 'สูติบัตร', is_have_beneficiary: '0', us_tin: '12'});
  expect(without).not.toHaveProperty('exp_idcard');
  expect(without.beneficiary).toEqual([]);
  expect(without.FATCA).toMatchObject({no3_US_TIN: '12'});
});

/**
 * The payer's keys that are sent whenever there is a payer. `payerFacts` computes the first,
 * second and fourth, and the other two are copied unchanged.
 */
const payer = ['payer_birthDate', 'payer_exp_idcard', 'payer_name', 'payer_sex', 'payer_tel'];

// Without a payer, the payer's nested sections disappear too, as `payer_current_` and
// `payer_other_` also start with the hidden prefix `payer_`.
test.each<[string, unknown, string[]]>([
  ['sameAddress', true, ['current_road']],
  ['career_choice', false, ['other_carreer']],
  ['payer_sameAddress', true, ['payer_current_road']],
  ['payer_carreer_choice', false, ['payer_other_carreer']],
  ['is_have_payer', 'false', [...payer, 'payer_current_road', 'payer_other_carreer']],
])('with %s set to %j, does not send the hidden answers', (question, answer, taken) => {
  // Opens every optional section, so that each row closes just the one it names.
  const told = {
    ...answers,
    ...{sameAddress: false, current_road: 'ก', career_choice: true, other_carreer: 'ข'},
    ...{payer_sameAddress: false, payer_current_road: 'ค', payer_carreer_choice: true, payer_other_carreer: 'ง'},
  };
  const now = toApplication({...told, [question]: answer});
  const gone = Object.keys(toApplication(told)).filter((key) => !(key in now));
  expect(gone.sort()).toEqual(taken.sort());
});
