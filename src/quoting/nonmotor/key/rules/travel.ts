import {addDays, addYears, dateText, toDate} from '@/core/lib/dates/dates';
import {filterRowsBy} from '@/core/lib/text/text';
import type {ValueMap} from '@/core/types/form';
import {juristicPerson} from '@/forms/fields/holderTypes';
import {DOMESTIC, holderKind, insurerFiles} from './common';
import {emptied, type KeyAnswer, type LineRules} from './keyRule';

const THAILAND = 'ไทย (Thailand)';
const ALL_YEAR = 'เต็มปี';
const JOURNEY_DAYS = 3;

/** The cover from the first day of the journey on. */
function datesFrom(start: Date, time?: unknown): ValueMap {
  const end = time === ALL_YEAR ? addYears(start, 1) : addDays(start, JOURNEY_DAYS);
  return {start_date: dateText(start), end_date: dateText(end)};
}
const startOf = ({values, now}: KeyAnswer) => toDate(values.start_date) ?? now;

function destination(answer: KeyAnswer): ValueMap {
  const {text, values, lists} = answer;
  const {travel_type: before} = values;
  const data_location = filterRowsBy(lists.data_location, 'type', text);
  if (text === DOMESTIC)
    return {
      data_location,
      ...(before !== DOMESTIC && emptied('detail_type', 'traveler_type', 'travel_type_detail', 'travel_time')),
      ...emptied('departure', 'destination', 'traveler'),
      end_date: datesFrom(startOf(answer)).end_date,
    };
  return {
    data_location,
    ...(before === DOMESTIC && emptied('departure', 'destination')),
    ...(before === 'ต่างประเทศ' && values.travel_type_detail === 'ขาออก' && {departure: THAILAND}),
    ...emptied('detail_type', 'traveler_type', 'vehicle', 'flight', 'traveler'),
  };
}

/** Journeys. */
export const travel: LineRules = {
  typed: {
    type_holder: (answer) => ({
      ...holderKind(answer),
      ...(answer.text === juristicPerson && {nationality: 'Thai'}),
    }),
    travel_type: destination,
    travel_type_detail: ({text}) =>
      text === 'ขาเข้า'
        ? {departure: '', destination: THAILAND, travel_time: ''}
        : {departure: THAILAND, destination: ''},
    traveler_type: () => emptied('detail_type', 'traveler'),
    travel_time: (answer) => datesFrom(startOf(answer), answer.text),
    start_date: ({text, values}) => {
      const start = toDate(text);
      return start ? datesFrom(start, values.travel_time) : {};
    },
    end_date(answer) {
      // A date field that moves an early start also sets the end, to that of a short journey.
      const isShort = answer.text === datesFrom(startOf(answer)).end_date;
      return isShort && answer.values.travel_time === ALL_YEAR
        ? {end_date: datesFrom(startOf(answer), ALL_YEAR).end_date}
        : {};
    },
    detail_type: ({text}) => (text === 'มัคกุเทศก์' ? {traveler: '100 คน'} : {}),
  },
  picked: {
    company: insurerFiles,
    nationality: () => ({id_card: ''}),
    vehicle: () => ({flight: ''}),
  },
};
