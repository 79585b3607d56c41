import * as url from '@/core/net/endpoints';
import {GET, POST} from '@/core/net/request';
import type {NonMotorFlow} from '@/core/records/nonMotor';
import type {FormDefinition, ValueMap} from '@/core/types/form';
import type {ResponseEnvelope} from '@/core/types/records';
import {naturalPerson} from '@/forms/fields/holder';
import {defaultStateKeyNon} from '@/forms/fields/startStates';
import {type KeyLists, rowsWith} from './rules/keyRule';

const defaults: Record<NonMotorFlow, string> = {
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

/** The answers before anything has been loaded. The conditions of the form can ask for any of them. */
export const startOfKeyForm = (): ValueMap => ({
  ...defaultStateKeyNon,
  data_companies: [],
  data_type_work: [],
  data_file: [],
  data_file_filter: [],
  personal_type: [],
  filter_type: [],
  data_location: [],
  disabled: true,
  ins_disabled: true,
  show_ins: 'no',
  type_pay: 0,
  discount: '',
  chanel_buy: '',
  type_holder: naturalPerson,
  dont_reject: true,
});

export interface LoadedKeyForm {
  lists: KeyLists;
  form: FormDefinition;
}

/** Asks for the form of a line, and for the lists from which its questions are answered. */
export async function askKeyForm(flow: NonMotorFlow): Promise<ResponseEnvelope<LoadedKeyForm>> {
  const [lists, form] = await Promise.all([
    GET<KeyLists>(defaults[flow]),
    POST(url.GET_FROM_NON, {flow, company: '', plan: '', isFlowKey: true}),
  ]);
  const refused = [lists, form].find(({success}) => !success);
  return {
    // Without questions there is nothing to fill in.
    success: !refused && form.result?.form?.length > 0,
    message: refused?.message ?? '',
    result: {lists: lists.result, form: form.result?.form},
  };
}

/** What the answers take over of a loaded form. The questions of some lines look for their lists under other names. */
export function withKeyForm(flow: NonMotorFlow, {lists, form}: LoadedKeyForm, {type_holder}: ValueMap): ValueMap {
  const {data_title, data_company, typeWork, allCuscode} = lists;
  return {
    ...lists,
    data_title: rowsWith(data_title, 'type', type_holder),
    ...((flow === 'HOME' || flow === 'RISK') && {data_companies: data_company, data_type_work: typeWork}),
    ...((flow === 'MISCELL' || flow === 'GROUP') && {data_choose_cuscode: allCuscode}),
    form,
  };
}
