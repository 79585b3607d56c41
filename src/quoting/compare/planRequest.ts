import {isSet} from '@/core/forms/given';
import {parseBaht} from '@/core/lib/payment/figures';
import {convertFormatToStr} from '@/core/lib/text/formats';
import type {MotorCheckItem} from '@/core/records/car';
import type {MotorPlan, PlanPackage} from '@/core/records/plan';
import type {IssuedItem, IssuedQuotation, QuotationRequest, SaveQuotationRequest} from '@/core/records/quotation';
import type {OpenRecord} from '@/core/types/records';
import type {ComparisonAnswers} from './comparisonAnswers';

// Functions that create the requests for quoting and for saving plans. `item` contains the car and the cover that the
// user searched for, and `values` the answers on the price comparison screen.

const joinPlanKey = ({company_name, data}: MotorPlan, price: unknown, coverage: unknown) =>
  [data.no, company_name, data.assured_insurance_capital1, price, data.de_com, coverage].join(',');

/** Returns the string by which the server identifies a plan. */
const motorPlanKey = (plan: MotorPlan, isGovernmentOfficer: boolean) =>
  joinPlanKey(
    plan,
    isGovernmentOfficer && parseBaht(plan.data.amount_inc_gpf) ? plan.data.amount_inc_gpf : plan.data.amount_inc,
    isSet(plan.customize_kpi) ? 'customize_kpi' : plan.data.coverage_id,
  );

/** Returns the details of a plan for a quotation request. */
const planPackage = ({company_name, customize_kpi, lady_campaign, driverList, data}: MotorPlan): PlanPackage => ({
  no: data.no,
  assured_insurance_capital1: data.assured_insurance_capital1,
  amount_inc: data.amount_inc,
  amount_inc_gpf: data.amount_inc_gpf,
  de_com: data.de_com,
  coverage_id: data.coverage_id,
  protect1: data.protect1,
  protect2: data.protect2,
  protect3: data.protect3,
  protect4: data.protect4,
  protect5: data.protect5,
  protect6: data.protect6,
  deduct: data.deduct,
  com_kuv: data.com_kuv,
  com_ins: data.com_ins,
  discount_customize: data.discount_customize,
  original_price: data.original_price,
  company_name,
  customize_kpi: isSet(customize_kpi),
  lady_campaign,
  driverList,
});

/** Returns the car and the cover of a price search, in the format of a quotation request. */
const quotedCar = (item: MotorCheckItem): QuotationRequest => ({
  year_warranty: item.year_warranty,
  selectprovince_car: item.selectprovince_car,
  cuscode: item.cuscode,
  type: item.type,
  repair_type: item.repair_type,
  year: item.year,
  chanel_buy: item.chanel_buy,
  addon: item.addon,
  brands: item.brand,
  series: item.series,
  sub_series: item.subseries,
  no_car: item.idcar,
});

/** Returns the data of a quotation, without its plans. */
const quotationDetails = (item: MotorCheckItem, values: Partial<ComparisonAnswers>): QuotationRequest => ({
  ...quotedCar(item),
  prb: values.prb,
  show_ins: values.show_ins,
  type_pay: values.type_pay,
  condition_install: values.condition_install,
  // For government officers' prices, ignores a discount that was entered earlier, as the discount field is hidden.
  discount: values.is_government_officer ? '' : values.discount,
  title: values.title,
  name: values.name,
  lastname: values.lastname,
  ThanachartCustomize: values.ThanachartCustomize,
  number_car: convertFormatToStr(values.number_car),
  tel: convertFormatToStr(values.tel),
  show_price: '0',
  status_work_transfer: '',
  is_government_officer: values.is_government_officer ? 1 : 0,
});

/** Returns the selected plans. The named drivers are added to plans that can be customised. */
export const chosenPlans = (plans: readonly MotorPlan[], driverList: readonly OpenRecord[] = []) =>
  plans
    .filter(({select}) => select)
    .map((plan): MotorPlan => (isSet(plan.customize_kpi) ? {...plan, driverList} : plan));

export function motorQuotationBody(
  item: MotorCheckItem,
  values: Partial<ComparisonAnswers>,
  plans: readonly MotorPlan[],
): QuotationRequest {
  // The request can only contain the answers about the driver and the changed covers of one plan.
  const customized = plans.find(({reshaped}) => reshaped)?.reshaped;
  return {
    ...quotationDetails(item, values),
    no: plans.map((plan) => motorPlanKey(plan, !!values.is_government_officer)),
    package_chosse: plans.map(planPackage),
    // If no selected plan was customised, these are the answers with which the user last opened the `Customize` screen.
    answer: customized ? customized.answer : values.answer,
    tariffList: customized?.tariffList,
  };
}

export const compulsoryQuotationBody = (
  item: MotorCheckItem,
  values: Partial<ComparisonAnswers>,
  plans: readonly MotorPlan[],
): QuotationRequest => ({
  ...quotationDetails(item, values),
  prb: 'yeson',
  no: plans,
});

/** Combines the request and the server's response into the quotation that is passed on to the next screens. */
export const comparedQuotationItem = (
  flow: string,
  {camera}: MotorCheckItem,
  request: QuotationRequest,
  {url, filename, url_img, price}: IssuedQuotation,
  uuid?: string,
): IssuedItem => ({
  ...request,
  quo_url: url,
  filename,
  quo_img: url_img,
  flow,
  camera,
  amount_prb: flow === 'AUTO' ? price : request.amount_prb,
  uuid: flow === 'AUTO' ? uuid : undefined,
});

const savedCar = (item: MotorCheckItem): SaveQuotationRequest => ({
  brandplan: item.brand,
  yearplan: item.year,
  seriesplan: item.series,
  sub_seriesplan: item.subseries,
  no_car: item.idcar,
});

/** Returns the request for a plan that a member buys or saves for later. */
export const memberMotorPlanBody = (
  item: MotorCheckItem,
  values: Partial<ComparisonAnswers>,
  plan: MotorPlan,
): SaveQuotationRequest => ({
  ...savedCar(item),
  cuscode: item.cuscode,
  type: item.type,
  repair_type: item.repair_type,
  selectprb: values.prb,
  plans: [joinPlanKey(plan, plan.data.amount_inc, plan.data.coverage_id)],
  type_status: 'auto',
});

/** Returns the request for compulsory cover that a member buys. */
export const memberCompulsoryBody = (
  item: MotorCheckItem,
  values: Partial<ComparisonAnswers>,
  plans: readonly MotorPlan[],
): SaveQuotationRequest => ({
  ...savedCar(item),
  prb: values.prb,
  title: values.title,
  name: values.name,
  lastname: values.lastname,
  tel: values.tel,
  cuscode: item.cuscode,
  idcar: convertFormatToStr(values.number_car),
  selectcamera: item.camera,
  selectprb: 'yeson',
  plans: plans.map(({company_name}) => company_name),
});
