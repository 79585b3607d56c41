/*
 * Provides the parts from which the accident forms of all the insurers are put together. Small
 * functions return fields, others wrap fields in groups with a condition, and
 * `accidentFormWithAddresses` finally turns the groups into a form. Conditions look up earlier
 * answers by ref: `p_region` selects the identity document, `benefit_type` the named beneficiary,
 * and `p_address_type` and `sendtype` a new address. Changing such a ref or one of its values
 * therefore means changing the field and its condition together.
 */
import type {FormCondition, FormField, FormGroup} from '@/core/types/form';
import {type Choice, editable, numberPad, phonePad, readOnly} from '@/forms/fields/fields';
import {otherAddress, postcodeTableAddressFields} from '../blocks/address';
import {
  birthDateDropdowns,
  firstAndLastName,
  idCard,
  income,
  otherPhone,
  passport,
  region,
  tel,
  title,
  unlinked,
} from '../blocks/person';
import {
  everOrNever,
  explained,
  line,
  question,
  requiredDropdown,
  requiredRadio,
  requiredText,
  specify,
  text,
} from '../blocks/words';
import {always, form, group, is, optional, section, suffix} from '../fields';
import {questions} from './questions';

/** Returns an application form with two sections: the given groups, and the addresses for the policy. */
export const accidentFormWithAddresses = (company: string, ...groups: readonly (FormGroup | readonly FormGroup[])[]) =>
  form(
    company,
    section('1', 'กรุณากรอกข้อมูลเพิ่มเติม', groups.flat()),
    section('2', 'ที่อยู่หน้ากรมธรรม์', [
      group('1', always, [
        ...postcodeTableAddressFields((part) => part, {amphoes: 'data_amphoes', districts: 'data_districts'}),
        requiredRadio('sendtype', 'เลือกที่อยู่จัดส่ง', 'ที่อยู่ตามกรมธรรม์', ['ที่อยู่อื่น', 'ที่อยู่ใหม่']),
      ]),
      group('2', is('sendtype', 'ที่อยู่ใหม่'), [
        requiredText('name_new', 'ชื่อผู้รับ'),
        requiredText('tel_new', 'เบอร์โทรผู้รับ', {format: 'phone_number', maxLength: 10, inputProp: phonePad}),
        ...optional(
          postcodeTableAddressFields((part) => `${part}_new`, {
            amphoes: 'data_amphoes_new',
            districts: 'data_districts_new',
            provinces: 'data_provinces_new',
          }),
          'amphoe_new',
          'district_new',
          'province_new',
        ),
      ]),
    ]),
  );

/** Returns a group of fields that is always visible. */
export const fields = (...shown: FormField[]): FormGroup => group('fields', always, shown);

/**
 * The region comes last because its answer decides which group follows: the passport or the ID
 * card.
 */
export const identity = () => [title(), firstAndLastName(), tel(), region('p_region')];
/**
 * Tests the same ref as `thaiIdCard` for another value, so the two groups never show together.
 * Extra fields follow the passport and are hidden with it.
 */
export const foreignerPassport = (...extraFields: FormField[]) =>
  group('passport', is('p_region', 'ต่างประเทศ'), [passport(), ...extraFields]);
export const thaiIdCard = (...extraFields: FormField[]) =>
  group('id_card', is('p_region', 'ไทย'), [idCard(), ...extraFields]);

/** Returns the groups about the insured. Thais enter the number of their ID card, foreigners that of their passport. */
export const insured = (ofForeigner: FormField[] = [], ofThai: FormField[] = []) => [
  fields(...identity()),
  foreignerPassport(...ofForeigner),
  thaiIdCard(...ofThai),
];

export const birthDate = () => birthDateDropdowns('data_year_main');
/** Returns the field for the occupation. The app makes it editable if the occupation isn't known yet. */
export const career = () =>
  requiredDropdown('career', 'อาชีพ ผู้เอาประกัน', 'data_career_main', 'เลือกอาชีพ', {inputProp: readOnly});
