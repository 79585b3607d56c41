/*
 * Assembles the form for each line of business, either as a whole from the catalogue or from parts
 * of the catalogue's miscellaneous form. `keyInForm` looks in `builtIn` first, then in `small`,
 * and otherwise combines the customer section with `money()`. The forms from `small` keep the
 * other properties of `general` and replace only its sections.
 */
import {
  ask,
  birth,
  choose,
  fullName,
  idCardOrTaxNumber,
  passport,
  phone,
  pick,
  title,
} from '@/catalogue/blocks/numbered';
import {always, filled, group, is, not, section} from '@/catalogue/fields';
import {manualQuotationForms} from '@/catalogue/keyIn';
import type {FormDefinition, FormField, FormGroup, FormSection} from '@/core/types/form';
import {numberPad, readOnly} from '@/forms/fields/fields';
import {day} from '../../clock';
import {CROSS_BORDER} from '../keyLists';

/**
 * The catalogue passes its sizes through this function. Returning them unchanged keeps them
 * unscaled.
 */
const {form_key_pa, form_key_home, form_key_health, form_key_miscell} = manualQuotationForms((size) => size);

const [general] = form_key_miscell;
/**
 * This line and the next pick sections and groups by position. If their order in the catalogue's
 * miscellaneous form changes, the forms below silently get the wrong parts.
 */
const [customer, insurance] = general.section!;
const [holderKind, , company] = customer.section_form;

/**
 * Returns the section about insurer, sum insured and premium, followed by `extraFields`. It is a copy from the form for
 * miscellaneous insurance, without the type of insurance.
 */
const money = (...extraFields: FormField[]): FormSection => ({
  ...insurance,
  section_form: [
    ...insurance.section_form.map((each) => ({
      ...each,
      form_input: each.form_input.filter(({ref}) => ref !== 'type_ins'),
    })),
    ...(extraFields.length ? [group(2, always, extraFields)] : []),
  ],
});

const about = (...groups: FormGroup[]) =>
  section('about', 'รายละเอียดความคุ้มครอง', groups, {section_container: {marginBottom: 16}});
const from = (more?: FormField) => pick(undefined, 'departure', 'ต้นทาง', 'data_location', 'เลือกต้นทาง', more);
const to = (more?: FormField) => pick(undefined, 'destination', 'ปลายทาง', 'data_location', 'เลือกปลายทาง', more);
/**
 * Marks the end of a route that is fixed: the departure for cross-border transport and outbound
 * trips, the destination for inbound trips.
 */
const given = {inputProp: readOnly};

/**
 * Groups 2 and 3 both ask for departure and destination, under conditions that exclude each other.
 * The fields have the same `ref` in both, so keep the conditions exclusive, or the same question
 * appears twice.
 */
const transport = () => [
  customer,
  about(
    group(1, always, [
      pick(undefined, 'typecar', 'ประเภทรถ', 'data_type_car_trans', 'เลือกประเภทรถ'),
      ask(undefined, 'number_car_trans', 'เลขทะเบียนรถ เช่น กก999', {placeholder: 'กรอกเลขทะเบียนรถ', format: 'idcar'}),
      choose(undefined, 'trans_type', 'เส้นทางขนส่ง', ['ในประเทศ', CROSS_BORDER]),
    ]),
    group(2, is('trans_type', 'ในประเทศ'), [from(), to()]),
    group(3, is('trans_type', CROSS_BORDER), [
      from(given),
      to(),
      pick(undefined, 'distance', 'ระยะข้ามเขตแดน(กม.)', 'data_distance', 'เลือกระยะข้ามเขตแดน'),
    ]),
    group(4, always, [
      ask(undefined, 'groupproduct', 'กลุ่มสินค้า', {placeholder: 'กรอกกลุ่มสินค้า'}),
      {
        ref: 'responsibility',
        type: 'INPUT',
        label: 'ความรับผิดชอบส่วนแรก',
        placeholder: 'กรอกความรับผิดชอบส่วนแรก',
        format: 'money',
        inputProp: numberPad,
      },
    ]),
  ),
  money(),
];

/**
 * `limits` holds the first and last date that can be selected, either as dates or as names that
 * the app resolves.
 */
const journeyDay = (ref: string, label: string, limits: FormField): FormField => ({
  ref,
  type: 'DATE_V2',
  label,
  isRequire: true,
  format: 'date',
  holidayMode: false,
  ...limits,
});

const isPerson = is('type_holder', 'บุคคลทั่วไป');
const isThai = is('nationality', 'Thai');
const isAbroad = is('travel_type', 'ต่างประเทศ');
const isGroup = is('traveler_type', 'กลุ่ม');

