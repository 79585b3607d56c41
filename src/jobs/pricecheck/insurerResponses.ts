import type {FlashMessage} from '@/core/alert/dropDownHolder';
import {GENERATE_QUO_KEY, GET_DEFAULT_DETAIL_CODE, GET_DETAIL_ORDER} from '@/core/net/endpoints';
import {GET, getFailureMessage, POST} from '@/core/net/request';
import {unwrapResponse} from '@/core/net/response';
import type {PriceCheckAnswer, PriceCheckFlow} from '@/core/records/priceCheck';
import type {IssuedItem} from '@/core/records/quotation';
import type {FieldOption} from '@/core/types/form';
import type {ResponseEnvelope} from '@/core/types/records';
import {isPrice} from '@/forms/motor/offerQuotationBody';
import type {OfferChoices} from './offerChoices';
import {quotationBody} from './quotationBody';

export interface InsurerResponses {
  /** Responses with an offer come first. */
  responses: readonly PriceCheckAnswer[];
  lists: {type?: readonly FieldOption[]; channel_buy?: readonly FieldOption[]};
}

/** Fetches the insurers' responses, and the option lists for issuing quotations. */
export async function fetchInsurerResponsesAndOptions(order_run: string): Promise<ResponseEnvelope<InsurerResponses>> {
  const [responses, lists] = await Promise.all([GET(GET_DETAIL_ORDER(order_run)), GET(GET_DEFAULT_DETAIL_CODE)]);
  const {success, message} = responses.success ? lists : responses;
  const allResponses = responses.result ?? [];
  const result = {
    responses: [
      ...allResponses.filter(hasOfferedPrice),
      ...allResponses.filter((response) => !hasOfferedPrice(response)),
    ],
    lists: lists.result ?? {},
  };
  if (!success || result.responses.length) return {success, message, result};
  return {success: false, message: 'ยังไม่มีบริษัทประกันตอบกลับ', result};
}

/** Whether the insurer offers a premium for the car. */
export const hasOfferedPrice = ({status, price_inc}: PriceCheckAnswer) => status !== 'reject' && isPrice(price_inc);

/** Returns the insurers' remarks without duplicates. A remark that only some of them made starts with their names. */
export function collectRemarks(responses: readonly PriceCheckAnswer[]): string[] {
  const remarks = new Set(responses.flatMap(({comment}) => comment || []));
  return [...remarks].map((remark) => {
    const ownResponses = responses.filter(({comment}) => comment === remark);
    const insurers = new Set(ownResponses.flatMap(({company}) => company || []));
    return ownResponses.length < responses.length && insurers.size ? `${[...insurers].join(', ')}: ${remark}` : remark;
  });
}

type QuotationWithPdf = IssuedItem & Required<Pick<IssuedItem, 'quo_url'>>;

interface IssuedQuotations {
  /** The issued quotations, in the order of the offers. */
  quotations: readonly QuotationWithPdf[];
  /** The warning to show if some quotations couldn't be issued. */
  refusal?: Omit<FlashMessage, 'type'>;
}

async function issueQuotation(
  offer: PriceCheckAnswer,
  choices: OfferChoices,
  flow: PriceCheckFlow,
): Promise<QuotationWithPdf> {
  const body = quotationBody(offer, choices, flow);
  const request = POST(GENERATE_QUO_KEY, {...body, order_run: offer.order_run});
  const {url, url_img, filename} = await unwrapResponse(request);
  return {...body, flow_shared: 'CODE/NEW', quo_url: url, quo_img_s: url_img, filename};
}

interface Failure {
  company?: string;
  reason: string;
}

/** Returns a warning that names the insurers whose quotations couldn't be issued, or `undefined` if all were issued. */
const refusalMessage = (failures: readonly Failure[]): IssuedQuotations['refusal'] =>
  failures.length
    ? {
        header: `ออกใบเสนอราคาไม่ได้: ${failures.map(({company}) => company).join(', ')}`,
        desc: [...new Set(failures.map(({reason}) => reason))].join('\n'),
      }
    : undefined;

/** Issues a quotation for each offer. If one fails, the others are still issued. */
export async function issueQuotations(
  offers: readonly PriceCheckAnswer[],
  choices: OfferChoices,
  flow: PriceCheckFlow,
): Promise<ResponseEnvelope<IssuedQuotations>> {
  const issued = await Promise.allSettled(offers.map((offer) => issueQuotation(offer, choices, flow)));
  const quotations = issued.flatMap((each) => (each.status === 'fulfilled' ? each.value : []));
  const failures = issued.flatMap((each, index) =>
    each.status === 'rejected' ? {company: offers[index].company, reason: getFailureMessage(each.reason)} : [],
  );
  return {success: true, message: '', result: {quotations, refusal: refusalMessage(failures)}};
}
