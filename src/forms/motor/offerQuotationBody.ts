import {addAmount, amountBeforeVat, cleanAmount} from '@/core/lib/payment/money';
import {convertStrToFormat} from '@/core/lib/text/formats';
import type {InstalmentAnswers, MoneyValue} from '@/core/records/payment';
import type {PolicyFacts} from '@/core/records/policy';
import type {QuotationRequest} from '@/core/records/quotation';
import {defaultStateKey, requestBody} from '@/forms/fields/defaultStates';

/** The class of cover for a sale of compulsory cover alone. */
export const ONLY_COMPULSORY_CLASS = 'พรบอย่างเดียว';

/**
 * Parses the class of cover and the type of repair from a text such as "ชั้น 2+ ซ่อมอู่". Missing parts are empty
 * strings.
 */
export function parseCoverClass(text: unknown): Required<Pick<PolicyFacts, 'type' | 'repair_type'>> {
  const [, type = '', repair_type = ''] = String(text ?? '').match(/ชั้น\s+(\S+)(?:\s+(\S+))?/) ?? [];
  return {type, repair_type};
}

/** Whether a premium is an amount above 0. The server may also send a text, which can contain a phone number. */
export const isPrice = (premium: MoneyValue | undefined) =>
  Number.parseFloat(String(premium)) > 0 && !/\d-\d/.test(String(premium));

/** The answers about the quotation for an insurer's offer. */
export interface OfferAnswers extends InstalmentAnswers {
  cuscode?: string | null;
  /** "yes" with compulsory cover, "no" without. */
  prb?: string;
  discount?: MoneyValue;
}

/**
 * Returns the request body for issuing a quotation from an insurer's motor offer.
 * @param offer contains the premium as `amount_inc`, and the licence plate and its province in `number_car`
 */
export function offerQuotationBody(offer: QuotationRequest, answers: OfferAnswers): QuotationRequest {
  const {amount_inc, amount_prb, assured_insurance_capital1: sumInsured, deduct, repair_type} = offer;
  const plate = String(offer.number_car ?? '').split('-');
  const isWithCompulsory = answers.prb !== 'no' && offer.prb !== 'no';
  return {
    ...requestBody(offer, defaultStateKey),
    cuscode: answers.cuscode,
    prb: isWithCompulsory ? answers.prb : 'no',
    show_ins: answers.show_ins,
    type_pay: answers.type_pay,
    discount: answers.discount,
    condition_install: answers.condition_install,
    amount_prb: isWithCompulsory ? amount_prb : '0',
    amount_inc_prb: isWithCompulsory ? addAmount(amount_inc, amount_prb) : amount_inc,
    amount_before_vat: convertStrToFormat(amountBeforeVat(cleanAmount(amount_inc)), 'money'),
    number_car: plate[0],
    carprovince: plate.at(-1),
    deductible: deduct === '-' ? null : deduct,
    assured_catch_fire: sumInsured,
    assured_flood: sumInsured,
    discount_kuv: 0,
    repair_car: repair_type,
    repair_type,
  };
}
