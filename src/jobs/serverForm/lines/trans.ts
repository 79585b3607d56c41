/*
 * Supplies the form for transport insurance: its first answers, the requests to send, the
 * conversion of their results into form values, and the rules that react to input. Loading starts
 * with `fetchAll` and passes the results to `buildForm`, whose values override those of
 * `initialAnswers`. Afterwards, typed and selected answers go through the rules, which build on
 * `jobRules`. For the insurer `BANGKOK`, these rules also compare the total of all lorries with
 * the sum insured from the payment record.
 */
import {toList} from '@/core/forms/given';
import {getLabelAndValue} from '@/core/forms/pickedOption';
import {jobRules, type ServerFormRules} from '@/core/forms/serverRules';
import {convertFormatToStr} from '@/core/lib/text/formats';
import {GET_COVID_DEFAULT, GET_DEFAULT_WORK1TRANS, GET_DETAIL_WORK} from '@/core/net/endpoints';
import {getShared} from '@/core/net/getShared';
import {GET} from '@/core/net/request';
import type {CovidDefaults} from '@/core/records/covid';
import type {JobDetail, SentForm, TransportLists} from '@/core/records/job';
import type {PaymentRecord} from '@/core/records/payment';
import type {ValueMap} from '@/core/types/form';
import {copyForm} from '@/forms/fields/copyForm';
import {emptyValues} from '@/forms/fields/defaultStates';
import {filterTitles} from '@/forms/fields/holder';
import {form_work_1_idcard, form_work_1_idcard_company, form_work_1_passport} from '@/forms/jobs/job';
import type {JobLine} from '../jobLine';
import {
  fetchFormWithHandlers,
  formWithHandlers,
  getHolderType,
  initialCommonAnswers,
  knownJobAnswers,
  newHolderTypePatch,
  pickAnswers,
  pickLists,
  warnAndCloseKeyboard,
} from './shared';
import {evaluateTruckAnswer, noSums, truckClasses} from './truckSums';

/** An insurer that has one sum insured for all lorries, and only offers journeys within Thailand. */
const BANGKOK = 'กรุงเทพประกันภัย';

/** Returns the additional data that the server's handler for typed answers needs in transport forms. */
const handlerArguments = (value: unknown, sumArr: readonly number[], calIns?: ValueMap) => ({
  calArr: truckClasses,
  sumArr,
  fnc: {covertFTS: convertFormatToStr(value), ...(calIns && {calIns})},
});

function lorryRules({assured_insurance_capital1}: PaymentRecord): ServerFormRules {
  // A sum that can't be read as a number counts as 0, so any positive total of the lorries then
  // exceeds it.
  const sumInsured = Number(convertFormatToStr(assured_insurance_capital1)) || 0;
  // Both handlers below share this step. It shows the warning itself and passes on only `sums` and
  // `patch`. With 1,000,000 insured, six lorries at 200,000 come to 1,200,000, so the user is
  // warned and the patch empties the amount per vehicle.
  const evaluateAnswer = (ref: string, value: unknown, values: ValueMap) => {
    const {exceedsSumInsured, ...result} = evaluateTruckAnswer(ref, value, values, sumInsured);
    if (exceedsSumInsured) warnAndCloseKeyboard({type: 'warn', header: 'จำนวนเงินเกินทุนประกัน'});
    return result;
  };
  return {
    onChange(answer, values, help) {
      const {sums, patch} = evaluateAnswer(answer.ref, convertFormatToStr(answer.value), values);
      // Hands the patch to the server's handler as `calIns` instead of merging it here, as
      // `onPick` does.
      return jobRules.onChange(answer, values, help, handlerArguments(answer.value, sums, patch));
    },
    // Selecting the number of lorries changes the sums insured. They are checked here, as the server's handler for
    // selected options doesn't receive them.
    onPick(field, option, values, help) {
      const {patch} = evaluateAnswer(field.ref ?? '', getLabelAndValue(field, option).value, values);
      // The patch comes last to win over the result of `jobRules`. Selecting "no" for `truck_10`,
      // for example, sets `truck_10_per_vehicle` to "0" and empties `truck_10_detail`.
      return {...jobRules.onPick(field, option, values, help), ...patch};
    },
  };
}

