/*
 * Runs the app's job forms against the mock server's route handlers in one process, and checks
 * that users can complete them. `addSale` makes one sale known to the handlers, `open` loads its
 * form, and `fillIn` answers the fields one by one, merging each patch from the line's rules into
 * the values. `answerWith` replaces the previous mock of `api.any`, so a sale has to be added
 * before its form is opened, and sales can't be tested in parallel. Tests that cover many
 * combinations collect their faults in a list, so that one run reports all of them.
 */
import '../../server/environment';
import {runInNewContext} from 'node:vm';
import {isEmptyAnswer} from '@/core/forms/empty';
import {flattenRows} from '@/core/forms/fields';
import {toList} from '@/core/forms/given';
import {
  checkRule,
  findMissingInSections,
  findShownField,
  getFieldGroups,
  getFormFields,
  getRefbyAPIForm,
} from '@/core/forms/sectionedForm';
import type {FormHelp} from '@/core/forms/serverRules';
import {isGroupShown, isSectionShown} from '@/core/forms/visibility';
import {getFlow} from '@/core/lib/jobs/flows';
import {getServiceURL} from '@/core/lib/jobs/servicePickers';
import {api, GET, POST} from '@/core/net/request';
import type {ComparedFlow, NonMotorFlow} from '@/core/records/nonMotor';
import type {FieldOption, FormField, ValueMap} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';
import type {JobLine} from '@/jobs/serverForm/jobLine';
import {accident} from '@/jobs/serverForm/lines/accident';
import {disease} from '@/jobs/serverForm/lines/disease';
import {health} from '@/jobs/serverForm/lines/health';
import {home} from '@/jobs/serverForm/lines/home';
import {miscell} from '@/jobs/serverForm/lines/miscell';
import {trans} from '@/jobs/serverForm/lines/trans';
import {travel} from '@/jobs/serverForm/lines/travel';
import {loadJobForm} from '@/jobs/serverForm/loadJobForm';
import {initialPaymentValues} from '@/payment/family/initialPaymentValues';
import {nonMotorQuotationBody, nonMotorQuotationItem} from '@/quoting/nonmotor/planRequest';
import {priceSearchBody} from '@/quoting/nonmotor/priceSearchBody';
import {getSaveRequest} from '@/quoting/quotation/getSaveRequest';
import {covid} from '../../server/api/covid';
import {defaults} from '../../server/api/default';
import {form} from '../../server/api/form';
import {nonmotor} from '../../server/api/nonmotor';
import {payable} from '../../server/api/system/payable';
import {submission} from '../../server/api/system/submission';
import {waiting} from '../../server/api/system/waiting';
import {postalRows} from '../../server/seed/addresses';
import {insurersOf} from '../../server/seed/forms/application';
import {INCOME, searchDefaults} from '../../server/seed/nonMotorLists';
import {nonMotorPlans} from '../../server/world/nonMotorPrices';
import {World} from '../../server/world/world';

// These tests create no PDFs, and `pdfkit` doesn't load alongside the app's modules.
jest.mock('pdfkit', () => ({}));

const lines: [NonMotorFlow, JobLine][] = [
  ['HEALTH', health],
  ['PA', accident],
  ['HOME', home],
  ['RISK', home],
  ['TRAVEL', travel],
  ['TRANS', trans],
  ['DISEASE', disease],
  ['MISCELL', miscell],
];

/**
 * The parts of the address belong together: a test expects the form to offer this `amphoe` and
 * `district`, and `textFor` types the same postcode.
 */
const customer = {
  quo_num: 'KV1',
  title: 'นาย',
  name: 'วิชัย พูนผล',
  lastname: 'พูนผล',
  tel: '0820000001',
  idcard: '3100700000101',
  birthDate: '1977-02-15',
  province: 'เชียงใหม่',
  amphoe: 'เมืองเชียงใหม่',
  district: 'พระสิงห์',
  zipcode: '50200',
  assured_insurance_capital1: '1,000,000',
  groupproduct: 'ผ้า',
  personal: '3',
  type: 'บ้าน',
};
/**
 * Tests pick these by index: the first journey crosses the border, the second is a domestic one.
 */
