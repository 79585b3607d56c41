import {THAILAND} from '@/core/forms/journey';
import {addDays, addYears, dateText, toDate} from '@/core/lib/dates/dates';
import {filterRowsBy} from '@/core/lib/text/text';
import type {ValueMap} from '@/core/types/form';
import {juristicPerson} from '@/forms/fields/holderTypes';
import {DOMESTIC, insurerFilesPatch, manualNonMotorHolderTypePatch} from './common';
import {blankAnswers, type KeyAnswer, type LineRules} from './keyRule';

const ABROAD = 'ต่างประเทศ';
const OUTBOUND = 'ขาออก';
const INBOUND = 'ขาเข้า';
const ALL_YEAR = 'เต็มปี';
const JOURNEY_DAYS = 3;

/** Returns the first and last day of cover: one year apart for annual cover, otherwise `JOURNEY_DAYS` days. */
function journeyDates(start: Date, time?: unknown) {
  const end = time === ALL_YEAR ? addYears(start, 1) : addDays(start, JOURNEY_DAYS);
  return {start_date: dateText(start), end_date: dateText(end)};
}
const getStartDate = ({values, now}: KeyAnswer) => toDate(values.start_date) ?? now;

/** Returns the values that change when the user selects a journey within Thailand. */
function domesticJourneyPatch(answer: KeyAnswer): ValueMap {
  const patch = {
    ...blankAnswers('departure', 'destination', 'traveler'),
    end_date: journeyDates(getStartDate(answer)).end_date,
  };
  if (answer.values.travel_type === DOMESTIC) return patch;
  return {...patch, ...blankAnswers('travel_type_detail', 'travel_time', 'traveler_type', 'detail_type')};
}

/** Returns the values that change when the user selects a journey abroad. */
function foreignJourneyPatch({values}: KeyAnswer): ValueMap {
  const {travel_type: previousType, travel_type_detail: direction} = values;
  const patch = blankAnswers('traveler_type', 'detail_type', 'traveler', 'vehicle', 'flight');
  if (previousType === DOMESTIC) return {...patch, ...blankAnswers('departure', 'destination')};
  if (previousType === ABROAD && direction === OUTBOUND) return {...patch, departure: THAILAND};
  return patch;
}

/** Form rules for travel insurance. */
export const travelRules: LineRules = {
  typed: {
    type_holder: (answer) => ({
      ...manualNonMotorHolderTypePatch(answer),
      ...(answer.text === juristicPerson && {nationality: 'Thai'}),
    }),
    travel_type: (answer) => ({
      data_location: filterRowsBy(answer.lists.data_location, 'type', answer.text),
      ...(answer.text === DOMESTIC ? domesticJourneyPatch(answer) : foreignJourneyPatch(answer)),
    }),
    travel_type_detail: ({text}) =>
      text === INBOUND
        ? {departure: '', destination: THAILAND, travel_time: ''}
        : {departure: THAILAND, destination: ''},
    traveler_type: () => blankAnswers('detail_type', 'traveler'),
    travel_time: (answer) => journeyDates(getStartDate(answer), answer.text),
    start_date: ({text, values}) => {
      const start = toDate(text);
      return start ? journeyDates(start, values.travel_time) : {};
    },
    end_date(answer) {
      // Restores the end date of annual cover. The start date field sets it to `JOURNEY_DAYS` days after the start when
      // it corrects a start date that is too early.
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
