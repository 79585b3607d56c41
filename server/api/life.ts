/*
 * Handles the life insurance journey in one route list: packages and premiums, the quotation PDF,
 * plan saving, the application and the signatures. The steps share the job held in `world`. Its
 * status is 'wait-info' when a new plan is saved, 'sign' once the application is stored and
 * 'wait-key' once the signatures are confirmed. Printing a quotation takes a number and stores a
 * PDF, and a later save can send that number back to `savePlan`.
 */
import {
  GENERATE_QUO_LIFE,
  GET_BEST_SELLER_LIFE,
  GET_COMPANIES_LIFE,
  GET_INFORMATION_LIFE,
  GET_LIFE_APPLICANT,
  GET_LIFE_CAMPAIGN,
  GET_LIFE_COMPANIES_KEY,
  GET_LIFE_DOCUMENT_FILES,
  GET_LIFE_KEY_PACKAGE,
  GET_PACKAGES_SET_LIFE,
  GET_PREMIUM_LIFE,
  GET_SIGN_URL,
  GET_SUMMARY_LIFE,
  SAVE_INFORMATION_LIFE,
  SAVE_PLAN_LIFE,
  SAVE_PLAN_LIFE_FOA,
  SAVE_PLAN_LIFE_KEY,
  SAVE_SIGN_APPLICANT,
  SIGN_APPLICANT,
  UPDATE_SIGN_METHOD,
} from '@/core/net/endpoints';
import type {OpenRecord} from '@/core/types/records';
import {now} from '../clock';
import {notFound, Refusal} from '../http/refusal';
import {get, post, type Route, type SignedCall} from '../http/routes';
import {lifeInsurers, logo} from '../seed/insurers';
import {lifePackages, lifePremium, lifeSummary} from '../seed/lifePackages';
import {toPdf} from '../world/document';
import {WEB} from '../world/files';
import {choosePlan} from '../world/job';
import {paper, view} from '../world/jobView';
import {amountOf, money} from '../world/money';
import {thaiDate} from '../world/papers';
import {saveQuotation} from './system/savedQuotation';
import {QUOTATION} from './system/waiting';

/**
 * Counts full years up to the date of the server's clock, from a year-month-day string. For
 * '2000-06-15', the result is 24 on 14 June 2025 and 25 from 15 June. `getMonth` counts from zero,
 * hence the `+ 1`.
 */
const ageOf = (birthDate: string) => {
  const [year, month, dayOfMonth] = birthDate.split('-').map(Number);
  const today = now();
  const hadBirthday = today.getMonth() + 1 > month || (today.getMonth() + 1 === month && today.getDate() >= dayOfMonth);
  return today.getFullYear() - year - (hadBirthday ? 0 : 1);
};

/**
 * Returns a handler instead of a list, so that a route can be declared with its file names fixed.
 * The insurers all get the same names, and the paths all lead to one manual.
 */
const files = (names: readonly string[]) => () =>
  lifeInsurers.map(({name}) => ({
    company: name,
    logo_path: logo(name),
    files: names.map((filename) => ({filename, path: `${WEB}/manual.pdf`})),
  }));

/** Saves a life plan; the quotation may have been issued under a number before. */
function savePlan(call: SignedCall, type_status: string) {
  const {body, world} = call;
  const {main = {}, additional = []} = body;
  // The sum starts at 0, so a plan without riders adds nothing to the main premium below.
  const riders = (additional as OpenRecord[]).reduce((sum, {premium}) => sum + amountOf(premium), 0);
  const company = body.company ?? main.company ?? lifeInsurers[0].name;
  // `||` makes a period total of 0 fall back to the premiums, just like a missing one. Without a
  // total, a main premium of 12000 and riders of 3000 and 1500 give an `amount_inc` of 16500.
  const plan = {
    p_name: main.name_package,
    company,
    company_url: logo(company),
    assured_insurance_capital1: amountOf(main.sum_insured),
    amount_inc: amountOf(body.total_premium_per_period) || amountOf(main.premium) + riders,
    amount_prb: 0,
    deductible: 0,
  };
  const own = {name_package: main.name_package, cusnop: main.name_package, type_status, prb: 'no', status: 'wait-info'};
  // A job that already has this number gets the plan chosen on it. The fields in `own`, including
  // the 'wait-info' status, are used only for a new job.
  const known = world.jobs.find(({quo_num}) => quo_num === body.quo_num);
  if (known) {
    choosePlan(known, plan, call.user);
    return {quo_num: known.quo_num};
  }
  // The number is added only if the request has one, so that an issued quotation keeps its number
  // when it becomes a job.
  return saveQuotation(call, 'LIFE', [plan], {...own, ...(body.quo_num ? {quo_num: body.quo_num} : {})});
}

