import {NEW_WORK, RENEWED_WORK, TAKEN_OVER_WORK} from '@/constants/jobs/workTypes';
import {getFlow, lineOfBusinessName} from '@/core/lib/jobs/flows';
import type {MoneyValue} from '@/core/records/payment';
import type {PolicyFacts} from '@/core/records/policy';
import type {SaveQuotationRequest} from '@/core/records/quotation';
import {day} from '../../clock';
import {Refusal} from '../../http/refusal';
import type {SignedCall} from '../../http/routes';
import {accountHolderAsCustomer} from '../../seed/customers';
import {compulsoryPrice} from '../../seed/motorOptions';
import {choosePlan, type Job, type Plan} from '../../world/job';
import {amountOf} from '../../world/money';
import {nonMotorPlans, transportGoodsType} from '../../world/nonMotorPrices';
import {compulsoryPlan, keyedPlan, planOfText, toPlan} from '../../world/plans';
import {carriedOverData, isRenewed} from '../../world/renewal';

/** Fields of a request that `saveQuotation` converts or leaves out. It copies all others to the job. */
const omittedFields = [
  'plans',
  'package_chosse',
  'uuid',
  'cuscode',
  'selectprb',
  'selectcamera',
  'quo_num_old',
  'discount',
];

const copiedFields = (body: SaveQuotationRequest) =>
  Object.fromEntries(Object.entries(body).filter(([key]) => !omittedFields.includes(key)));

/**
 * Returns the type of work: new business, a renewal or a code transfer. Quotations from price checks have no
 * `type_work`. For a code transfer, their `type_status` is "code".
 */
const typeOfWork = ({quo_num_old, type_work, type_status}: SaveQuotationRequest) =>
  quo_num_old ? RENEWED_WORK : type_work || (type_status === 'code' ? TAKEN_OVER_WORK : NEW_WORK);

/**
 * Returns the requested insurance type, such as group cover, if it belongs to the line of business. Otherwise returns
 * the line of business itself.
 */
const insuranceType = ({type_insure}: SaveQuotationRequest, flow: string): string =>
  type_insure && lineOfBusinessName(type_insure) === getFlow(flow) ? type_insure : getFlow(flow);

/** Saves a quotation. A single plan is chosen automatically. If there are several plans, the user chooses one later. */
export function saveQuotation(
  {body, world, user}: SignedCall<SaveQuotationRequest>,
  flow: string,
  plans: Plan[],
  jobFields: Partial<Job>,
) {
  if (!plans.length) throw new Refusal('กรุณาเลือกแผนประกันอย่างน้อย 1 แผน');
  if (isRenewed(world, body.quo_num_old)) throw new Refusal('กรมธรรม์นี้ต่ออายุแล้ว');
  // If a member sends no name, the member is the customer.
  const customer = user.profile.type_agent === 'buy' && !body.name ? accountHolderAsCustomer(user) : undefined;
  const job: Job = {
    name: '',
    ...copiedFields(body),
    ...customer,
    quo_num: world.nextQuotation(),
    cuscode: user.profile.cuscode,
    flow,
    type_insure: insuranceType(body, flow),
    type_status: body.type_status ?? 'auto',
    type_work: typeOfWork(body),
    show_discount_ins: amountOf(body.discount),
    status: 'wait-key',
    submitted: false,
    datestart: day(),
    quo_num_old: body.quo_num_old ?? '',
    ...(body.name ? {firstname: body.name, name: [body.name, body.lastname].filter(Boolean).join(' ')} : {}),
    tel: body.tel || customer?.tel || '',
    plans,
    timeline: [],
    chanel_main: '',
    chanel: '',
    type_pay: Number(body.type_pay) || 0,
    ...jobFields,
  };
  if (plans.length === 1) choosePlan(job, plans[0], user);
  world.jobs.unshift(job);
  return {quo_num: job.quo_num};
}

const carFields = ({
  brandplan,
  yearplan,
  seriesplan,
  sub_seriesplan,
  no_car,
  idcar,
  id_motor2,
}: SaveQuotationRequest): Partial<Job> => ({
  brandplan,
  yearplan,
  seriesplan,
  sub_seriesplan,
  no_car,
  idcar: idcar ?? '',
  number_car: idcar ?? '',
  id_motor1: '',
  id_motor2: id_motor2 ?? '',
});

/** Saves a motor quotation from a price comparison, or a manually entered one for compulsory cover alone. */
export function saveComparedMotor(call: SignedCall<SaveQuotationRequest>) {
  const {body} = call;
  const prb = body.selectprb ?? 'no';
  const price = compulsoryPrice(body.no_car);
  const plans = body.plans ?? [];
  const isCompulsoryOnly = prb === 'yeson';
  const selectedPlans = isCompulsoryOnly
    ? // A manually entered quotation has its own price.
      plans.map((company) => compulsoryPlan(company, body.amount_prb || price))
    : plans.map((text) => planOfText(text, body.package_chosse ?? [], prb === 'yes' ? price : 0));
  return saveQuotation(call, 'AUTO', selectedPlans, {
    ...carFields(body),
    prb,
    camera: body.selectcamera ?? body.camera ?? 'no',
  });
}

/** Returns the manually entered plan of a request, or none if the insurer is missing. */
const enteredPlans = (body: SaveQuotationRequest, priceprb?: MoneyValue) =>
  body.company ? [keyedPlan(body, priceprb)] : [];

/** Saves a motor quotation that was manually entered, or made from a price check or a renewal offer. */
export function saveEnteredMotor(call: SignedCall<SaveQuotationRequest>) {
  const {body} = call;
  const {number_car = ''} = body;
  return saveQuotation(call, 'AUTO', enteredPlans(body, body.priceprb), {
    ...carFields({...body, idcar: number_car}),
    idcard: body.idcard,
    prb: body.prb,
    ...carriedOverData(call.world, body.quo_num_old),
  });
}

/** Returns the covers of a plan from a price comparison. For accident insurance, adds some of the search criteria. */
function coverOf(flow: string, criteria: PolicyFacts, coverage_id: string): PolicyFacts {
  const plan = nonMotorPlans(flow, criteria).find(({data}) => data.coverage_id === coverage_id);
  const covers = Object.entries(plan?.data ?? {}).filter(([name]) => /^(protect_|damage)\d/.test(name));
  const {personal, med, hap, funeral_fee} = criteria;
  const searched: PolicyFacts = {personal, med, hap, funeral_fee};
  return {...Object.fromEntries(covers), ...(flow === 'PA' && searched)};
}

/** Saves a non-motor quotation that was manually entered, or made from a price comparison or a renewal offer. */
export function saveNonMotor(call: SignedCall<SaveQuotationRequest>, flow: string) {
  const {body} = call;
  const planTexts = body.plans ?? [];
  const plans = planTexts.length
    ? planTexts.map((text) => {
        const [no, company_name, assured_insurance_capital1, amount_inc, coverage_id, plan] = text.split(',');
        return {
          ...coverOf(flow, body, coverage_id),
          ...toPlan({company_name, data: {no, assured_insurance_capital1, amount_inc, coverage_id}}),
          plan,
          groupproduct: transportGoodsType(flow),
        };
      })
    : enteredPlans(body);
  return saveQuotation(call, flow, plans, {prb: 'no'});
}
