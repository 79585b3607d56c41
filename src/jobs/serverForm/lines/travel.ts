/*
 * Supplies the form for travel insurance: its first answers, the requests to send, the conversion
 * of their results into form values, and the rules for input. The journey already chosen for the
 * price is sent with the request for the form and copied into its values. While the user fills in
 * the form, the rules add places to the delivery address and warn about a journey that ends where
 * it starts. `extraAnswers` later completes the address for the second step.
 */
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {toList} from '@/core/forms/given';
import {isAbroad} from '@/core/forms/journey';
import {getLabelAndValue} from '@/core/forms/pickedOption';
import {jobRules} from '@/core/forms/serverRules';
import {splitBirthDate} from '@/core/lib/dates/birthDate';
import {GET_COVID_DEFAULT, GET_DEFAULT_WORK1, GET_DETAIL_WORK} from '@/core/net/endpoints';
import {getShared} from '@/core/net/getShared';
import {GET} from '@/core/net/request';
import {deliveryKeys, pickedPlacePatch, postcodePatch} from '../../address/nameAddress';
import type {JobLine} from '../jobLine';
import type {PersonResults} from './person';
import {
  fetchFormWithHandlers,
  formWithHandlers,
  holderTypeAnswers,
  initialCommonAnswers,
  knownJobAnswers,
  type ListKeys,
  omitKeysAndNulls,
  pickAnswers,
  pickLists,
  withHolderTypeByTitle,
} from './shared';

/** Keys of option lists from the server. Missing lists become empty. */
const listKeys: ListKeys = ['data_nationality', 'data_day', 'data_month', 'data_year', 'data_companies'];
const journeyKeys = ['start_date', 'end_date', 'destination', 'departure', 'travel_type', 'traveler_type'] as const;
const placeKeys = ['district', 'amphoe', 'province', 'zipcode'] as const;
const deliveryPlaces = [deliveryKeys.province, deliveryKeys.amphoe, deliveryKeys.district];
/**
 * Maps each end of the journey to the opposite one. Other refs give `undefined`, which skips the
 * comparison in `onPick`.
 */
const otherEnd: Partial<Record<string, string>> = {departure: 'destination', destination: 'departure'};

export const travel: JobLine<PersonResults> = {
  initialAnswers: ({state}) => ({
    ...initialCommonAnswers(state),
    ...splitBirthDate(state.birthDate),
    ...pickAnswers(state, ['id_passport']),
    ...pickLists({}, ['data_provinces', 'data_amphoes', 'data_districts', 'data_title', 'data_carreer']),
    profile: {},
    type_holder: '',
    data_journey: [
      {label: 'ท่องเที่ยว', value: 'leiure'},
      {label: 'ธุรกิจ', value: 'bussiness'},
      {label: 'เรียนระยะสั้น', value: 'short_study'},
      {label: 'อื่นๆโปรดระบุ', value: 'other'},
    ],
  }),

  // Unlike transport forms, the form here is also requested by departure and destination.
  fetchAll: ({item, state: {company, plan, departure, destination}, flow}) => ({
    detail: GET(GET_DETAIL_WORK(item.quo_num)),
    defaults: getShared(GET_DEFAULT_WORK1()),
    form: fetchFormWithHandlers({company, plan, flow, departure, destination}),
    people: getShared(GET_COVID_DEFAULT),
  }),

  buildForm({state}, {detail, defaults, form, people}) {
    const places = toList(detail.arr_address);
    const titles = toList(defaults.data_title);
    // Later entries override earlier ones, so the journey from the payment record wins over known
    // answers and the form, and the holder type answers win over everything before them.
    return {
      places,
      values: {
        // `defaults.address` is left out, as it is the postcode table, not the policyholder's address.
        ...knownJobAnswers(
          state,
          detail,
          titles,
          omitKeysAndNulls(defaults, [...listKeys, 'data_title', 'data_location', 'address']),
        ),
        ...formWithHandlers(form),
        ...pickLists(defaults, listKeys),
        ...pickAnswers(state, journeyKeys),
        destination_country: isAbroad(state) ? state.destination : 'Thailand',
        data_location: toList(defaults.data_location).filter(({type}) => type === state.travel_type),
        data_role: toList(people.personal),
        ...holderTypeAnswers(form, state, titles),
      },
    };
  },

  // Patches of the delivery address come before the results of `jobRules`, so that a place set by
  // the server's handlers takes precedence.
  rules: ({state}) =>
    withHolderTypeByTitle(state, {
      ...jobRules,
      anyLength: true,
      // The server's handlers may ignore the places of the delivery address, as `completeForm` adds them to some forms.
      onChange: (answer, values, help) => ({
        ...(answer.ref === deliveryKeys.zipcode && postcodePatch(help.places, String(answer.value), deliveryKeys)),
        ...jobRules.onChange(answer, values, help),
      }),
      onPick(field, option, values, help) {
        const {ref = ''} = field;
        // The label identifies a place of the delivery address, whereas the value is compared with
        // the other end of the journey.
        const {label, value} = getLabelAndValue(field, option);
        const otherPlace = otherEnd[ref];
        // Only shows a message. The selection still goes through the rules below.
        if (otherPlace && value === values[otherPlace])
          openFlashMessage({type: 'warn', header: 'ต้นทางกับปลายทางซ้ำกันไม่ได้'});
        return {
          ...(deliveryPlaces.includes(ref) && pickedPlacePatch(ref, help.places, String(label), deliveryKeys, values)),
          ...jobRules.onPick(field, option, values, help),
        };
      },
    }),

  // Replaces empty strings as well as missing places with "-". `secondStepParams` spreads the
  // answers to visible fields over these, so a "-" only remains for a place that isn't among them.
  extraAnswers: (values) => Object.fromEntries(placeKeys.map((key) => [key, values[key] || '-'])),
};
