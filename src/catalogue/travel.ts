/*
 * Builds the application forms for travel insurance: a default, and two variants for one insurer.
 * Small functions return field lists, which the forms use directly or adapt with helpers such as
 * `change`, `suffix` and `renumbered`. In the default form, the destination selects between Thai
 * and English versions of the personal fields, and the nationality selects the identity document.
 * None of the fields spelled out here asks for `type_holder` or `travel_type`, so those answers
 * must exist before the default form can choose its groups.
 */
import type {FormField, FormGroup} from '@/core/types/form';
import {editable, input, next, phonePad, readOnly, row} from '@/forms/fields/fields';
import {newAddressFields} from '@/forms/fields/newAddressFields';
import {policyAddressFields} from './blocks/delivery';
import {
  ask,
  birth,
  choose,
  fullName,
  idCardOrTaxNumber,
  passport,
  phone,
  pick,
  renumbered,
  title,
} from './blocks/numbered';
import {yesNo} from './blocks/words';
import {always, change, form, group, is, not, optional, section, suffix} from './fields';

const FIRST = 'กรุณากรอกข้อมูลเพิ่มเติม';
/**
 * Combined with destination and nationality below, so that personal fields stay hidden for
 * companies.
 */
const isPerson = is('type_holder', 'บุคคลทั่วไป');
/**
 * The value is the English name, even though the labels of the field are Thai.
 */
const toThailand = is('destination', 'Thailand');
/**
 * The opposite of `toThailand`. Groups come in pairs using one or the other, so the Thai and
 * English versions of a field don't appear together.
 */
const elsewhere = not('destination', 'Thailand');

/**
 * `region` must stay last, because `inEnglish` cuts off the last field and adds its own version. A
 * new field belongs before it, with an entry in `english` if its label needs translating.
 */
const traveler = (): FormField[] => [
  title(1),
  fullName(),
  phone(3, 'เบอร์โทรศัพท์ 10 หลัก', next('id_card')),
  birth(6, ['6.1', '6.2', '6.3']),
  choose(5, 'region', 'สัญชาติ', ['ไทย', 'ต่างประเทศ']),
];

/** English labels for the fields of `traveler`, for trips abroad. */
const english: Record<string, FormField> = {
  title: {label: 'Title'},
  name: {label: 'Name'},
  lastname: {label: 'Lastname'},
  tel: {label: 'Phone Number'},
  birth_day: {label: 'Birth Day'},
  birth_month: {label: 'Birth Month'},
  birth_year: {label: 'Birth Year'},
};
/**
 * Starts from `traveler` without `region`, then applies the entries of `english` one after
 * another, each to the result of the previous one. For `tel`, both label and placeholder become
 * "Phone Number". The new `region` question shows English labels but stores the same Thai values
 * as the original, so conditions such as `is('region', 'ไทย')` work for both versions.
 */
const inEnglish = (): FormField[] => [
  ...Object.entries(english).reduce<FormField[]>(
    (fields, [ref, {label}]) => change(fields, ref, {label, placeholder: label}),
    traveler().slice(0, -1),
  ),
  choose(5, 'region', 'Region', [
    ['Thai', 'ไทย'],
    ['Other', 'ต่างประเทศ'],
  ]),
];

/**
 * Used for both nationalities: on trips elsewhere, Thai travelers give a passport number too, not
 * an ID card number.
 */
const ENGLISH_PASSPORT = 'Passport No. (9 Digits)';

/**
 * `more` applies to both fields, so the two places are locked or open together.
 */
const places = (more?: FormField) => [
  pick(6, 'departure', 'ต้นทาง', 'data_location', 'เลือกต้นทาง', more),
  pick(7, 'destination', 'ปลายทาง', 'data_location', 'เลือกปลายทาง', more),
];

/**
 * Returns the fields for a new delivery address. The user selects the province, district and sub-district, which
 * determine the postcode.
 */
