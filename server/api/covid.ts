/*
 * Sells COVID policies: it lists the plans, saves the chosen one as a quotation, takes the order
 * and reports on it afterwards. Later calls find the saved job through `requestedJob`, and
 * `submitOrder` adds the customer's data and files to it. Only submitted jobs appear in the
 * follow-up list. The app's form and the job use `name` differently, so `insuredFields` converts
 * it on the way in and GET_DETAIL_PLAN_COVID converts it back.
 */
import {convertStrToFormat} from '@/core/lib/text/formats';
import {
  GEN_COVID_COVER,
  GET_COVID_DEFAULT,
  GET_COVID_PLAN,
  GET_DETAIL_FOLLOW_COVID,
  GET_DETAIL_PLAN_COVID,
  GET_FOLLOW_COVID_ALL,
  SAVE_COVID_PAYMENT,
  SAVE_COVID_PLAN,
} from '@/core/net/endpoints';
import type {
  CovidApplication,
  CovidDefaults,
  CovidFollowDetail,
  CovidOrder,
  SavedCovidSale,
} from '@/core/records/covid';
import type {FollowCovidItem} from '@/core/records/job';
import {Refusal} from '../http/refusal';
import {get, post, type Route, type SignedCall} from '../http/routes';
import {postalRows} from '../seed/addresses';
import {covidPlans} from '../seed/covidPlans';
import {birthLists, careers, relations} from '../seed/formLists';
import {logo} from '../seed/insurers';
import {titles} from '../seed/options';
import type {Job, Plan} from '../world/job';
import {isPolicyOut, paper, view} from '../world/jobView';
import {submitJob} from '../world/progress';
import {QUOTATION, requestedJob} from './requestedJob';
import {saveQuotation} from './system/savedQuotation';

/**
 * Both the company and the package name must match. Otherwise the first plan is used, so callers
 * needn't handle a missing plan.
 */
const planOf = ({company, name_product}: Pick<Job, 'company' | 'name_product'>) =>
  covidPlans.find((plan) => plan.company === company && plan.name_package === name_product) ?? covidPlans[0];

/** Returns the fields of a job that contain the name and phone number of the insured. */
const insuredFields = ({name, lastname, telplan}: CovidApplication): Partial<Job> => {
  // Leaves out a missing part, so a customer without a last name gets no trailing space.
  const nameplan = [name, lastname].filter(Boolean).join(' ');
  // The form's `name` is only the first name, while the job's `name` is the full name.
  return {firstname: name, name: nameplan, nameplan, tel: telplan};
};

function savePlan(call: SignedCall<CovidApplication>) {
  const {body} = call;
  const {company, name_product} = body;
  // The insured capital comes from the plan list, but the price is the one that the app sent.
  const plan: Plan = {
    p_name: name_product,
    company,
    company_url: logo(company),
    assured_insurance_capital1: Number(planOf(body).detail3),
    amount_inc: Number(body.beanet_price),
    amount_prb: 0,
    deductible: 0,
  };
  return saveQuotation(call, 'COVID', [plan], {prb: 'no', ...insuredFields(body)});
}

/**
 * Submits the order for a COVID policy. Requires a copy of the ID card, and either a payment by Thai QR or a payment
 * slip.
 */
