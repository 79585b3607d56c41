/*
 * Builds four form definitions from small field helpers, which `manualQuotationForms` nests into
 * groups, sections and forms. Fields are tied together by ref: a group's condition names the ref
 * of an earlier answer, mainly `type_insure`, `type_holder` or `company`, and the value it must or
 * must not have. The helpers create new field objects on each call, but constants such as
 * `numericKeyboard` and the conditions are shared between forms. The form for miscellaneous
 * insurance takes most of its insurance fields from `plain`, so these follow the conventions of
 * the application forms.
 */
import {SOMPO} from '@/constants/insurers';
import {frozen} from '@/core/frozen';
import type {FormCondition, FormDefinition, FormField, FormGroup, FormSection} from '@/core/types/form';
import {type Choice, editable, next, numberPad, numeric, phonePad, radio, readOnly, row} from '@/forms/fields/fields';
import * as plain from './blocks/numbered';
import {always, is, not} from './fields';

// Forms for manually entered non-motor quotations. Unlike in application forms, most fields have a `rule` instead of
// `isRequire` and `maxLength`, and most dropdowns have `dataName` instead of `data`.

type Id = FormField['id'];

/** Returns a function that creates required fields of the given type. */
const requiredField =
  (type: FormField['type']) =>
  (id: Id, ref: string, label: string, {rule, ...more}: FormField = {}): FormField => ({
    id,
    ref,
    type,
    label,
    ...more,
    rule: {require: true, ...rule},
  });
/**
 * A `rule` passed by the caller is merged with the default instead of replacing it: `{rule:
 * {length: 10}}` becomes `{require: true, length: 10}`. The other options are spread over the
 * field as they are.
 */
const ask = requiredField('INPUT');
/**
 * Gives `radio` the complete rule itself, because `radio` doesn't go through `requiredField`.
 */
const choose = (id: Id, ref: string, label: string, choices: readonly Choice[]) =>
  radio(id, ref, label, choices, {rule: {require: true}});
/**
 * `more` comes after the default keys and can therefore replace them, as the `amphoe` dropdown
 * does with `labelKey: 'amphoe'`. A `rule` in `more` still gets `require: true`, because
 * `requiredField` merges it.
 */
const pick = (id: Id, ref: string, label: string, dataName: string, placeholder: string, more?: FormField) =>
  requiredField('DROPDOWN')(id, ref, label, {dataName, labelKey: 'label', valueKey: 'value', placeholder, ...more});
/**
 * The list name differs between forms: 'typeWork' for accident and health, 'data_type_work' for
 * homes.
 */
const work = (id: Id, dataName: string) =>
  plain.omitLabelAndValueKeys(pick(id, 'type_work', 'ประเภทงาน', dataName, 'เลือกประเภทงาน'));
/**
 * The miscellaneous form builds its own field with the same ref and the same `numPlus` through
 * `numeric`, so a change to the step has to be made in both places.
 */
const capital = (id: Id) =>
  requiredField('NUMERIC')(id, 'assured_insurance_capital1', 'ทุนประกัน', {inputProp: {numPlus: 50_000}});

/** Returns a dropdown for an amount of cover. The user can also enter an amount that isn't in the list. */
const cover = (id: Id, ref: string, label: string, more?: FormField): FormField => ({
  id,
  ref,
  type: 'DROPDOWN',
  label,
  dataName: `data_${ref}`,
  placeholder: `เลือก${label}`,
  format: 'money',
  addon: true,
  ...more,
});
/**
 * This is a whole `FormField`, not just an `inputProp`, because `cover` spreads its last argument
 * over the field. The spread copies one level, so the fields using it share a single `inputProp`
 * object that must not be modified.
 */
const numericKeyboard: FormField = {inputProp: {keyboardType: 'numeric'}};

/**
 * Only the ids vary. They are read by position as day, month and year, while the refs are fixed.
 */
const birth = (id: Id, [day, month, year]: readonly string[]) =>
  row(id, [
    pick(day, 'birth_day', 'วันเกิด', 'data_day', 'เลือกวันเกิด'),
    pick(month, 'birth_month', 'เดือนเกิด', 'data_month', 'เลือกเดือนเกิด'),
    pick(year, 'birth_year', 'ปีเกิด', 'data_year', 'เลือกปีเกิด'),
  ]);

