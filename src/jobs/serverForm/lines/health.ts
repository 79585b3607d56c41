import {jobRules} from '@/core/forms/serverRules';
import {GET_DEFAULT_WORK1, GET_DETAIL_WORK} from '@/core/net/endpoints';
import {getShared} from '@/core/net/getShared';
import {GET} from '@/core/net/request';
import type {JobLine} from '../jobLine';
import {deliveryPhonePatch} from '../secondStepParams';
import type {PersonResults} from './person';
import {buildPersonForm, initialPersonAnswers} from './person';
import {fetchFormWithHandlers, idNumberAnswers} from './shared';

export const health: JobLine<PersonResults> = {
  initialAnswers: initialPersonAnswers,
  fetchAll: ({item, state: {company, plan}, flow}) => ({
    detail: GET(GET_DETAIL_WORK(item.quo_num)),
    defaults: getShared(GET_DEFAULT_WORK1()),
    form: fetchFormWithHandlers({company, plan, flow}),
  }),
  buildForm(job, {detail, defaults, form}) {
    const {values, places} = buildPersonForm(job, detail, defaults, form);
    return {places, values: {...values, p_region: 'ไทย', ...idNumberAnswers(job.state), confirm_nonmotor: false}};
  },
  rules: () => jobRules,
  shouldShowType: true,
  needsConfirmation: true,
  extraAnswers: (values) => ({...deliveryPhonePatch(values), confirm_nonmotor: values.confirm_nonmotor}),
};
