/*
 * Builds form definitions as plain data, one exported constant per kind of search. `search` wraps
 * the given groups in a single section, with `card_show` off, inside a form named `default`.
 * Conditions refer to a field by its `ref` and compare the answer with a fixed text, so a question
 * and the groups that depend on it must agree on both. The travel form relies on this most: its
 * five groups repeat the same refs, and the answers given in one group decide which group replaces
 * it.
 */
import type {FormField} from '@/core/types/form';
import {editable, numeric, options, readOnly} from '@/forms/fields/fields';
import {ask, birth, must, pick} from './blocks/numbered';
import {always, form, group, is, section} from './fields';

// Search forms for price comparisons.

const search = (...groups: Parameters<typeof section>[2]) =>
  form('default', section('1', 'กรุณากรอกข้อมูลเพิ่มเติม', groups, {card_show: false}));

/** Returns the field for a travel date. A `lastDate` such as "travelEnd3month" means three months from today. */
const day = (id: number, ref: string, label: string, lastDate: string, more?: FormField): FormField => ({
  id,
  ref,
  type: 'DATE_V2',
  label,
  ...must,
  format: 'date',
  type_calendar: 'between',
  firstDate: 'travelStart',
  lastDate,
  holidays: [],
  holidayMode: false,
  ...more,
});

/**
 * Disabled options stay in the list, as copies with `disabled: true`. Matching is by exact label,
 * so a text in `disabledLabels` that isn't also in `labels` has no effect. For example, disabling
 * 'กลุ่ม' among the three traveler types still shows three options, with the middle one disabled.
 */
const choice = (
  id: number,
  ref: string,
  label: string,
  labels: readonly string[],
  disabledLabels: readonly string[],
): FormField => ({
  id,
  ref,
  type: 'RADIO',
  label,
  ...must,
  data: options(...labels).map((option) =>
    disabledLabels.includes(option.label!) ? {...option, disabled: true} : option,
  ),
});

/**
 * The settings in which the groups of the travel form differ.
 */
interface Journey {
  /**
   * Labels of traveler types to disable, spelled as in `journey`.
   */
  disabledTravelers: readonly string[];
  /**
   * Labels of trip types to disable. None are disabled by default.
   */
  disabledTrips?: readonly string[];
  /**
   * Decides which end of the trip is open to input: the destination if true, the departure if
   * false.
   */
  isAbroad?: boolean;
  /** The last selectable return date, in months from today. */
  months: number;
  /** `editable` or `readOnly`. The return date is editable by default. */
  returnDateInput?: FormField['inputProp'];
}

/**
 * `travel_type` has no disabled options, so the user can switch between domestic and foreign trips
 * from any group. `months` affects just the return date: 24 gives `travelEnd24month`, while the
 * start date keeps its limit of three months. Without `returnDateInput`, `day` gets undefined, and
 * spreading that adds nothing.
 */
const journey = ({disabledTravelers, disabledTrips = [], isAbroad = true, months, returnDateInput}: Journey) => [
  choice(0, 'travel_type', 'ประเภทการเดินทาง', ['ในประเทศ', 'ต่างประเทศ'], []),
  choice(1, 'traveler_type', 'ประเภทผู้เดินทาง', ['เดี่ยว', 'กลุ่ม', 'ครอบครัว'], disabledTravelers),
  choice(2, 'detail_type', 'รายละเอียดเพิ่มเติม', ['รายเที่ยว', 'รายปี', 'ศึกษาต่อ'], disabledTrips),
  pick(3, 'departure', 'ประเทศต้นทาง', 'data_location', 'เลือกต้นทาง', {inputProp: isAbroad ? readOnly : editable}),
  pick(4, 'destination', 'ประเทศปลายทาง', 'data_location', 'เลือกปลายทาง', {inputProp: isAbroad ? editable : readOnly}),
  day(5, 'start_date', 'วันที่เดินทาง', 'travelEnd3month'),
  day(6, 'end_date', 'วันที่เดินทางกลับ', `travelEnd${months}month`, returnDateInput && {inputProp: returnDateInput}),
];

