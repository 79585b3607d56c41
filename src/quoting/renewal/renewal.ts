import {splitBirthDate} from '@/core/lib/dates/birthDate';
import {flowOfInsuranceType} from '@/core/lib/jobs/flows';
import {coverClassText} from '@/core/lib/motor/coverClass';
import {amountBeforeVat, cleanAmount} from '@/core/lib/payment/money';
import {convertStrToFormat} from '@/core/lib/text/formats';
import {withoutLastName} from '@/core/lib/text/text';
import {GENERATE_QUO_KEY, type Path} from '@/core/net/endpoints';
import type {IssuedQuotation, QuotationRequest, SaveQuotationRequest} from '@/core/records/quotation';
import type {RenewalItem} from '@/core/records/renewal';
import {isPrice, type OfferAnswers, offerQuotationBody, parseCoverClass} from '@/forms/motor/offerQuotationBody';
import {getOBJNonMotor} from '@/forms/nonmotor/keyedOffers';

/** The `repair_type` for repairs at a garage instead of a dealer. Required for the `muangthai_change` offer. */
export const GARAGE = 'ซ่อมอู่';

/** Functions that return another insurer's offer, keyed by the `ref` of the checkbox that selects it. */
const offers = {
  confirm_kpi: ({data_kpi}: RenewalItem) => data_kpi,
  thaiSri_change: ({transfer_company}: RenewalItem) => transfer_company?.thaisri,
  muangthai_change: ({transfer_company}: RenewalItem) => transfer_company?.muangthai,
};
export type OfferSwitch = keyof typeof offers;
const offerSwitches = Object.keys(offers) as OfferSwitch[];

/**
 * Whether another insurer has made an offer. An offer without the insurer's name doesn't count, as the quotation would
 * name the current insurer.
 */
export const hasOffer = (item: RenewalItem, name: OfferSwitch) => Boolean(offers[name](item)?.company);

/** The answers of the renewal form. */
export interface RenewalAnswers extends OfferAnswers, Partial<Record<OfferSwitch, boolean>> {
  /** Selected class of cover and type of repair, such as "ชั้น 2+ ซ่อมอู่". */
  type_ins?: string;
  /** The classes of cover to select from. */
  data_type_company?: RenewalItem['data_type_company'];
}

export const NO_OTHER_OFFER: RenewalAnswers = Object.fromEntries(offerSwitches.map((key) => [key, false]));

export const isOfferSwitch = (ref: string): ref is OfferSwitch => ref in offers;

/**
 * Names of the properties that describe the offers of a renewal. Excludes values that change daily, e.g. the time until
 * the policy expires.
 */
const offerKeys: (keyof RenewalItem | 'value' | 'thaisri' | 'muangthai')[] = [
  'company',
  'type',
  'repair_type',
  'amount_inc_prb',
  'amount_prb',
  'type_pay_campaign',
  // `data_type_company` lists classes of cover, each with a `value`. The user selects one if `oldDetail` isn't set.
  'oldDetail',
  'data_type_company',
  'value',
  // The offer of the current insurer (`data`), and the alternative offers.
  'data',
  'kpi_status',
  'data_kpi',
  'current_transfer_company',
  'transfer_company',
  'thaisri',
  'muangthai',
];

/** Returns a string that changes when the insurer, the class of cover or the price of an offer changes. */
export const offersFingerprint = (item: RenewalItem) => JSON.stringify(item, offerKeys);

const firstName = ({name, lastname}: RenewalItem) => withoutLastName(name, lastname);

/** Returns the alternative offer that the user has selected, if any. */
function findAlternativeOffer(item: RenewalItem, choices: RenewalAnswers) {
  const selected = offerSwitches.find((key) => choices[key]);
  return selected && offers[selected](item);
}

const hasCompulsoryPrice = (offer?: Partial<RenewalItem>) => (offer?.amount_prb ?? '') !== '';

