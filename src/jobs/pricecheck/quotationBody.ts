import type {PriceCheckAnswer, PriceCheckFlow} from '@/core/records/priceCheck';
import type {QuotationRequest} from '@/core/records/quotation';
import {offerQuotationBody, parseCoverClass} from '@/forms/motor/offerQuotationBody';
import type {OfferChoices} from './offerChoices';

/**
 * Returns the request body for issuing a quotation from an insurer's offer. `choices` contains the user's selections,
 * which apply to all quotations.
 */
export function quotationBody(
  response: PriceCheckAnswer,
  choices: OfferChoices,
  flow: PriceCheckFlow,
): QuotationRequest {
  const {price_inc, yearcar, model, submodel, nocar, tunprakan, type_ins} = response;
  const offer: QuotationRequest = {
    ...response,
    year: yearcar,
    series: model,
    sub_series: submodel,
    no_car: nocar,
    camera: 'no',
    amount_inc: price_inc,
    assured_insurance_capital1: tunprakan,
    ...parseCoverClass(choices.isClassChosen ? choices.type_ins : type_ins),
  };
  return {...offerQuotationBody(offer, choices), chanel_buy: choices.chanel_buy, flow};
}
