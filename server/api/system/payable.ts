import {
  GET_CAL_COM,
  GET_COM_CHEER,
  GET_DETAIL_PLAN,
  GET_DETAIL_PLAN_DISEASE,
  GET_DETAIL_PLAN_GROUP,
  GET_DETAIL_PLAN_HEALTH,
  GET_DETAIL_PLAN_HOME,
  GET_DETAIL_PLAN_LIFE,
  GET_DETAIL_PLAN_MISCELL,
  GET_DETAIL_PLAN_PA,
  GET_DETAIL_PLAN_RISK,
  GET_DETAIL_PLAN_TRANS,
  GET_DETAIL_PLAN_TRAVEL,
} from '@/core/net/endpoints';
import type {ExtraCommission, InstalmentRules, PaymentDetail} from '@/core/records/payment';
import {get, post, type Route, type SignedCall} from '../../http/routes';
import {gifts} from '../../seed/coupons';
import {insurerAccount, isElectronic, SOMPO} from '../../seed/insurers';
import {periods} from '../../seed/lifePackages';
import {installmentConditions, installmentCost} from '../../seed/motorOptions';
import {banks} from '../../seed/options';
import type {Account} from '../../world/account';
import {FUND, fundPart} from '../../world/fund';
import {type Job, listPriceAndGrossCommission} from '../../world/job';
import {paper, view} from '../../world/jobView';
import {amountOf, baht} from '../../world/money';
import {QUOTATION} from '../requestedJob';

/** Source code of a function that the app runs to get the highest discount that tele-sales staff may give. */
const highestDiscount = `function (payment) {
  var share = payment.type_pay >= 3 ? 0.02 : 0.05;
  return Math.floor(payment.summary_inc_prb * share);
}`;

/** Usage codes of big cars, which have stricter instalment conditions. */
const bigCars = ['210', '220', '230', '320'];

/**
 * Returns the vehicle's group, on which the instalment conditions depend: "T" for taxis, "M" for motorcycles, "B" for
 * big cars and "A" for all others.
 */
function instalmentGroup(usage: unknown) {
  if (usage === '730') return 'T';
  if (String(usage).startsWith('6')) return 'M';
  return bigCars.includes(String(usage)) ? 'B' : 'A';
}

export const installmentRules = (usage: unknown, type?: unknown): InstalmentRules => ({
  data_type_installment: installmentConditions(String(usage) === '730'),
  status_vip: false,
  detail: instalmentGroup(usage),
  type_pay_campaign: type === '3' ? 6 : null,
  per_install: installmentCost,
});

const insurerLists: Pick<PaymentDetail, 'data_bank_sompo' | 'data_card_sompo'> = {
  data_bank_sompo: banks.map(({label}, index) => ({bank_name: label, bank_code: String(index + 1).padStart(3, '0')})),
  data_card_sompo: ['VISA', 'MASTERCARD', 'JCB'].map((name, index) => ({
    card_type_name: name,
    card_type_code: String(index + 1),
  })),
};

const noLists: typeof insurerLists = {data_bank_sompo: [], data_card_sompo: []};

/**
 * Returns the payment details of a life insurance plan. In the job, `amount_inc` is the premium per payment period. In
 * the response, it is the yearly premium.
 */
function lifePlan(job: Job, account: Account): Partial<PaymentDetail> {
  const pay_period = job.pay_period ?? 'รายปี';
  const premium_per_period = amountOf(job.amount_inc);
  const numpay = periods[pay_period] ?? 1;
  const year = numpay === 1 ? premium_per_period : (job.total_premium ?? amountOf(premium_per_period) * numpay);
  const label = `(${amountOf(premium_per_period).toLocaleString('en')}*${numpay}) บาท`;
  return {
    ...listPriceAndGrossCommission({...job, amount_inc: year}, account),
    pay_period,
    numpay,
    premium_per_period,
    dropdown: {label, value: label, first_price: premium_per_period},
    // The following fields are for the job form.
    sign_method: job.sign_method || 'offline',
    applicant: paper('application', job),
    bill_idcard: job.bill_idcard ?? '',
    bill_exp: job.bill_exp ?? '',
    quetions1: job.quetions1 ?? '',
  };
}

/**
 * Returns whether the premium can be paid by instalments, and the message if it can't. Only checks motor premiums, as
 * the app itself checks the minimum premium for other lines of business.
 */