/**
 * The text must equal the option label in `journey`. Groups 1.2 to 1.5 build on this list.
 */
const abroad = [always, is('travel_type', 'ต่างประเทศ')];
/**
 * Groups 1.2, 1.3 and 1.5 each add one trip type to this list. Group 1.4, for families, doesn't
 * check the trip type.
 */
const alone = [...abroad, is('traveler_type', 'เดี่ยว')];

/**
 * The search form for travel insurance. All groups have the same fields, with different settings. The first three
 * answers determine which group is visible.
 */
export const FORM_SEARCH_TRAVEL = search(
  group(
    '1.1',
    [always, is('travel_type', 'ในประเทศ')],
    journey({
      disabledTravelers: ['ครอบครัว'],
      disabledTrips: ['รายปี', 'ศึกษาต่อ'],
      isAbroad: false,
      months: 6,
    }),
  ),
  group(
    '1.2',
    [...alone, is('detail_type', 'รายเที่ยว')],
    journey({disabledTravelers: ['กลุ่ม'], months: 6, returnDateInput: editable}),
  ),
  group(
    '1.3',
    [...alone, is('detail_type', 'ศึกษาต่อ')],
    journey({
      disabledTravelers: ['กลุ่ม', 'ครอบครัว'],
      months: 24,
      returnDateInput: editable,
    }),
  ),
  group(
    '1.4',
    [...abroad, is('traveler_type', 'ครอบครัว')],
    journey({
      disabledTravelers: ['กลุ่ม'],
      disabledTrips: ['รายปี', 'ศึกษาต่อ'],
      months: 3,
      returnDateInput: editable,
    }),
  ),
  group(
    '1.5',
    [...alone, is('detail_type', 'รายปี')],
    journey({
      disabledTravelers: ['กลุ่ม', 'ครอบครัว'],
      months: 12,
      returnDateInput: readOnly,
    }),
  ),
);

/**
 * The forms share the ref `tunprakun` but place the field under their own id, 8 or 2.
 */
const highest = (id: number) => numeric(id, 'tunprakun', 'วงเงินคุ้มครองสูงสุด', {...must, inputProp: {numPlus: 100_000}});

export const FORM_SEARCH_PA = search(
  group('1.1', always, [
    birth(3, ['3.1', '3.2', '3.3']),
    pick(4, 'carreer', 'อาชีพ', 'data_carreer', 'เลือกอาชีพ'),
    highest(8),
  ]),
);

export const FORM_SEARCH_HEALTH = search(group('1.1', always, [birth(0, ['0.1', '0.2', '0.3']), highest(2)]));

/**
 * Districts and sub-districts name the keys for their label and value, whereas the province relies
 * on the defaults of `pick`. The postcode is read-only, so its value has to come from somewhere
 * other than typing.
 */
export const FORM_SEARCH_HOME = search(
  group('1.1', always, [
    pick(2, 'province', 'จังหวัด สถานที่เอาประกัน', 'data_province', 'เลือกจังหวัด'),
    pick(3, 'amphoe', 'เขต/อำเภอ สถานที่เอาประกัน', 'data_amphoes', 'เลือกเขต/อำเภอ', {
      labelKey: 'amphoe',
      valueKey: 'value',
    }),
    pick(4, 'district', 'แขวง/ตำบล', 'data_districts', 'เลือกแขวง/ตำบล', {labelKey: 'district', valueKey: 'value'}),
    ask('2.2', 'zipcode', 'รหัสไปรษณีย์', {inputProp: readOnly}),
  ]),
);

/**
 * The birth date is asked for one type of insurance only. The condition compares the answer with
 * this exact text, so it must match the value of that option in `data_insurance`.
 */
export const FORM_SEARCH_MISCELL = search(
  group('1.1', always, [pick(0, 'type_insure', 'ประเภทประกัน', 'data_insurance', 'เลือกประเภทประกัน')]),
  group('1.1', is('type_insure', 'ประกันชดเชยรายได้'), [birth(0, ['0.1', '0.2', '0.3'])]),
);
