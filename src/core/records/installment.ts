import type {PayChannel} from '@/core/lib/payment/channels';
import type {Mark} from '@/core/types/records';
import type {MoneyValue, PaidSale} from './payment';

/** One dated payment of an instalment contract. */
export interface InstallmentRow {
  /** From 1. */
  index: number;
  amount: MoneyValue;
  /** Day on which it is due, "YYYY-MM-DD". */
  date: string;
  /**
   * "wait" while it isn't paid, "tran-succ" when it was paid by Thai QR and the app hasn't recorded that yet, "verify"
   * while the office checks the slip, "success" when it is paid.
   */
  status: string;
  /** Whether a late payment is fined. */
  is_campaign?: Mark;
  /** Whether the customer may be reminded by text message. */
  sms_status?: Mark;
  fine?: MoneyValue;
  date_pay?: string;
  /** Address of the picture of the slip. */
  bill_url?: string;
  /** Address of the receipt. */
  bill_slip?: string;
  /** Set in the rows of a cancelled contract. */
  status_filter?: string;
}

/** What the lists tell of a contract. */
export interface InstallmentListItem {
  quo_num: string;
  /** "CAR" for a motor contract. */
  flow?: string;
  name?: string;
  number_car?: string;
  tel?: string;
  /** Which instalment it is at, in words. */
  numandcurrent?: string;
  /** "YYYY-MM-DD" */
  next_date?: string;
  /** Days by which the next instalment is late. */
  count_day?: number | string;
  cancel_date?: string;
  status_detail?: string;
  /** How many instalments there are. */
  numpay?: number | string;
  /** How many of them are paid, or sent to the office. */
  count?: number | string;
}

/** How a sold policy is paid over months. */
export interface InstallmentContract
  extends InstallmentListItem,
    Omit<PaidSale, 'quo_num'>,
    Pick<InstallmentToPay, 'na_bank' | 'no_bank'> {
  /** The address to which the policy goes can still be changed. */
  isNewAddress?: boolean;
  installments: readonly InstallmentRow[];
  /** "ผ่อนโอน" by transfer, "ผ่อนบัตร" by card. */
  chanel_main?: PayChannel;
  /** Set in the list of cancelled contracts. */
  status_filter?: string;
  idcar?: string;
  carprovince?: string;
  /** Addresses of the pages of the signed contract. */
  con_ins?: string;
  con_ins2?: string;
  con_ins3?: string;
  /** The same, as older contracts have them. */
  preview?: string;
  preview2?: string;
  preview3?: string;
}

/** The instalment that an invoice or a reminder is about. */
export interface InstallmentNotice {
  quo_num: string;
  number_car?: string;
  /** How many instalments there are. */
  numpay?: number | string;
  current_count: number;
  money: MoneyValue;
  /** Day on which it is due. */
  date_pay: string;
}

/** How a late instalment and its fine are transferred: together, or each with its own slip. */
export type FineWay = 'รวมยอด' | 'แยกโอน';

/** What the payment of an instalment starts from: the instalment, and its contract over it. */
export interface InstallmentToPay extends InstallmentListItem, Partial<Pick<InstallmentRow, 'status' | 'date_pay'>> {
  index: number;
  /** Plate, without the province. */
  idcar?: string;
  amount: MoneyValue;
  type_attach?: FineWay;
  fine?: MoneyValue;
  /** Day until which its Thai QR code can be paid. */
  date_exp_qr?: string;
  /** Account into which a life premium is paid. */
  no_bank?: string;
  na_bank?: string;
}
