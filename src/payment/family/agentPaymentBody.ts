import {parseBaht} from '@/core/lib/payment/figures';
import {convertFormatToStr} from '@/core/lib/text/formats';
import {returnStr} from '@/core/lib/text/text';
import type {PaymentRecord, SentChoices} from '@/core/records/payment';
import type {QuotedFigures} from '../amounts/calPayment';

const toPlainAmount = (amount: unknown) => convertFormatToStr(amount) || 0;

/** Returns the choices and amounts to save on the server for a motor payment. */
export function agentPaymentBody(values: PaymentRecord, {loaded_com_insurance}: QuotedFigures): SentChoices {
  const {chanel, card_installment, vat_installment} = values;
  const count = parseBaht(values.type_pay);
  const isByInstalments = count > 1;
  const isByCard = chanel === 'ผ่อนบัตร';
  const instalmentCommission = isByCard ? card_installment : vat_installment;
  return {
    quo_num: values.quo_num,
    show_price_transfer: values.show_price_transfer,
    show_price_customer: values.show_price_customer,
    show_discount_ins: toPlainAmount(values.discount),
    show_price_ins: toPlainAmount(values.amount_inc),
    show_price_prb: toPlainAmount(values.priceprb),
    show_com_ins: toPlainAmount(loaded_com_insurance),
    cal_com_ins: toPlainAmount(isByCard ? card_installment : values.com_insurance),
    show_com_prb: toPlainAmount(values.com_prb),
    distax: convertFormatToStr(values.discount_com),
    show_com_top: convertFormatToStr(values.show_com_top),
    show_ems_type: returnStr(values.chanel_trans),
    show_ems_price: values.amount_trans,
    gpf_info: values.gpf_info,
    chanel_main: values.chanel_main,
    // For instalments, the broker is always saved as the payee.
    chanel: isByInstalments ? 'เข้าคูฟ' : chanel,
    comcheck: count === 1 ? 'success' : 'wait',
    type_pay: values.type_pay,
    percent: values.percent,
    com_cheer: values.com_cheer,
    com_final: values.com_final,
    coupon_addon: values.coupon_addon,
    code_show: values.code_show,
    condition_install: values.condition_install,
    percent_install: values.percent_install,
    com_plus_new: toPlainAmount(values.com_plus_new),
    date_warranty: values.date_warranty,
    product_addon: values.product_addon,
    is_special_product: values.is_special_product,
    discom: isByInstalments ? instalmentCommission : 0,
    discount_special: values.discount_special,
  };
}