/**
 * Reuses only the first and third groups of the customer section and adds its own questions for
 * individuals. While the nationality is empty, neither the ID card nor the passport is asked for:
 * `not('nationality', 'Thai')` alone would already match, hence the additional `filled`. Groups 6
 * to 8 cover the possible routes in the same way: for a trip abroad, no route appears until its
 * direction is selected.
 */
const journey = () => [
  {
    ...customer,
    section_form: [
      holderKind,
      company,
      group(4, isPerson, [
        title(1),
        fullName(),
        phone(3, 'เบอร์โทรศัพท์ 10 หลัก'),
        pick(4, 'nationality', 'สัญชาติ', 'data_nationality', 'เลือกสัญชาติ'),
      ]),
      group(5, [isPerson, isThai], [idCardOrTaxNumber(5, 'เลขบัตรประชาชน 13 หลัก', 'กรอกเลขบัตรประชาชน')]),
      group(
        6,
        [isPerson, filled('nationality'), not('nationality', 'Thai')],
        [passport(6, 'หมายเลขหนังสือเดินทาง 9 หลัก', 'กรอกหมายเลขหนังสือเดินทาง', 'id_passport')],
      ),
      group(7, isPerson, [birth(7, ['7.1', '7.2', '7.3'])]),
    ],
  },
  about(
    group(1, always, [choose(undefined, 'travel_type', 'ประเภทการเดินทาง', ['ในประเทศ', 'ต่างประเทศ'])]),
    group(2, isAbroad, [choose(undefined, 'travel_type_detail', 'ทิศทางการเดินทาง', ['ขาเข้า', 'ขาออก'])]),
    group(3, always, [choose(undefined, 'traveler_type', 'ประเภทผู้เดินทาง', ['เดี่ยว', 'กลุ่ม', 'ครอบครัว'])]),
    group(4, isGroup, [
      choose(undefined, 'detail_type', 'รายละเอียดผู้เดินทาง', ['นักท่องเที่ยว', 'มัคกุเทศก์']),
      pick(undefined, 'traveler', 'จำนวนผู้เดินทาง', 'data_traveler', 'เลือกจำนวนผู้เดินทาง'),
    ]),
    group(5, always, [choose(undefined, 'travel_time', 'ระยะเวลา', ['รายเที่ยว', 'เต็มปี'])]),
    group(6, is('travel_type', 'ในประเทศ'), [from(), to()]),
    group(7, [isAbroad, is('travel_type_detail', 'ขาเข้า')], [from(), to(given)]),
    group(8, [isAbroad, is('travel_type_detail', 'ขาออก')], [from(given), to()]),
    group(9, always, [pick(undefined, 'vehicle', 'พาหนะที่ใช้เดินทาง', 'data_vehicle', 'เลือกพาหนะ')]),
    group(10, is('vehicle', 'เครื่องบิน'), [ask(undefined, 'flight', 'เที่ยวบิน', {placeholder: 'กรอกเที่ยวบิน เช่น TG660'})]),
    group(11, always, [
      journeyDay('start_date', 'วันที่เดินทาง', {firstDate: day(), lastDate: day(180)}),
      // For the return date, "travelStart" is the selected start date. "travelEnd24month" is 24 months from today.
      journeyDay('end_date', 'วันที่เดินทางกลับ', {firstDate: 'travelStart', lastDate: 'travelEnd24month'}),
    ]),
  ),
  money(),
];

const protection = ask(undefined, 'protection', 'โรคที่คุ้มครอง', {placeholder: 'เช่น มะเร็ง, โรคหัวใจ, โรคหลอดเลือดสมอง'});
const seller = pick(undefined, 'cuscode', 'รหัสผู้ขาย', 'data_choose_cuscode', 'เลือกรหัสผู้ขาย');

/**
 * Holds functions, not finished sections, so that `journey` calls `day()` for each request.
 * Otherwise the limits of the start date would stay at the day on which the server started.
 */
const small: Record<string, () => readonly FormSection[]> = {
  TRANS: transport,
  TRAVEL: journey,
  // `money` puts the extra field into a group of its own, after the copied groups about the
  // insurer and premium.
  DISEASE: () => [customer, money(protection)],
  GROUP: () => [customer, money(seller)],
};

/**
 * These definitions are returned as they are, the same object for each request, and `HOME` and
 * `RISK` even share one. Copy a definition before changing it.
 */
const builtIn: Record<string, FormDefinition> = {
  PA: form_key_pa,
  HOME: form_key_home,
  RISK: form_key_home,
  HEALTH: form_key_health,
  MISCELL: form_key_miscell,
};

/** Returns the form for manually entered quotations. */
export const keyInForm = (flow: string): FormDefinition =>
  builtIn[flow] ?? [{...general, section: small[flow]?.() ?? [customer, money()]}];