/**
 * A single condition has the property `ref` and is wrapped in a list, whereas an array has no such
 * property and is stored unchanged. `form_rule` is therefore a list either way.
 */
const group = (
  form_id: number,
  when: FormCondition | readonly FormCondition[],
  form_input: FormField[],
): FormGroup => ({
  form_id,
  form_rule: 'ref' in when ? [when] : when,
  form_input,
});

/**
 * The text has to equal the choice in `holderType`, which is also the stored answer. Rewording
 * just one of them would hide the fields about the person.
 */
const isPerson = is('type_holder', 'บุคคลทั่วไป');
/**
 * Must match the second choice in `holderType` in the same way.
 */
const isCompany = is('type_holder', 'นิติบุคคล');

/**
 * Uses `radio` directly instead of `choose`, so no `rule` is set on this question.
 */
const holderType = () => radio(0, 'type_holder', 'ประเภทผู้เอาประกัน', ['บุคคลทั่วไป', 'นิติบุคคล']);
/**
 * The `next` calls name refs and form a chain: name, lastname, tel, id_card. Anyone who renames or
 * inserts a text field has to adjust the chain. It ends at the ID card number, since only
 * dropdowns follow. The lengths 10 and 13 are added to the `require` rule by `requiredField`.
 */
const person = () => [
  pick(1, 'title', 'คำนำหน้าชื่อ', 'data_title', 'เลือกคำนำหน้าชื่อ', {rule: {editable: true}}),
  row(2, [
    ask('2.1', 'name', 'ชื่อ', {placeholder: 'กรอกชื่อ', ...next('lastname')}),
    ask('2.2', 'lastname', 'นามสกุล', {placeholder: 'กรอกนามสกุล', ...next('tel')}),
  ]),
  ask(3, 'tel', 'เบอร์โทรศัพท์ 10 หลัก', {
    placeholder: 'กรอกเบอร์โทร',
    format: 'phone_number',
    inputProp: phonePad,
    rule: {length: 10},
    ...next('id_card'),
  }),
  ask(4, 'id_card', 'เลขบัตรประชาชน 13 หลัก', {
    placeholder: 'กรอกเลขบัตรประชาชน',
    format: 'id_card',
    inputProp: phonePad,
    rule: {length: 13},
  }),
  birth(5, ['5.1', '5.2', '5.2']),
];
/**
 * Uses the same refs as `person`, so `name` holds the company name and `id_card` the tax number
 * when the holder is a company. The two belong in groups with opposite conditions, otherwise both
 * would write to the same answers. The ids start at 7, after 1 to 5 in `person` and the 6 of the
 * occupation field in the health form.
 */
const juristicPerson = () => [
  pick(7, 'title', 'คำนำหน้าชื่อ', 'data_title', 'เลือกคำนำหน้าชื่อ', {rule: {editable: true}}),
  ask(8, 'name', 'ชื่อบริษัท', {placeholder: 'กรอกชื่อบริษัท'}),
  ask(9, 'tel', 'เบอร์โทรศัพท์ 10 หลัก', {
    placeholder: 'กรอกเบอร์โทร',
    format: 'phone_number',
    inputProp: phonePad,
    rule: {length: 10},
    ...next('id_card'),
  }),
  ask(10, 'id_card', 'เลขประจำตัวผู้เสียภาษี 13 หลัก', {
    placeholder: 'กรอกเลขประจำตัวผู้เสียภาษี',
    format: 'id_card',
    inputProp: phonePad,
    rule: {length: 13},
  }),
];
/** Returns the fields about a company, for types of insurance that are only sold to companies. */
const plainCompany = () => [
  plain.title(1),
  plain.ask(2, 'name', 'ชื่อบริษัท', {placeholder: 'กรอกชื่อ', ...next('tel')}),
  plain.phone(3, 'เบอร์โทรศัพท์'),
  plain.idCardOrTaxNumber(4, 'เลขประจำตัวผู้เสียภาษี'),
];

