import {addDays, addYears, dateText, toDate} from '@/core/lib/dates/dates';
import {filterRowsBy} from '@/core/lib/text/text';
import type {ValueMap} from '@/core/types/form';
import {juristicPerson} from '@/forms/fields/holderTypes';
import {DOMESTIC, holderTypePatch, insurerFilesPatch} from './common';
import {blankAnswers, type KeyAnswer, type LineRules} from './keyRule';

const THAILAND = 'ไทย (Thailand)';
const ALL_YEAR = 'เต็มปี';
const JOURNEY_DAYS = 3;

/** Returns the first and last day of cover: one year for annual cover, otherwise a few days. */
function journeyDates(start: Date, time?: unknown): ValueMap {
  const end = time === ALL_YEAR ? addYears(start, 1) : addDays(start, JOURNEY_DAYS);
  return {start_date: dateText(start), end_date: dateText(end)};
}
const getStartDate = ({values, now}: KeyAnswer) => toDate(values.start_date) ?? now;

function travelTypePatch(answer: KeyAnswer): ValueMap {
  const {text, values, lists} = answer;
  const {travel_type: before} = values;
  const data_location = filterRowsBy(lists.data_location, 'type', text);
  if (text === DOMESTIC)
    return {
      data_location,
      ...(before !== DOMESTIC && blankAnswers('detail_type', 'traveler_type', 'travel_type_detail', 'travel_time')),
      ...blankAnswers('departure', 'destination', 'traveler'),
      end_date: journeyDates(getStartDate(answer)).end_date,
    };
  return {
    data_location,
    ...(before === DOMESTIC && blankAnswers('departure', 'destination')),
    ...(before === 'ต่างประเทศ' && values.travel_type_detail === 'ขาออก' && {departure: THAILAND}),
    ...blankAnswers('detail_type', 'traveler_type', 'vehicle', 'flight', 'traveler'),
  };
}

/** Rules for travel insurance. */
export const travelRules: LineRules = {
  typed: {
    type_holder: (answer) => ({
      ...holderTypePatch(answer),
      ...(answer.text === juristicPerson && {nationality: 'Thai'}),
    }),
    travel_type: travelTypePatch,
    travel_type_detail: ({text}) =>
      text === 'ขาเข้า'
        ? {departure: '', destination: THAILAND, travel_time: ''}
        : {departure: THAILAND, destination: ''},
    traveler_type: () => blankAnswers('detail_type', 'traveler'),
    travel_time: (answer) => journeyDates(getStartDate(answer), answer.text),
    start_date: ({text, values}) => {
      const start = toDate(text);
      return start ? journeyDates(start, values.travel_time) : {};
    },
    end_date(answer) {
      // When the date field corrects a start date that is too early, it also reports the end date of a short journey.
      // For annual cover, that end date is replaced.
      const isShort = answer.text === journeyDates(getStartDate(answer)).end_date;
      return isShort && answer.values.travel_time === ALL_YEAR
        ? {end_date: journeyDates(getStartDate(answer), ALL_YEAR).end_date}
        : {};
    },
    detail_type: ({text}) => (text === 'มัคกุเทศก์' ? {traveler: '100 คน'} : {}),
  },
  picked: {
    company: insurerFilesPatch,
    nationality: () => ({id_card: ''}),
    vehicle: () => ({flight: ''}),
  },
};