const newAddress = (): FormField[] => {
  // Unpacked by position, so this depends on `newAddressFields` returning these seven fields in
  // this order.
  const [name, tel, house, street, mooban, zipcode, district] = newAddressFields();
  // The last two fields are rows. Their items are taken apart here to be paired differently below.
  const [postcode, amphoe] = zipcode.rowitems!;
  // Leaves out the `inputProp` of the province, which would otherwise keep it from being
  // selectable.
  const [subDistrict, {inputProp, ...province}] = district.rowitems!;
  // Pairs the province with the district, and the sub-district with the postcode, so the user goes
  // from the largest area to the smallest. `readOnly` is spread after `phonePad` so that it wins,
  // as the postcode follows from the selection. The ids are assigned by position and don't follow
  // the display order: the phone number, second in the list, gets 4, and the province row gets 2.
  return renumbered(
    [
      name,
      {...tel, inputProp: phonePad},
      house,
      street,
      mooban,
      row(2, [{...province, data: 'data_provinces_new', labelKey: 'province', valueKey: 'province_code'}, amphoe]),
      row(3, [subDistrict, {...postcode, inputProp: {...phonePad, ...readOnly}}]),
    ],
    [0, 4, [5, '5.1', '5.2'], [6, '6.1', '6.2'], 7, [2, '2.1', '2.2'], [3, '3.1', '3.2']],
  );
};

/**
 * A Thai person traveling to Thailand sees groups 1.1 and 1.3. With another destination, the same
 * person sees the English fields and a passport number. The groups with the places depend on
 * `travel_type` alone, so companies get them too, and they are read-only for trips abroad. In the
 * second section, the option labelled 'ที่อยู่อื่น' stores 'ที่อยู่ใหม่', and that stored value is
 * what reveals the new address.
 */
export const FORM_TRAVEL_DEFAULT = form(
  'default',
  section(
    '1',
    FIRST,
    [
      group('1.1', [isPerson, toThailand], traveler()),
      group(
        '1.3',
        [isPerson, is('region', 'ไทย'), toThailand],
        [idCardOrTaxNumber(11, 'เลขบัตรประชาชน 13 หลัก', 'กรอกเลขบัตรประชาชน')],
      ),
      group(
        '1.4',
        [isPerson, is('region', 'ต่างประเทศ'), toThailand],
        [passport(12, 'หมายเลขหนังสือเดินทาง 9 หลัก', 'กรอกหมายเลขหนังสือเดินทาง')],
      ),
      group('1.5', [isPerson, elsewhere], inEnglish()),
      group('1.6', [isPerson, is('region', 'ไทย'), elsewhere], [passport(12, ENGLISH_PASSPORT)]),
      group('1.7', [isPerson, is('region', 'ต่างประเทศ'), elsewhere], [passport(12, ENGLISH_PASSPORT)]),
      group(2, is('type_holder', 'นิติบุคคล'), [
        title(1),
        ask(2, 'name', 'ชื่อบริษัท', {placeholder: 'กรอกชื่อ', ...next('tel')}),
        phone(4, 'เบอร์โทรศัพท์'),
        idCardOrTaxNumber(5, 'เลขประจำตัวผู้เสียภาษี'),
      ]),
      group('1.5', is('travel_type', 'ต่างประเทศ'), places({inputProp: readOnly})),
      group('1.6', is('travel_type', 'ในประเทศ'), places()),
    ],
    {card_show: true, section_container: {marginVertical: 16}},
  ),
  section(
    '2',
    'ที่อยู่หน้ากรมธรรม์',
    [
      group(1, always, [
        row(0, [ask('0.1', 'house_no', 'เลขที่'), input('0.2', 'moo_no', 'หมู่ที่')]),
        row(1, [input('1.1', 'soi', 'ซอย'), input('1.2', 'road', 'ถนน')]),
        input(2, 'mooban', 'หมู่บ้าน', {placeholder: 'กรอกหมู่บ้าน'}),
        row(3, [
          pick('3.1', 'province', 'จังหวัด', 'data_provinces', 'เลือกจังหวัด', {labelKey: 'province', valueKey: 'province'}),
          pick('3.2', 'amphoe', 'เขต/อำเภอ', 'data_district', 'เลือกเขต/อำเภอ'),
        ]),
        row(4, [
          pick('4.1', 'district', 'แขวง/ตำบล', 'data_sub_district', 'แขวง/ตำบล'),
          ask('4.2', 'zipcode', 'รหัสไปรษณีย์', {
            placeholder: 'รหัสไปรษณีย์',
            maxLength: 5,
            inputProp: {...phonePad, editable: false},
          }),
        ]),
        choose(7, 'sendtype', 'เลือกที่อยู่จัดส่ง', ['ที่อยู่ตามกรมธรรม์', ['ที่อยู่อื่น', 'ที่อยู่ใหม่']]),
      ]),
      group(2, is('sendtype', 'ที่อยู่ใหม่'), newAddress()),
    ],
    {card_show: true, section_container: {marginBottom: 8}},
  ),
);

