import {toList} from '@/core/forms/given';
import * as url from '@/core/net/endpoints';
import {getShared} from '@/core/net/getShared';
import {joinResponses} from '@/core/net/joinResponses';
import {GET, POST} from '@/core/net/request';
import type {KeyLists, NonMotorFlow} from '@/core/records/nonMotor';
import type {ResponseEnvelope} from '@/core/types/records';
import type {LoadedKeyForm} from './keyForm';

const listPaths: Record<NonMotorFlow, url.Path<KeyLists>> = {
  HOME: url.GET_DEFAULT_KEY_HOME,
  RISK: url.GET_DEFAULT_KEY_RISK,
  PA: url.GET_DEFAULT_KEY_PA,
  TRANS: url.GET_DEFAULT_KEY_TRANS,
  TRAVEL: url.GET_DEFAULT_KEY_TRAVEL,
  HEALTH: url.GET_DEFAULT_KEY_HEALTH,
  DISEASE: url.GET_DEFAULT_KEY_DISEASE,
  MISCELL: url.GET_DEFAULT_KEY_MISCELL,
  GROUP: url.GET_DEFAULT_KEY_GROUP,
};

/** Fetches the form of a line of business and its option lists. */
export async function fetchManualQuotationForm(flow: NonMotorFlow): Promise<ResponseEnvelope<LoadedKeyForm>> {
  // The lists for buildings contain all provinces and districts, so they are only fetched once a day.
  const fetchLists = flow === 'HOME' || flow === 'RISK' ? getShared : GET;
  const [lists, form] = await Promise.all([
    fetchLists(listPaths[flow]),
    POST(url.GET_FROM_NON, {flow, company: '', plan: '', isFlowKey: true}),
  ]);
  const questions = toList(form.result?.form);
  // A form without fields is treated as a failed request.
  return joinResponses([lists, form], {lists: lists.result, form: questions}, questions.length > 0);
}
