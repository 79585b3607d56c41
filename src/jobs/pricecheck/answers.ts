import type {FlashMessage} from '@/core/alert/dropDownHolder';
import {GENERATE_QUO_KEY, GET_DEFAULT_DETAIL_CODE, GET_DETAIL_ORDER} from '@/core/net/endpoints';
import {GET, POST} from '@/core/net/request';
import type {PriceCheckAnswer, PriceCheckFlow} from '@/core/records/priceCheck';
import type {FieldOption, ValueMap} from '@/core/types/form';
import type {OpenRecord, ResponseEnvelope} from '@/core/types/records';
import {quotationBody} from './quotationBody';

interface Answered {
  /** One of each insurer. */
  answers: readonly PriceCheckAnswer[];
  lists: {type?: readonly FieldOption[]; channel_buy?: readonly FieldOption[]};
}

/** Asks what the insurers have answered, and for the lists of what can be chosen for their quotations. */
export async function askAnswers(order_run: string): Promise<ResponseEnvelope<Answered>> {
  const [answers, lists] = await Promise.all([GET(GET_DETAIL_ORDER(order_run)), GET(GET_DEFAULT_DETAIL_CODE)]);
  const {success, message} = answers.success ? lists : answers;
  const result = {answers: answers.result ?? [], lists: lists.result ?? {}};
  if (!success || result.answers.length) return {success, message, result};
  return {success: false, message: 'ยังไม่มีบริษัทประกันตอบกลับ', result};
}

interface Issued {
  /** In the order of the answers, without those that the server has refused. */
  quotations: readonly OpenRecord[];
  /** What the user is told of the others. */
  refusal?: Omit<FlashMessage, 'type'>;
}

/** Makes a quotation of every answer. */
export async function issueQuotations(
  answers: readonly PriceCheckAnswer[],
  choices: ValueMap,
  flow: PriceCheckFlow,
): Promise<ResponseEnvelope<Issued>> {
  const issued = await Promise.all(
    answers.map(async (answer) => {
      const body = quotationBody(answer, choices, flow);
      return {body, ...(await POST(GENERATE_QUO_KEY, {...body, order_run: answer.order_run}))};
    }),
  );
  const quotations = issued
    .filter(({success}) => success)
    .map(({body, result: {url, url_img, filename}}) => ({
      ...body,
      flow_shared: 'CODE/NEW',
      quo_url: url,
      quo_img_s: url_img,
      filename,
    }));
  const refused = issued.filter(({success}) => !success);
  const refusal = refused.length > 0 && {
    header: quotations.length
      ? `ออกใบเสนอราคาไม่ได้: ${refused.map(({body}) => body.company).join(', ')}`
      : 'กรุณาลองอีกครั้ง',
    desc: refused[0].message,
  };
  return {success: true, message: '', result: {quotations, ...(refusal && {refusal})}};
}