/**
 * Sends a sum of 0 for each class and no `calIns`, so nothing is compared with a sum insured.
 */
const otherRules: ServerFormRules = {
  ...jobRules,
  onChange: (answer, values, help) => jobRules.onChange(answer, values, help, handlerArguments(answer.value, noSums)),
};

/** Extends the rules of a form so that a new holder type also changes the policyholder's name and ID number. */
const holderRules = (record: PaymentRecord, rules: ServerFormRules): ServerFormRules => ({
  ...rules,
  onChange(answer, values, help) {
    const patch = rules.onChange?.(answer, values, help);
    // Entering the same holder type again must not replace the name and ID number.
    if (answer.ref !== 'type_holder' || answer.value === values.type_holder) return patch;
    return {...patch, ...newHolderTypePatch(record, String(answer.value), values)};
  },
});

/**
 * The keys must match those of `fetchAll`, as `loadJobForm` assigns each response to its request
 * by name. A response without a result arrives as an empty object.
 */
interface Results {
  detail: JobDetail;
  defaults: TransportLists;
  people: CovidDefaults;
  form: SentForm;
}

export const trans: JobLine<Results> = {
  // Used twice: as the answers before loading, and again in `loadJobForm` as a base beneath the
  // values of `buildForm`.
  initialAnswers: ({state}) => ({
    ...initialCommonAnswers(state),
    ...pickAnswers(state, ['groupproduct']),
    ...emptyValues('valueProvince', 'valueAmphoe', 'valueDistrict'),
    ...emptyValues('valueProvinceNew', 'valueAmphoeNew', 'valueDistrictNew'),
    ...pickLists({}, ['data_provinces', 'data_amphoes', 'data_districts']),
    ...pickLists({}, ['data_title', 'data_carreer', 'data_truck_total']),
    profile: {},
    type_holder: '',
    form_work_1_idcard: copyForm(form_work_1_idcard),
    form_work_1_idcard_company: copyForm(form_work_1_idcard_company),
    form_work_1_passport: copyForm(form_work_1_passport),
  }),

  fetchAll: ({item, state: {company, plan}, flow}) => ({
    detail: GET(GET_DETAIL_WORK(item.quo_num)),
    defaults: GET(GET_DEFAULT_WORK1TRANS),
    people: getShared(GET_COVID_DEFAULT),
    form: fetchFormWithHandlers({company, plan, flow}),
  }),

  buildForm({state}, {detail, defaults, people, form}) {
    const places = toList(detail.arr_address);
    const titles = toList(defaults.data_title);
    const locations = toList(defaults.data_location);
    // Needed before the values are put together, as it also decides which titles the user can
    // choose from.
    const type_holder = getHolderType(state, titles);
    const {company} = state;
    return {
      places,
      values: {
        ...knownJobAnswers(state, detail, titles),
        ...formWithHandlers(form),
        data_role: toList(people.personal),
        data_title: filterTitles(titles, type_holder),
        type_holder,
        ...pickLists(defaults, ['data_companies', 'data_distance', 'data_truck_total']),
        data_group: toList(defaults.data_group).filter((group) => group.company === company),
        data_location: company === BANGKOK ? locations.filter(({type}) => type === 'ในประเทศ') : locations,
        data_location_default: locations,
        data_type_car_trans: toList(defaults.data_type_car_trans).filter((type) => type.company?.includes(company)),
      },
    };
  },

  // The holder rules wrap either set, so a new holder type has the same effect for each insurer.
  rules: ({state}) => holderRules(state, state.company === BANGKOK ? lorryRules(state) : otherRules),
};
