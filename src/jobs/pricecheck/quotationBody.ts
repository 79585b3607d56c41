import type {PriceCheckAnswer, PriceCheckFlow} from '@/core/records/priceCheck';
import type {ValueMap} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';
import {classOf, offerRequest} from '@/forms/motor/offerRequest';

/**
 * What the quotation of one insurer's answer is made from. All of it is the answer's own, but for what the user has
 * chosen for every quotation.
 */
export function quotationBody(answer: PriceCheckAnswer, choices: ValueMap, flow: PriceCheckFlow): OpenRecord {
  const {price_inc, yearcar, model, submodel, nocar, tunprakan, type_ins} = answer;
  const offer = {
    ...answer,
    year: yearcar,
    series: model,
    sub_series: submodel,
    no_car: nocar,
    camera: 'no',
    amount_inc: price_inc,
    assured_insurance_capital1: tunprakan,
    ...classOf(choices.isClassChosen ? choices.type_ins : type_ins),
  };
  return {...offerRequest(offer, choices), chanel_buy: choices.chanel_buy, flow};
}
