import {frozen} from '@/core/frozen';

const home = {
  house_number: '1',
  village: 'หมู่บ้านทดสอบ',
  moo: '2',
  alley: 'ทดสอบ 3',
  road: 'พระรามที่ 1',
  zipcode: '10330',
  district: 'ลุมพินี',
  amphoe: 'ปทุมวัน',
  province: 'กรุงเทพมหานคร',
};
const {village: _, ...street} = home;
const office = {building_name: 'อาคารทดสอบ', ...street, tel: '0200000000'};

const job = {
  isuse_motorcycle: 'ไม่ใช้',
  carreer: 'พนักงานบริษัท',
  job_position: 'เจ้าหน้าที่บัญชี',
  job_description: 'ทำบัญชี',
  business_description: 'ค้าปลีก',
  annual_income: '480000',
};

const addPrefix = <Text>(prefix: string, answers: Readonly<Record<string, Text>>) =>
  Object.fromEntries(Object.entries(answers).map(([key, answer]) => [prefix + key, answer]));

const beneficiary = (title: string, name: string, relation: string, percent: string) => ({
  title,
  name,
  lastname: 'ระบบ',
  age: '35',
  relation,
  idcard: '1101701234561',
  ...home,
  percent,
});
const beneficiaries = [
  beneficiary('นาย', 'หนึ่ง', 'บิดา', '5'),
  beneficiary('นาง', 'สอง', 'มารดา', '5'),
  beneficiary('นาย', 'สาม', 'พี่น้อง', '10'),
  beneficiary('นางสาว', 'สี่', 'บุตร', '80'),
];
const {title, name, lastname, relation, ...firstBeneficiary} = beneficiaries[0];

/**
 * Sample answers for testing the life insurance application form. The insured's name, age and sex are missing, as they
 * come from the quotation.
 */
export const LifeInfo = frozen({
  birth_day: '01',
  birth_month: '01',
  sameAddress: true,
  payer_sameAddress: true,
  career_choice: false,
  payer_carreer_choice: false,
  father_name: 'บิดา ระบบ',
  father_carreer: 'ค้าขาย',
  father_alive: 'ยังมีชีวิตอยู่',
  mother_name: 'มารดา ระบบ',
  mother_carreer: 'แม่บ้าน',
  mother_alive: 'ยังมีชีวิตอยู่',
  idcard_type: 'สูติบัตร',
  idcard: '1101701234561',
  exp_day: '01',
  exp_month: '01',
  exp_year: '2575',
  tax_purpose: 'yes',
  tax_purpose_id: '1101701234561',
  ...job,
  email: 'test@example.com',
  home_tel: '0200000000',
  marital_status: 'โสด',
  payback_method: 'ขอรับเป็นเช็ค',
  dividend_method: 'ขอรับเป็นเช็ค',
  payment_option: 'รายปี',
  relation: 'บุตร',
  ...home,
  ...addPrefix('work_', office),
  sendtype: 'ที่อยู่ตามทะเบียนบ้าน',
  ...addPrefix('payer_', {
    title: 'นาย',
    name: 'ชำระ',
    lastname: 'ระบบ',
    sex: 'ชาย',
    relation: 'บุตรชาย',
    tel: '0800000000',
    age: '45',
    birth_day: '01',
    birth_month: '01',
    birth_year: '2525',
    idcard: '1101701234561',
    email: 'payer@example.com',
    exp_day: '01',
    exp_month: '01',
    exp_year: '2575',
    marital_status: 'โสด',
    home_tel: '0200000000',
    ...job,
    ...home,
    ...addPrefix('work_', office),
    sendtype: 'ที่อยู่ตามทะเบียนบ้าน',
  }),
  beneficiary: beneficiaries,
  person_index: 0,
  inheritTitle: title,
  inheritName: name,
  inheritLastname: lastname,
  inheritRelationship: relation,
  ...addPrefix('inherit_', firstBeneficiary),
});
