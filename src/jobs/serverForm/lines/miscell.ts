import {listOf} from '@/core/forms/given';
import {jobRules} from '@/core/forms/serverRules';
import {birthParts} from '@/core/lib/dates/birthDate';
import {GET_COVID_DEFAULT, GET_DEFAULT_WORK1, GET_DETAIL_WORK} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import type {CovidDefaults} from '@/core/records/covid';
import {phoneElsewhere} from '../handedOn';
import type {JobLine} from '../jobLine';
import {askedHolder, askForForm, rulesByTitle} from './known';
import type {AskedPerson} from './person';
import {beginPerson, loadPerson} from './person';

export const miscell: JobLine<AskedPerson & {people: CovidDefaults}> = {
  begin: (job) => ({...beginPerson(job), ...birthParts(job.state.birthDate)}),
  ask: ({item, state: {company, plan}, flow}) => ({
    detail: GET(GET_DETAIL_WORK(item.quo_num)),
    defaults: GET(GET_DEFAULT_WORK1()),
    people: GET(GET_COVID_DEFAULT),
    form: askForForm({company, plan, flow}),
  }),
  load(job, {detail, defaults, people, form}) {
    const {values, places} = loadPerson(job, detail, defaults, form);
    // Companies buy this cover too.
    const holder = askedHolder(form, job.state, values.data_title_default);
    return {places, values: {...values, ...holder, data_role: listOf(people.personal)}};
  },
  rules: ({state}) => rulesByTitle(state, jobRules),
  sends: phoneElsewhere,
};
