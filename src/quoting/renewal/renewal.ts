import {splitBirthDate} from '@/core/lib/dates/birthDate';
import {findFlowOfType} from '@/core/lib/jobs/flows';
import {coverClassText} from '@/core/lib/motor/coverClass';
import {amountBeforeVat, cleanAmount} from '@/core/lib/payment/money';
import {convertStrToFormat} from '@/core/lib/text/formats';
import {withoutLastName} from '@/core/lib/text/text';
import {GENERATE_QUO_KEY, type Path} from '@/core/net/endpoints';
import type {IssuedQuotation} from '@/core/records/quotation';
import type {RenewalItem} from '@/core/records/renewal';
import type {ValueMap} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';
import {isPrice, offerQuotationBody, parseCoverClass} from '@/forms/motor/offerQuotationBody';
import {getOBJNonMotor} from '@/forms/nonmotor/keyedOffers';

/** The kind of repair for which one of the other insurers takes a car over. */
export const GARAGE = 'ซ่อมอู่';

/** Other offers than the insurer's own, by the switch that takes each. */
const offers = {
  confirm_kpi: ({data_kpi}: RenewalItem) => data_kpi,
  thaiSri_change: ({transfer_company}: RenewalItem) => transfer_company?.thaisri,
  muangthai_change: ({transfer_company}: RenewalItem) => transfer_company?.muangthai,
};
export type OfferSwitch = keyof typeof offers;
const offerSwitches = Object.keys(offers) as OfferSwitch[];

export const NO_OTHER_OFFER: ValueMap = Object.fromEntries(offerSwitches.map((key) => [key, false]));

export const isOfferSwitch = (ref: string): ref is OfferSwitch => ref in offers;

/** What makes the offers of a renewal. The rest of its row changes from one day to the next. */
const offerKeys = [
  'company',
  'type',
  'repair_type',
  'amount_inc_prb',
  'amount_prb',
  'type_pay_campaign',
  // The classes of cover to choose from, unless it's known.
  'oldDetail',
  'data_type_company',
  'value',
  // The insurer's own offer, and those of others.
  'data',
  'kpi_status',
  'data_kpi',
  'current_transfer_company',
  'transfer_company',
  'thaisri',
  'muangthai',
];

/** Tells the offers of a renewal from earlier ones. */
export const offersKey = (item: RenewalItem) => JSON.stringify(item, offerKeys);

/** The oldest motor policies name no line. */
const isMotor = ({type_insure}: RenewalItem) => !type_insure || type_insure === 'ประกันรถ';

const firstName = ({name, lastname}: RenewalItem) => withoutLastName(name, lastname);

/** The policy of next year, as the offer that is switched on and the chosen class of cover make it. */
export function buildRenewal(item: RenewalItem, choices: ValueMap) {
  const selectedSwitch = offerSwitches.find((key) => choices[key]);
  const selectedOffer = selectedSwitch && offers[selectedSwitch](item);
  const offer: RenewalItem = {...item, ...item.data, ...selectedOffer};
  const {type_insure, current_transfer_company: insurerWithoutInstalments, status} = item;
  const motor = isMotor(item);
  const flow = motor ? 'KEY' : findFlowOfType(type_insure ?? '');
  return {
    ...offer,
    // Not every offer names the price of the compulsory cover.
    amount_prb: [selectedOffer, item.data, item].map((each) => each?.amount_prb).find((price) => (price ?? '') !== ''),
    ...(motor && choices.type_ins ? parseCoverClass(choices.type_ins) : {}),
    /** Whether the offer is for a class of its own. */
    hasOwnClass: !!(selectedOffer ?? item.data)?.type,
    confirm_kpi: !!choices.confirm_kpi,
    type_insure: type_insure ?? '',
    isMotor: motor,
    flow,
    /** The insurer who takes no instalments has two to take over from them. */
    isWithoutInstalments:
      !!insurerWithoutInstalments && insurerWithoutInstalments === (item.data?.company ?? item.company),
    canPayByInstalments: motor && offer.company !== insurerWithoutInstalments,
    /** Some premiums have to be asked for, and some lines are quoted by the office only. */
    isQuotable: status !== 'reject' && isPrice(offer.amount_inc_prb) && (motor || !!getOBJNonMotor(flow, {}).URL),
  };
}

type Renewal = ReturnType<typeof buildRenewal>;

/** The class of cover as the list of classes names it. */
export const classText = (offer: OpenRecord) => (offer.type ? coverClassText(offer) : '');

function motorBody(renewal: Renewal, choices: ValueMap): OpenRecord {
  const {brandplan: brand, yearplan: year, seriesplan: series, sub_seriesplan: sub_series} = renewal;
  const offer = {...renewal, name: firstName(renewal), brand, year, series, sub_series, prb: choices.prb};
  return {
    ...offerQuotationBody({...offer, amount_inc: renewal.amount_inc_prb}, choices),
    flow: renewal.flow,
    quo_num_old: renewal.quo_num_old,
    confirm_kpi: renewal.confirm_kpi,
  };
}

function nonMotorRequest(
  renewal: Renewal,
  {cuscode, discount}: ValueMap,
): [path: Path<IssuedQuotation>, body: OpenRecord] {
  const {flow, birthDate, amount_inc_prb, tunprakan, quo_num_old} = renewal;
  const {obj, URL} = getOBJNonMotor(flow, {...renewal, name: firstName(renewal), ...splitBirthDate(birthDate)});
  const body = {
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

/** Asks for the quotation of a renewal: where, and for what. */
export const renewalRequest = (renewal: Renewal, choices: ValueMap): [path: Path<IssuedQuotation>, body: OpenRecord] =>
  renewal.isMotor ? [GENERATE_QUO_KEY, motorBody(renewal, choices)] : nonMotorRequest(renewal, choices);
