import {SOMPO} from '@/constants/insurers';
import {toList} from '@/core/forms/given';
import {getFormFields} from '@/core/forms/sectionedForm';
import {animationSlide} from '@/core/lib/animationSlide';
import {splitBirthDate} from '@/core/lib/dates/birthDate';
import {objAddressNew} from '@/core/lib/motor/answers';
import {answerText} from '@/core/lib/text/formats';
import {
  GET_COVID_DEFAULT,
  GET_DEFAULT_PA,
  GET_DEFAULT_WORK1,
  GET_DETAIL_WORK,
  GET_FROM_NON,
  GET_PA_ROLE,
} from '@/core/net/endpoints';
import {getShared} from '@/core/net/getShared';
import {GET, POST} from '@/core/net/request';
import type {CovidDefaults} from '@/core/records/covid';
import type {JobDetail, JobLists, SentForm} from '@/core/records/job';
import type {SearchLists} from '@/core/records/nonMotor';
import type {PaymentRecord} from '@/core/records/payment';
import type {FieldOption} from '@/core/types/form';
import {addressLists} from '@/forms/fields/address';
import {options} from '@/forms/fields/fields';
import {filterPersonTitles} from '@/forms/fields/holderTypes';
import {initialAddressAnswers} from '../../address/addressLine';
import {changeTextAddress, selectAddress} from '../../address/codeAddress';
import {anotherAddress} from '../../address/deliveryAddress';
import type {JobLine, JobUser} from '../jobLine';
import {
  initialCommonAnswers,
  insurableBirthYears,
  knownJobAnswers,
  type ListKeys,
  omitKeysAndNulls,
  pickedTexts,
  pickLists,
} from './shared';

/**
 * Whether tele-sales staff are selling one of the `SOMPO` plans for tele-sales. The form has different questions for
 * these plans.
 */
const isTeleSompo = ({isTele}: JobUser, {company, plan}: PaymentRecord) =>
  isTele && company === SOMPO && String(plan ?? '').startsWith('KVX');

const listKeys: ListKeys = ['data_day', 'data_year', 'data_month', 'data_nationality', 'data_companies', 'data_career'];
const statuses = options('โสด', 'สมรส', 'หม้าย', 'หย่า', 'แยกกันอยู่');

interface Results {
  detail: JobDetail;
  defaults: JobLists;
  people: CovidDefaults;
  roles: {role?: readonly FieldOption[] | null};
  careers: SearchLists;
  formResponse: SentForm;
}

/** The job form of accident insurance for a person, a family or a group. */
export const accident: JobLine<Results> = {
  initialAnswers: ({state}) => ({
    ...initialCommonAnswers(state),
    ...splitBirthDate(state.birthDate),
    ...initialAddressAnswers(state),
    confirm_nonmotor: false,
  }),

  fetchAll: ({item, state: {company, plan, type_personal}, flow}) => ({
    detail: GET(GET_DETAIL_WORK(item.quo_num)),
    defaults: getShared(GET_DEFAULT_WORK1(company === SOMPO ? 'sompo' : '')),
    people: getShared(GET_COVID_DEFAULT),
    roles: POST(GET_PA_ROLE, {type_personal}),
    careers: GET(GET_DEFAULT_PA),
    formResponse: POST(GET_FROM_NON, {company, plan, flow}),
  }),

  buildForm({item, state}, {detail, defaults, people, roles, careers, formResponse}, user) {
    const places = toList(detail.arr_address);
    const titles = toList(defaults.data_title);
    const personTitles = filterPersonTitles(titles);
    // `defaults.address` is left out, as it is the postcode table, not the policyholder's address.
    const otherDefaults = omitKeysAndNulls(defaults, [...listKeys, 'data_title', 'address']);
    const hasBenefitType = getFormFields(formResponse.form).some(({ref}) => ref === 'benefit_type');
    const knownAnswers = knownJobAnswers(state, detail, titles, {...otherDefaults, p_region: 'ไทย'});
    return {
      places,
      values: {
        // Some forms have no field for `benefit_type`, but only show the beneficiaries if its value is "name".
        ...(!hasBenefitType && {benefit_type: 'name'}),
        data_country: toList(defaults.data_nationality),
        ...knownAnswers,
        ...(knownAnswers.p_region === 'ไทย' && {nationality: 'ไทย', id_country: 'ไทย'}),
        ...addressLists(places, {...state, ...detail}),
        pa_role: toList(roles.role).filter(({value}) => value !== 'ผู้เอาประกันภัยหลัก'),
        data_carreer: toList(careers.data_carreer),
        type_insure: item.type_insure,
        career: state.carreer || detail.carreer,
        arr_address: places,
        data_role: toList(people.personal),
        ...pickLists(defaults, listKeys),
        data_year_main: insurableBirthYears(toList(defaults.data_year), state),
        data_title: personTitles,
        data_title_default: personTitles,
        company: state.company,
        isTeleSompo: isTeleSompo(user, state),
        form: formResponse.form,
        personal_num: (Number.parseInt(state.personal ?? '', 10) || 1) - 1,
        detail_confirm: false,
        plan_select: String(state.plan ?? '').split(/\d/)[0],
        data_status: statuses,
      },
    };
  },

  rules: () => ({
    onChange({ref, value}, values, {places}) {
      const text = answerText(value);
      if (ref === 'sendtype') animationSlide();
      return changeTextAddress(ref, {[ref]: text}, places, text, values);
    },
    onPick(field, option, values, {places}) {
      const {ref = ''} = field;
      const {label, value} = pickedTexts(field, option);
      return selectAddress(ref, {[ref]: label}, places, label, value, values);
    },
  }),
  shouldShowType: true,
  needsConfirmation: true,

  extraAnswers: (values) => (values.sendtype === anotherAddress ? objAddressNew(values) : {}),
  // Companies have no field for a last name. An empty string then replaces the last name of the person who requested
  // the price. `address` is the address line from this form, not the one in the payment record.
  recordPatch: (values, {lastname = '', address}) => ({...values, lastname, address}),
};
