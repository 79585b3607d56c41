import {getOBJ} from '@/core/lib/jobs/quotationPayloads';
import type {ComparedFlow, NonMotorPlan, SearchCriteria} from '@/core/records/nonMotor';
import type {IssuedItem, IssuedQuotation, QuotationRequest, SaveQuotationRequest} from '@/core/records/quotation';

/** The search criteria of a price comparison, and the customer's data. */
export interface Comparison {
  flow: ComparedFlow;
  header: string;
  items: SearchCriteria;
  /** The customer's name and, for home insurance, the address. */
  values: Pick<
    QuotationRequest,
    'title' | 'name' | 'lastname' | 'tel' | 'province' | 'amphoe' | 'district' | 'zipcode'
  >;
}

/** Returns the string by which the server identifies a plan. */
const nonMotorPlanKey = ({company_name, data}: NonMotorPlan): string =>
  [data.no, company_name, data.tunprakun, data.amount_inc, data.coverage_id, data.plan].join(',');

/** Returns the server's name for an insurance type. For home insurance, it differs from the screen's title. */
const insuranceType = (header: string) => (header === 'ประกันอัคคีภัย บ้านและทรัพย์สิน' ? 'ประกันบ้าน' : header);

function pickHomeAddress({flow, values}: Comparison): SaveQuotationRequest | undefined {
  if (flow !== 'HOME') return undefined;
  const {province, amphoe, district, zipcode} = values;
  return {province, amphoe, district, zipcode};
}

/** Returns the request body for issuing a quotation. */
export const nonMotorQuotationBody = (
  {flow, items, values}: Comparison,
  plans: readonly NonMotorPlan[],
): QuotationRequest => ({
  ...getOBJ('route', flow, items),
  title: values.title,
  name: values.name,
  lastname: values.lastname,
  tel: values.tel,
  flow,
  no: plans.map(nonMotorPlanKey),
});

/** Merges a quotation request and its response into the item that the `Quotation` screen receives. */
export const nonMotorQuotationItem = (
  comparison: Comparison,
  request: QuotationRequest,
  {url, filename, price, url_img}: IssuedQuotation,
): IssuedItem => ({
  ...request,
  quo_url: url,
  filename,
  amount_prb: price,
  quo_img: url_img,
  flow: comparison.flow,
  iconType: comparison.header,
  type_insure: insuranceType(comparison.header),
  ...pickHomeAddress(comparison),
});

/** Returns the request body for saving a plan that a member buys or puts on the waiting list. */
export const memberPlanBody = (comparison: Comparison, plan: NonMotorPlan): SaveQuotationRequest => ({
  ...getOBJ('route', comparison.flow, comparison.items),
  type_status: 'auto',
  flow: comparison.flow,
  plans: [nonMotorPlanKey(plan)],
  type_insure: insuranceType(comparison.header),
  ...pickHomeAddress(comparison),
});