const journeys = [
  {travel_type: 'ต่างประเทศ', departure: 'ไทย (Thailand)', destination: 'ญี่ปุ่น'},
  {travel_type: 'ในประเทศ', departure: 'กรุงเทพมหานคร', destination: 'ไทย (Thailand)'},
].map((journey) => ({...journey, start_date: '2027-01-01', end_date: '2027-01-05'}));
const company = {title: 'บริษัท', name: 'วิชัย ขนส่ง จำกัด', lastname: '', birthDate: ''};
const foreigner = {idcard: 'AA1234567'};
/** Returns the data of a sale for each kind of policyholder: a Thai, a foreigner and a company. */
const addHolders = (sale: OpenRecord): OpenRecord[] => [sale, {...sale, ...foreigner}, {...sale, ...company}];

/**
 * `answerWith` takes the first route with a matching path, so the order of these lists decides
 * between duplicates.
 */
const routes = [...covid, ...defaults, ...form, ...nonmotor, ...payable, ...waiting, ...submission];
/** Mocks the requests of the app with the mock server's route handlers, without a network. */
const answerWith = (call: object) =>
  jest.spyOn(api, 'any').mockImplementation(async ({url = '', data}) => {
    // For `/a?quo_num=KV1`, the path is `/a` and the handler gets `{quo_num: 'KV1'}` as its query.
    // Without a question mark, `query` is undefined, which gives an empty object.
    const [asked, query] = url.split('?');
    const route = routes.find(({path}) => path === asked);
    const given = {query: Object.fromEntries(new URLSearchParams(query)), body: data ?? {}};
    // A path without a route still gets a successful response, but its `result` is undefined.
    // `given` comes last, so the query and body of the request override those in `call`.
    return {ok: true, data: {success: true, result: await route?.answer({...call, ...given} as never)}} as never;
  });

/**
 * Evaluates the source of a form handler in a `vm` context. The app's own engine would be slower, as it has to copy the
 * postcode table.
 */
const handler = (text: string) => {
  // The parentheses turn the function's source into an expression, so that the script evaluates to
  // the function itself. It is compiled once and then reused for each call.
  const run = runInNewContext(`(${text})`);
  // Objects from another context have that context's prototypes. The round trip through JSON
  // rebuilds them with those of the test. It also means that a script has to return a JSON value,
  // as parsing `undefined` throws.
  return (...args: unknown[]) => JSON.parse(JSON.stringify(run(...args)));
};

/**
 * A field either holds its options itself or names the key in `values` where they are. With `data:
 * 'data_districts_new'`, the options are those in `values.data_districts_new`, which may change
 * after each answer.
 */
const choicesOf = ({data, dataName}: FormField, values: ValueMap): FieldOption[] =>
  (data && typeof data !== 'string' ? data : values[data || dataName || '']) ?? [];

/**
 * Uses the full `maxLength`, since `fillIn` treats an answer of the wrong length as missing: a
 * limit of 13 gives thirteen digits. Postcodes are handled first, as they have to exist for the
 * places to be found.
 */
function textFor({ref = '', maxLength}: FormField) {
  if (/zipcode|postcode/.test(ref)) return '50200';
  return maxLength ? '1'.repeat(maxLength) : '12';
}

/** Lets the mock server know a sale to `customer`. */
function addSale(flow: NonMotorFlow, more: OpenRecord) {
  const state = {...customer, type_insure: getFlow(flow), plan: '1', coverage_id: '1', ...more};
  // `jobOf` ignores its arguments, so the handlers find this sale whatever number they ask for.
  answerWith({world: {jobOf: () => state}, user: {profile: {}}});
  return state;
}

/** Opens a job form. Returns its initial answers (`start`), its rules, and the data that the rules need (`help`). */
async function open(flow: NonMotorFlow, line: JobLine, state: OpenRecord & {quo_num: string}) {
  const job = {item: {quo_num: state.quo_num, type_insure: state.type_insure}, flow, state};
  const {result} = await loadJobForm(line, job, {isTele: false});
  const {places, values} = result!;
  const {function_str, select_str} = values;
  // The server sends its form scripts as source text. A form without `function_str` gets no
  // handlers, and the rules then have just the places. A form that has it must also have
  // `select_str`.
  const help: FormHelp = {
    places,
    ...(function_str && {change: handler(function_str), pick: handler(select_str)}),
  };
  return {start: values, help, rules: line.rules(job)};
}

/**
 * Visibility depends on the answers, so this has to be called again with the new values after each
 * change. An entry may be a row that holds several fields in `rowitems`.
 */