export const position = () => requiredText('career_position', 'ตำเเหน่งงาน', {placeholder: 'กรอกตำเเหน่ง', ...unlinked});
/**
 * The default placeholder is built from the label that was passed: "ตำเเหน่ง / ลักษณะงาน" gives
 * "กรอกตำเเหน่ง / ลักษณะงาน".
 */
export const natureOfWorkField = (label = 'ลักษณะงาน', placeholder = `กรอก${label}`) =>
  requiredText('career_detail', label, {placeholder, ...unlinked});
/**
 * Shares the ref `career_detail` with `natureOfWorkField`, so a form can use only one of them. It
 * can stand beside `position`, which has the ref `career_position`.
 */
export const positionAndWork = () => natureOfWorkField('ตำเเหน่ง / ลักษณะงาน');
export const yearlyIncome = () => income('รายได้ต่อปี', 'กรอกรายได้ต่อปี');
export const monthlyIncome = () => income('รายได้ต่อเดือน', 'กรอกรายได้ต่อเดือน');
export const otherIncome = () => text('other_income', 'รายได้อื่นๆ', {format: 'money', inputProp: phonePad});
export const employer = (label = 'ชื่อสถานที่ทำงาน') =>
  text('employer_full_name', label, {placeholder: 'กรอกชื่อ', ...unlinked});
export const employerType = () => {
  const label = 'ประเภทกิจการของนายจ้าง';
  return text('employer_type', label, {placeholder: `กรอก${label}`, ...unlinked});
};

export const workPhone = () => otherPhone('occupation_tel', 'เบอร์โทรศัพท์(ที่ทำงาน)');
/** Returns the fields for the address of the workplace. All of them are optional. */
export const workAddress = (house = 'ที่อยู่ เลขที่(ที่ทำงาน)'): FormField[] => {
  // The policy address in section two uses `data_amphoes` and `data_districts`. Lists with other
  // names keep the options of the two addresses apart.
  const lists = {amphoes: 'data_amphoes_occupation', districts: 'data_districts_occupation'};
  // Marks each label as belonging to the workplace. A row has its items marked instead, by
  // recursion. The label in `house` already mentions the workplace, so it stays as it is;
  // otherwise it would end with "(ที่ทำงาน)" twice. Each field outside a row needs a label, or the
  // text would start with "undefined".
  const atWork = (field: FormField): FormField => ({
    ...field,
    ...(field.rowitems
      ? {rowitems: field.rowitems.map(atWork)}
      : {label: field.label === house ? house : `${field.label} (ที่ทำงาน)`}),
  });
  return optional(otherAddress('occupation_', lists, house)).map(atWork);
};

export const placeOfIssue = (label = 'สถานที่ออกบัตร') =>
  requiredText('id_at', label, {inputProp: {returnKeyType: 'done'}});
export const provinceOfIssue = () => requiredDropdown('id_province', 'จังหวัดที่ออกบัตร', 'data_province');
/**
 * `more` holds further properties of the dropdown, such as `inputProp`. The `undefined` before it
 * leaves the placeholder at its default.
 */
export const maritalStatus = (ref: string, more?: FormField) =>
  requiredDropdown(ref, 'สถานภาพ', 'data_status', undefined, more);
/**
 * A choice is a pair of the label and the stored value, so this field stores "M" or "F". A choice
 * given as a plain string, as in `beneficiaryAddressChoice`, stores its label.
 */
export const sexFieldWithCodes = () => requiredRadio('sex', 'เพศ', ['ชาย', 'M'], ['หญิง', 'F']);

const isNamed = is('benefit_type', 'name');