/**
 * Derives the ids of both fields from the row: `amounts(9)` gives '9.1' and '9.2'. `netAmount` is
 * a constant declared further down, which works because this body first runs when
 * `manualQuotationForms` is called, after the module has been evaluated. Calling `amounts` at the
 * top level above that declaration would throw.
 */
const amounts = (id: number) =>
  row(id, [
    ask(`${id}.1`, 'amount_inc', 'ราคาเต็ม', {
      placeholder: 'กรอกราคาเบี้ยเต็ม',
      format: 'money',
      inputProp: numberPad,
      rule: {editable: true},
    }),
    netAmount(`${id}.2`),
  ]);
/** Returns the field for the net premium, which the screen calculates. */
const netAmount = (id: string) =>
  ask(id, 'amount', 'ราคาเบี้ยสุทธิ', {placeholder: 'กรอกราคาเบี้ยสุทธิ', format: 'money', rule: {editable: false}});
/**
 * Label and value both come from `company_name`, so the stored answer is the insurer's name and
 * not an id. Conditions on `company`, such as the one with `SOMPO`, compare against that name.
 */
const insurer = (data = 'data_company') =>
  pick(1, 'company', 'บริษัทประกัน', data, 'เลือกบริษัทประกัน', {
    labelKey: 'company_name',
    valueKey: 'company_name',
    rule: {editable: true},
  });

/**
 * Has to equal the value that the `data_type_insure` list supplies. In the accident form it is
 * used with both `is` and `not`, which switches between the fields for a person and those for a
 * company.
 */
const ACCIDENT = 'ประกันอุบัติเหตุส่วนบุคคล';
/**
 * Compared with `type_insure` like `ACCIDENT`. In the health form it is combined with the holder
 * type, because a person or a company can be the holder there.
 */
const HEALTH = 'ประกันสุขภาพ';