const shownEntries = (values: ValueMap): FormField[] =>
  values.form[0].section
    .filter((section: never) => isSectionShown(section, values))
    .flatMap(({section_form}: OpenRecord) => section_form.filter((group: never) => isGroupShown(group, values)))
    .flatMap(({form_input}: OpenRecord) => form_input);

/**
 * Fills in a form as a user does, until no answer is missing. Returns the keys of the field or row where the user gets
 * stuck, if any. Selects the first option of each field (`at` is 0) or the last one (-1). With the last options, the
 * customer is a foreigner.
 */
async function fillIn(flow: NonMotorFlow, line: JobLine, state: OpenRecord & {quo_num: string}, at: 0 | -1) {
  const {start, help, rules} = await open(flow, line, state);
  let values = start;
  const [definition] = values.form;

  // Returns the patch for the values, or something falsy if the field is read-only or has no
  // options. Radio buttons report a bare value to `onChange`, while other choices pass the whole
  // option to `onPick`.
  const answer = (field: FormField, entry: FormField) => {
    const {ref = '', type, valueKey = 'value'} = field;
    const isOpen = field.inputProp?.editable ?? field.rule?.editable ?? true;
    if (type === 'INPUT') return isOpen && rules.onChange?.({ref, value: textFor(field), item: entry}, values, help);
    if (type === 'DATE_V2') return rules.onChange?.({ref, value: new Date(), item: entry}, values, help);
    const option = choicesOf(field, values).at(at);
    if (type === 'RADIO') return option && rules.onChange?.({ref, value: option[valueKey], item: entry}, values, help);
    return isOpen && option && rules.onPick?.(field, option, values, help);
  };

  // Each key is answered at most once, which guarantees that the loop ends. If a later answer
  // clears an earlier one, that field is not filled in again.
  const tried = new Set<string>();
  for (;;) {
    const {ruleRef} = checkRule(definition, values);
    // Separators don't count towards the length: `3-1007-00000-10-1` has 13 characters without its
    // hyphens and meets a required length of 13. A longer answer is as wrong as a shorter one,
    // unless the line sets `anyLength`.
    const isMissing = ({ref = '', isRequire, rule}: FormField) =>
      (isRequire || rule?.require) &&
      (isEmptyAnswer(values[ref]) ||
        (ruleRef[ref] && !rules.anyLength && String(values[ref]).replace(/[-,]/g, '').length !== ruleRef[ref]));
    const next = shownEntries(values)
      .flatMap((entry) => (entry.rowitems ?? [entry]).map((field) => ({field, entry})))
      .find(({field}) => {
        const {ref = '', type} = field;
        // The nationality may be preset and thus not missing. It is answered anyway, as the last
        // options would otherwise never turn the customer into a foreigner.
        const isNationality = at === -1 && type === 'RADIO' && /region/.test(ref);
        return (isMissing(field) || isNationality) && !tried.has(ref);
      });
    if (!next) break;
    tried.add(next.field.ref ?? '');
    values = {...values, ...(answer(next.field, next.entry) || {})};
  }
  // The verdict comes from the app's own check rather than from `isMissing`, which just chooses
  // the next field to answer.
  const left = findMissingInSections(definition, values, rules.anyLength);
  return left ? flattenRows([left.entry]).map(({ref}) => ref) : [];
}

test.each(lines)("every insurer's job form for %s can be completed", async (flow, line) => {
  const stuck: string[] = [];
  for (const insurer of [...insurersOf(flow), 'บริษัทอื่น'])
    for (const more of flow === 'TRAVEL' ? journeys.flatMap(addHolders) : addHolders({}))
      for (const plan of ['1', '2'])
        for (const at of [0, -1] as const) {
          // Each insurer gets 3 holders × 2 plans × 2 ends of the option lists, that is 12 forms,
          // or 24 for travel with its two journeys. Both `plan` and `coverage_id` are set, so that
          // a form can depend on either.
          const state = addSale(flow, {company: insurer, plan, coverage_id: plan, ...more});
          const missing = await fillIn(flow, line, state, at);
          if (missing.length) stuck.push(`${insurer} ${plan} ${at} ${JSON.stringify(more)}: ${missing.join(' ')}`);
        }
  expect(stuck).toEqual([]);
});

/** The sales to `customer` for which a line of business may have different forms. */
const salesOf = (flow: NonMotorFlow) =>
  [...insurersOf(flow), 'บริษัทอื่น'].flatMap((insurer) =>
    (flow === 'TRAVEL' ? journeys : [{plan: '1'}, {plan: '2'}]).map((more) => ({company: insurer, ...more})),
  );

