import {getOBJ} from '@/core/lib/jobs/quotationPayloads';
import type {ComparedFlow, NonMotorPlan} from '@/core/records/nonMotor';
import type {IssuedItem, IssuedQuotation} from '@/core/records/quotation';
import type {OpenRecord} from '@/core/types/records';

// What the price list sends to have the chosen plans quoted or saved.

/** What was compared, and for whom. */
export interface Comparison {
  flow: ComparedFlow;
  header: string;
  /** What the prices were asked for. */
  items: OpenRecord;
  /** The answers of the screen: the customer, and the place of a home. */
  values: OpenRecord;
}

/** A plan in one text, as the server knows it again. */
export const nonMotorPlanKey = ({company_name, data}: NonMotorPlan): string =>
  [data.no, company_name, data.tunprakun, data.amount_inc, data.coverage_id, data.plan].join(',');

/** The name of the line in the server's records. */
const insuranceType = (header: string) => (header === 'ประกันอัคคีภัย บ้านและทรัพย์สิน' ? 'ประกันบ้าน' : header);

function pickHomeAddress({flow, values}: Comparison) {
  const {province, amphoe, district, zipcode} = values;
  return flow === 'HOME' && {province, amphoe, district, zipcode};
}

/** Asks for the document. */
export const nonMotorQuotationBody = (
  {flow, items, values}: Comparison,
  plans: readonly NonMotorPlan[],
): OpenRecord => ({
  ...getOBJ('route', flow, items),
  title: values.title,
  name: values.name,
  lastname: values.lastname,
  tel: values.tel,
  flow,
  no: plans.map(nonMotorPlanKey),
});

/** The quotation that the next screens carry, out of the request and the server's answer. */
export const nonMotorQuotationItem = (
  comparison: Comparison,
  request: OpenRecord,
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

/** Saves one plan that a member buys or keeps. */
export const memberPlanBody = (comparison: Comparison, plan: NonMotorPlan): OpenRecord => ({
  ...getOBJ('route', comparison.flow, comparison.items),
  type_status: 'auto',
  flow: comparison.flow,
  plans: [nonMotorPlanKey(plan)],
  type_insure: insuranceType(comparison.header),
  ...pickHomeAddress(comparison),
});
