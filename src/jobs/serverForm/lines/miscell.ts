import {listOf} from '@/core/forms/given';
import {jobRules} from '@/core/forms/serverRules';
import {birthParts} from '@/core/lib/dates/birthDate';
import {GET_COVID_DEFAULT, GET_DEFAULT_WORK1, GET_DETAIL_WORK} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import type {JobLine} from '../jobLine';
import {askedHolder, askForForm} from './known';
import {beginPerson, handOnPerson, loadPerson} from './person';

export const miscell: JobLine = {
  begin: (job) => ({...beginPerson(job), ...birthParts(job.state.birthDate)}),
  ask: ({item, state: {company, plan}, flow}) => [
    GET(GET_DETAIL_WORK(item.quo_num)),
    GET(GET_DEFAULT_WORK1()),
    GET(GET_COVID_DEFAULT),
    askForForm({company, plan, flow}),
  ],
  load(job, [detail, defaults, {personal}, form]) {
    const {values, places} = loadPerson(job, detail, defaults, form);
    // Companies buy this cover too.
    const holder = askedHolder(form, job.state, values.data_title_default);
    return {places, values: {...values, ...holder, data_role: listOf(personal)}};
  },
  rules: () => jobRules,
  handOn: handOnPerson,
};