test.each(lines)(
  'the job forms for %s only have fields and conditions that the app can fill in',
  async (flow, line) => {
    const faults: string[] = [];
    for (const sale of salesOf(flow)) {
      const {start} = await open(flow, line, addSale(flow, sale));
      const note = (fault: string) => faults.push(`${JSON.stringify(sale)}: ${fault}`);
      // A condition can refer to an initial value, to a field of the form or to `show`. With any
      // other key, no answer could ever fulfil it.
      const known = new Set([...Object.keys(start), ...getFormFields(start.form).map(({ref}) => ref), 'show']);
      for (const {ref} of getFieldGroups(start.form).flatMap(({form_condition}) => toList(form_condition)))
        if (!known.has(ref)) note(`nobody answers ${ref}`);

      const offered = choicesOf(findShownField(start.form[0], start, 'sendtype') ?? {}, start);
      const elsewhere = {...start, sendtype: 'ที่อยู่ใหม่'};
      const asksForAddress = Boolean(findShownField(start.form[0], elsewhere, 'zipcode_new'));
      // Works in both directions: the option for another address must not lead to a form without
      // address fields, and such fields must not exist if the option isn't offered.
      if (asksForAddress !== offered.some(({value}) => value === 'ที่อยู่ใหม่')) note('the other delivery address');
    }
    expect(faults).toEqual([]);
  },
);

test.each(lines)('the job forms for %s open the places around the known address', async (flow, line) => {
  const state = addSale(flow, {company: 'บริษัทอื่น', ...(flow === 'TRAVEL' && journeys[1])});
  const {start} = await open(flow, line, state);
  for (const place of ['amphoe', 'district'] as const) {
    const field = findShownField(start.form[0], start, place)!;
    const names = choicesOf(field, start).map(({[field.labelKey ?? 'label']: name}) => name);
    // A read-only field is skipped, as the user can't choose from its list.
    if (field.inputProp?.editable !== false) expect(names).toContain(customer[place]);
  }
});

test.each([
  ['abisme1-1', ['family_name1']],
  ['abisme1-3', ['family_name1', 'family_name2', 'family_name3']],
])('the home insurance form asks for the family members that the plan %s covers', async (coverage_id, members) => {
  const {start} = await open('HOME', home, addSale('HOME', {company: 'ไอโออิ กรุงเทพประกันภัย', coverage_id}));
  const required = Object.keys(getRefbyAPIForm(start.form[0], start));
  // Compares the complete list, so a name too many fails like a missing one.
  expect(required.filter((ref) => ref.startsWith('family_name'))).toEqual(members);
});

test.each([
  ['กรุงเทพมหานคร', 'ไทย (Thailand)', false],
  ['เชียงใหม่', 'ภูเก็ต', false],
  ['ไทย (Thailand)', 'ญี่ปุ่น', true],
  ['ญี่ปุ่น (Japan)', 'ไทย (Thailand)', true],
])('only journeys across the border require a passport (%s – %s)', async (departure, destination, crosses) => {
  const travel_type = crosses ? 'ต่างประเทศ' : 'ในประเทศ';
  const journey = {company: 'แอกซ่าประกันภัย', travel_type, departure, destination};
  const {start} = await open('TRAVEL', travel, addSale('TRAVEL', journey));
  // Users can still change the destination of a domestic journey in the job form, so another one is tested.
  const answers = {...start, region: 'ไทย', ...(!crosses && {destination: 'ระยอง'})};
  expect(flattenRows(shownEntries(answers)).some(({format}) => format === 'passport')).toBe(crosses);
});

test("fills in the places of a delivery address that the server's handlers don't know", async () => {
  const sale = addSale('TRAVEL', {company: 'แอกซ่าประกันภัย', ...journeys[0]});
  const {start, help, rules} = await open('TRAVEL', travel, sale);
  // These handlers merely hand back what they are given, so the places expected below have to come
  // from the app's rules and `help.places`.
  const simple = {places: help.places, change: handler('(call) => call.obj'), pick: handler('(ref, answer) => answer')};

  // The postcode alone settles the province and the `amphoe`, but not the district, which is
  // picked from the list that this step puts into `typed`.
  const typed = {...start, ...rules.onChange?.({ref: 'zipcode_new', value: '50200'}, start, simple)};
  expect(typed).toMatchObject({zipcode_new: '50200', province_new: 'เชียงใหม่', amphoe_new: 'เมืองเชียงใหม่'});
  const field = {ref: 'district_new', data: 'data_districts_new'};
  const option = choicesOf(field, typed).find(({label}) => label === 'พระสิงห์')!;
  expect(rules.onPick?.(field, option, typed, simple)).toEqual({district_new: 'พระสิงห์', zipcode_new: '50200'});
});

