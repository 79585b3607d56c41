import type {PayChannel} from '@/core/lib/payment/channels';
import type {PickedFile} from '@/core/types/files';
import type {ServerFlag} from '@/core/types/records';
import type {MoneyValue, PaidSale} from './payment';
import type {ListedSale} from './policy';

/** An instalment of an instalment contract. */
export interface InstallmentRow {
  /** Number of the instalment, starting at 1. */
  index: number;
  amount: MoneyValue;
  /** Due date, "YYYY-MM-DD". */
  date: string;
  /**
   * - "wait": not paid yet
   * - "tran-succ": paid by Thai QR, but the app hasn't sent the payment details to the server yet
   * - "verify": the staff are checking the transfer slip
   * - "success": paid
   */
  status: string;
  /** Whether a payment that is more than 3 days late incurs a fine. */
  is_campaign?: ServerFlag;
  /** Whether the user can send the customer a reminder by text message. */
  sms_status?: ServerFlag;
  fine?: MoneyValue;
  date_pay?: string;
  /** URL of the transfer slip's image. */
  bill_url?: string;
  /** URL of the receipt. */
  bill_slip?: string;
  /** Set if the contract is cancelled. */
  status_filter?: string;
}

/** An instalment contract in a list. */
export interface InstallmentListItem extends ListedSale {
  /** "CAR" for a motor contract. */
  flow?: string;
  /** Progress of the payments as text, such as "3/6 งวด". */
  numandcurrent?: string;
  /** Due date of the next instalment, "YYYY-MM-DD". */
  next_date?: string;
  /** Number of days by which the next instalment is overdue. */
  count_day?: number | string;
  cancel_date?: string;
  status_detail?: string;
  /** Number of instalments. */
  numpay?: number | string;
  /** Number of instalments that are paid or whose transfer slip has been submitted. */
  count?: number | string;
}

/** An instalment contract with its instalments. */
export interface InstallmentContract
  extends InstallmentListItem,
    Omit<PaidSale, 'quo_num'>,
    Pick<InstallmentToPay, 'na_bank' | 'no_bank'> {
  /**
   * Whether the delivery address of the policy can be changed. This is the case once every instalment is paid or its
   * transfer slip is submitted.
   */
  isNewAddress?: boolean;
  installments: readonly InstallmentRow[];
  /** How the instalments are paid: "ผ่อนโอน" by transfer, "ผ่อนบัตร" by card. */
  chanel_main?: PayChannel;
  /** Set if the contract is cancelled. */
  status_filter?: string;
  /** URLs of the pages of the signed contract (`con_ins` to `con_ins3`). */
  con_ins?: string;
  con_ins2?: string;
  con_ins3?: string;
  /** URLs of the same pages, used if `con_ins` to `con_ins3` are missing. */
  preview?: string;
  preview2?: string;
  preview3?: string;
}

/** The instalment for which an invoice or a reminder is sent. */
export interface InstallmentNotice extends Pick<InstallmentListItem, 'quo_num' | 'number_car' | 'numpay'> {
  current_count: number;
  money: MoneyValue;
  /** Due date. */
  date_pay: string;
}

/** The payment of an instalment, as sent to the server with its transfer slips. */
export interface InstallmentPayment extends Pick<InstallmentListItem, 'quo_num' | 'numpay'> {
  /** Number of the instalment, starting at 1. */
  count: number;
  date_pay: string;
  /** The bank that received the money, or "qrcode" for a Thai QR payment, which has no slips. */
  clickbank: string;
  /** Empty without a fine. */
  type_attach: FineTransfer | '';
  fine: MoneyValue;
  bill_inst?: PickedFile;
  /** The slip for a fine that was transferred separately. */
  bill_fine?: PickedFile;
}

/**
 * How a late instalment and its fine are transferred: in one amount ("รวมยอด") or separately, each with its own slip
 * ("แยกโอน").
 */
export type FineTransfer = 'รวมยอด' | 'แยกโอน';

/** The instalment to pay, merged with the data of its contract. `idcar` is the licence plate without the province. */
export interface InstallmentToPay extends InstallmentListItem, Partial<Pick<InstallmentRow, 'status' | 'date_pay'>> {
  /** Number of the instalment, starting at 1. */
  index: number;
  amount: MoneyValue;
  /** Set if a fine is due with the instalment. The instalment (`amount`) and the `fine` are then shown separately. */
  type_attach?: FineTransfer;
  fine?: MoneyValue;
  /**
   * Due date of the instalment. The Thai QR code is valid until this date. If the date has passed, the server decides
   * how long the code is valid.
   */
  date_exp_qr?: string;
  /** Number (`no_bank`) and bank (`na_bank`) of the account to which life premiums are paid. */
  no_bank?: string;
  na_bank?: string;
}
