import {toList, withoutNulls} from '@/core/forms/given';
import {getLabelAndValue} from '@/core/forms/pickedOption';
import {findShownField, getFormFields} from '@/core/forms/sectionedForm';
import {splitBirthDate} from '@/core/lib/dates/birthDate';
import type {PaidQuotation} from '@/core/navigation/routes';
import {GET_COVID_DEFAULT, GET_DEFAULT_WORK1, GET_DETAIL_WORK} from '@/core/net/endpoints';
import {getShared} from '@/core/net/getShared';
import {GET} from '@/core/net/request';
import type {CovidDefaults} from '@/core/records/covid';
import type {JobDetail, JobLists, SentForm} from '@/core/records/job';
import type {ValueMap} from '@/core/types/form';
import {filterTitles, juristicPerson, naturalPerson} from '@/forms/fields/holder';
import {initialAddressAnswers} from '../../address/addressLine';
import type {LoadedForm} from '../jobLine';
import {default_state} from './defaultState';
import {
  fetchFormWithHandlers,
  formWithHandlers,
  initialCommonAnswers,
  insurableBirthYears,
  knownJobAnswers,
  type ListKeys,
  omitKeysAndNulls,
  pickLists,
} from './shared';

// Functions for the job forms of health, critical illness and miscellaneous insurance.

/** The server's results that these forms and the travel form need. */
export interface PersonResults {
  detail: JobDetail;
  defaults: JobLists;
  people: CovidDefaults;
  form: SentForm;
}

/** Keys of the option lists from the server. Missing lists become empty. */
const listKeys: ListKeys = ['data_day', 'data_month', 'data_year', 'data_nationality', 'data_companies', 'data_career'];
const countOptions = ['1', '2', '3', '4', '5'].map((label) => ({label, value: label}));

export const fetchPersonResults = ({item, state: {company, plan}, flow}: PaidQuotation) => ({
  detail: GET(GET_DETAIL_WORK(item.quo_num)),
  defaults: getShared(GET_DEFAULT_WORK1()),
  people: getShared(GET_COVID_DEFAULT),
  form: fetchFormWithHandlers({company, plan, flow}),
});

export const initialPersonAnswers = ({state}: PaidQuotation): ValueMap => ({
  ...default_state,
  ...initialCommonAnswers(state),
  ...splitBirthDate(state.birthDate),
});

/**
 * Returns the preferred delivery option. If the form only offers others, returns an empty string, so that the user has
 * to select one.
 */
function initialDeliveryOption({form}: SentForm, preferred: string = default_state.sendtype): string {
  const offered = getFormFields(form)
    .filter(({ref}) => ref === 'sendtype')
    .flatMap((field) =>
      Array.isArray(field.data) ? field.data.map((each) => getLabelAndValue(field, each).value) : [],
    );
  return !offered.length || offered.includes(preferred) ? preferred : '';
}

/**
 * Returns the holder type that the form is for. Forms for companies, schools and other groups have no field for a last
 * name.
 */
const formHolderType = (values: ValueMap) => {
  const hasField = (name: string) => findShownField(values.form?.[0], values, name);
  return hasField('name') && !hasField('lastname') ? juristicPerson : naturalPerson;
};

/**
 * Returns the data of the form. The server's data on the job (`detail`) overrides the payment record, and `defaults`
 * overrides both.
 */
export function buildPersonForm({state}: PaidQuotation, {detail, defaults, people, form}: PersonResults): LoadedForm {
  const places = toList(detail.arr_address);
  const titles = toList(defaults.data_title);
  const values: ValueMap = {
    ...withoutNulls(state),
    ...initialAddressAnswers(state),
    ...initialAddressAnswers(state, '_new'),
    ...knownJobAnswers(state, detail, titles, {
      sendtype: initialDeliveryOption(form, detail.sendtype || state.sendtype),
      // `defaults.address` is left out, as it is the postcode table, not the policyholder's address.
      ...omitKeysAndNulls(defaults, [...listKeys, 'data_title', 'address']),
    }),
    arr_address: places,
    data_role: toList(people.personal),
    ...pickLists(defaults, listKeys),
    type_holder: naturalPerson,
    data_year_main: insurableBirthYears(toList(defaults.data_year), state),
    ...formWithHandlers(form),
    data_before_total: countOptions,
  };
  return {places, values: {...values, data_title: filterTitles(titles, formHolderType(values))}};
}
