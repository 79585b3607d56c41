import {addYears, dateText, toDate} from '@/core/lib/dates/dates';
import type {FieldOption, ValueMap} from '@/core/types/form';
import {isEmptyAnswer} from './empty';
import {toList} from './given';

// Rules for the answers about a journey in forms for travel insurance. In the search form, the first three answers
// determine which fields are visible. Some combinations of them have no fields.

const ABROAD = 'ต่างประเทศ';
/** The `detail_type` of cover for a whole year. */
export const YEARLY = 'รายปี';
/** The name of Thailand as the start or destination of a journey. */
export const THAILAND = 'ไทย (Thailand)';

/** Whether a journey leads to another country. */
export const isAbroad = ({travel_type, destination}: ValueMap) => travel_type === ABROAD && destination !== THAILAND;

/** Returns the initial answers for a type of journey. Thailand is included, as its field is read-only. */
const initialJourneyAnswers = (travel_type: unknown): ValueMap => ({
  traveler_type: 'เดี่ยว',
  detail_type: 'รายเที่ยว',
  ...(travel_type === ABROAD ? {departure: THAILAND, destination: ''} : {departure: '', destination: THAILAND}),
});

/**
 * Returns the return date if it has to change. Users can't change the return date of yearly cover, which is a year after
 * the start.
 */
function returnDatePatch(before: ValueMap, after: ValueMap): ValueMap {
  const start = toDate(after.start_date);
  const end = toDate(after.end_date);
  if (after.detail_type === YEARLY) {
    const isUpToDate = before.detail_type === YEARLY && before.start_date === after.start_date;
    return isUpToDate ? {} : {end_date: start ? dateText(addYears(start, 1)) : ''};
  }
  if (before.detail_type === YEARLY) return {end_date: ''};
  return start && end && end < start ? {end_date: dateText(start)} : {};
}

/** Returns the given changes of a journey's answers, and the other answers that have to change with them. */
export function completeJourneyPatch(before: ValueMap, changes: ValueMap): ValueMap {
  const {travel_type = before.travel_type} = changes;
  const patch = {...(travel_type !== before.travel_type && initialJourneyAnswers(travel_type)), ...changes};
  return {...returnDatePatch(before, {...before, ...patch}), ...patch};
}

/** Returns the server's default answers. Adds missing ones, as the search form would otherwise show no fields. */
export function completeJourneyDefaults(defaults: ValueMap | null | undefined): ValueMap {
  const given = Object.entries(defaults ?? {}).filter(([, answer]) => !isEmptyAnswer(answer));
  return {...defaults, ...completeJourneyPatch({}, {travel_type: ABROAD, ...Object.fromEntries(given)})};
}

/** Returns the places for a type of journey, or all places if none is marked as suitable. */
export function filterJourneyPlaces({travel_type, data_location}: ValueMap): readonly FieldOption[] {
  const places: readonly FieldOption[] = toList(data_location);
  const suitable = places.filter(({type}) => type === travel_type);
  return suitable.length ? suitable : places;
}
