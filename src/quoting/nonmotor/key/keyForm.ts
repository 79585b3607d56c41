import {filterRowsBy} from '@/core/lib/text/text';
import type {KeyLists, NonMotorFlow} from '@/core/records/nonMotor';
import type {FormDefinition, ValueMap} from '@/core/types/form';
import {defaultStateKeyNon} from '@/forms/fields/defaultStates';
import {naturalPerson} from '@/forms/fields/holderTypes';
import {completeManualForm} from './completeManualForm';

/** Returns the initial answers, which are the same for all non-motor lines of business. */
export const initialNonMotorKeyAnswers = (): ValueMap => ({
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

/** The form of a line of business, and the option lists for its fields. */
export interface LoadedKeyForm {
  lists: KeyLists;
  form: FormDefinition;
}

type RenameLists = (lists: KeyLists) => ValueMap;

const renameBuildingLists: RenameLists = ({data_company, typeWork}) => ({
  data_companies: data_company,
  data_type_work: typeWork,
});
const renamePlaceList: RenameLists = ({data_location}) => ({data_location_filter: data_location});
const renameSellerList: RenameLists = ({allCuscode}) => ({data_choose_cuscode: allCuscode});

/** Functions that rename the server's option lists for forms that expect other names. */
const listRenamers: Record<NonMotorFlow, RenameLists | undefined> = {
  HOME: renameBuildingLists,
  RISK: renameBuildingLists,
  PA: undefined,
  TRANS: renamePlaceList,
  TRAVEL: renamePlaceList,
  HEALTH: renamePlaceList,
  DISEASE: undefined,
  MISCELL: renameSellerList,
  GROUP: renameSellerList,
};

/** Returns the loaded fields and option lists as form values. */
export const manualQuotationFormValues = (
  flow: NonMotorFlow,
  {lists, form}: LoadedKeyForm,
  {type_holder}: ValueMap,
): ValueMap => ({
  // The complete lists, for the form's rules. The fields use the copies below, which the rules may filter.
  lists,
  ...lists,
  ...listRenamers[flow]?.(lists),
  data_title: filterRowsBy(lists.data_title, 'type', type_holder),
  form: flow === 'PA' ? completeManualForm(form) : form,
});
