import {getTime} from '@/core/lib/dates/dates';
import {isByInstalments} from '@/core/lib/payment/channels';
import {isPaidByPeriod} from '@/core/lib/payment/figures';
import {convertFormatToStr} from '@/core/lib/text/formats';
import {
  type Path,
  SAVE_FINAL_CINSTALL,
  SAVE_FINAL_CREDIT,
  SAVE_FINAL_TINSTALL,
  SAVE_FINAL_TRAN,
} from '@/core/net/endpoints';
import type {FinalPayment, SentContract} from '@/core/records/payment';
import type {PickedFile} from '@/core/types/files';
import type {ChannelProps} from './channelProps';
import type {ChosenPlan} from './instalmentChoice';

/**
 * The final request, which completes a payment. `body` contains the form fields in the order in which they are sent,
 * with the slip or the card's image last.
 */
export interface FinalRequest {
  path: Path<unknown, FinalPayment>;
  body: FinalPayment;
}

type Payment = Pick<ChannelProps, 'item' | 'state' | 'flow'>;

const toPlainAmount = (value: unknown) => convertFormatToStr(value) || 0;

const lineOfBusinessPart = ({state, flow}: Payment): Pick<FinalPayment, 'flow'> => {
  if (state.prb === 'yeson') return {flow: 'PRB'};
  return flow ? {flow} : {};
};

const insuranceType = ({item, state}: Payment) => item.type_insure || state.type_insure;

/** Returns the values from which the server creates the instalment contract. */
const contractBody = ({state, flow}: Payment, {arr_price, install_plan_value}: ChosenPlan): SentContract => ({
  detail_car: state.detail_car,
  arr_price: JSON.stringify(arr_price),
  install_plan_value,
  over_warranty: state.over_warranty,
  count: 1,
  date_pay: getTime(),
  numpay: isPaidByPeriod(state, flow) ? state.numpay : state.type_pay,
  no_car: state.no_car,
  prb: state.prb,
  discom: state.chanel === 'ผ่อนบัตร' ? state.card_installment : state.vat_installment,
  distax: convertFormatToStr(state.discount_com),
  amount_pay: convertFormatToStr(state.amount_pay),
  type: state.type,
  show_price_customer: state.show_price_customer,
});

interface TransferProof {
  /** Name of the bank that received the transfer; "qrcode" for a Thai QR payment. */
  clickbank: string;
  slip?: PickedFile;
  plan: ChosenPlan;
}

export function finalTransferRequest(payment: Payment, {clickbank, slip, plan}: TransferProof): FinalRequest {
  const {state, flow} = payment;
  const body: FinalPayment = {
    ...lineOfBusinessPart(payment),
    quo_num: state.quo_num,
    show_price_ins: toPlainAmount(state.amount_inc),
    clickbank,
    chanel_main: state.chanel_main,
    chanel: state.chanel,
    type_pay: state.type_pay,
    type_insure: insuranceType(payment),
  };
  if (!isByInstalments(state.chanel_main)) return {path: SAVE_FINAL_TRAN, body: {...body, bill_tran: slip ?? ''}};

  const contract = contractBody(payment, plan);
  if (isPaidByPeriod(state, flow)) contract.amount_pay = convertFormatToStr(state.premium_per_period);
  return {path: SAVE_FINAL_TINSTALL, body: {...body, ...contract, bill_inst: slip ?? ''}};
}

/**
 * Details of a card that the broker's staff or the insurer will charge. The insurer needs the card's bank
 * (`bank_code_value`) and type (`card_type_value`) instead of an image (`slip`).
 */
export interface CardDetails {
  card_number: string;
  name_card: string;
  month_exp: string;
  year_exp: string;
  card_type_value?: string;
  bank_code_value?: string;
  slip?: PickedFile;
}

/** Returns the details with which the card is charged. */
const cardBody = ({name_card, month_exp, year_exp, card_number}: CardDetails): Partial<FinalPayment> => ({
  name_credit: name_card,
  mm_credit: month_exp,
  yy_credit: year_exp,
  id_credit: card_number,
});

/** Returns the further details that an insurer needs to charge the card. */
const insurerCardBody = ({card_type_value, bank_code_value}: CardDetails): Partial<FinalPayment> => ({
  card_type: card_type_value,
  bank_code: bank_code_value,
});

/** @param card `undefined` if the card has been charged online */
export function finalCardRequest(payment: Payment, plan: ChosenPlan, card?: CardDetails): FinalRequest {
  const {state} = payment;
  const isInsurerForm = Boolean(card?.card_type_value);
  const body: FinalPayment = {
    ...lineOfBusinessPart(payment),
    quo_num: state.quo_num,
    chanel: state.chanel,
    show_price_ins: toPlainAmount(state.amount_inc),
    chanel_main: state.chanel_main,
    type_pay: state.type_pay,
    ...(card && cardBody(card)),
    clickbank: card ? '' : 'CreditCard',
    ...(card?.card_type_value && insurerCardBody(card)),
    type_insure: insuranceType(payment),
  };
  const slip = card?.slip ?? '';
  if (isByInstalments(state.chanel_main))
    return {path: SAVE_FINAL_CINSTALL, body: {...body, ...contractBody(payment, plan), bill_inst: slip}};
  return {path: SAVE_FINAL_CREDIT, body: card && !isInsurerForm ? {...body, bill_credit: slip} : body};
}
