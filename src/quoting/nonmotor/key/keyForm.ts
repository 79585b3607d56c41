import {rowsWith} from '@/core/lib/text/text';
import type {NonMotorFlow} from '@/core/records/nonMotor';
import type {FormDefinition, ValueMap} from '@/core/types/form';
import {naturalPerson} from '@/forms/fields/holderKinds';
import {defaultStateKeyNon} from '@/forms/fields/startStates';
import type {KeyLists} from './rules/keyRule';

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

/** The form of a line, and the lists from which its questions are answered. */
export interface LoadedKeyForm {
  lists: KeyLists;
  form: FormDefinition;
}

/** What the questions of some lines call a list. */
const otherNames: readonly (readonly [NonMotorFlow[], (lists: KeyLists) => ValueMap])[] = [
  [['HOME', 'RISK'], ({data_company, typeWork}) => ({data_companies: data_company, data_type_work: typeWork})],
  [['TRANS', 'TRAVEL', 'HEALTH'], ({data_location}) => ({data_location_filter: data_location})],
  [['MISCELL', 'GROUP'], ({allCuscode}) => ({data_choose_cuscode: allCuscode})],
];

/** What the answers take over of a loaded form. */
export const withKeyForm = (flow: NonMotorFlow, {lists, form}: LoadedKeyForm, {type_holder}: ValueMap): ValueMap => ({
  ...lists,
  ...otherNames.find(([flows]) => flows.includes(flow))?.[1](lists),
  data_title: rowsWith(lists.data_title, 'type', type_holder),
  form,
});