/** Returns the fields about a named beneficiary. Their refs start with `prefix`. */
export const beneficiaryParts = (prefix: 'p' | 'benefit') => ({
  title: requiredDropdown(`${prefix}_title`, 'คำนำหน้าชื่อ', 'data_title_default'),
  names: line(
    requiredText(`${prefix}_name`, 'ชื่อ', {placeholder: 'กรอกชื่อ', nextRef: `${prefix}_lastname`, ...unlinked}),
    requiredText(`${prefix}_lastname`, 'นามสกุล', {placeholder: 'กรอกนามสกุล', ...unlinked}),
  ),
  relation: requiredDropdown(`${prefix}_personal`, 'ความเกี่ยวข้อง', 'data_role'),
});
/**
 * The fields appear in the order in which `beneficiaryParts` declares them: title, names,
 * relation. Reordering its properties would reorder the fields in the forms.
 */
export const beneficiary = (prefix: 'p' | 'benefit') => Object.values(beneficiaryParts(prefix));
/**
 * Unlike in `beneficiaryParts`, the prefix includes its underscore: "p_" gives `p_birth_day`,
 * whereas "p" would give `pbirth_day`.
 */
export const beneficiaryBirth = (prefix = 'benefit_') =>
  line(
    requiredDropdown(`${prefix}birth_day`, 'วันเกิด', 'data_day'),
    requiredDropdown(`${prefix}birth_month`, 'เดือนเกิด', 'data_month'),
    requiredDropdown(`${prefix}birth_year`, 'ปีเกิด', 'data_year'),
  );
/**
 * The ref is `p_tel` even in a form whose other beneficiary refs start with `benefit`.
 */
export const beneficiaryPhone = () => ({...otherPhone('p_tel', 'เบอร์โทรศัพท์ 10 หลัก'), isRequire: true});
/**
 * `ending` sets apart the address of a further person, in the names of the lists as well as in the
 * fields: "2" gives the list `data_amphoes_personal2`.
 */
export const beneficiaryAddress = (house?: string, ending = '') => {
  const lists = {
    amphoes: `data_amphoes_personal${ending}`,
    districts: `data_districts_personal${ending}`,
    provinces: `data_provinces${ending}`,
  };
  return otherAddress('p_', lists, house, ending);
};
/** Returns the field for selecting the beneficiary's address: that of the insured, or a new one. */
export const beneficiaryAddressChoice = () =>
  requiredRadio('p_address_type', 'เลือกที่อยู่', 'ที่อยู่เดียวกับผู้เอาประกัน', 'ที่อยู่ใหม่');
/**
 * Stays hidden unless the form also contains `beneficiaryAddressChoice`, whose second choice is
 * the value tested here.
 */
export const otherBeneficiaryAddress = () => group('address', is('p_address_type', 'ที่อยู่ใหม่'), beneficiaryAddress());

/**
 * `otherConditions` are added to the one on `benefit_type` and don't replace it. A form without an
 * answer for that ref never shows this group.
 */
export const namedBeneficiary = (shown: FormField[], headline?: string, otherConditions: FormCondition[] = []) =>
  group('receiver', [isNamed, ...otherConditions], shown, headline);
/** Returns the fields for a second person, such as another beneficiary. All of them are optional. */
export const secondPerson = (shown: readonly FormField[], ending = '2') => optional(suffix(shown, ending));

/**
 * Only the labels are special to this question. The stored values are still "yes" and "no".
 */
const haveOrNot = [
  ['มี', 'yes'],
  ['ไม่มี', 'no'],
] as const;

/**
 * Both keys are `company_name`, so the answer is the name of the insurer as displayed, not a code.
 */
export const insurerDropdown = (ref: string) =>
  requiredDropdown(ref, 'บริษัทประกัน', 'data_companies', undefined, {
    labelKey: 'company_name',
    valueKey: 'company_name',
    inputProp: editable,
  });
/**
 * `editable` comes after the spread, so it wins over any value in `numberPad`.
 */
export const sumInsured = (ref: string) => {
  const label = 'จำนวนเงินเอาประกัน';
  return requiredText(ref, label, {placeholder: label, format: 'money', inputProp: {...numberPad, editable: true}});
};
/**
 * `kind` keeps the answers of the two questions apart: "before" gives `before_ins_company`, and
 * "rejected" gives `rejected_ins_company`.
 */
