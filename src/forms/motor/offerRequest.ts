import {addAmount, amountBeforeVat, cleanAmount} from '@/core/lib/payment/money';
import {convertStrToFormat} from '@/core/lib/text/formats';
import type {MoneyValue} from '@/core/records/payment';
import type {ValueMap} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';
import {defaultStateKey, requestBody} from '@/forms/fields/defaultStates';

/** The class of cover and the kind of repair in a text such as "ชั้น 2+ ซ่อมอู่"; empty where it names none. */
export function classOf(text: unknown): {type: string; repair_type: string} {
  const [, type = '', repair_type = ''] = String(text ?? '').match(/ชั้น\s+(\S+)(?:\s+(\S+))?/) ?? [];
  return {type, repair_type};
}

/** Whether a premium is told. In its place there may be 0, or a phone number with words or without. */
export const isPrice = (premium: MoneyValue | undefined) =>
  Number.parseFloat(String(premium)) > 0 && !/\d-\d/.test(String(premium));

/**
 * What the server makes the quotation of an insurer's offer for a car from. The offer tells its premium as `amount_inc`,
 * and the plate with its province in `number_car`; what the user has chosen for the quotation stands in `choices`.
 */
export function offerRequest(offer: OpenRecord, choices: ValueMap): OpenRecord {
  const {amount_inc, amount_prb, assured_insurance_capital1: sum, deduct, repair_type} = offer;
  const plate = String(offer.number_car ?? '').split('-');
  const isWithCompulsory = choices.prb !== 'no' && offer.prb !== 'no';
  return {
    ...requestBody(offer, defaultStateKey),
    cuscode: choices.cuscode,
    prb: isWithCompulsory ? choices.prb : 'no',
    show_ins: choices.show_ins,
    type_pay: choices.type_pay,
    discount: choices.discount,
    condition_install: choices.condition_install,
    amount_prb: isWithCompulsory ? amount_prb : '0',
    amount_inc_prb: isWithCompulsory ? addAmount(amount_inc, amount_prb) : amount_inc,
    amount_before_vat: convertStrToFormat(amountBeforeVat(cleanAmount(amount_inc)), 'money'),
    number_car: plate[0],
    carprovince: plate.at(-1),
    deductible: deduct === '-' ? null : deduct,
    assured_catch_fire: sum,
    assured_flood: sum,
    discount_kuv: 0,
    repair_car: repair_type,
    repair_type,
  };
}
