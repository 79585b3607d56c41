import {flattenRows, pickAnswersOrEmptyStrings} from '@/core/forms/fields';
import {birthDate} from '@/core/lib/dates/birthDate';
import type {ValueMap} from '@/core/types/form';
import {form_foa_life} from '@/forms/life/keyedPlan';

/** Returns the request for a life insurance offer as the server expects it. */
export function foaRequestBody(answers: ValueMap): ValueMap {
  const {birth_day, birth_month, birth_year, ...request} = pickAnswersOrEmptyStrings(
    flattenRows(form_foa_life),
    answers,
  );
  return {birthDate: birthDate(answers), ...request};
}
