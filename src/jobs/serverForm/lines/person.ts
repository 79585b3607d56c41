import {toList, withoutNulls} from '@/core/forms/given';
import {getLabelAndValue} from '@/core/forms/pickedOption';
import {findShownField, getFormFields} from '@/core/forms/sectionedForm';
import type {PaidQuotation} from '@/core/navigation/routes';
import type {JobDetail, JobLists, SentForm} from '@/core/records/job';
import type {ValueMap} from '@/core/types/form';
import {juristicPerson, naturalPerson, titlesOf} from '@/forms/fields/holder';
import {initialAddressAnswers} from '../../address/addressLine';
import type {LoadedForm} from '../jobLine';
import {default_state} from './defaultState';
import {
  formWithHandlers,
  initialCommonAnswers,
  insurableBirthYears,
  knownJobAnswers,
  omitKeysAndNulls,
  pickLists,
} from './known';

// What the forms for health, critical illness and miscellaneous cover share.

/** What is asked for. */
export interface AskedPerson {
  detail: JobDetail;
  defaults: JobLists;
  form: SentForm;
}

/** Lists that the form gets as they are. */
const chosen = ['data_day', 'data_month', 'data_year', 'data_nationality', 'data_companies', 'data_career'];
const total = ['1', '2', '3', '4', '5'].map((label) => ({label, value: label}));

export const initialPersonAnswers = ({state}: PaidQuotation): ValueMap => ({
  ...default_state,
  ...initialCommonAnswers(state),
});

/** Where the policy goes. That is still to be chosen where the form doesn't offer what the answers begin with. */
function offeredDelivery({form}: SentForm, start: string = default_state.sendtype): string {
  const offered = getFormFields(form)
    .filter(({ref}) => ref === 'sendtype')
    .flatMap((field) =>
      Array.isArray(field.data) ? field.data.map((each) => getLabelAndValue(field, each).value) : [],
    );
  return !offered.length || offered.includes(start) ? start : '';
}

/** Whom a form asks for. That for groups names no type of holder: a company, a school and the like have one name. */
const askedHolderType = (values: ValueMap) => {
  const asks = (name: string) => findShownField(values.form?.[0], values, name);
  return asks('name') && !asks('lastname') ? juristicPerson : naturalPerson;
};

/** Later entries stand over earlier ones: first what was paid, then what is known of the job, then the lists. */
export function buildPersonForm(
  {state}: PaidQuotation,
  detail: JobDetail,
  defaults: JobLists,
  form: SentForm,
): LoadedForm {
  const places = toList(detail.arr_address);
  const titles = toList(defaults.data_title);
  const values: ValueMap = {
    ...withoutNulls(state),
    ...initialAddressAnswers(state),
    ...initialAddressAnswers(state, '_new'),
    ...knownJobAnswers(state, detail, titles, {
      sendtype: offeredDelivery(form, detail.sendtype || state.sendtype),
      // Their `address` is a table of places.
      ...omitKeysAndNulls(defaults, [...chosen, 'data_title', 'address']),
    }),
    arr_address: places,
    ...pickLists(defaults, chosen),
    type_holder: naturalPerson,
    data_year_main: insurableBirthYears(toList(defaults.data_year), state),
    ...formWithHandlers(form),
    data_before_total: total,
  };
  return {places, values: {...values, data_title: titlesOf(titles, askedHolderType(values))}};
}
