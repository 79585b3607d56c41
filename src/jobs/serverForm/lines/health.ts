import {listOf, withoutNulls} from '@/core/forms/given';
import {jobRules} from '@/core/forms/serverRules';
import {convertStrToFormat} from '@/core/lib/text/formats';
import {GET_DEFAULT_WORK1, GET_DETAIL_WORK, GET_FROM_NON} from '@/core/net/endpoints';
import {GET, POST} from '@/core/net/request';
import type {PostalRecord} from '@/core/records/job';
import type {FieldOption} from '@/core/types/form';
import {naturalPerson, titlesOf} from '@/forms/fields/holder';
import {getAddress} from '../../address/addressLine';
import {anotherAddress} from '../../address/deliveryAddress';
import {birthParts} from '../../person';
import type {JobLine} from '../jobLine';
import {default_state} from './defaultState';
import {
  answersFrom,
  firstName,
  formOf,
  holderStart,
  idNumber,
  insuredYears,
  lists,
  provinceLists,
  without,
} from './known';

/** The lists of the defaults that the form gets under their own names or narrowed. */
const chosen = ['data_day', 'data_month', 'data_year', 'data_nationality', 'data_companies', 'data_career'];
const total = ['1', '2', '3', '4', '5'].map((label) => ({label, value: label}));

export const health: JobLine = {
  begin: ({state}) => ({
    ...default_state,
    ...holderStart(state),
    ...birthParts(state.birthDate),
    ...answersFrom(state, ['house_no', 'moo_no', 'soi', 'road', 'mooban']),
  }),

  ask: ({item, state: {company, plan}, flow}) => [
    GET(GET_DETAIL_WORK(item.quo_num)),
    GET(GET_DEFAULT_WORK1()),
    POST(GET_FROM_NON, {company, plan, flow}),
  ],

  load({state}, [detail, defaults, form]) {
    const places = listOf<PostalRecord>(detail.arr_address);
    const titles = listOf<FieldOption>(defaults.data_title);
    const number = idNumber(state);
    const isPassport = /[a-z]/i.test(number);
    return {
      places,
      values: {
        ...withoutNulls(state),
        ...without(detail, ['arr_address']),
        name: detail.name || firstName(state, titles),
        ...without(defaults, [...chosen, 'data_title']),
        arr_address: places,
        ...lists(defaults, chosen),
        data_title_default: titles,
        data_title: titlesOf(titles, naturalPerson),
        data_year_main: insuredYears(listOf(defaults.data_year), state),
        ...formOf(form),
        p_region: isPassport ? 'ต่างประเทศ' : 'ไทย',
        id_card: convertStrToFormat(number, isPassport ? 'passport' : 'id_card'),
        idcar: convertStrToFormat(detail.idcar, 'idcar'),
        ...provinceLists(places),
        data_before_total: total,
        confirm_nonmotor: false,
      },
    };
  },

  rules: () => jobRules,
  namesType: true,
  isConfirmed: true,

  handOn({state}, values, answers) {
    const formOBJ = {
      ...(values.sendtype === anotherAddress && {tel_new: values.tel}),
      address: getAddress(values),
      ...answers,
      confirm_nonmotor: values.confirm_nonmotor,
    };
    return {formOBJ, state: {...state, ...formOBJ}};
  },
};
