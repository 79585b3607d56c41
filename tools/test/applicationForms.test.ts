import '../../server/environment';
import {runInNewContext} from 'node:vm';
import {isEmptyAnswer} from '@/core/forms/empty';
import {withoutRows} from '@/core/forms/fields';
import {checkRule, missingInSections} from '@/core/forms/sectionedForm';
import type {FormHelp} from '@/core/forms/serverRules';
import {isGroupShown, isSectionShown} from '@/core/forms/visibility';
import {getFlow} from '@/core/lib/jobs/flows';
import {api} from '@/core/net/request';
import type {NonMotorFlow} from '@/core/records/nonMotor';
import type {FieldOption, FormField, ValueMap} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';
import {answersTo, type JobLine} from '@/jobs/serverForm/jobLine';
import {accident} from '@/jobs/serverForm/lines/accident';
import {disease} from '@/jobs/serverForm/lines/disease';
import {health} from '@/jobs/serverForm/lines/health';
import {home} from '@/jobs/serverForm/lines/home';
import {miscell} from '@/jobs/serverForm/lines/miscell';
import {trans} from '@/jobs/serverForm/lines/trans';
import {travel} from '@/jobs/serverForm/lines/travel';
import {covid} from '../../server/api/covid';
import {defaults} from '../../server/api/default';
import {form} from '../../server/api/form';
import {nonmotor} from '../../server/api/nonmotor';
import {handedIn} from '../../server/api/system/handedIn';
import {insurersOf} from '../../server/seed/forms/application';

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
const journeys = [
  {travel_type: 'ต่างประเทศ', departure: 'ไทย (Thailand)', destination: 'ญี่ปุ่น'},
  {travel_type: 'ในประเทศ', departure: 'กรุงเทพมหานคร', destination: 'ไทย (Thailand)'},
].map((journey) => ({...journey, start_date: '2027-01-01', end_date: '2027-01-05'}));
const company = {title: 'บริษัท', name: 'วิชัย ขนส่ง จำกัด', lastname: ''};

/** The stand-in's answers, without the way there. */
const routes = [...covid, ...defaults, ...form, ...nonmotor, ...handedIn];
function answerAs(job: OpenRecord) {
  const call = {world: {jobOf: () => job}, user: {profile: {}}, query: {quo_num: job.quo_num}};
  jest.spyOn(api, 'any').mockImplementation(async ({url = '', data}) => {
    const route = routes.find(({path}) => path === url.split('?')[0]);
    const result = route?.answer({...call, body: data ?? {}} as never);
    return {ok: true, data: {success: true, result}} as never;
  });
}

/** The handlers run in a context of their own here, since the app's engine copies the postal table with each of them. */
const handler = (text: string) => {
  const run = runInNewContext(`(${text})`);
  return (...args: unknown[]) => JSON.parse(JSON.stringify(run(...args)));
};

const choicesOf = ({data, dataName}: FormField, values: ValueMap): FieldOption[] =>
  (data && typeof data !== 'string' ? data : values[data || dataName || '']) ?? [];

function textFor({ref = '', maxLength}: FormField) {
  if (/zipcode|postcode/.test(ref)) return '50200';
  return maxLength ? '1'.repeat(maxLength) : '12';
}

/**
 * Answers as a user does until nothing is missing; gives the fields of the group where they are stuck. `at` says which
 * option they choose; with the last ones they are foreigners.
 */
async function fillIn(flow: NonMotorFlow, line: JobLine, state: OpenRecord & {quo_num: string}, at: 0 | -1) {
  const job = {item: {quo_num: state.quo_num, type_insure: state.type_insure}, flow, state};
  answerAs(state);
  const {results} = await answersTo(line, job);
  const {values: loaded, places} = line.load(job, results, {isTele: false});
  let values: ValueMap = {...line.begin(job), ...loaded};
  const {function_str, select_str} = values;
  const help: FormHelp = {
    places,
    ...(function_str && {change: handler(function_str), pick: handler(select_str)}),
  };
  const rules = line.rules(job);
  const [definition] = values.form;

  const answer = (field: FormField, entry: FormField) => {
    const {ref = '', type, valueKey = 'value'} = field;
    const isOpen = field.inputProp?.editable ?? field.rule?.editable ?? true;
    if (type === 'INPUT') return isOpen && rules.onChange?.({ref, value: textFor(field), item: entry}, values, help);
    if (type === 'DATE_V2') return rules.onChange?.({ref, value: new Date(), item: entry}, values, help);
    const option = choicesOf(field, values).at(at);
    if (type === 'RADIO') return option && rules.onChange?.({ref, value: option[valueKey], item: entry}, values, help);
    return isOpen && option && rules.onPick?.(field, option, values, help);
  };

  const tried = new Set<string>();
  for (;;) {
    const {ruleRef} = checkRule(definition, values);
    const isMissing = ({ref = '', isRequire, rule}: FormField) =>
      (isRequire || rule?.require) &&
      (isEmptyAnswer(values[ref]) ||
        (ruleRef[ref] && !rules.anyLength && String(values[ref]).replace(/[-,]/g, '').length !== ruleRef[ref]));
    const entries: FormField[] = definition.section
      .filter((section: never) => isSectionShown(section, values))
      .flatMap(({section_form}: OpenRecord) => section_form.filter((group: never) => isGroupShown(group, values)))
      .flatMap(({form_input}: OpenRecord) => form_input);
    const next = entries
      .flatMap((entry) => (entry.rowitems ?? [entry]).map((field) => ({field, entry})))
      .find(({field}) => {
        const {ref = '', type} = field;
        const isNationality = at === -1 && type === 'RADIO' && /region/.test(ref);
        return (isMissing(field) || isNationality) && !tried.has(ref);
      });
    if (!next) break;
    tried.add(next.field.ref ?? '');
    values = {...values, ...(answer(next.field, next.entry) || {})};
  }
  const left = missingInSections(definition, values, rules.anyLength);
  return left ? withoutRows([left.entry]).map(({ref}) => ref) : [];
}

test.each(lines)('every insurer of %s has a form that can be filled in to its end', async (flow, line) => {
  const stuck: string[] = [];
  for (const insurer of [...insurersOf(flow), 'บริษัทอื่น'])
    for (const more of flow === 'TRAVEL' ? journeys : [{}, company])
      for (const plan of ['1', '2'])
        for (const at of [0, -1] as const) {
          const state = {...customer, type_insure: getFlow(flow), company: insurer, plan, coverage_id: plan, ...more};
          const missing = await fillIn(flow, line, state, at);
          if (missing.length) stuck.push(`${insurer} ${plan} ${at} ${JSON.stringify(more)}: ${missing.join(' ')}`);
        }
  expect(stuck).toEqual([]);
});