/** The policy for the next year. */
interface Renewal extends RenewalItem, Pick<QuotationRequest, 'confirm_kpi'> {
  type_insure: NonNullable<RenewalItem['type_insure']>;
  flow: string;
  isMotor: boolean;
  /** Whether the selected offer specifies a class of cover. */
  hasOwnClass: boolean;
  /** Whether the current insurer doesn't accept instalments. If so, the screen offers other insurers that do. */
  isWithoutInstalments: boolean;
  canPayByInstalments: boolean;
  /** Whether the app can issue a quotation. If not, the renewal was rejected or only the staff can quote it. */
  isQuotable: boolean;
}

/** Returns the policy for the next year, based on the selected offer and class of cover. */
export function buildRenewal(item: RenewalItem, choices: RenewalAnswers): Renewal {
  const {data: currentOffer, current_transfer_company: insurerWithoutInstalments} = item;
  const alternative = findAlternativeOffer(item, choices);
  const offer: RenewalItem = {...item, ...currentOffer, ...alternative};
  // The first offer that contains the price of the compulsory cover, as not every offer does.
  const compulsory = [alternative, currentOffer, item].find(hasCompulsoryPrice);

  const type_insure = item.type_insure ?? '';
  // The oldest motor policies have no `type_insure`.
  const isMotor = !type_insure || type_insure === 'ประกันรถ';
  const flow = isMotor ? 'KEY' : flowOfInsuranceType(type_insure);
  const selectedClass = isMotor && choices.type_ins ? parseCoverClass(choices.type_ins) : undefined;

  const currentInsurer = currentOffer?.company ?? item.company;
  // Renewals of some lines of business are only quoted by the staff.
  const isQuotedInApp = isMotor || !!getOBJNonMotor(flow, {}).URL;
  return {
    ...offer,
    ...selectedClass,
    amount_prb: compulsory?.amount_prb,
    confirm_kpi: !!choices.confirm_kpi,
    type_insure,
    isMotor,
    flow,
    hasOwnClass: !!(alternative ?? currentOffer)?.type,
    isWithoutInstalments: !!insurerWithoutInstalments && currentInsurer === insurerWithoutInstalments,
    canPayByInstalments: isMotor && offer.company !== insurerWithoutInstalments,
    isQuotable: item.status !== 'reject' && isPrice(offer.amount_inc_prb) && isQuotedInApp,
  };
}

/** Returns an offer's class of cover in the spelling of the form's options; empty if the offer has none. */
export const classText = (offer: Partial<RenewalItem>) => (offer.type ? coverClassText(offer) : '');

function motorBody(renewal: Renewal, choices: RenewalAnswers): QuotationRequest {
  const offer: QuotationRequest = {
    ...renewal,
    name: firstName(renewal),
    brand: renewal.brandplan,
    year: renewal.yearplan,
    series: renewal.seriesplan,
    sub_series: renewal.sub_seriesplan,
    prb: choices.prb,
    amount_inc: renewal.amount_inc_prb,
  };
  return {
    ...offerQuotationBody(offer, choices),
    flow: renewal.flow,
    quo_num_old: renewal.quo_num_old,
    confirm_kpi: renewal.confirm_kpi,
  };
}

/** The endpoint and the request body for issuing a quotation. */
type QuotationCall = [path: Path<IssuedQuotation, QuotationRequest>, body: QuotationRequest];

function nonMotorRequest(renewal: Renewal, {cuscode, discount}: RenewalAnswers): QuotationCall {
  const {flow, birthDate, amount_inc_prb, tunprakan, quo_num_old} = renewal;
  const {obj, URL} = getOBJNonMotor(flow, {...renewal, name: firstName(renewal), ...splitBirthDate(birthDate)});
  const body: QuotationRequest & Pick<SaveQuotationRequest, 'amount'> = {
    ...obj,
    cuscode,
    flow,
    discount,
    amount: convertStrToFormat(amountBeforeVat(cleanAmount(amount_inc_prb)), 'money'),
    amount_inc: amount_inc_prb,
    assured_insurance_capital1: tunprakan,
    quo_num_old,
    jobType: 'KEY',
  };
  return [URL, body];
}

/** Returns the endpoint and the request body for issuing a renewal's quotation. */
export const renewalRequest = (renewal: Renewal, choices: RenewalAnswers): QuotationCall =>
  renewal.isMotor ? [GENERATE_QUO_KEY, motorBody(renewal, choices)] : nonMotorRequest(renewal, choices);
