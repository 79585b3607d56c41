import {filterRowsBy} from '@/core/lib/text/text';
import type {KeyLists, NonMotorFlow} from '@/core/records/nonMotor';
import type {FormDefinition, ValueMap} from '@/core/types/form';
import {defaultStateKeyNon} from '@/forms/fields/defaultStates';
import {naturalPerson} from '@/forms/fields/holderTypes';

/** The answers before anything has been loaded. The conditions of the form can ask for any of them. */
export const startOfNonMotorKeyForm = (): ValueMap => ({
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

type Renamed = (lists: KeyLists) => ValueMap;

const building: Renamed = ({data_company, typeWork}) => ({data_companies: data_company, data_type_work: typeWork});
const places: Renamed = ({data_location}) => ({data_location_filter: data_location});
const sellers: Renamed = ({allCuscode}) => ({data_choose_cuscode: allCuscode});

/** Lists that the questions of a line call otherwise. */
const otherNames: Record<NonMotorFlow, Renamed | undefined> = {
  HOME: building,
  RISK: building,
  PA: undefined,
  TRANS: places,
  TRAVEL: places,
  HEALTH: places,
  DISEASE: undefined,
  MISCELL: sellers,
  GROUP: sellers,
};

/** What the answers take over of a loaded form. */
export const withKeyForm = (flow: NonMotorFlow, {lists, form}: LoadedKeyForm, {type_holder}: ValueMap): ValueMap => ({
  ...lists,
  ...otherNames[flow]?.(lists),
  data_title: filterRowsBy(lists.data_title, 'type', type_holder),
  form,
});