const insurerAndSum = (kind: string) => [
  line(insurerDropdown(`${kind}_ins_company`), sumInsured(`${kind}_ins_sum_insured`)),
];

/** Returns the question about other policies of the insured, followed by the fields in `details`. */
export const insuredBefore = (
  label: string = questions.insuredBefore,
  choices: readonly Choice[] = everOrNever,
  details = insurerAndSum('before'),
) => explained('ins_before', label, details, choices);
/**
 * Has the same ref as `insuredBefore`, namely `ins_before`, so a form asks one or the other.
 */
export const insuredElsewhere = (label: string = questions.insuredElsewhere) => insuredBefore(label, haveOrNot);

/** Returns the question about refused insurance applications, followed by the fields in `details`. */
export const refusedBeforeQuestion = (label: string = questions.refused, details = insurerAndSum('rejected')) =>
  explained('ins_rejected', label, details, everOrNever);

/**
 * Each entry returns an array of groups. `accidentFormWithAddresses` flattens such arrays, but
 * code that needs a flat list of groups has to spread them.
 */
export const declare = {
  disease: (label: string = questions.disease, detail = 'โปรดระบุโรค') =>
    explained('disease', label, [specify('disease_detail', detail)]),
  // If `choices` is left out, `explained` falls back to its own. A caller may pass other labels
  // and values, for example when its wording turns the question around.
  disabled: (label: string = questions.disabled, choices?: readonly Choice[]) =>
    explained('disabled_organ', label, [specify('disabled_detail')], choices),
  senses: () => explained('defect_eye_ear', questions.senses),
  narcotics: (label: string = questions.narcotics) => explained('narcotic_drug', label),
  conviction: () => explained('prison_narcotic_drug', questions.conviction),
};

/**
 * The first value is "no", as in a yes-or-no question, while "yes" is split into two frequencies.
 */
const howOften = [
  ['ไม่', 'no'],
  ['เป็นครั้งคราว', 'occasionally'],
  ['เป็นประจำ', 'regularly'],
] as const;
/**
 * `question` returns a single group, so the result needs no spreading, unlike that of the
 * functions in `declare`.
 */
export const drinkingFrequency = () => question('drink_algohol', questions.drinks, howOften);
export const motorcycleRidingFrequency = (label: string = questions.rides) => question('ride_bike', label, howOften);

export const treatment = {
  kind: () => specify('admit_detail', 'ลักษณะของการรักษา'),
  period: () => specify('admit_period', 'ระยะเวลาที่เข้ารักษา'),
  result: () => specify('admit_result', 'ผลการรักษา'),
  hospital: () => specify('admit_hospital', 'แพทย์/สถานพยาบาลที่รักษา'),
};
export const treatmentFields = () => [treatment.kind(), line(treatment.result(), treatment.hospital())];
/**
 * Leaves the first row to the caller, for forms that word the treatment differently or also ask
 * for its period. The second row is the same as in `treatmentFields`.
 */
export const treatmentFieldsAfter = (first: FormField, next: FormField) => [
  line(first, next),
  line(treatment.result(), treatment.hospital()),
];
export const hospital = (details: FormField[]) => explained('two_year_admit_hospital', questions.hospital, details);

const agreeOrNot = [
  ['ยินยอม', 'yes'],
  ['ไม่ยินยอม', 'no'],
] as const;
/**
 * Passing `undefined` as the label keeps the default wording, which lets a form change only the
 * choices.
 */
export const taxConsent = (
  label: string = questions.taxConsent,
  choices: readonly Choice[] = agreeOrNot,
  ref = 'except_personal_income_tax',
) => question(ref, label, choices);
/**
 * Serves for consents other than tax too, as the caller names the ref. Here the ref comes first,
 * whereas `taxConsent` takes it last.
 */
export const consent = (ref: string, label: string) => taxConsent(label, agreeOrNot, ref);

/**
 * Has no fields, only a title, for use above several groups that have headlines of their own.
 */
export const heading = (headline: string): FormGroup => group('headline', always, [], headline);
