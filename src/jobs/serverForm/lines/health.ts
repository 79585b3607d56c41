import {jobRules} from '@/core/forms/serverRules';
import {birthParts} from '@/core/lib/dates/birthDate';
import {GET_DEFAULT_WORK1, GET_DETAIL_WORK} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import {phoneElsewhere} from '../handedOn';
import type {JobLine} from '../jobLine';
import {askForForm, identity} from './known';
import type {AskedPerson} from './person';
import {beginPerson, loadPerson} from './person';

export const health: JobLine<AskedPerson> = {
  begin: (job) => ({...beginPerson(job), ...birthParts(job.state.birthDate)}),
  ask: ({item, state: {company, plan}, flow}) => ({
    detail: GET(GET_DETAIL_WORK(item.quo_num)),
    defaults: GET(GET_DEFAULT_WORK1()),
    form: askForForm({company, plan, flow}),
  }),
  load(job, {detail, defaults, form}) {
    const {values, places} = loadPerson(job, detail, defaults, form);
    return {places, values: {...values, p_region: 'ไทย', ...identity(job.state), confirm_nonmotor: false}};
  },
  rules: () => jobRules,
  namesType: true,
  isConfirmed: true,
  sends: (values) => ({...phoneElsewhere(values), confirm_nonmotor: values.confirm_nonmotor}),
};