function submitOrder(call: SignedCall<CovidOrder>) {
  const {body, files, world} = call;
  const job = requestedJob(call);
  // Looks only at the name of the upload field, not at the content of the file.
  const hasFile = (name: string) => files.some(({field}) => field === name);
  // All checks come before the first change, so a refused order leaves the job as it was and can
  // be sent again.
  if (job.submitted) throw new Refusal('รายการนี้สั่งซื้อกรมธรรม์แล้ว');
  if (!hasFile('img_covid_idcard')) throw new Refusal('กรุณาแนบสำเนาบัตรประชาชน');
  // For "qrcode", the job must already have the status "tran-succ", and no slip is needed. Any
  // other value of `clickbank` requires the slip.
  if (body.clickbank === 'qrcode' ? job.status !== 'tran-succ' : !hasFile('img_covid_bill'))
    throw new Refusal(body.clickbank === 'qrcode' ? 'ยังไม่ได้รับการชำระเงิน' : 'กรุณาแนบสลิปการโอนเงิน');
  // `insuredFields` must come after `body`, or the first name in `body.name` would replace the
  // full name.
  Object.assign(job, body, insuredFields(body));
  // Each result is stored under the name of its upload field, which is where
  // GET_DETAIL_FOLLOW_COVID reads `img_covid_idcard` and `img_covid_bill`. If two files share a
  // field, the later one stays on the job.
  Object.assign(job, Object.fromEntries(files.map((file) => [file.field, world.files.save(file)])));
  // Runs last, when the job already has the customer's data and files.
  submitJob(job);
  return {quo_num: job.quo_num};
}

export const covid: Route[] = [
  get(GET_COVID_PLAN, () => covidPlans),
  get(
    GET_COVID_DEFAULT,
    (): CovidDefaults => ({
      address: postalRows,
      per_tax: 0.03,
      data_title: titles,
      career: careers,
      personal: relations,
      ...birthLists(),
    }),
  ),
  post(SAVE_COVID_PLAN, savePlan, {company: 'บริษัทประกัน', name: 'ชื่อ', idcard: 'เลขบัตรประชาชน'}),
  get(
    GET_DETAIL_PLAN_COVID,
    (call): SavedCovidSale => {
      const job = requestedJob(call);
      // The fields after `view(job)` replace its values. `name` becomes the first name again, as
      // the form expects, and `package` is a list even though it holds one plan.
      return {...view(job), name: job.firstname, Sex: job.sex, birthDate: job.date_birthday, package: [planOf(job)]};
    },
    QUOTATION,
  ),
  post(SAVE_COVID_PAYMENT, submitOrder, QUOTATION),
  post(GEN_COVID_COVER, (call) => ({url: paper('covernote', requestedJob(call))}), QUOTATION),
  get(GET_FOLLOW_COVID_ALL, ({world, user}) =>
    world
      .jobsOf(user)
      .filter(({flow, submitted}) => flow === 'COVID' && submitted)
      .map((job): FollowCovidItem => ({...job, com_tax: job.comtax, status_com: 'รอจ่าย'})),
  ),
  get(
    GET_DETAIL_FOLLOW_COVID,
    (call): CovidFollowDetail => {
      // `file_ins` gets a link only once `isPolicyOut` is true. Just the ending is replaced, so
      // "policy.pdf" becomes "policy.png".
      const job = requestedJob(call);
      const {nameplan, telplan, idcard, email, date_birthday, address, district, amphoe, province, zipcode} = job;
      const {company, name_product, personal, date_warranty, date_exp, beanet_price, combefore, tax, comtax} = job;
      return {
        // The dates are formatted here, as the app displays them as they are.
        customer: {nameplan, telplan, idcard, email, date_birthday: convertStrToFormat(date_birthday, 'date')},
        cus_address: {address, district, amphoe, province, zipcode},
        insurance: {
          typeins: job.typecovid,
          company,
          name_product,
          personal,
          datekey: convertStrToFormat(job.datestart, 'date'),
          date_warranty: convertStrToFormat(date_warranty, 'date'),
          date_exp: convertStrToFormat(date_exp, 'date'),
        },
        coverage: planOf(job),
        other: {
          beanet_price,
          combefore,
          tax,
          comtax,
          status_com: 'รอจ่าย',
          // The app displays the policy as an image, not as a PDF.
          file_ins: isPolicyOut(job) ? paper('policy', job).replace(/pdf$/, 'png') : '',
          file1: job.img_covid_idcard ?? '',
          file2: job.img_covid_bill ?? '',
        },
      };
    },
    QUOTATION,
  ),
];
