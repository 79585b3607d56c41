import {toList, withoutNulls} from '@/core/forms/given';
import {findShownField} from '@/core/forms/sectionedForm';
import {calInsHome} from '@/core/forms/sumInsured';
import {splitBirthDate} from '@/core/lib/dates/birthDate';
import {answerText} from '@/core/lib/text/formats';
import type {PaidQuotation} from '@/core/navigation/routes';
import {GET_COVID_DEFAULT, GET_DEFAULT_WORK1HOME, GET_DETAIL_WORK, GET_FROM_NON} from '@/core/net/endpoints';
import {getShared} from '@/core/net/getShared';
import {GET, POST} from '@/core/net/request';
import type {CovidDefaults} from '@/core/records/covid';
import type {HomeLists, JobDetail, SentForm} from '@/core/records/job';
import type {PaymentRecord} from '@/core/records/payment';
import type {ValueMap} from '@/core/types/form';
import {filterTitles, juristicPerson} from '@/forms/fields/holder';
import {changeTextHome, firstInsuredAnswers, onSelectHome} from '../../address/nameAddress';
import {splitHolderName} from '../../holderName';
import type {JobLine} from '../jobLine';
import {deliveryPhonePatch} from '../secondStepParams';
import {
  getHolderType,
  initialCommonAnswers,
  knownJobAnswers,
  type ListKeys,
  newHolderTypePatch,
  pickedTexts,
  pickLists,
  warnAndCloseKeyboard,
} from './shared';

const listKeys: ListKeys = ['data_day', 'data_month', 'data_year', 'data_nationality', 'data_companies', 'data_bank'];

/** Returns the initial answers from the payment record, except the delivery option, which the user has to select. */
function holderAnswers({state}: PaidQuotation): ValueMap {
  const {sendtype, ...answers} = initialCommonAnswers(state);
  return {
    ...answers,
    ...splitBirthDate(state.birthDate),
    old_address: Boolean(state.zipcode),
    coverage_id: state.coverage_id,
  };
}

/**
 * Returns the answers that change with the holder type. A person's data is copied to the first insured person. For a
 * company, the answers about the first insured person are cleared.
 */
function familyHolderPatch(record: PaymentRecord, type_holder: string, values: ValueMap): ValueMap {
  const holderPatch = newHolderTypePatch(record, type_holder, values);
  return {...holderPatch, ...firstInsuredAnswers(type_holder === juristicPerson ? {} : {...values, ...holderPatch})};
}

/** Returns the type of the visible beneficiary field. In some forms, tenants type a name, and owners select a bank. */
const beneficiaryType = (values: ValueMap) => findShownField(values.form?.[0], values, 'benefit_full_name')?.type;

interface Results {
  detail: JobDetail;
  defaults: HomeLists;
  people: CovidDefaults;
  formResponse: SentForm;
}

/** The job form of home insurance and of all-risk insurance (`RISK`). */
export const home: JobLine<Results> = {
  initialAnswers(job) {
    const answers = holderAnswers(job);
    return {...answers, ...firstInsuredAnswers(answers)};
  },

  fetchAll: ({item, state: {company = '', coverage_id}, flow}) => ({
    detail: GET(GET_DETAIL_WORK(item.quo_num)),
    defaults: GET(GET_DEFAULT_WORK1HOME(company)),
    people: getShared(GET_COVID_DEFAULT),
    formResponse: POST(GET_FROM_NON, {company, plan: coverage_id, flow}),
  }),

  buildForm(job, {detail, defaults, people, formResponse}) {
    const {state} = job;
    const places = toList(detail.arr_address);
    const titles = toList(defaults.data_title);
    const type_holder = getHolderType(state, titles);
    const values: ValueMap = {
      ...knownJobAnswers(state, detail, titles, {
        ...withoutNulls(defaults.extra_data ?? {}),
        region: 'ไทย',
      }),
      // Also set if a company requested the price, as the policyholder may turn out to be a person.
      lastname: splitHolderName({...state, ...detail}, false, titles).lastname,
      arr_address: places,
      data_role: toList(people.personal),
      ...pickLists(defaults, listKeys),
      data_title: filterTitles(titles, type_holder),
      type_holder,
      form: formResponse.form,
      plan: state.coverage_id,
      type: state.type,
    };
    // The answers about the first insured person start empty if the policyholder is a company.
    const insured = type_holder === juristicPerson ? {} : {...holderAnswers(job), ...values};
    return {places, values: {...values, ...firstInsuredAnswers(insured)}};
  },

  rules: ({state}) => ({
    onChange({ref, value}, values, {places}) {
      const text = answerText(value);
      const sum = String(state.assured_insurance_capital1 ?? '');
      const answers = {...values, [ref]: text};
      const shares = calInsHome(answers, ref, values.form, sum, warnAndCloseKeyboard);
      const isOtherBeneficiary = beneficiaryType(answers) !== beneficiaryType(values);
      const patch = changeTextHome({
        ref,
        obj: {[ref]: text, ...shares, ...(isOtherBeneficiary && {benefit_full_name: ''})},
        postlist: places,
        text,
        data_title_defalut: values.data_title_default,
        state: values,
      });
      const isNewHolderType = ref === 'type_holder' && text !== values.type_holder;
      return isNewHolderType ? {...patch, ...familyHolderPatch(state, text, values)} : patch;
    },
    onPick(field, option, values, {places}) {
      const {ref = ''} = field;
      const {label, value} = pickedTexts(field, option);
      return onSelectHome(ref, {[ref]: label}, places, label, value, values);
    },
  }),

  extraAnswers: (values) => ({...deliveryPhonePatch(values), plan: values.coverage_id || values.plan}),
  shouldShowType: true,
};