/**
 * Keeps every row of such a postcode, not one per province, so that each of its districts is
 * tested.
 */
const inTwoProvinces = postalRows.filter(({zipcode, province}) =>
  postalRows.some((other) => other.zipcode === zipcode && other.province !== province),
);

test.each(lines)('the job form for %s sets the right province for a postcode in two provinces', async (flow, line) => {
  const {province, amphoe, district, zipcode, ...state} = addSale(flow, {company: 'บริษัทอื่น'});
  const {start, help, rules} = await open(flow, line, state);

  for (const suffix of ['', '_new']) {
    const wrong = inTwoProvinces.filter((row) => {
      // The fields that end in `_new` are shown only for this way of delivery.
      let values: ValueMap = {...start, sendtype: 'ที่อยู่ใหม่'};
      const typed = {ref: `zipcode${suffix}`, value: row.zipcode, item: {}};
      values = {...values, ...rules.onChange?.(typed, values, help)};
      // The order matters: each pick can change the options of the next field, so the field and
      // its options are looked up again in the latest values. If no option matches, the values
      // stay as they are and the comparison below reports the row.
      for (const place of ['amphoe', 'district'] as const) {
        const field = flattenRows(shownEntries(values)).find(({ref}) => ref === place + suffix)!;
        const option = choicesOf(field, values).find(({[field.labelKey ?? 'label']: label}) => label === row[place]);
        values = {...values, ...(option && rules.onPick?.(field, option, values, help))};
      }
      return ['province', 'amphoe', 'district', 'zipcode'].some(
        (part) => values[part + suffix] !== row[part as 'zipcode'],
      );
    });
    expect(wrong.map((row) => [suffix, row.zipcode, row.amphoe, row.district].join(' '))).toEqual([]);
  }
});

/**
 * The year is in the Buddhist era: 2520 − 543 = 1977, the same birthday as that of `customer`.
 */
const born = {birth_day: '15', birth_month: '02', birth_year: '2520'};
const {province, amphoe, district, zipcode} = customer;
/** The answers to the price search of each line of business. */
const searches: [ComparedFlow, OpenRecord][] = [
  ['HEALTH', born],
  ['PA', {...born, carreer: 'ค้าขาย'}],
  ['HOME', {province, amphoe, district, zipcode}],
  ['TRAVEL', journeys[0]],
  ['TRANS', {}],
  ['MISCELL', {type_insure: INCOME, ...born}],
];

test.each(searches)('the job form for %s can be completed for every plan of a price search', async (flow, answers) => {
  const world = new World(() => {});
  // Uses a real `World` instead of a fixed sale, because the quotation that is saved below has to
  // be found again by its number.
  answerWith({world, user: world.find('KV10001')});
  const line = new Map(lines).get(flow)!;
  const header = getFlow(flow);
  const items = priceSearchBody(flow, header, {...searchDefaults[flow], ...answers}, answers);
  const comparison = {flow, header, items, values: {...answers, name: 'มานี มีนา'}};
  const stuck: string[] = [];
  for (const plan of nonMotorPlans(flow, items)) {
    // Follows a plan through the app: it becomes a quotation, which is saved, loaded again as
    // payment details and converted to the form's initial state. Data that gets lost on the way
    // shows up as a field that can't be filled in.
    const request = nonMotorQuotationBody(comparison, [plan]);
    const issued = nonMotorQuotationItem(comparison, request, {url: '', url_img: '', filename: ''});
    const [path, body] = getSaveRequest(issued)!;
    const {quo_num} = (await POST(path, body)).result;
    const detail = (await GET(getServiceURL('payment', flow, quo_num)!)).result;
    const missing = await fillIn(flow, line, initialPaymentValues(detail, {quo_num}, flow), 0);
    if (missing.length) stuck.push(`${plan.company_name} ${plan.data.plan}: ${missing.join(' ')}`);
  }
  expect(stuck).toEqual([]);
});
