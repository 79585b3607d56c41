import {pick} from '@/core/lib/pick';
import {convertFormatToStr} from '@/core/lib/text/formats';
import type {MotorPlan} from '@/core/records/plan';
import type {OpenRecord} from '@/core/types/records';

// What the price list sends to have the chosen plans quoted or saved. `item` is the car that was asked for, `values`
// are the answers of the screen.

const textOf = ({company_name, data}: MotorPlan, price: unknown, coverage: unknown) =>
  [data.no, company_name, data.assured_insurance_capital1, price, data.de_com, coverage].join(',');

/** A plan in one text, as the server knows it again. */
export const motorPlanKey = (plan: MotorPlan, isGovernmentOfficer: boolean) =>
  textOf(
    plan,
    (isGovernmentOfficer && plan.data.amount_inc_gpf) || plan.data.amount_inc,
    plan.customize_kpi ? 'customize_kpi' : plan.data.coverage_id,
  );

const figures = `no assured_insurance_capital1 amount_inc amount_inc_gpf de_com coverage_id protect1 protect2 protect3
  protect4 protect5 protect6 deduct com_kuv com_ins discount_customize original_price`;

/** The figures of a plan that go with its text. */
export const planPackage = ({company_name, customize_kpi, lady_campaign, driverList, data}: MotorPlan): OpenRecord => ({
  ...pick(data, figures),
  company_name,
  customize_kpi: customize_kpi ?? false,
  lady_campaign,
  driverList,
});

/** The car under the names that a quotation has for it. */
const quotedCar = (item: OpenRecord): OpenRecord => ({
  ...pick(item, 'year_warranty selectprovince_car cuscode type repair_type year chanel_buy addon'),
  brands: item.brand,
  series: item.series,
  sub_series: item.subseries,
  no_car: item.idcar,
});

/** What a quotation holds besides its plans. */
export const quotationFields = (item: OpenRecord, values: OpenRecord): OpenRecord => ({
  ...quotedCar(item),
  ...pick(values, 'prb show_ins type_pay condition_install discount title name lastname ThanachartCustomize'),
  number_car: convertFormatToStr(values.number_car),
  tel: convertFormatToStr(values.tel),
  show_price: '0',
  status_work_transfer: '',
  is_government_officer: values.is_government_officer ? 1 : 0,
});

/** The chosen plans; those that can be reshaped name the drivers for whom they were. */
export const chosenPlans = (plans: readonly MotorPlan[], driverList: readonly OpenRecord[] = []) =>
  plans.filter(({select}) => select).map((plan): MotorPlan => (plan.customize_kpi ? {...plan, driverList} : plan));

export const campaignRequest = (item: OpenRecord, values: OpenRecord, plans: readonly MotorPlan[]): OpenRecord => ({
  ...quotationFields(item, values),
  no: plans.map((plan) => motorPlanKey(plan, !!values.is_government_officer)),
  package_chosse: plans.map(planPackage),
  answer: values.answer,
  tariffList: values.tariffList,
});

export const compulsoryRequest = (item: OpenRecord, values: OpenRecord, plans: readonly MotorPlan[]): OpenRecord => ({
  ...quotationFields(item, values),
  prb: 'yeson',
  no: plans,
});

/** The quotation that the next screens carry, out of the request and the server's answer. */
export const comparedQuotationItem = (
  flow: string,
  {camera}: OpenRecord,
  request: OpenRecord,
  {url, filename, url_img, price}: OpenRecord,
  uuid?: string,
): OpenRecord => ({
  ...request,
  quo_url: url,
  filename,
  quo_img: url_img,
  flow,
  camera,
  ...(flow === 'AUTO' && {amount_prb: price, uuid}),
});

const savedCar = (item: OpenRecord): OpenRecord => ({
  brandplan: item.brand,
  yearplan: item.year,
  seriesplan: item.series,
  sub_seriesplan: item.subseries,
  no_car: item.idcar,
});

/** One plan that a member buys or keeps. */
export const memberPlan = (item: OpenRecord, values: OpenRecord, plan: MotorPlan): OpenRecord => ({
  ...savedCar(item),
  ...pick(item, 'cuscode type repair_type'),
  selectprb: values.prb,
  plans: [textOf(plan, plan.data.amount_inc, plan.data.coverage_id)],
  type_status: 'auto',
});

/** Compulsory cover that a member buys. */
export const memberCompulsory = (item: OpenRecord, values: OpenRecord, plans: readonly MotorPlan[]): OpenRecord => ({
  ...savedCar(item),
  ...pick(values, 'prb title name lastname tel'),
  cuscode: item.cuscode,
  idcar: convertFormatToStr(values.number_car),
  selectcamera: item.camera,
  selectprb: 'yeson',
  plans: plans.map(({company_name}) => company_name),
});
