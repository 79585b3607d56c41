/*
 * Defines the form for miscellaneous insurance: the shared person form, extended so that the title
 * decides between person and company, both on opening and on each later pick.
 */
import {toList} from '@/core/forms/given';
import {jobRules} from '@/core/forms/serverRules';
import type {JobLine} from '../jobLine';
import {deliveryPhonePatch} from '../secondStepParams';
import {buildPersonForm, fetchPersonResults, initialPersonAnswers, type PersonResults} from './person';
import {holderTypeAnswers, withHolderTypeByTitle} from './shared';

export const miscell: JobLine<PersonResults> = {
  initialAnswers: initialPersonAnswers,
  fetchAll: fetchPersonResults,
  buildForm(job, results) {
    const {values, places} = buildPersonForm(job, results);
    // Some insurers also sell this insurance to companies.
    const holder = holderTypeAnswers(results.form, job.state, toList(results.defaults.data_title));
    // `holder` has to come last, as `buildPersonForm` already sets a person and narrows the
    // titles.
    return {places, values: {...values, ...holder}};
  },
  rules: ({state}) => withHolderTypeByTitle(state, jobRules),
  extraAnswers: deliveryPhonePatch,
};