function instalmentsOf({flow, amount_inc}: Job): Partial<PaymentDetail> {
  const isOffered = flow !== 'AUTO' || amountOf(amount_inc) >= 5_000;
  return {
    installment: isOffered ? 1 : 0,
    text_installment: isOffered ? '' : 'เบี้ยประกันต่ำกว่า 5,000 บาท ไม่สามารถผ่อนชำระได้',
  };
}

/** Returns the data for the payment screen. */
function payment(job: Job, account: Account): PaymentDetail {
  const {profile} = account;
  return {
    ...view(job),
    // Formats the sum insured for all lines of business except motor and life, as the app displays it unchanged.
    assured_insurance_capital1: ['AUTO', 'PRB', 'LIFE'].includes(job.flow)
      ? job.assured_insurance_capital1
      : amountOf(job.assured_insurance_capital1).toLocaleString('en'),
    // Replaces the formatted dates of a journey, as the payment screen compares the start with the first day of cover.
    start_date: job.start_date,
    end_date: job.end_date,
    // Price searches store the date of birth as `birthdate`.
    birthDate: job.birthDate ?? job.birthdate,
    ...installmentRules(job.no_car, job.type),
    IdCarCheck: 0,
    ...instalmentsOf(job),
    status_install: 0,
    status_install11: 0,
    // Whether the policy can be delivered by e-mail.
    show_policy: Number(job.flow === 'AUTO' && profile.type_agent !== 'buy' && isElectronic(job.company)),
    discount_special: job.discount_special ?? 0,
    show_price_transfer: 0,
    show_price_customer: 0,
    gpf_info: job.is_government_officer
      ? {is_go: 1, ...FUND, discount: fundPart(job.amount_inc)}
      : {is_go: 0, com_kuv: 0, com_ins: 0, discount: 0},
    fnc_dis_tele: profile.isKVX ? highestDiscount : '',
    status_show_product: profile.isKVX,
    is_special_product: 0,
    product_addon: job.product_addon ?? '',
    proc_name: gifts.find(({proc_id}) => proc_id === job.product_addon)?.proc_name ?? '',
    coupon_addon: job.coupon_addon ?? 0,
    condition_map: job.condition_map ?? null,
    drivers: job.drivers ?? [],
    // Only set if the user has entered card details, not after an online card payment.
    credit_card: job.name_credit ? {name_credit: job.name_credit} : null,
    namebookbank: `บริษัท ${job.company} จำกัด`,
    no_bank1: insurerAccount.no_bank,
    na_bank1: insurerAccount.na_bank,
    ...(job.flow === 'LIFE' && lifePlan(job, account)),
    ...(job.company === SOMPO ? insurerLists : noLists),
  };
}

function detail({query, world, user}: SignedCall): PaymentDetail {
  const job = world.jobOf(query.quo_num, user);
  const renewed = world.jobs.find(({quo_num}) => quo_num === job.quo_num_old);
  // For a renewal, `date_exp` is the day on which the previous policy expires. The app suggests it as the first day of
  // the new cover.
  return {...payment(job, user), date_exp: renewed?.date_exp ?? null};
}

const detailPaths = [
  GET_DETAIL_PLAN,
  GET_DETAIL_PLAN_PA,
  GET_DETAIL_PLAN_HOME,
  GET_DETAIL_PLAN_TRANS,
  GET_DETAIL_PLAN_TRAVEL,
  GET_DETAIL_PLAN_HEALTH,
  GET_DETAIL_PLAN_DISEASE,
  GET_DETAIL_PLAN_RISK,
  GET_DETAIL_PLAN_MISCELL,
  GET_DETAIL_PLAN_GROUP,
  GET_DETAIL_PLAN_LIFE,
];

/** Returns the sales bonus for payment by instalments (`com_ins`) and for payment in full (`com_one`). */
const salesBonus = (net: unknown): ExtraCommission => ({
  com_ins: baht(amountOf(net) * 0.01),
  com_one: baht(amountOf(net) * 0.02),
});

export const payable: Route[] = [
  ...detailPaths.map((path) => get(path, detail, QUOTATION)),
  post(GET_COM_CHEER, ({body, world, user}) => salesBonus(world.jobOf(body.quo_num, user).amount), QUOTATION),
  post(
    GET_CAL_COM,
    ({body, user}) => {
      const job: Partial<Job> = {
        amount_inc: body.amount,
        amount_prb: body.priceprb,
        prb: amountOf(body.priceprb) ? 'yes' : 'no',
      };
      const calculated = listPriceAndGrossCommission(job, user);
      return {...calculated, ...salesBonus(calculated.amount), ...installmentRules(body.no_car, body.type)};
    },
    {company: 'บริษัทประกัน', amount: 'เบี้ยประกัน'},
  ),
];
