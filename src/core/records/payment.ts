import type {FormField} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';

/** An amount as servers and screens hold it: a number, or a text that may carry thousands separators. */
export type MoneyValue = number | string | null;

/** "Paid!" once the money has arrived, "wait-pay" while an online payment waits for the customer. */
export type PaidState = '' | 'Paid!' | 'wait-pay';

/** How a transfer is made: by a slip, or by a Thai QR code. */
export type PayWay = 'โอนเงิน' | 'QRCode';

/** The coupon that a payment carries; none has a code, and then it is worth 0. */
export interface CouponChoice {
  /** Baht that it credits. */
  coupon_addon?: MoneyValue;
  /** Its text. */
  select_coupon?: string;
  type_campaign?: string;
  code_show?: string;
}

/** The free gift that a payment carries. */
export interface GiftChoice {
  /** Its name. */
  select_product?: string;
  product_addon?: string | number;
}

/**
 * All values of a payment screen: the quotation's payment detail as the server sent it, the figures that are computed
 * on it, and the user's choices. It travels on to the job forms.
 */
export interface PaymentRecord extends OpenRecord, CouponChoice, GiftChoice {
  quo_num: string;
  /** "tran-succ" when paid, "wait-pay" while a payment that has begun is awaited. */
  status?: string;
  /** Payment channel: "โอนเงิน", "ผ่อนชำระ", "ตัดบัตรเครดิต" or "ผ่อนบัตรเครดิต". */
  chanel_main?: string;
  /** Payee: "เข้าคูฟ", "เข้าประกัน", "ผ่อนโอน" or "ผ่อนบัตร". */
  chanel?: string;
  /** 0 in full, 1 net of the commission, otherwise the number of instalments. */
  type_pay?: MoneyValue;
  amount_pay?: MoneyValue;
  date_warranty?: string;
  isPay?: PaidState;
  /** The option field of the instalment plans, which the payment part fills. */
  data_plan?: FormField;
}

/** What the server tells on the "/payment" socket. */
export interface PaymentSocketEvent {
  quo_num?: string;
}

/** Asks for the text of a payment's Thai QR code. */
export interface ThaiQrRequest {
  /** The quotation number, and four digits: how many instalments there are, and which one is paid. */
  quo_num: string;
  amount: MoneyValue;
  tel?: string;
  /** Day on which an instalment is due. */
  date_exp_qr?: string;
}

export interface ThaiQr {
  /** What the code says, to be drawn as it is. */
  number: string;
  /** Whether `text_day` is the day until which the code can be paid. */
  is_validate?: boolean;
  text_day?: string;
}

/** Asks for an online card payment. With `tel` the customer gets its address as a text message. */
export interface CardLinkRequest {
  /** The number of instalments, when it is paid by instalments. */
  installmentPeriodFilter?: number[];
  quo_num: string;
  invoiceNo: string;
  description: string;
  /** "CC" in full, "IPP" by instalments. */
  paymentChannel: ('CC' | 'IPP')[];
  amount?: MoneyValue;
  tel?: string;
}

export interface CardLink {
  /** The address of the payment page. */
  webPaymentUrl: string;
}

/** A motor sale of which only the premium is known. */
export interface CommissionQuestion {
  company: string;
  /** Price of the compulsory cover. */
  priceprb: string;
  /** Class of the cover, such as "2+". */
  type: string;
  /** Usage code of the car. */
  no_car: string;
  type_work?: string;
  /** The full premium. */
  amount: string;
}

/** What such a sale earns. */
export interface CommissionDetail extends OpenRecord {
  /** On the premium and on the compulsory cover, when the sale is paid at once. */
  com_insurance: MoneyValue;
  com_prb: MoneyValue;
  /** Extra commission: when paid at once, by instalments, and for new business. */
  com_one: MoneyValue;
  com_ins: MoneyValue;
  com_plus_new: MoneyValue;
  /** The two premiums before tax, and the percentages earned on them. */
  amount: MoneyValue;
  percent: MoneyValue;
  prb_before_vat: MoneyValue;
  percent_prb: MoneyValue;
  amount_inc_prb: MoneyValue;
  /** "B" for a big car. */
  detail: string;
  /** "0" for a seller without commission. */
  rank_type: number | string;
}
