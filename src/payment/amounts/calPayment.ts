import type {PaymentRecord} from '@/core/records/payment';

/** Figures of the quotation from which every computation starts. No choice changes them. */
export interface QuotedFigures {
  loaded_com_insurance: number;
  loaded_com_prb: number;
  /** Extra commission when paid by instalments, and when paid at once. */
  cheer_install: number;
  cheer_one: number;
  /** The number of instalments with which the payment was opened, and its condition. */
  quoted_type_pay: number;
  quoted_condition_install: string;
}

/** One change of one value, and all that the new amounts depend on. */
export interface PaymentChange {
  /** The screen's values with the change applied, the coupon and the gift in force among them. */
  candidate: PaymentRecord;
  /** The value that has changed. */
  key: string;
  /** The screen's values before the change. */
  before: PaymentRecord;
  loaded: QuotedFigures;
  isKVX: boolean;
  /** The highest discount that a tele-sales user may give. None when it isn't known: then a discount can't grow. */
  highestDiscount?: number;
  now?: Date;
}

/** Tells why a choice comes back corrected. */
export type Warn = (header: string) => void;

/**
 * Works out a payment anew. Gives what changes on the screen; its value of the changed key wins over what was chosen. It
 * reads the change, alters nothing and asks nobody.
 */
export type CalPayment = (change: PaymentChange, warn: Warn) => Partial<PaymentRecord>;