/**
 * GET routes send the quotation number in the query and POST routes in the body, so this lookup
 * serves both.
 */
const jobOf = ({body, query, world, user}: SignedCall) => world.jobOf(body.quo_num ?? query.quo_num, user);

/**
 * Both the customer and the agent must have signed. A payer's signature isn't considered, and a
 * job without `signs` counts as unsigned.
 */
const isSigned = ({signs = {}}: OpenRecord) => Boolean(signs.img_sign && signs.img_sign_agent);

/**
 * The best-seller route copies the packages before sorting, because `sort` works in place and
 * would reorder the shared seed list for the other routes. It then keeps the five with the highest
 * `count`.
 */
export const life: Route[] = [
  get(GET_COMPANIES_LIFE, () =>
    lifeInsurers.map(({name}) => ({company: name, logo_path: logo(name), status: 'active'})),
  ),
  get(GET_LIFE_COMPANIES_KEY, () => lifeInsurers.map(({name}) => ({company: name, logo_path: logo(name)}))),
  post(GET_PACKAGES_SET_LIFE, ({body}) =>
    lifePackages.filter(({set_type, main}) =>
      body.company ? main.company === body.company : set_type === body.set_type,
    ),
  ),
  get(GET_BEST_SELLER_LIFE, () => [...lifePackages].sort((one, other) => other.count - one.count).slice(0, 5)),
  get(GET_LIFE_DOCUMENT_FILES, files(['ใบคำขอเอาประกันชีวิต', 'หนังสือยินยอมหักบัญชี'])),
  get(GET_LIFE_CAMPAIGN, files(['โบรชัวร์แผนออมทรัพย์', 'โบรชัวร์แผนสุขภาพ'])),
  post(
    GET_LIFE_KEY_PACKAGE,
    ({body}) => {
      const sets = lifePackages.filter(({main}) => main.company === body.company);
      // The set drops repeated names and keeps the order of first appearance, so a rider found in
      // several packages is offered once.
      const named = (covers: OpenRecord[]) =>
        [...new Set(covers.map(({name_package}) => name_package))].map((name) => ({label: name, value: name}));
      return {main: named(sets.map(({main}) => main)), additional: named(sets.flatMap(({additional}) => additional))};
    },
    {company: 'บริษัทประกัน'},
  ),
  post(
    GET_PREMIUM_LIFE,
    ({body}) => {
      const age = ageOf(body.birthDate);
      const known = lifePackages.find(({set_package_name}) => set_package_name === body.set_package_name);
      if (!known) throw notFound('แพ็กเกจ');
      // Both limits are inclusive: for a package from 20 to 60, the ages 20 and 60 pass, while 19
      // and 61 are refused.
      if (age < known.min_age || age > known.max_age)
        throw new Refusal(`แพ็กเกจนี้สำหรับอายุ ${known.min_age} - ${known.max_age} ปี`);
      // The computed age follows the spread, so it replaces an `age` sent in the body.
      return lifePremium({...body, age});
    },
    {set_package_name: 'แพ็กเกจ', main: 'แผนหลัก', birthDate: 'วันเกิด', sex: 'เพศ'},
  ),
  post(GET_SUMMARY_LIFE, ({body}) => lifeSummary({...body, age: Number(body.age)}), {main: 'แผนหลัก', age: 'อายุ'}),
  post(
    GENERATE_QUO_LIFE,
    async ({body, world}) => {
      // The number is needed first because it goes into the subtitle, the file name and the reply.
      const quo_num = world.nextQuotation();
      const {main, additional = []} = body;
      // The table lists the main plan before the riders. A cover without a sum insured shows its
      // `option` in that column.
      const data = await toPdf({
        title: 'ใบเสนอราคาประกันชีวิต',
        subtitle: `เลขที่ ${quo_num}   วันที่ ${thaiDate()}`,
        facts: [
          ['ชื่อผู้เอาประกัน', [body.title, body.name, body.lastname].filter(Boolean).join(' ')],
          ['อายุ', `${body.age} ปี`],
          ['งวดการชำระ', body.pay_period],
          ['เบี้ยต่องวด', `${money(body.total_premium_per_period)} บาท`],
        ],
        table: {
          heads: ['แบบประกัน', 'ทุนประกัน', 'เบี้ยต่อปี'],
          rows: [main, ...additional].map(({name_package, sum_insured, option, premium}: OpenRecord) => [
            name_package,
            money(sum_insured ?? option),
            money(premium),
          ]),
        },
      });
      const filename = `life_${quo_num}.pdf`;
      return {quo_num, filename, url: world.files.save({name: filename, type: 'application/pdf', data})};
    },
    {main: 'แผนหลัก', name: 'ชื่อ'},
  ),
  post(SAVE_PLAN_LIFE, (call) => savePlan(call, 'auto'), {main: 'แผนหลัก', name: 'ชื่อ'}),
  post(SAVE_PLAN_LIFE_KEY, (call) => savePlan(call, 'key'), {main: 'แผนหลัก', name: 'ชื่อ', company: 'บริษัทประกัน'}),
  post(SAVE_PLAN_LIFE_FOA, ({body, world, user}) => {
    // The user's own code comes after the spread and so wins over a `cuscode` in the body.
    world.prospects.push({...body, cuscode: user.profile.cuscode});
    return {};
  }),
  get(
    GET_INFORMATION_LIFE,
    (call) => {
      const job = jobOf(call);
      // A stored age comes first. If it is missing or 0, the birth date decides, and without
      // either the age is taken as 30.
      const age = Number(job.age) || (job.birthDate ? ageOf(job.birthDate) : 30);
      // Later entries win: the application's answers replace values from the view, and the fields
      // listed below replace both. The name therefore comes from the job even if the application
      // has another one.
      return {
        ...view(job),
        ...job.application,
        name: job.firstname ?? job.name.split(' ')[0],
        lastname: job.lastname ?? '',
        sex: job.sex ?? 'M',
        age,
        isAdult: age >= 20,
        pay_period: job.pay_period ?? 'รายปี',
        total_premium: job.total_premium ?? job.amount_inc,
        total_premium_per_period: job.total_premium_per_period ?? job.amount_inc,
        main: job.main ?? {
          name_package: job.p_name,
          sum_insured: job.assured_insurance_capital1,
          premium: job.amount_inc,
        },
        additional: job.additional ?? [],
        questionList: ['Q1', 'Q4', 'Q7', 'Q12'],
        questionList_payer: age >= 20 ? [] : ['Q4', 'Q7'],
      };
    },
    QUOTATION,
  ),
  post(
    SAVE_INFORMATION_LIFE,
    (call) => {
      const job = jobOf(call);
      // The new answers are merged over the old ones, so a request with only some fields keeps the
      // rest.
      job.application = {...job.application, ...call.body};
      job.status = 'sign';
      return {quo_num: job.quo_num};
    },
    QUOTATION,
  ),
  post(
    GET_LIFE_APPLICANT,
    (call) => {
      const job = jobOf(call);
      const {signs = {}} = job;
      return {
        applicant: paper('application', job),
        require_payer: false,
        is_sign: isSigned(job),
        sign_method: job.sign_method ?? '',
        is_main_sign: Boolean(signs.img_sign),
        is_payer_sign: Boolean(signs.img_sign_payer),
        is_agent_sign: Boolean(signs.img_sign_agent),
        location: signs.location ?? '',
        status: job.status,
      };
    },
    QUOTATION,
  ),
  post(
    UPDATE_SIGN_METHOD,
    (call) => {
      jobOf(call).sign_method = call.body.sign_method;
      return {};
    },
    {...QUOTATION, sign_method: 'วิธีลงลายมือชื่อ'},
  ),
  post(
    SIGN_APPLICANT,
    (call) => {
      const [signature] = call.files;
      if (!signature) throw new Refusal('กรุณาลงลายมือชื่อ');
      const job = jobOf(call);
      // The name of the upload field becomes the key in `signs`. `isSigned` later looks for
      // 'img_sign' and 'img_sign_agent', so the client has to use these names. The spread keeps
      // signatures from earlier calls.
      job.signs = {...job.signs, location: call.body.location, [signature.field]: call.world.files.save(signature)};
      return {};
    },
    QUOTATION,
  ),
  post(GET_SIGN_URL, (call) => ({url: `${WEB}/sign/${jobOf(call).quo_num}`}), QUOTATION),
  post(
    SAVE_SIGN_APPLICANT,
    (call) => {
      const job = jobOf(call);
      // A job at 'sign-succ' passes without a look at its signatures. In other states both must be
      // present.
      if (job.status !== 'sign-succ' && !isSigned(job)) throw new Refusal('กรุณาลงลายมือชื่อให้ครบ');
      job.status = 'wait-key';
      return {};
    },
    QUOTATION,
  ),
];
