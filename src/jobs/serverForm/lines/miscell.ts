import {toList} from '@/core/forms/given';
import {jobRules} from '@/core/forms/serverRules';
import {GET_COVID_DEFAULT, GET_DEFAULT_WORK1, GET_DETAIL_WORK} from '@/core/net/endpoints';
import {getShared} from '@/core/net/getShared';
import {GET} from '@/core/net/request';
import type {CovidDefaults} from '@/core/records/covid';
import type {JobLine} from '../jobLine';
import {deliveryPhonePatch} from '../secondStepParams';
import type {PersonResults} from './person';
import {buildPersonForm, initialPersonAnswers} from './person';
import {fetchFormWithHandlers, holderTypeAnswers, withHolderTypeByTitle} from './shared';

export const miscell: JobLine<PersonResults & {people: CovidDefaults}> = {
  initialAnswers: initialPersonAnswers,
  fetchAll: ({item, state: {company, plan}, flow}) => ({
    detail: GET(GET_DETAIL_WORK(item.quo_num)),
    defaults: getShared(GET_DEFAULT_WORK1()),
    people: getShared(GET_COVID_DEFAULT),
    form: fetchFormWithHandlers({company, plan, flow}),
  }),
  buildForm(job, {detail, defaults, people, form}) {
    const {values, places} = buildPersonForm(job, detail, defaults, form);
    // Some insurers also sell this insurance to companies.
    const holder = holderTypeAnswers(form, job.state, toList(defaults.data_title));
    return {places, values: {...values, ...holder, data_role: toList(people.personal)}};
  },
  rules: ({state}) => withHolderTypeByTitle(state, jobRules),
  extraAnswers: deliveryPhonePatch,
};