/**
 * The id is 2 for each explanation, so the `ref` is what tells the answers apart.
 */
const specify = (ref: string) => ask(2, ref, 'โปรดระบุ', {placeholder: 'โปรดระบุ', inputProp: editable});
/** Returns a question, and the field for explaining the answer "yes". */
const question = (id: string, ref: string, label: string, detailId: string, detail: string): FormGroup[] => [
  group(id, always, [choose(1, ref, label, yesNo)]),
  group(detailId, is(ref, 'yes'), [specify(detail)]),
];

/**
 * One object shared by both insurer forms, so changing it in place would affect both.
 */
const benefitType = group('5', always, [
  choose(9, 'benefit_type', 'ผู้รับผลประโยชน์', [
    ['ระบุชื่อ', 'name'],
    ['ทายาทตามกฎหมาย', 'statutory'],
  ]),
]);
/**
 * Tests the stored value, not the Thai label. With `statutory`, the beneficiary groups stay
 * hidden.
 */
const isNamed = is('benefit_type', 'name');
/**
 * The prefix `benefit_` keeps these refs apart from the traveler's own name and title in the same
 * form. It's a function because one form needs the fields twice.
 */
const beneficiary = (): FormField[] => [
  pick(11, 'benefit_title', 'คำนำหน้าชื่อ', 'data_title_default', 'เลือกคำนำหน้าชื่อ'),
  row(12, [
    ask('10.1', 'benefit_name', 'ชื่อ', {placeholder: 'กรอกชื่อ', ...next('benefit_lastname')}),
    ask('10.2', 'benefit_lastname', 'นามสกุล', {placeholder: 'กรอกนามสกุล', typeNext: 'next'}),
  ]),
  pick(13, 'benefit_personal', 'ความเกี่ยวข้อง', 'data_role', 'เลือกความเกี่ยวข้อง'),
];

/**
 * Places and dates are read-only here, so their values must be supplied from outside the form. The
 * purpose of the journey reveals its explanation when the answer equals the full text
 * 'อื่นๆโปรดระบุ', which must match an option in `data_journey`. The means of travel uses the
 * short value `other` instead.
 */
