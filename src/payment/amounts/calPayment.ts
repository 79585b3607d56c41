import type {PaymentKey, PaymentRecord} from '@/core/records/payment';

/** Amounts and terms from the quotation. Choices on the payment screen don't change them. */
export interface QuotedFigures {
  loaded_com_insurance: number;
  loaded_com_prb: number;
  /** Sales bonus for payment by instalments (`cheer_install`) and in full (`cheer_one`). */
  cheer_install: number;
  cheer_one: number;
  /** The number of instalments from the quotation, and the code of its instalment condition. */
  quoted_type_pay: number;
  quoted_condition_install: string;
}

/** A change on the payment screen, with all values for recalculating the amounts. */
export interface PaymentChange {
  /** The values on the payment screen, including the change. */
  candidate: PaymentRecord;
  /** Key of the value that has changed. */
  key: PaymentKey;
  /** The values on the payment screen before the change. */
  before: PaymentRecord;
  quotedFigures: QuotedFigures;
  isKVX: boolean;
  /**
   * The highest discount that tele-sales staff may give on motor insurance. If it is `undefined`, they can't increase
   * the discount.
   */
  highestDiscount?: number;
  now?: Date;
}

/** Called with a message that explains why a choice was corrected. */
export type Warn = (header: string) => void;

/**
 * Returns the new amounts after a change, and replaces choices that the sale doesn't allow. Has no side effects, except
 * for calling `warn`.
 */
export type CalPayment = (change: PaymentChange, warn: Warn) => Partial<PaymentRecord>;
