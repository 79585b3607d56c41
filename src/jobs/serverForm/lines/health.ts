import {jobRules} from '@/core/forms/serverRules';
import {calculateAge} from '@/core/lib/dates/birthDate';
import type {JobLine} from '../jobLine';
import {deliveryPhonePatch} from '../secondStepParams';
import {buildPersonForm, fetchPersonResults, initialPersonAnswers, type PersonResults} from './person';
import {idNumberAnswers} from './shared';

/**
 * Returns the value of `chack_age`: "more15" for people over 15 years or of unknown age. Some forms have a question that
 * is only visible for this value.
 */
const ageGroup = (birthDate: unknown) => ((calculateAge(birthDate) ?? 16) > 15 ? 'more15' : '');

export const health: JobLine<PersonResults> = {
  initialAnswers: (job) => ({...initialPersonAnswers(job), chack_age: ageGroup(job.state.birthDate)}),
  fetchAll: fetchPersonResults,
  buildForm(job, results) {
    const {values, places} = buildPersonForm(job, results);
    const {data_role} = results.defaults;
    return {
      places,
      values: {
        ...values,
        data_role: data_role?.length ? data_role : values.data_role,
        p_region: 'ไทย',
        ...idNumberAnswers(job.state),
        confirm_nonmotor: false,
      },
    };
  },
  rules: () => jobRules,
  shouldShowType: true,
  needsConfirmation: true,
  extraAnswers: (values) => ({...deliveryPhonePatch(values), confirm_nonmotor: values.confirm_nonmotor}),
};