export const FORM_TRAVEL_AXA = form(
  'แอกซ่าประกันภัย',
  section('1', FIRST, [
    group('1.1', always, [
      title(1),
      fullName(),
      phone(3, 'เบอร์โทรศัพท์', next('id_card')),
      passport(4, 'หมายเลขหนังสือเดินทาง 9 หลัก', 'กรอกหมายเลขหนังสือเดินทาง'),
      pick(5, 'nationality', 'สัญชาติ', 'data_nationality', 'เลือกสัญชาติ'),
      birth(6, ['6.1', '6.2', '6.3']),
      ask(7, 'departure', 'ต้นทาง', {placeholder: 'เลือกต้นทาง', inputProp: readOnly}),
      ask(8, 'destination', 'ปลายทาง', {placeholder: 'เลือกปลายทาง', inputProp: readOnly}),
      ask(15, 'start_date', 'วันที่เดินทาง', {inputProp: readOnly}),
      ask(16, 'end_date', 'วันที่เดินทางกลับ', {inputProp: readOnly}),
      pick(14, 'objective_journey', 'วัตถุประสงค์การเดินทาง', 'data_journey', 'เลือกวัตถุประสงค์การเดินทาง'),
    ]),
    group('6', is('objective_journey', 'อื่นๆโปรดระบุ'), [
      ask(9, 'journey_detail', 'โปรดระบุวัตถุประสงค์', {placeholder: 'โปรดระบุวัตถุประสงค์'}),
    ]),
    group('7', always, [
      choose(
        9,
        'travel_by',
        'เดินทางโดย',
        [
          ['เครื่องบิน', 'airplane'],
          ['รถบัส', 'bus'],
          ['อื่นๆ', 'other'],
        ],
        {placeholder: 'เดินทางโดย'},
      ),
    ]),
    group('8', is('travel_by', 'other'), [ask(10, 'by_detail', 'โปรดระบุวิธีเดินทาง', {placeholder: 'โปรดระบุวิธีเดินทาง'})]),
    benefitType,
    group('3', isNamed, [...beneficiary(), ask(6, 'benefit_address', 'ที่อยู่')]),
    ...question('4', 'disease', 'ท่านมีโรคประจำตัว หรือไม่?', '5', 'disease_detail'),
  ]),
  section('2', 'คำถามเพิ่มเติม', [
    ...question(
      '1',
      'other_country_past',
      'ท่านมีประวัติเดินทางไปต่างประเทศในช่วง 30 วันก่อนกรมธรรม์มีผลบังคับหรือไม่?',
      '2',
      'past_detail',
    ),
    ...question('3', 'medical', 'ท่านเดินทางมาเพื่อรักษาในประเทศไทยใช่หรือไม่?', '4', 'medical_detail'),
    ...question(
      '7',
      'chronic_disese',
      'ท่านเคยได้รับการวินิจฉัยหรือได้รับการรักษาจากโรคเรื้อรัง/รับประทานยาหรือฉีดยาเพื่อรักษาโรคประจำตัวหรือไม่?',
      '8',
      'chronic_disese_detail',
    ),
    ...question('9', 'sandbox', 'ท่านเคยเข้าร่วมภูเก็ตซนบอกซ์/สมุย พลัสหรือไม่?', '10', 'sandbox_detail'),
  ]),
  section('3', 'ที่อยู่', [group('3.1', always, [ask(1, 'address', 'ที่อยู่')])]),
);

/**
 * The second beneficiary reuses the fields of the first. `nextRef` is cleared so that the copied
 * name field doesn't lead to `benefit_lastname`, which belongs to the first person. `suffix` then
 * keeps the refs of the two distinct, and `optional` lets the user name just one. The passport
 * gets the ref `id_passport` because `id_card` is a separate field in this form.
 */
export const FORM_TRAVEL_AXA_OUTBOUND = form(
  'แอกซ่าประกันภัย',
  section('1', FIRST, [
    group('1.1', always, [
      title(1),
      fullName(),
      phone(3, 'เบอร์โทรศัพท์', next('id_card')),
      input(76, 'email', 'อีเมล์', {placeholder: 'กรอกอีเมล์'}),
      ask(77, 'id_card', 'หมายเลขบัตรประชาชน 13 หลัก', {
        placeholder: 'กรอกเลขบัตรประชาชน',
        format: 'id_card',
        maxLength: 13,
      }),
      passport(4, 'หมายเลขหนังสือเดินทาง 9 หลัก', 'หมายเลขหนังสือเดินทาง', 'id_passport'),
      birth(5, ['5.1', '5.2', '5.3']),
      ask(8, 'destination', 'ปลายทาง', {placeholder: 'เลือกปลายทาง', inputProp: readOnly}),
      ask(15, 'start_date', 'วันที่เดินทาง', {inputProp: readOnly}),
      ask(16, 'end_date', 'วันที่เดินทางกลับ', {inputProp: readOnly}),
    ]),
    benefitType,
    group('3', isNamed, beneficiary(), 'ผู้รับผลประโยชน์คนที่ 1'),
    group(
      '4',
      isNamed,
      optional(suffix(change(beneficiary(), 'benefit_name', {nextRef: undefined}), '2')),
      'ผู้รับผลประโยชน์คนที่ 2',
    ),
    group('4', always, [
      choose(1, 'agree', 'ท่านยินยอมให้แอกซ่านำข้อมูลไปใช้ในวัตถุประสงค์ในการให้บริการ และ/หรือการตลาด หรือไม่?', [
        ['ยินยอม', 'yes'],
        ['ไม่ยินยอม', 'no'],
      ]),
    ]),
  ]),
  section('3', 'ที่อยู่', [group('3.1', always, change(policyAddressFields(), 'province', {inputProp: readOnly}))]),
);