/** Returns the forms for manually entered quotations. `normalize` scales their margins to the window size. */
export function manualQuotationForms(normalize: (size: number) => number) {
  // `margin` is used as a computed key, so the default yields `{marginBottom: normalize(16)}`. The
  // size is calculated when the section is built, not when it is displayed, so a later change of
  // the window size has no effect on forms that already exist.
  const section = (
    section_id: number,
    section_headline: string,
    section_form: FormGroup[],
    margin: 'marginBottom' | 'marginVertical' = 'marginBottom',
  ): FormSection => ({
    section_id,
    section_headline,
    section_form,
    section_rule: [],
    card_show: true,
    section_container: {[margin]: normalize(16)},
  });
  // Wraps the sections in a list with one entry, as `FormDefinition` expects. The result goes
  // through `frozen`; fields share nested objects, so a write to one of them could otherwise show
  // up in another field.
  const form = (...sections: FormSection[]): FormDefinition =>
    frozen([{id: 1, company: '', status: 'active', section: sections}]);

  // `id` is the id of the group, not of the section, which is 0 here. The answer `type_insure`
  // controls groups in later sections, so a form with such conditions needs this section. The
  // miscellaneous form has none and asks for the type as text instead.
  const insuranceType = (id: number) =>
    section(
      0,
      'เลือกประเภทประกัน',
      [group(id, always, [pick(1, 'type_insure', 'ประเภทประกัน', 'data_type_insure', 'เลือกประเภทประกัน')])],
      'marginVertical',
    );
  // Takes the groups as one array, unlike `insurance` and `covers`, which take separate arguments.
  const customer = (groups: FormGroup[]) => section(1, 'ข้อมูลลูกค้า', groups);
  // Asks for the holder type in a group of its own, since the next two groups depend on the
  // answer. The health form can't use this, because its groups also depend on `type_insure`.
  const anyCustomer = () =>
    customer([group(1, always, [holderType()]), group(2, isPerson, person()), group(3, isCompany, juristicPerson())]);
  // Keeps the groups in the order of the arguments and doesn't sort by id: the accident form
  // passes 1, 4, 5, 2, 3.
  const insurance = (...groups: FormGroup[]) => section(2, 'ข้อมูลประกันภัย', groups);
  // Puts all fields into one unconditional group in the given order. Ids need not ascend; the home
  // form passes 7, 11, 8. Fields made by `cover` have no `rule`, so none of them is marked as
  // required here.
  const covers = (...fields: FormField[]) => section(3, 'ข้อมูลความคุ้มครอง', [group(1, always, fields)]);

  // The keys are the names that the catalogue index destructures, so renaming one means changing
  // both. In the accident form, two groups with opposite conditions on `company` both store
  // `amount_inc` and `amount`: as a dropdown plus net premium for `SOMPO`, through `amounts` for
  // the others. In the home form, the three fire insurance types get the group ids 2, 3 and 4 from
  // `2 + index`, so reordering them would also change which one is editable. `damage13`,
  // `damage14` and `damage15` replace the list name that `cover` derives and share
  // `data_damage11`.
  return {
    form_key_pa: form(
      insuranceType(2),
      customer([
        group(1, is('type_insure', ACCIDENT), person()),
        group(2, not('type_insure', ACCIDENT), plainCompany()),
      ]),
      insurance(
        group(1, always, [insurer(), work(2, 'typeWork')]),
        group(4, is('type_insure', ACCIDENT), [
          pick(3, 'personal', 'จำนวนผู้เอาประกัน', 'personal_no', 'เลือกจำนวนผู้เอาประกัน'),
          pick(4, 'type_personal', 'ประเภทผู้เอาประกัน', 'filter_type', 'เลือกประเภทผู้เอาประกัน'),
          pick(10, 'carreer', 'อาชีพ', 'data_carreer', 'เลือกอาชีพ'),
        ]),
        group(5, always, [
          choose(5, 'med', 'คุ้มครองค่ารักษาพยาบาล', [
            ['คุ้มครอง', 'yes'],
            ['ไม่คุ้มครอง', 'no'],
          ]),
          choose(6, 'hap', 'ชดเชยรายวันขณะรักษาตัว', [
            ['มี', 'yes'],
            ['ไม่มี', 'no'],
          ]),
          choose(7, 'funeral_fee', 'ค่าปลงศพและค่าใช้จ่ายงานศพ', [
            ['มี', 'yes'],
            ['ไม่มี', 'no'],
          ]),
          capital(8),
        ]),
        group(2, not('company', SOMPO), [amounts(9)]),
        group(3, is('company', SOMPO), [
          pick('9.1', 'amount_inc', 'ราคาเต็ม', 'data_amount_inc', 'เลือกราคาเบี้ย'),
          netAmount('9.2'),
        ]),
      ),
      covers(
        row(1, [
          cover('1.1', 'protect_17', 'ชดเชยอุปกรณ์ช่วยเหลือ', numericKeyboard),
          cover('1.2', 'protect_16', 'ชดเชยรถพยาบาล'),
        ]),
        row(2, [
          cover('2.1', 'protect_18', 'ชดเชยกายภาพบำบัด', numericKeyboard),
          cover('2.2', 'protect_10', 'ชดเชยรายได้ นอน รพ.'),
        ]),
        cover(3, 'protect_1', 'การเสียชีวิต สูญเสียอวัยวะ อุบัตเหตุทั่วไป'),
        cover(4, 'protect_2', 'การเสียชีวิต สูญเสียอวัยวะ ถูกฆาตกรรม'),
        cover(5, 'protect_3', 'การเสียชีวิต สูญเสียอวัยวะ จากขับขี่ จยย'),
        cover(6, 'protect_4', 'การเสียชีวิต สูญเสียอวัยวะ จากการก่อการร้าย'),
        cover(7, 'protect_9', 'ค่ารักษาพยาบาลเนื่องจากอุบัติเหตุ(รวมมอเตอร์ไซค์)'),
        cover(8, 'protect_8', 'ค่าชดเชยรายได้ครอบครัว 12 เดือนเดือนละ'),
        cover(9, 'protect_14', 'ค่าปลงศพ เนื่องจากอุบัติเหตุ หรือเจ็บป่วย'),
        cover(10, 'protect_15', 'ชดเชยทุนการศึกษาให้กับบุตร'),
        cover(11, 'protect_5', 'การเสียชีวิต สูญเสียอวัยวะ เพิ่มทุนในวัยหยุดราชการ', {placeholder: 'เลือกเพิ่มทุนในวัยหยุดราชการ'}),
        cover(12, 'protect_6', 'การเสียชีวิต สูญเสียอวัยวะ เพิ่มทุนอุบัติเหตุสาธารณะ'),
        row(13, [
          cover('13.1', 'protect_7', 'ค่าปลงศพ'),
          cover('13.2', 'protect_11', 'ชดเชยรายได้นอน รพ 5วัน', {placeholder: 'เลือกชดเชยรายได้นอน รพ  5วัน'}),
        ]),
        cover(14, 'protect_12', 'ชดเชยรายได้เพิ่มเติมกรณีนอน รพ.ห้อง ICU', {placeholder: 'เลือกชดเชยรายได้ ICU'}),
        cover(15, 'protect_13', 'ชดเชยรายได้เพิ่มเติมกรณีนอน รพ.เนื่องจากอุบัติเหตุ'),
      ),
    ),
    form_key_home: form(
      insuranceType(1),
      anyCustomer(),
      insurance(
        group(1, always, [
          insurer('data_companies'),
          work(2, 'data_type_work'),
          row(3, [
            pick('3.1', 'waranty', 'ระยะเวลาคุ้มครอง', 'data_waranty', 'เลือกระยะเวลาคุ้มครอง'),
            pick('3.2', 'material_type', 'ลักษณะสิ่งปลูกสร้าง', 'data_material_type', 'เลือกลักษณะสิ่งปลูกสร้าง'),
          ]),
        ]),
        ...['ประกันอัคคีภัยบ้านอยู่อาศัย', 'ประกันอัคคีภัยSME', 'ประกันอัคคีภัยทั่วไป'].map((type, index) =>
          group(2 + index, is('type_insure', type), [
            pick(
              1,
              'detail_type',
              'รายละเอียดของอสังหาริมทรัพย์',
              'data_detail_type',
              'เลืออกรายละเอียดของอสังหาริมทรัพย์',
              // Only editable for general fire insurance. For homes and SMEs, the screen sets the answer.
              {rule: {editable: index === 2}},
            ),
          ]),
        ),
        group(5, always, [
          pick(1, 'type', 'ประเภทของอสังหาริมทรัพย์', 'data_type', 'เลือกประเภทของอสังหาริมทรัพย์'),
          pick(2, 'area', 'ขนาดของพื้นที่ (ตารางเมตร)', 'data_area', 'เลือกขนาดของพื้นที่ (ตารางเมตร)'),
          pick(3, 'province', 'จังหวัด สถานที่เอาประกัน', 'data_province', 'เลือกจังหวัด'),
          pick(4, 'amphoe', 'เขต/อำเภอ สถานที่เอาประกัน', 'data_amphoe', 'เลือกเขต/อำเภอ', {
            labelKey: 'amphoe',
            valueKey: 'value',
          }),
          pick(5, 'district', 'แขวง/ตำบล', 'data_district', 'เลือกแขวง/ตำบล', {labelKey: 'district', valueKey: 'value'}),
          ask(6, 'zipcode', 'รหัสไปรษณีย์', {rule: {editable: false}}),
          capital(7),
          amounts(8),
        ]),
      ),
      covers(
        row(1, [cover('1.1', 'damage3', 'เครื่องใช้ไฟฟ้า', numericKeyboard), cover('1.2', 'damage7', 'การถูกโจรกรรม')]),
        row(2, [cover('2.1', 'damage8', 'กระจก', numericKeyboard), cover('2.2', 'damage9', 'เงินสด')]),
        cover(3, 'damage1', 'ไฟไหม้/ฟ้าผ่า/ระเบิด'),
        cover(4, 'damage4', 'ค่าเช่าชั่วคราว/รายวัน'),
        cover(5, 'damage5', 'โบราณวัตถุ/ต่อชิ้น'),
        cover(6, 'damage12', 'ค่าใช้จ่ายต่างๆ'),
        cover(7, 'damage2', 'ลมพายุ/แผ่นดินไหว/ลูกเห็บ', {placeholder: 'เลือกลมพายุ/น้ำท่วม/แผ่นดินไหว/ลูกเห็บ'}),
        cover(11, 'damage13', 'น้ำท่วม', {dataName: 'data_damage11'}),
        cover(8, 'damage6', 'ลมพายุ/แผ่นดินไหว/ลูกเห็บ(เพิ่ม)'),
        cover(9, 'damage10', 'อุบัติเหตุส่วนบุคคล เสียชีวิตในสถานที่(เอาประกัน)'),
        cover(10, 'damage11', 'ความรับผิดชอบต่อความเสียหายบุคคลภายนอก'),
        cover(13, 'damage14', 'ค่าขนย้ายซาก', {dataName: 'data_damage11'}),
        cover(12, 'damage15', 'ค่าใช้จ่ายในการดับเพลิง', {dataName: 'data_damage11'}),
      ),
    ),
    form_key_health: form(
      insuranceType(1),
      customer([
        group(1, is('type_insure', HEALTH), [holderType()]),
        group(2, [isPerson, is('type_insure', HEALTH)], person()),
        group(3, [isCompany, is('type_insure', HEALTH)], juristicPerson()),
        group(4, [isPerson, is('type_insure', HEALTH)], [pick(6, 'carreer', 'อาชีพ', 'data_carreer', 'เลือกอาชีพ')]),
        group(5, not('type_insure', HEALTH), plainCompany()),
      ]),
      insurance(group(1, always, [insurer(), work(2, 'typeWork'), capital(3), amounts(4)])),
      covers(
        row(1, [cover('1.1', 'protect_1', 'ค่าห้อง ค่าบริการ', numericKeyboard), cover('1.2', 'protect_2', 'ค่าห้อง ICU')]),
        row(2, [cover(4, 'protect_6', 'ค่าผ่าตัด'), cover('2.2', 'protect_4', 'อุบัติเหตุฉุกเฉิน')]),
        cover(3, 'protect_5', 'ค่าบริการรถพยาบาล'),
        cover('2.1', 'protect_3', 'ค่าใช้จ่ายทั่วไปในการรักษาพยาบาล', numericKeyboard),
        cover(5, 'protect_7', 'ค่าแพทย์เยี่ยมไข้ หรือปรึกษาแพทย์พิเศษ'),
        cover(6, 'protect_8', 'ชดเชยรายได้'),
        cover(7, 'protect_9', 'การเสียชีวิต สูญเสียอวัยวะ อุบัติเหตุทั่วไป(อ.บ.1)'),
        cover(8, 'protect_10', 'การเสียชีวิต สูญเสียอวัยวะ (อ.บ.2)'),
        cover(9, 'protect_11', 'ค่ารักษาพยาบาล ผู้ป่วยนอกรวมในแผน'),
      ),
    ),
    form_key_miscell: form(
      anyCustomer(),
      insurance(
        group(1, always, [
          plain.pick(1, 'company', 'บริษัทประกัน', 'data_company', 'เลือกบริษัทประกัน', {
            labelKey: 'company_name',
            valueKey: 'company_name',
            inputProp: editable,
          }),
          plain.omitLabelAndValueKeys(plain.pick(2, 'type_work', 'ประเภทงาน', 'typeWork', 'เลือกประเภทงาน')),
          plain.ask(3, 'type_ins', 'ประเภทประกัน (เช่น ประกันกอล์ฟ, ประกันการก่อสร้าง)', {
            placeholder: '(เช่น ประกันกอล์ฟ, ประกันการก่อสร้าง)',
          }),
          numeric(4, 'assured_insurance_capital1', 'ทุนประกัน', {...plain.must, inputProp: {numPlus: 50_000}}),
          row(5, [
            plain.ask('5.1', 'amount_inc', 'ราคาเต็ม', {
              placeholder: 'กรอกราคาเบี้ยเต็ม',
              format: 'money',
              inputProp: {...numberPad, editable: true},
            }),
            plain.ask('5.2', 'amount', 'ราคาเบี้ยสุทธิ', {
              placeholder: 'กรอกราคาเบี้ยสุทธิ',
              format: 'money',
              inputProp: readOnly,
            }),
          ]),
        ]),
      ),
    ),
  };
}
