/*
 * Builds the short form that comes before a price comparison, from question groups keyed by line
 * of business. A line without an entry gets a section without groups. For travel, there is one
 * group for domestic journeys and one for journeys abroad, and `journeyHandler` resets the route
 * and traveller answers when the user switches between them.
 */
import type {FormDefinition, FormField} from '@/core/types/form';
import {options} from '../options';
import {choice, group, input, row, section} from './fields';

/**
 * Names its option lists in `dataName` and leaves `data` undefined, whereas the other dropdowns
 * here pass the name of the list as `data`.
 */
const birth = row(
  choice('birth_day', 'วันเกิด', undefined, {dataName: 'data_day'}),
  choice('birth_month', 'เดือนเกิด', undefined, {dataName: 'data_month'}),
  choice('birth_year', 'ปีเกิด', undefined, {dataName: 'data_year'}),
);
const highest = input('tunprakun', 'วงเงินคุ้มครองสูงสุด', {type: 'NUMERIC', inputProp: {numPlus: 100_000}});

/**
 * `abroad` decides which end of the route can be edited: the destination for journeys abroad, the
 * departure for domestic ones. `openOptions` and `dateField` are declared further down, which
 * works only because `questions`, the first code to call this function, comes after them.
 */
const journey = (closed: readonly string[], abroad: boolean, lastReturn: string): FormField[] => [
  input('travel_type', 'ประเภทการเดินทาง', {type: 'RADIO', data: options('ในประเทศ', 'ต่างประเทศ')}),
  input('traveler_type', 'ประเภทผู้เดินทาง', {type: 'RADIO', data: openOptions(['เดี่ยว', 'กลุ่ม', 'ครอบครัว'], closed)}),
  input('detail_type', 'รายละเอียดเพิ่มเติม', {type: 'RADIO', data: openOptions(['รายเที่ยว', 'รายปี'], closed)}),
  choice('departure', 'ประเทศต้นทาง', 'data_location', {inputProp: {editable: !abroad}}),
  choice('destination', 'ประเทศปลายทาง', 'data_location', {inputProp: {editable: abroad}}),
  dateField('start_date', 'วันที่เดินทาง', 'travelEnd3month'),
  dateField('end_date', 'วันที่เดินทางกลับ', lastReturn),
];

/**
 * Marks closed options as disabled instead of removing them. The same `closed` list serves two
 * questions, and labels that a question doesn't have are ignored: for domestic journeys, it
 * disables "ครอบครัว" in one and "รายปี" in the other. The values that `journeyHandler` resets to,
 * "เดี่ยว" and "รายเที่ยว", have to stay open in both groups.
 */
const openOptions = (labels: readonly string[], closed: readonly string[]) =>
  options(...labels).map((each) => ({...each, disabled: closed.includes(each.label)}));

/**
 * Both dates start at `travelStart`. Only the handler moves the return date along when the user
 * selects a later departure.
 */
const dateField = (ref: string, label: string, lastDate: string) =>
  input(ref, label, {
    type: 'DATE_V2',
    format: 'date',
    type_calendar: 'between',
    firstDate: 'travelStart',
    lastDate,
    holidays: [],
    holidayMode: false,
  });

const always = {ref: 'show', value: true};
/**
 * Repeats the `show` condition because conditions passed to `group` replace the default. The
 * question `travel_type` is itself inside the groups that depend on it, so it needs a value from
 * the start: without one, neither group matches.
 */
const goesTo = (value: string) => [always, {ref: 'travel_type', value}];

/**
 * The second `MISCELL` group asks for the date of birth only if the selected type is
 * "ประกันชดเชยรายได้".
 */
const questions: Record<string, ReturnType<typeof group>[]> = {
  PA: [group([birth, choice('carreer', 'อาชีพ', 'data_carreer'), highest])],
  HEALTH: [group([birth, highest])],
  HOME: [
    group([
      choice('province', 'จังหวัด สถานที่เอาประกัน', 'data_province'),
      choice('amphoe', 'เขต/อำเภอ สถานที่เอาประกัน', 'data_amphoes', {labelKey: 'amphoe'}),
      choice('district', 'แขวง/ตำบล', 'data_districts', {labelKey: 'district'}),
      input('zipcode', 'รหัสไปรษณีย์', {inputProp: {editable: false}}),
    ]),
  ],
  TRAVEL: [
    group(journey(['ครอบครัว', 'รายปี'], false, 'travelEnd6month'), goesTo('ในประเทศ')),
    group(journey(['กลุ่ม'], true, 'travelEnd12month'), goesTo('ต่างประเทศ')),
  ],
  MISCELL: [
    group([choice('type_insure', 'ประเภทประกัน', 'data_insurance')]),
    group([birth], [{ref: 'type_insure', value: 'ประกันชดเชยรายได้'}]),
  ],
};

/** The few questions that a price comparison asks first. */
export const searchForm = (flow: string): FormDefinition => [
  {
    id: '1',
    company: 'default',
    status: 'active',
    section: [section('กรุณากรอกข้อมูลเพิ่มเติม', questions[flow] ?? [], {card_show: false})],
  },
];

/** Keeps the dates of a journey in order while they are picked. */
export const journeyHandler = `function (call) {
  var patch = Object.assign({}, call.obj);
  var dates = call.fnc;
  if (call.ref === 'travel_type') {
    var abroad = call.text === 'ต่างประเทศ';
    patch.departure = abroad ? 'ประเทศไทย' : 'กรุงเทพมหานคร';
    patch.destination = abroad ? '' : 'ขอบเขตในประเทศ';
    patch.detail_type = 'รายเที่ยว';
    patch.traveler_type = 'เดี่ยว';
  }
  if (call.ref === 'start_date') {
    patch.start_date = dates.startDate;
    if (dates.detail_type === 'รายปี') patch.end_date = dates.oneYear;
    else if (!call.state.end_date || call.state.end_date < dates.startDate) patch.end_date = dates.startDate;
  }
  if (call.ref === 'end_date') patch.end_date = dates.endDate;
  return patch;
}`;
